namespace Zor.World;

/// <summary>A goal or red card in another match, as the user sees it during his own.</summary>
public sealed class LiveScoresOutput
{
    public short homeClubID { get; set; }

    public short awayClubID { get; set; }

    public int competitionID { get; set; }

    public string homeClubName { get; set; } = "";

    public string awayClubName { get; set; } = "";

    public int homeScore { get; set; }

    public int awayScore { get; set; }

    public int eventTime { get; set; }

    public int playerID { get; set; }

    public string playerName { get; set; } = "";

    public bool HomeEvent { get; set; }

    public bool goalEvent { get; set; }

    public int[]? leg1Score { get; set; }

    public int type { get; set; }

    public bool redCard { get; set; }

    public int cardTime { get; set; }
}
