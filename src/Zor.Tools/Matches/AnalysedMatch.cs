using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays a match with the analysis that its user would read.</summary>
public sealed class AnalysedMatch : MatchRunner
{
    private MatchEventManager? events;
    private bool over;

    public MatchReport Analyse(MatchInput input)
    {
        var report = Play(input);
        Count(MatchEventType.Tackle, player => player.tacklesMade);
        Count(MatchEventType.Intercept, player => player.intercepts);
        Count(MatchEventType.Dribble, player => player.dribbleCount);
        Count(MatchEventType.Clearance, player => player.clearances);
        report.analysed[MatchEventType.AerialChallenge] = events!.GetAllEventsOfType(MatchEventType.AerialChallenge).Count;
        return report;

        void Count(MatchEventType type, Func<StatsFromMatch, int> times)
        {
            foreach (var side in KEY.teams)
                report.analysed[type] = report.analysed.GetValueOrDefault(type) + events!.GetEventData(side).GetStatsFromMatch.Sum(times);
        }
    }

    public override void LiveUpdate(cState state)
    {
        base.LiveUpdate(state);
        if (events is null)
            events = new MatchEventManager(Watched!);
        else if (!over)
            events.ProcessStatChanges(state);
        over = state.engineState == engineStates.MATCH_END_DEPART;
    }
}
