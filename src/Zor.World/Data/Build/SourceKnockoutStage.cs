namespace Zor.World;

/// <summary>A knockout round of a tournament: its days, and how many matches each of them has.</summary>
public sealed class SourceKnockoutStage
{
    /// <summary>A text key.</summary>
    public string Stage { get; init; } = "";

    /// <summary>Days after the opening day.</summary>
    public List<int> Days { get; init; } = [];

    public int Matches { get; init; } = 1;
}
