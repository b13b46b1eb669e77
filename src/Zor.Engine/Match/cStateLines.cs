namespace ME;

/// <summary>How the lists and lines that last the whole match stood after a state, for going back to its end.</summary>
public sealed class cStateLines
{
    public readonly cBallLine ball = new();
    public readonly int[] stoppages = new int[Stoppages.Periods];
    public readonly float[][] periods = [new float[5], new float[5], new float[5], new float[5], new float[5]];
    public int goals;
    public TeamID kickoffTeam;
    public int highlightShotLockPos;
    public cPlan? plan;

    /// <summary>In the order in which the state holds both sides.</summary>
    public readonly List<cPlayerLines> players = [];

    /// <summary>In the order of <see cref="cMatch.officials"/>.</summary>
    public readonly List<cRunLine> officials = [];
    public readonly List<cEvent> events = [];
}
