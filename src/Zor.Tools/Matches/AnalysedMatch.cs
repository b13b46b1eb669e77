using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays a match with the statistics that the user would see, but for places, distances and sprints.</summary>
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
        foreach (var side in KEY.teams)
        {
            int i = (int)side;
            var men = events.GetEventData(side).GetStatsFromMatch;
            report.shotsBlocked[i] = men.Sum(player => player.shotsBlocked);
            report.ownGoals[i] = men.Sum(player => player.ownGoals);
            report.interceptions[i] = men.Sum(player => player.intercepts);
            report.duelsWon[i] = men.Sum(player => player.challengesWon);
            float[] thirds = events.GetPossessionData(side);
            // In both halves the home side defends the first third.
            (side == TeamID.HOME ? thirds : thirds.Reverse())
                .ToArray()
                .CopyTo(report.thirds[i], 0);
        }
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
            events = new MatchEventManager(Watched!) { KeepsPlaces = false };
        else if (!over)
            events.ProcessStatChanges(state);
        over = state.engineState == engineStates.MATCH_END_DEPART;
    }
}
