using ME;

namespace Zor.World;

/// <summary>A man hurt by a foul.</summary>
public sealed class InjuryEvent : MatchEvent
{
    public InjuryEvent(ShownState moment, cFoul? challenge)
        : base(MatchEventType.Injury, moment)
    {
        var info = moment.Info!;
        PlayerOnBall = info.playerNum!.Value;
        Team = info.team!.Value;
        InjuredBy = info.foulEsi?.playerNum ?? challenge?.tackler.playerNum ?? 0;
        BallPosition = info.foulPos ?? moment.BallAt(Time);
    }

    /// <summary>The number of the opponent who caused the injury; 0 for none.</summary>
    public int InjuredBy { get; }

    public TeamID GetTeamOfCausingPlayer => cSoccerEngine.otherTeam(Team);

    public override TeamID? ThirdsSide => GetTeamOfCausingPlayer;
}
