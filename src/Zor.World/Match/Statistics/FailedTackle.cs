using ME;

namespace Zor.World;

/// <summary>A challenge that failed. The event belongs to the player who kept the ball.</summary>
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

    /// <summary>Whether the player with the ball was dribbling. Otherwise both were running for a loose ball.</summary>
    public bool IsTackle { get; }

    public int GetPlayerWhoFailed { get; }

    public TeamID GetFailedTeam { get; }
}
