using ME;

namespace Zor.World;

/// <summary>The data of a match that is about to be played: its teams, competition, stadium and time.</summary>
public sealed class MatchdayFixture
{
    /// <summary>The data for the match engine.</summary>
    public SeFixtureInfoData SeFixture { get; } = new();

    /// <summary>The seed of the random numbers. It decides the whole match.</summary>
    public int seed { get; init; }

    public string competitionName { get; init; } = "";

    public int competitionID { get; init; }

    public CompetitionType competitionType { get; init; }

    public ContinentalCompStatus competitionStatus { get; init; }

    public GameMode matchType { get; init; }

    public bool finalCompetitionFixture { get; init; }

    public bool IsSuperCup { get; init; }

    public DateTime time { get; init; }

    /// <summary>The players of the user's side whom the assistant has taken off, not the user.</summary>
    public HashSet<int> TakenOffByAssistant { get; } = [];

    /// <summary>Whether the match belongs to a competition with a table that is updated live.</summary>
    public bool HasTable =>
        competitionType == CompetitionType.League
        || competitionType == CompetitionType.Continental && competitionStatus == ContinentalCompStatus.GroupStage;

    public bool IsInternational => matchType == GameMode.International;
}
