using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A shot, told when it is known what became of it.</summary>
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
        // One that nobody had to stop ends where somebody gets to it.
        BallPosition = info?.shotEndPos ?? moment.BallAt(moment.State.time);
    }

    public v3d ShooterPosition => UnconvertPosition(shooterPosition);

    public bool ShotOnTarget { get; }

    public bool ShotBlocked { get; }
}
