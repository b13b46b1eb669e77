namespace Zor.World;

/// <summary>Switches of the running program, and what it keeps beside the records of a career.</summary>
public partial class App
{
    /// <summary>Whether the game picks the sides that the user manages too.</summary>
    public static bool debugAutoPickTeam { get; set; }

    /// <summary>A run of many days is under way: nobody is asked anything.</summary>
    public static bool DEBUG_TOOLS_PROCESSING { get; set; }

    /// <summary>Whether such a run goes on after a match of the engine.</summary>
    public static bool DEBUG_TOOLS_PROCESSING_MATCH_ENGINE { get; set; }

    /// <summary>The day with whose beginning the run ends.</summary>
    public static DateTime DEBUG_TOOLS_PROCESSING_DATE { get; set; }

    public static bool SkipMatch { get; set; }

    /// <summary>The user's match is being shown; the calendar waits for it.</summary>
    public bool ReturningFromMatchday { get; set; }

    public bool SaveNextContinue { get; set; }

    /// <summary>The day on which the press was last heard, until the user goes on.</summary>
    public DateTime MediaQuestionDate { get; set; }

    public int NumGamesPlayedThisSession { get; set; }

    /// <summary>Goals and dismissals of the other matches of the user's competition, by minute.</summary>
    public List<LiveScoresOutput> g_LiveScores { get; set; } = [];

    /// <summary>The end of each of those matches.</summary>
    public List<LiveScoresOutput> g_allGames { get; set; } = [];

    /// <summary>The table with which the user's match begins.</summary>
    public List<LiveTableOutput> g_LiveTable { get; set; } = [];

    /// <summary>An offer that the user has not taken up.</summary>
    public MatchdayBoost? matchdayBoost { get; set; }

    /// <summary>The user's last match, until his manager has learned from it.</summary>
    public Fixture? matchToReward { get; set; }

    public void ClearLiveScores()
    {
        g_LiveScores = [];
        g_allGames = [];
        g_LiveTable = [];
    }
}
