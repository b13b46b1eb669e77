using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A goal. The event belongs to the side of the scorer, even for an own goal.</summary>
public sealed class ScoreEvent : MatchEvent
{
    private readonly uint ballNextState;
    private readonly uint shooterPosition;

    public ScoreEvent(ShownState moment, GoalCredit goal)
        : base(MatchEventType.Goal, moment, asPlayed: true)
    {
        PlayerOnBall = goal.scorer.playerNum;
        Team = goal.scorer.team;
        OwnGoal = goal.type == goalTypes.OWN_GOAL;
        // There is no assist if the scorer had the ball before, or an opponent.
        bool assisted = goal.assister.playerNum > 0 && goal.assister.team == Team && goal.assister.playerNum != PlayerOnBall && !OwnGoal;
        Assist = assisted ? goal.assister.playerNum : -1;
        ConcedingSide = cSoccerEngine.otherTeam(goal.side);
        ConcedingKeeper = moment.KeeperOf(ConcedingSide);
        BallPosition = moment.BallAt(moment.State.time);
        ballNextState = ConvertPosition(moment.BallAt(moment.State.nextStateTime));
        shooterPosition = ConvertPosition(FindShot(moment));
    }

    public int Scored => PlayerOnBall;

    /// <summary>The number of the team-mate who gave the last pass; -1 for none.</summary>
    public int Assist { get; }

    public bool OwnGoal { get; }

    public TeamID ConcedingSide { get; }

    public int ConcedingKeeper { get; }

    /// <summary>The place where the ball went in.</summary>
    public v3d GetBallNextState => UnconvertPosition(ballNextState);

    public v3d GetShotPosition => UnconvertPosition(shooterPosition);

    private v3d FindShot(ShownState moment)
    {
        StateInfo? info = moment.Info,
            before = moment.PreviousInfo;
        return info?.shotPosition
            ?? before?.shotPosition
            ?? info?.shotPos
            ?? before?.shotPos
            ?? moment.State.nextInfoThen?.shotPosition
            ?? moment.PreviousRunOf(Team, PlayerOnBall)?.sections.Last.pos
            ?? BallPosition;
    }
}
