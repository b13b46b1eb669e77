using ME;

namespace Zor.World;

/// <summary>Keeps where the players of both sides were while the ball was in play.</summary>
public sealed class PlayerPositionRecorder
{
    /// <summary>Shorter runs don't count as a change of place.</summary>
    private const float LeastRun = 10f;

    /// <summary>From this share of his top speed on, a player sprints.</summary>
    private const float SprintShare = .9f;

    /// <summary>
    /// States in which players are not in their usual places: restarts, breaks, ceremonies, cards, injuries and changes of tactics.
    /// </summary>
    // csharpier-ignore
    private static readonly HashSet<int> ignoredStates =
    [
        7, 10, 52, 54, 100, 102, 103, 200, 205, 210, 211, 212, 213, 221, 224, 250, 252, 303,
        401, 402, 403, 404, 406, 407, 408, 500, 501, 502, 503, 504, 505, 506, 507, 508, 509, 601, 607,
    ];

    private readonly OrderedDictionary<int, PlayerPositionStore>[] positions =
    [
        [],
        [],
    ];
    private readonly float[] posessionTime = new float[2];

    public static bool ShouldPositionBeRecorded(int engineState) => !ignoredStates.Contains(engineState);

    public PlayerPositionStore? GetPositions(TeamID team, int player) => positions[(int)team].GetValueOrDefault(player);

    public float GetPlayerDistanceMoved(TeamID team, int player) => GetPositions(team, player)?.DistanceMoved ?? 0f;

    public float GetTeamDistanceMoved(TeamID team) => positions[(int)team].Values.Sum(store => store.DistanceMoved);

    public void AddPositionsFromCurrentState(ShownState moment, MatchEventManager events)
    {
        var state = moment.State;
        if (!ShouldPositionBeRecorded(state.engineState))
            return;
        foreach (var team in moment.Match.teams)
        foreach (var player in moment.MenOf(team.homeAway))
            AddPosition(moment, team, player, events);
        if (positions[(int)state.teamInPlay].TryGetValue(state.playerOnBall, out var onBall))
        {
            float held = state.nextStateTime - state.time;
            onBall.AddTimeWithPosession(held);
            posessionTime[(int)state.teamInPlay] += held;
        }
    }

    private void AddPosition(ShownState moment, cTeam team, cPlayerState player, MatchEventManager events)
    {
        if (!positions[team.index].TryGetValue(player.playerNum, out var store))
            positions[team.index][player.playerNum] = store = new PlayerPositionStore();
        var run = player.personState.run;
        if (v3d.length(run.velocity(0f)) >= team.playerCache[player.playerNum].maxSpeed(true) * SprintShare)
            events.GetEventData(team.homeAway).AddSprint(player.playerNum);

        float duration = moment.State.nextStateTime - moment.State.time;
        store.AddDistance(v3d.distXY(run.position(0f), run.position(duration)));
        if (v3d.dist(run.sections[0].pos, run.sections.Last.pos) < LeastRun)
            return;
        store.AddPlayerPosition(moment.Turned(run.sections[run.numSections / 2].pos), moment.State.time);
    }
}
