namespace ME;

/// <summary>What happened in a match that was played without a viewer.</summary>
public sealed class MatchReport
{
    public int seed;
    public int[] score = new int[2];
    public readonly List<PeriodReport> periods = [];
    public int states;

    /// <summary>Indexed by <see cref="TeamID"/>, as are the other arrays of two.</summary>
    public readonly int[] passes = new int[2];
    public readonly int[] arrived = new int[2];
    public readonly int[] shots = new int[2];
    public readonly int[] shotsOnTarget = new int[2];

    /// <summary>How far from the goal line the shots were taken, all together.</summary>
    public readonly float[] shotMetres = new float[2];
    public readonly int[] crosses = new int[2];

    /// <summary>How far from the goal line the crosses were struck, all together.</summary>
    public readonly float[] crossMetres = new float[2];

    /// <summary>Crosses that were struck by full backs and wing backs.</summary>
    public readonly int[] crossesByBacks = new int[2];
    public readonly int[] dribbles = new int[2];

    /// <summary>Lofted balls in play, crosses among them.</summary>
    public readonly int[] longBalls = new int[2];

    /// <summary>By the side whose goalkeeper saved.</summary>
    public readonly int[] saves = new int[2];

    /// <summary>By the side whose goalkeeper held the ball.</summary>
    public readonly int[] catches = new int[2];

    /// <summary>By the side that hit post or bar.</summary>
    public readonly int[] woodwork = new int[2];

    /// <summary>This and the next four come from the analysis of the match; 0 when nobody analysed it.</summary>
    public readonly int[] shotsBlocked = new int[2];
    public readonly int[] ownGoals = new int[2];
    public readonly int[] interceptions = new int[2];
    public readonly int[] duelsWon = new int[2];

    /// <summary>How much of a side's play was in each third, in percent, from its own goal on.</summary>
    public readonly float[][] thirds = [new float[3], new float[3]];

    /// <summary>By the side that was penalised.</summary>
    public readonly int[] fouls = new int[2];
    public readonly int[] offsides = new int[2];
    public readonly int[] yellowCards = new int[2];
    public readonly int[] redCards = new int[2];

    /// <summary>By the side that took the penalties, as are the goals straight from them.</summary>
    public readonly int[] penalties = new int[2];
    public readonly int[] penaltyGoals = new int[2];

    /// <summary>
    /// Who scored, by the ids of the players, once for each goal; own goals are nobody's. For a substitute stands whoever began in his
    /// place, since a defender may come on as a forward.
    /// </summary>
    public readonly List<int> scorers = [];

    /// <summary>By the side that lost a man.</summary>
    public readonly int[] injuries = new int[2];

    /// <summary>How often the analysis of the match saw what it counts, both sides together; empty when nobody analysed it.</summary>
    public readonly Dictionary<MatchEventType, int> analysed = [];

    /// <summary>Shares of the time on the ball in percent.</summary>
    public readonly float[] possession = new float[2];

    /// <summary>Where the ball was on average while a side had it, in metres from the middle of the pitch, and how far to the side's left.</summary>
    public readonly float[] ballWide = new float[2];
    public readonly float[] ballLeft = new float[2];

    /// <summary>How much of its time on the ball a side spent in its own half, in percent.</summary>
    public readonly float[] ownHalf = new float[2];

    /// <summary>
    /// How long balls that had gone out took to come back into play, in seconds, all together, by the side that restarted.
    /// </summary>
    public readonly float[] restartTime = new float[2];

    /// <summary>About how long the ball was dead, in seconds: the lengths of the states that came before one with a dead ball.</summary>
    public float deadBall;
    public int throwIns;
    public int goalKicks;
    public int corners;
    public readonly ShapeReport[] shape = new ShapeReport[2];

    /// <summary>Metres run, by player number.</summary>
    public readonly OrderedDictionary<int, float>[] metres =
    [
        [],
        [],
    ];

    /// <summary>How well those on the pitch at the end have played, from 3 to 10.</summary>
    public readonly List<float>[] ratings =
    [
        [],
        [],
    ];

    /// <summary>The same ratings by the places of the formation, the goalkeeper first; 0 for a place that is empty.</summary>
    public readonly float[][] form = [new float[cMatchSetup.NUM_STARTING_PLAYERS], new float[cMatchSetup.NUM_STARTING_PLAYERS]];

    /// <summary>What the men did, by the same places; empty for a match that broke off.</summary>
    public ManReport[][] men =
    [
        [],
        [],
    ];

    /// <summary>The substitutions of each side, timed by the match clock in seconds.</summary>
    public readonly List<cSubStats>[] subs =
    [
        [],
        [],
    ];

    /// <summary>The goals of the shoot-out by side, if there was one.</summary>
    public int[]? shootout;

    /// <summary>What a coach would notice.</summary>
    public PlayReport play = new();
    public readonly List<string> findings = [];
    public string fingerprint = "";
}
