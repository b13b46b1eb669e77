using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>A challenge won by the man who now has the ball. It is a tackle when the other one had it under control, else both went for a loose ball.</summary>
public sealed class TackleEvent : MatchEvent
{
    /// <summary>Seconds on the ball after which a man has it under control.</summary>
    public const float ControlTime = 1.25f;

    private readonly uint positionOfTackle;

    public TackleEvent(ShownState moment, int tackled)
        : base(MatchEventType.Tackle, moment)
    {
        GetPlayerTackled = tackled;
        BallPosition = moment.BallAt(moment.State.nextStateTime);
        positionOfTackle = ConvertPosition(moment.RunOf(Team, PlayerOnBall)?.position(0f) ?? BallPosition);
    }

    /// <summary>Whether the tackle won the ball. Nothing while nobody has it yet, after a foul, and for what is no tackle.</summary>
    public bool? IsWon { get; private set; }

    public int GetPlayerTackled { get; }

    public TeamID GetTackledTeam => cSoccerEngine.otherTeam(Team);

    /// <summary>Where the tackler was.</summary>
    public v3d Position => UnconvertPosition(positionOfTackle);

    /// <summary>Learns from the next state where the ball went: a tackle has done its work when the tackled side does not get it back.</summary>
    public void Settle(ShownState next)
    {
        if (next.Previous.action == actions.FOUL)
            return;
        bool isInPlay = next.State.engineState is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT;
        IsWon = !isInPlay || next.State.teamInPlay == Team;
    }
}
