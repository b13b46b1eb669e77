using ME;

namespace Zor.World;

/// <summary>A challenge that its man lost; it is credited to the one who held out.</summary>
public sealed class FailedTackle : MatchEvent
{
    public FailedTackle(ShownState moment)
        : base(MatchEventType.FailedTackle, moment)
    {
        var info = moment.Info!;
        PlayerOnBall = info.TackleWinnerNum!.Value;
        GetPlayerWhoFailed = info.TackleLoserNum!.Value;
        GetFailedTeam = info.TackleLoserTeam!.Value;
        Team = cSoccerEngine.otherTeam(GetFailedTeam);
        BallPosition = moment.BallAt(moment.State.nextStateTime);
        IsTackle = moment.Previous.action == actions.DRIBBLE;
    }

    /// <summary>A dribbler dodged him; else both went for a loose ball.</summary>
    public bool IsTackle { get; }

    public int GetPlayerWhoFailed { get; }

    public TeamID GetFailedTeam { get; }
}
