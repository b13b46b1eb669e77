using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A shot. It is recorded when its result is known.</summary>
public sealed class ShotEvent : MatchEvent
{
    private readonly uint shooterPosition;

    public ShotEvent(ShownState moment, cPlayerID shooter, bool onTarget, bool blocked)
        : base(MatchEventType.Shot, moment, asPlayed: true)
    {
        PlayerOnBall = shooter.playerNum;
        Team = shooter.team;
        ShotOnTarget = onTarget;
        ShotBlocked = blocked;
        var info = moment.Info;
        shooterPosition = ConvertPosition(info?.shooterPosition ?? info?.shotPos ?? info?.shotPosition ?? moment.State.prevBallPos);
        // A shot that was neither saved nor blocked ends where a player gets the ball.
        BallPosition = info?.shotEndPos ?? moment.BallAt(moment.State.time);
    }

    public v3d ShooterPosition => UnconvertPosition(shooterPosition);

    public bool ShotOnTarget { get; private set; }

    public bool ShotBlocked { get; private set; }

    /// <summary>Puts a shot on target that has gone in off a man or the frame.</summary>
    public void GoIn() => (ShotOnTarget, ShotBlocked) = (true, false);
}
