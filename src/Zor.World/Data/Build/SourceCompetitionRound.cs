namespace Zor.World;

/// <summary>A round of a continental competition as written in competition-rounds.json.</summary>
public sealed class SourceCompetitionRound
{
    public int Competition { get; init; }

    /// <summary>Qualifiers, groupstage or knockout.</summary>
    public string Stage { get; init; } = "";

    public int Teams { get; init; }

    public int NewTeams { get; init; }

    /// <summary>Clubs in a group; 0 outside the group stage.</summary>
    public int GroupSize { get; init; }

    /// <summary>A text key.</summary>
    public string Name { get; init; } = "";

    public List<DateTime> Dates { get; init; } = [];

    public int Legs => GroupSize == 0 ? Dates.Count : Dates.Count / (GroupSize - 1);
}
