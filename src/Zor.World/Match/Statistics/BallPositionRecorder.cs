using ME;

namespace Zor.World;

/// <summary>Keeps where the ball was, and for how long it has been in and out of play.</summary>
public sealed class BallPositionRecorder
{
    // csharpier-ignore
    private static readonly HashSet<int> ignoredStates =
    [
        9, 54, 100, 102, 103, 104, 200, 205, 211, 212, 213, 221, 252, 303,
        401, 402, 403, 404, 406, 407, 408, 504, 505, 506, 507, 601, 607,
    ];

    private static readonly HashSet<int> restarts = [7, 9, 10, 102, 104, 205];

    private readonly List<BallPosition> ballPositions = [];

    public IReadOnlyList<BallPosition> Positions => ballPositions;

    /// <summary>In seconds of the match clock.</summary>
    public float GetBallsTimeInPlay { get; private set; }

    public float GetBallsTimeOutOfPlay { get; private set; }

    public void AddBallPosition(ShownState moment)
    {
        var state = moment.State;
        float clock = moment.Match.simTimeToMatchTime(state.time);
        float duration = moment.Match.simTimeToMatchTime(state.nextStateTime) - clock;
        bool outOfPlay = restarts.Contains(state.engineState) || moment.Match.ballOutOfPlay();
        if (outOfPlay)
            GetBallsTimeOutOfPlay += duration;
        else
            GetBallsTimeInPlay += duration;
        if (!ignoredStates.Contains(state.engineState))
            ballPositions.Add(
                new BallPosition(
                    state.time,
                    StatsPositionConverter.ConvertPosition(moment.Turned(moment.BallAt(state.time))),
                    state.teamInPlay,
                    state.playerOnBall
                )
            );
    }
}
