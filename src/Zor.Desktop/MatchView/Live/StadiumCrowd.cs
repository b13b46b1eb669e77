using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>
/// How the supporters of both sides react to a match: they sit, stand up when their side comes near the goal, and celebrate or suffer.
/// </summary>
sealed class StadiumCrowd
{
    // The squares of 34 and 39 metres: the ball's distances from the goal at which people stand up and sit down again.
    private const float crowdStandRadius = 1156f,
        crowdSitRadius = 1521f;

    private const float Change = 1.4f;

    private readonly SceneModel[][] people;
    private readonly float[] moods = [1, 1];

    /// <param name="home">The rows of seats with supporters of the home side.</param>
    public StadiumCrowd(IReadOnlyList<SceneModel> home, IReadOnlyList<SceneModel> away) =>
        people = [
            [.. home],
            [.. away],
        ];

    public enum Action
    {
        DISAPPOINTED = 0,
        SITTING = 1,
        STANDING = 2,
        CHEERING = 3,
    }

    /// <summary>What the supporters of each side do, by <see cref="TeamID"/>.</summary>
    public Action[] Actions { get; } = [Action.SITTING, Action.SITTING];

    public void Advance(in MatchMoment now)
    {
        for (int side = 0; side < 2; side++)
        {
            Actions[side] = Next(Actions[side], (TeamID)side, now);
            float wanted = (int)Actions[side],
                step = now.Seconds * Change * (wanted > moods[side] ? 2 : 1);
            moods[side] += Math.Clamp(wanted - moods[side], -step, step);
            foreach (var row in people[side])
                row.Mood = moods[side];
        }
    }

    private static Action Next(Action action, TeamID you, in MatchMoment now)
    {
        if (now.IsOver)
            return now.Winner == you ? Action.CHEERING
                : now.Winner == TeamID.UNDEFINED ? Action.STANDING
                : Action.DISAPPOINTED;
        var state = now.State;
        bool isGoal = state.engineState == engineStates.GOAL;
        float toGoal = Vector3.DistanceSquared(now.Ball with { Y = 0 }, new(52 * state.teams[(int)you].goalDirection, 0, 0));
        switch (action)
        {
            case Action.SITTING when toGoal < crowdStandRadius && !IsFreeBall(state) && state.teamInPlay == you:
                return Action.STANDING;
            case Action.STANDING when isGoal:
                return now.GoalFor == you ? Action.CHEERING : Action.DISAPPOINTED;
            case Action.STANDING when toGoal > crowdSitRadius:
            case Action.CHEERING or Action.DISAPPOINTED when !isGoal:
                return Action.SITTING;
            default:
                return action;
        }
    }

    private static bool IsFreeBall(cState state) =>
        state.teamInPlay != state.nextTeamInPlay
        || state.engineState == engineStates.OUT_OF_PLAY
        || state.nextEngineState == engineStates.OUT_OF_PLAY
        || state.nextPlayerOnBall != state.playerOnBall;
}
