using ME;

namespace Zor.World;

/// <summary>The match that is about to be played, as everybody in and around the ground knows it.</summary>
public sealed class MatchdayFixture
{
    /// <summary>What the engine gets.</summary>
    public SeFixtureInfoData SeFixture { get; } = new();

    /// <summary>From it follows the whole match.</summary>
    public int seed { get; init; }

    public string competitionName { get; init; } = "";

    public int competitionID { get; init; }

    public CompetitionType competitionType { get; init; }

    public ContinentalCompStatus competitionStatus { get; init; }

    public GameMode matchType { get; init; }

    public bool finalCompetitionFixture { get; init; }

    public DateTime time { get; init; }

    /// <summary>Players of the user's side whom he did not take off himself.</summary>
    public HashSet<int> TakenOffByAssistant { get; } = [];

    /// <summary>Whether a table moves with the goals of the day.</summary>
    public bool HasTable =>
        competitionType == CompetitionType.League
        || competitionType == CompetitionType.Continental && competitionStatus == ContinentalCompStatus.GroupStage;

    public bool IsInternational => matchType == GameMode.International;
}
