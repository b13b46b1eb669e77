namespace Zor.World;

/// <summary>By how much one attribute of a player changed.</summary>
public sealed class ManagedAttributeChange
{
    public int attrid { get; set; }

    public double change { get; set; }
}
