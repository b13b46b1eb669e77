namespace Zor.World;

/// <summary>A town that can have clubs.</summary>
public sealed class SourceTown
{
    public string Name { get; init; } = "";

    public double Latitude { get; init; }

    public double Longitude { get; init; }

    /// <summary>The people who live near enough to come, in thousands.</summary>
    public int Size { get; init; }
}
