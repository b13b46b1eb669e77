using ME;

namespace Zor.World.Tests;

/// <summary>A match between test players with its statistics, played to the end or up to a moment.</summary>
public sealed class PlayedMatch : HeadlessHost
{
    public PlayedMatch(int seed, float until = float.PositiveInfinity, int rollBacks = 0)
    {
        debug.debugRollBacks = rollBacks;
        Match = new cSoccerEngine(TestMatch.Create(seed, ClipTable.BuiltIn, away: mmTeamSkill.Good), this).match;
        Events = new MatchEventManager(Match);
        for (float time = 0f; !Match.finished && time <= until; time++)
            Match.update(time);
    }

    public cMatch Match { get; }

    public MatchEventManager Events { get; }

    public override void LiveUpdate(cState state)
    {
        base.LiveUpdate(state);
        // The first state is shown before the statistics exist.
        Events?.ProcessStatChanges(state);
    }
}
