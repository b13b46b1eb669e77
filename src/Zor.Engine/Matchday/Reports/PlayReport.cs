namespace ME;

/// <summary>What a coach sees of a match: by side, as in a <see cref="MatchReport"/>.</summary>
public sealed class PlayReport
{
    /// <summary>Shots from outside the penalty area, and goals from them.</summary>
    public readonly int[] shotsFromAfar = new int[2];
    public readonly int[] goalsFromAfar = new int[2];

    /// <summary>Passes to the man from whom the ball had just come.</summary>
    public readonly int[] passesBack = new int[2];

    /// <summary>How often two men passed to each other again and again.</summary>
    public readonly int[] pingPongs = new int[2];

    /// <summary>How often the ball went from head to head without coming down.</summary>
    public readonly int[] headTennis = new int[2];

    /// <summary>Direct free kicks, and goals straight from them.</summary>
    public readonly int[] freeKicks = new int[2];
    public readonly int[] freeKickGoals = new int[2];

    /// <summary>How many team-mates were in the penalty area as a cross came in, all crosses together.</summary>
    public readonly int[] matesAtCrosses = new int[2];
    public readonly int[] corners = new int[2];
    public readonly int[] cornersToFarPost = new int[2];
    public readonly int[] goalKicks = new int[2];
    public readonly int[] shortGoalKicks = new int[2];

    /// <summary>Balls won from the opponents in play, and those of them that were won in the opponents' half.</summary>
    public readonly int[] ballsWon = new int[2];
    public readonly int[] ballsWonHigh = new int[2];

    /// <summary>How many balls won in the own third were passed on, and how many of them long.</summary>
    public readonly int[] outlets = new int[2];
    public readonly int[] longOutlets = new int[2];

    /// <summary>How far from his line the goalkeeper stood while his side had the ball in the last third, in metres.</summary>
    public readonly float[] keeperOut = new float[2];

    /// <summary>How many men were behind the ball while the opponents had it in the middle of the pitch.</summary>
    public readonly float[] behindBall = new float[2];

    /// <summary>How far from their own goal line the outfield players stood on average at such times, and how wide, in metres.</summary>
    public readonly float[] blockHeight = new float[2];
    public readonly float[] blockWidth = new float[2];

    /// <summary>How often a side got the ball, won or given back to it.</summary>
    public readonly int[] spells = new int[2];

    /// <summary>How often a side brought the ball into the last third.</summary>
    public readonly int[] attacks = new int[2];

    /// <summary>Passes played by a man with the ball at his feet, lofted ones too, and how long they were, all together.</summary>
    public readonly int[] playedPasses = new int[2];
    public readonly float[] passMetres = new float[2];

    /// <summary>Shots that followed at once on a ball won in play.</summary>
    public readonly int[] quickShots = new int[2];

    /// <summary>How often a man carried the ball so far that an opponent should have stopped him.</summary>
    public readonly int[] longRuns = new int[2];

    /// <summary>Balls into space, and those of them that went out of play.</summary>
    public readonly int[] spaceBalls = new int[2];
    public readonly int[] spaceBallsOut = new int[2];

    /// <summary>Balls that the goalkeeper wanted to roll to a team-mate, and those that he did roll.</summary>
    public readonly int[] keeperRolls = new int[2];
    public readonly int[] keeperRolled = new int[2];

    /// <summary>How fit those on the pitch were at the end, in percent.</summary>
    public readonly float[] condition = new float[2];
}
