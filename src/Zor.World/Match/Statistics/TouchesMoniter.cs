using ME;

namespace Zor.World;

/// <summary>Keeps who has had the ball, one touch for each time that it changed its man.</summary>
public sealed class TouchesMoniter
{
    private readonly List<BallTouch> ballTouches = [];

    public void KickBall(ShownState moment)
    {
        var state = moment.State;
        if (state.playerWithBall is null)
            return;
        if (ballTouches.Count == 0 || ballTouches[^1] is var last && (last.Team != state.teamInPlay || last.Player != state.playerOnBall))
            ballTouches.Add(new BallTouch(state.prevBallPos, state.teamInPlay, state.playerOnBall, state.time));
    }
}
