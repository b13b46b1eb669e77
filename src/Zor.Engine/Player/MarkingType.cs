namespace ME;

/// <summary>How closely a player is asked to mark.</summary>
public enum MarkingType
{
    NONE = 0,
    LOOSE = 1,
    TIGHT = 2,
}
