namespace Zor.World;

/// <summary>What kind of pass it was. Headed and lobbed ones are not told apart yet.</summary>
public enum PassType
{
    Normal,
    Headed,
    Lobbed,
    Long,
    Short,
    Through,
}
