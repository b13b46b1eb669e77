using ME;
using static Zor.World.StatsPositionConverter;

namespace Zor.World;

/// <summary>
/// A challenge won by the player who has the ball now. It counts as a tackle when the opponent had the ball under control; otherwise both
/// were running for a loose ball.
/// </summary>
public sealed class TackleEvent : MatchEvent
{
    /// <summary>After so many seconds with the ball, a player has it under control.</summary>
    public const float ControlTime = 1.25f;

    private readonly uint positionOfTackle;

    public TackleEvent(ShownState moment, int tackled)
        : base(MatchEventType.Tackle, moment)
    {
        GetPlayerTackled = tackled;
        BallPosition = moment.BallAt(moment.State.nextStateTime);
        positionOfTackle = ConvertPosition(moment.RunOf(Team, PlayerOnBall)?.position(0f) ?? BallPosition);
    }

    /// <summary>
    /// Whether the tackle won the ball. Null while it is not known who gets the ball, after a foul, and for challenges that are no tackles.
    /// </summary>
    public bool? IsWon { get; private set; }

    public int GetPlayerTackled { get; }

    public TeamID GetTackledTeam => cSoccerEngine.otherTeam(Team);

    /// <summary>The place of the tackler.</summary>
    public v3d Position => UnconvertPosition(positionOfTackle);

    /// <summary>Decides from the next state whether the tackle was won: the tackled side must not get the ball back.</summary>
    public void Settle(ShownState next)
    {
        if (next.Previous.action == actions.FOUL)
            return;
        bool isInPlay = next.State.engineState is engineStates.PLAYER_IN_CONTROL or engineStates.INTERCEPT;
        IsWon = !isInPlay || next.State.teamInPlay == Team;
    }
}
