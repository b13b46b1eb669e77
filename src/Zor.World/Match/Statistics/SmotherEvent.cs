using ME;

namespace Zor.World;

/// <summary>A goalkeeper gathers the ball before an opponent's feet.</summary>
public sealed class SmotherEvent : MatchEvent
{
    public SmotherEvent(ShownState moment)
        : base(MatchEventType.Smother, moment)
    {
        GetPlayerSmotherd = moment.Previous.playerOnBall;
        BallPosition = moment.RunOf(cSoccerEngine.otherTeam(Team), GetPlayerSmotherd)?.sections[0].pos ?? moment.BallAt(Time);
    }

    public int GetPlayerSmotherd { get; }

    public static bool IsStateASmother(ShownState moment) => moment.State.teamInPlay != moment.Previous.teamInPlay;
}
