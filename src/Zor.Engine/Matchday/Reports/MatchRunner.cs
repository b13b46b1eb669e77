namespace ME;

/// <summary>Plays a whole match that nobody watches, checks every state of it and reports what happened.</summary>
public class MatchRunner : HeadlessHost
{
    /// <summary>A match that is still running at this match time would never end.</summary>
    private const float LongestMatch = 20000f;

    private readonly MatchChecks checks = new();
    private readonly MatchMeter meter = new();
    private readonly MatchFingerprint fingerprint = new();
    private bool over;
    private bool shownOver;
    private int given;

    /// <summary>Called for every state up to the end of the match.</summary>
    public Action<cMatch>? Trace { get; init; }

    /// <summary>The changes of tactics that the sides ask for during the match, by the minute.</summary>
    public IReadOnlyList<TacticsOrder> Orders { get; init; } = [];

    /// <summary>How many seconds the moment shown moves on with each update.</summary>
    public float Step { get; init; } = 1f;

    /// <exception cref="MatchInputException">The match cannot be played with this input.</exception>
    public MatchReport Play(MatchInput input)
    {
        var report = new MatchReport { seed = input.seed };
        var match = new cSoccerEngine(input, this).match;
        match.GoUnwatched();
        int looks = (int)(LongestMatch / Step) + 10;
        for (float time = 0f; !match.finished && looks > 0; time += Step, looks--)
            match.update(time);
        if (!match.finished)
            checks.Add(match, "the match does not end");
        meter.Fill(report, match);
        report.findings.AddRange(checks.Findings);
        report.fingerprint = fingerprint.ToString();
        return report;
    }

    public override void StateMade(cMatch match)
    {
        base.StateMade(match);
        // The state in which the teams walk off is made again and again until the match stops; only the first one counts.
        if (over)
            return;
        over = match.engineState == engineStates.MATCH_END_DEPART;
        fingerprint.Add(match);
        checks.Check(match);
        Trace?.Invoke(match);
    }

    public override void RolledBack(cMatch match)
    {
        over = match.engineState == engineStates.MATCH_END_DEPART;
        if (over)
            return;
        fingerprint.RollBack(match.stateCount);
        checks.RollBack(match);
    }

    public override void LiveUpdate(cState state)
    {
        base.LiveUpdate(state);
        if (!shownOver)
            meter.Measure(Watched!, state);
        shownOver = state.engineState == engineStates.MATCH_END_DEPART;
        float clock = Watched!.simTimeToMatchTime(state.time);
        for (; given < Orders.Count && Orders[given].minute * 60f <= clock; given++)
        {
            var order = Orders[given];
            var tactics = Watched.getTeamTactics(order.side, false);
            order.change(tactics);
            if (Watched.setTeamTactics(tactics, order.side) is { success: false } refused)
                checks.Add(Watched, $"{order.side} may not change its tactics: {refused.swapResult.reason}");
        }
    }
}
