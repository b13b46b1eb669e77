using ME;

namespace Zor.World;

/// <summary>A high ball won in a duel.</summary>
public sealed class ArialChallengeEvent : MatchEvent
{
    public ArialChallengeEvent(ShownState moment, cPlayerID challenger, v3d position)
        : base(MatchEventType.AerialChallenge, moment)
    {
        PlayerOnBall = challenger.playerNum;
        Team = challenger.team;
        BallPosition = position;
    }

    public override TeamID? ThirdsSide => null;
}
