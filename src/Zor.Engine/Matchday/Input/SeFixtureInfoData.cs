namespace ME;

/// <summary>The facts of a fixture and its two sides, as the engine receives them.</summary>
public sealed class SeFixtureInfoData
{
    public bool extraTime;
    public int historyLength = 10;
    public string tournName = "";
    public string referee = "";
    public string stadium = "";
    public string date = "";
    public int capacity;
    public int attendance;
    public SePitchData pitch = new();
    public SeFixtureInfoTeamData home = new();
    public SeFixtureInfoTeamData away = new();
    public bool isLeg2;

    /// <summary>The score of the first leg. Its home side is the away side of this match.</summary>
    public int leg1HomeScore;
    public int leg1AwayScore;
    public bool penalties;
    public bool isInternationalMode;

    /// <summary>Nobody is hurt in a friendly, and the worst foul costs a yellow card.</summary>
    public bool isFriendly;

    public SeFixtureInfoTeamData Side(TeamID side) => side == TeamID.AWAY ? away : home;
}
