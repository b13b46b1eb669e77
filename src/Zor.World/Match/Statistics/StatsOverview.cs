using ME;

namespace Zor.World;

/// <summary>Finds what a side has done, for the pages that draw it on the pitch.</summary>
public static class StatsOverview
{
    /// <summary>The kinds that a page shows.</summary>
    public static StatsKind[] KindsOf(OverviewMenuOptions page) =>
        page switch
        {
            OverviewMenuOptions.Pass =>
            [
                StatsKind.ShortPass,
                StatsKind.NormalPass,
                StatsKind.LongPass,
                StatsKind.ThroughPass,
                StatsKind.Cross,
            ],
            OverviewMenuOptions.Tackle =>
            [
                StatsKind.Tackle,
                StatsKind.FailedTackle,
                StatsKind.Intercept,
                StatsKind.Incident,
                StatsKind.AerialChallenge,
            ],
            OverviewMenuOptions.Shot => [StatsKind.Goal, StatsKind.OnTarget, StatsKind.OffTarget, StatsKind.Blocked],
            OverviewMenuOptions.Dribbles => [StatsKind.Dribble],
            _ => [],
        };

    /// <summary>A goal belongs to the last shot if no more than these seconds lie between them.</summary>
    private const float InTheAir = 5f;

    public static List<StatsMark> MarksOf(MatchEventManager events, OverviewMenuOptions page, TeamID side)
    {
        var kinds = KindsOf(page);
        var marks = new List<StatsMark>();
        float since = float.NegativeInfinity;
        foreach (var known in events.AllEvents)
        {
            if (MarkOf(known, side) is not { } mark || !kinds.Contains(mark.kind))
                continue;
            // A shot that went in is only drawn as a goal, even if another player has deflected it.
            if (mark.kind == StatsKind.Goal && marks is [.., { kind: not StatsKind.Goal } shot] && known.Time - since < InTheAir)
            {
                marks.RemoveAt(marks.Count - 1);
                // The goal is drawn from the place of the shot, because the scorer has run on by the time the ball is in.
                if (shot.player == mark.player)
                    mark = mark with { from = shot.from, source = shot.source };
            }
            marks.Add(mark);
            since = known.Time;
        }
        return marks;
    }

    private static StatsMark? MarkOf(MatchEvent known, TeamID side)
    {
        switch (known)
        {
            // These two events belong to the other side: to the player who kept the ball, and to the one who was fouled.
            case FailedTackle tackle:
                return tackle.IsTackle && tackle.GetFailedTeam == side ? At(StatsKind.FailedTackle, tackle.GetPlayerWhoFailed) : null;
            case IncidentEvent incident:
                return incident.GetTeamOfCausingPlayer == side && incident.GetPlayerInWrong != 0
                    ? At(StatsKind.Incident, incident.GetPlayerInWrong) with
                    {
                        card = incident.MyIncidentType,
                    }
                    : null;
        }
        if (known.Team != side)
            return null;
        return known switch
        {
            PassEvent pass => Way(KindOf(pass.PassType), pass.PassedBall, pass.PositionPassedFrom, pass.BallPosition),
            CrossEvent cross => Way(StatsKind.Cross, cross.Passed, cross.PasserPosition, cross.BallPosition),
            TackleEvent { IsWon: { } isWon } => At(isWon ? StatsKind.Tackle : StatsKind.FailedTackle, known.PlayerOnBall),
            InterceptedPassEvent { IsInterception: true } => At(StatsKind.Intercept, known.PlayerOnBall),
            ArialChallengeEvent => At(StatsKind.AerialChallenge, known.PlayerOnBall),
            ScoreEvent { OwnGoal: false } goal => Way(StatsKind.Goal, goal.Scored, goal.GetShotPosition, goal.GetBallNextState),
            ShotEvent shot => Way(KindOf(shot), shot.PlayerOnBall, shot.ShooterPosition, shot.BallPosition),
            DribbleEvent { dribbleFinishTime: > 0f } dribble => Way(
                StatsKind.Dribble,
                dribble.PlayerOnBall,
                dribble.DribbleStartPosition,
                dribble.DribbleEndPosition
            ),
            _ => null,
        };

        StatsMark At(StatsKind kind, int player) => new(kind, player, known.GetCorrectPosition(known.BallPosition), source: known);

        StatsMark Way(StatsKind kind, int player, v3d from, v3d to) =>
            new(kind, player, known.GetCorrectPosition(from), known.GetCorrectPosition(to), source: known);
    }

    private static StatsKind KindOf(PassType type) =>
        type switch
        {
            PassType.Short => StatsKind.ShortPass,
            PassType.Long => StatsKind.LongPass,
            PassType.Through => StatsKind.ThroughPass,
            _ => StatsKind.NormalPass,
        };

    private static StatsKind KindOf(ShotEvent shot) =>
        shot.ShotOnTarget ? StatsKind.OnTarget
        : shot.ShotBlocked ? StatsKind.Blocked
        : StatsKind.OffTarget;
}
