namespace ME.Tests;

/// <summary>A match of short halves, played up to a moment, in which a test can order the next kick.</summary>
internal sealed class WatchedMatch : HeadlessHost
{
    private float time;

    public WatchedMatch(int seed = 7, float halfTime = 60f)
        : this(CreateInput(seed, halfTime)) { }

    public WatchedMatch(MatchInput input) => Match = new cSoccerEngine(input, this).match;

    public cMatch Match { get; }

    /// <summary>The codes of all states so far, in their order.</summary>
    public List<int> Road { get; } = [];

    /// <summary>Checks every state, and collects the faults.</summary>
    public MatchChecks Checks { get; } = new();

    /// <summary>The pictures that the match has asked the window for, in their order.</summary>
    public List<MatchEvent> Pictures { get; } = [];

    public override bool InFastMode => false;

    public static MatchInput CreateInput(int seed, float halfTime = 60f)
    {
        var input = TestMatch.Create(seed, ClipTable.BuiltIn);
        var periods = input.setup.periods;
        periods.halfTime = halfTime;
        periods.fullTime = 2f * halfTime;
        periods.etHalfTime = 2.5f * halfTime;
        periods.etFullTime = 3f * halfTime;
        return input;
    }

    public override void StateMade(cMatch match)
    {
        base.StateMade(match);
        Road.Add(match.engineState);
        Checks.Check(match);
    }

    public override void RolledBack(cMatch match)
    {
        Road.RemoveRange(match.stateCount, Road.Count - match.stateCount);
        Checks.RollBack(match);
    }

    /// <summary>Makes one state after another until one has this code and fulfils the condition.</summary>
    public cMatch PlayUntil(int engineState, Func<cMatch, bool>? condition = null)
    {
        Match.aheadTime = 0.01f;
        for (int seen = Road.Count; time < 2000f; time += 0.01f)
        {
            Match.update(time);
            if (Pictures.Count == 0 || Pictures[^1] != Match.currentEvent)
                Pictures.Add(Match.currentEvent);
            if (Road.Count > seen && Match.engineState == engineState && (condition is null || condition(Match)))
                return Match;
            seen = Road.Count;
        }
        throw new InvalidOperationException($"No state {engineState} came.");
    }
}
