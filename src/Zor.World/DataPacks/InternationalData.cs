namespace Zor.World;

/// <summary>The name of a national team, found by the code of its country.</summary>
public sealed class InternationalData
{
    public string? ID { get; set; }

    /// <summary>Read, but the game shows the short name.</summary>
    public string? Name { get; set; }

    public string? ShortName { get; set; }

    public string? ImageURL { get; set; }
}
