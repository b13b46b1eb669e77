using ME;

namespace Zor.World;

/// <summary>A state of the match that is being shown, and the one before it. Events are recognised by comparing the two.</summary>
public sealed record ShownState(cMatch Match, cState State, cState Previous)
{
    /// <summary>The data of the state as they were when it began. Later states may have changed the original.</summary>
    public StateInfo? Info => State.infoThen;

    public StateInfo? PreviousInfo => Previous.infoThen;

    /// <summary>Turns a place so that the home side defends the negative end in both halves.</summary>
    public v3d Turned(v3d place) => v3d.pitchPos(GoalDirection(TeamID.HOME), place);

    public int GoalDirection(TeamID side) => State.teams[(int)side].goalDirection;

    public v3d BallAt(float time) => Match.ball.getPositionAbs(time);

    /// <summary>A player's run in this state; null when he is not on the pitch.</summary>
    public cRun? RunOf(TeamID side, int playerNum) => RunIn(State, side, playerNum);

    public cRun? PreviousRunOf(TeamID side, int playerNum) => RunIn(Previous, side, playerNum);

    /// <summary>The number of a side's goalkeeper, -1 when it has none.</summary>
    public int KeeperOf(TeamID side) => State.teams[(int)side].Keeper;

    public ReadOnlySpan<cPlayerState> MenOf(TeamID side) => State.teams[(int)side].Men;

    private static cRun? RunIn(cState state, TeamID side, int playerNum) => state.teams[(int)side].Find(playerNum)?.personState.run;
}
