namespace Zor.World;

/// <summary>Switches of the running program, and what it keeps beside the records of a career.</summary>
public partial class App
{
    /// <summary>Whether the game picks the sides that the user manages too.</summary>
    public static bool debugAutoPickTeam { get; set; }

    /// <summary>Whether the calendar runs through many days unattended. The user is asked nothing then.</summary>
    public static bool DEBUG_TOOLS_PROCESSING { get; set; }

    /// <summary>Set during such a run, so that each save also leaves a dated copy.</summary>
    public static bool DEBUG_TOOLS_PROCESSING_MATCH_ENGINE { get; set; }

    /// <summary>The day at whose beginning such a run ends.</summary>
    public static DateTime DEBUG_TOOLS_PROCESSING_DATE { get; set; }

    public static bool SkipMatch { get; set; }

    /// <summary>The user's match is being shown; the calendar waits for it.</summary>
    public bool ReturningFromMatchday { get; set; }

    public bool SaveNextContinue { get; set; }

    /// <summary>The day on which the press last asked the user something. It is forgotten when he continues.</summary>
    public DateTime MediaQuestionDate { get; set; }

    public int NumGamesPlayedThisSession { get; set; }

    /// <summary>Goals and dismissals of the other matches of the user's competition, by minute.</summary>
    public List<LiveScoresOutput> g_LiveScores { get; set; } = [];

    /// <summary>The final scores of those matches.</summary>
    public List<LiveScoresOutput> g_allGames { get; set; } = [];

    /// <summary>The table with which the user's match begins.</summary>
    public List<LiveTableOutput> g_LiveTable { get; set; } = [];

    /// <summary>The offer to strengthen players for the user's next match, with those he has chosen.</summary>
    public MatchdayBoost? matchdayBoost { get; set; }

    /// <summary>The user's last match, until his manager has gained experience from it.</summary>
    public Fixture? matchToReward { get; set; }

    public void ClearLiveScores()
    {
        g_LiveScores = [];
        g_allGames = [];
        g_LiveTable = [];
    }
}
