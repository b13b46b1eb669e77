namespace Zor.World;

/// <summary>The types of passes. Headed and lobbed passes are not recognised yet.</summary>
public enum PassType
{
    Normal,
    Headed,
    Lobbed,
    Long,
    Short,
    Through,
}
