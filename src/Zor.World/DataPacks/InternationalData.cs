namespace Zor.World;

/// <summary>The name of a national team, found by the code of its country.</summary>
public sealed class InternationalData
{
    public string? ID { get; set; }

    /// <summary>This name is read, but the game shows the short one.</summary>
    public string? Name { get; set; }

    public string? ShortName { get; set; }

    public string? ImageURL { get; set; }
}
