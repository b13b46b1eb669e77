namespace ME;

/// <summary>The match-long lists and time lines as they stood after a state, for going back to its end.</summary>
public sealed class cStateLines
{
    public readonly cBallLine ball = new();
    public readonly int[] stoppages = new int[Stoppages.Periods];
    public readonly float[][] periods = [new float[5], new float[5], new float[5], new float[5], new float[5]];
    public int goals;
    public TeamID kickoffTeam;
    public int highlightShotLockPos;
    public cPlan? plan;

    /// <summary>
    /// One for each player, in the order in which the state holds both sides, then one for each of <see cref="cMatch.officials"/>; the ends
    /// have the same order.
    /// </summary>
    public readonly KeptLines<cRunSection> runs = new();
    public readonly List<float> runEnds = [];
    public readonly KeptLines<cIndySection> independent = new();
    public readonly KeptLines<cFormSection> form = new();
    public readonly KeptLines<cConfidenceSection> confidence = new();
    public readonly List<(cPlayer man, cPlayerAnimation animation)> animations = [];
    public readonly List<cEvent> events = [];

    public void ClearMen()
    {
        runs.Clear();
        runEnds.Clear();
        independent.Clear();
        form.Clear();
        confidence.Clear();
        animations.Clear();
    }
}
