namespace Zor.World;

/// <summary>A town that can have clubs.</summary>
public sealed class SourceTown
{
    public string Name { get; init; } = "";

    /// <summary>The words that mean "of the town", in languages where they are more than "de" and its name.</summary>
    public string Of { get; init; } = "";

    /// <summary>The year in which it was founded, for towns younger than football.</summary>
    public int Since { get; init; }

    public double Latitude { get; init; }

    public double Longitude { get; init; }

    /// <summary>The people who live near enough to come, in thousands.</summary>
    public int Size { get; init; }
}
