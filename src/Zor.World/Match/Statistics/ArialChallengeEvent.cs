using ME;

namespace Zor.World;

/// <summary>A high ball for which two players jumped. The event belongs to the one who won it.</summary>
public sealed class ArialChallengeEvent : MatchEvent
{
    public ArialChallengeEvent(ShownState moment)
        : base(MatchEventType.AerialChallenge, moment) => BallPosition = moment.BallAt(Time);

    public override TeamID? ThirdsSide => null;
}
