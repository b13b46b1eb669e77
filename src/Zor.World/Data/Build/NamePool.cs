namespace Zor.World;

/// <summary>The names of one nationality, and what its people tend to look like.</summary>
public sealed class NamePool
{
    /// <summary>Centimetres above or below the world's mean.</summary>
    public int Height { get; init; }

    /// <summary>Weights of the skin codes 1 to 6.</summary>
    public List<double> Skin { get; init; } = [];

    /// <summary>Weights of the hair colour codes 1 to 8, for fair and olive skins.</summary>
    public List<double> Hair { get; init; } = [];

    /// <summary>Separated by commas, the commonest first.</summary>
    public string Forenames { get; init; } = "";

    public string Surnames { get; init; } = "";
}
