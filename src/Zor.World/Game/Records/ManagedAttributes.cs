namespace Zor.World;

/// <summary>The attribute changes of one of the user's players on a date.</summary>
public sealed class ManagedAttributes
{
    public List<ManagedAttributeChange> attributes { get; set; } = [];

    public DateTime timestamp { get; set; }
}
