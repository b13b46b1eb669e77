using ME;

namespace Zor.World;

/// <remarks>
/// Judges how the attack, the defence and the midfield have played. Each result is worth a point or two for or against, and the sum decides
/// what the assistant says.
/// </remarks>
public sealed partial class AssistantManager_PlayerComparison
{
    private const float goodShotAccuracy = 60f,
        poorShotAccuracy = 20f,
        poorPossessionFloor = 20f,
        MuchPossession = 50f;

    private const int AttackWeight = 111,
        OtherWeight = 6,
        LeastShots = 6,
        LeastMidfieldShots = 4,
        MiddleThird = 1;

    /// <summary>The score of each analysis when it last led to a remark.</summary>
    private int LastAttackerAnalysisScore,
        lastDefenceAnalysisScore,
        lastMidfieldAnalysisScore;

    private MatchSight Sight => manager.Sight;

    private int ScoreLine => Math.Sign(Sight.Score - Sight.OpponentScore);

    public void PerformMatchAnalysis()
    {
        PerformAttackAnalysis();
        PerformDefenceAnalysis();
        PerformMidfieldAnalysis();
    }

    private void PerformAttackAnalysis()
    {
        int[] forwards = NumbersOf(Sight.Own, man => man.Area == PitchArea.Forwards);
        int third = MatchSight.AttackingThird(Sight.Own);
        List<int> values =
        [
            Possession(Sight.Own, third) <= poorPossessionFloor ? -1
            : Possession(Sight.Other, MatchSight.AttackingThird(Sight.Other)) < MuchPossession ? 1
            : 0,
            ShotAccuracy(Sight.Own, forwards, LeastShots),
            PassesInto(Sight.Own, forwards) switch
            {
                > 90f => 2,
                > 70f => 1,
                < 40f => -1,
                _ => 0,
            },
            ScoreLine,
        ];
        int score = values.Sum();
        if (score < 0 && manager.IsPlayerWinning)
            return;
        Conclude(
            ShoutContent.AttackerAnalysis,
            AttackWeight,
            values,
            ref LastAttackerAnalysisScore,
            manager.Text.GetAttackText,
            third,
            (Sight.Own, forwards)
        );
    }

    private void PerformDefenceAnalysis()
    {
        if (Sight.OpponentScore == 0)
            return;
        int[] attackers = NumbersOf(Sight.Other, man => man.Area is PitchArea.Midfielders or PitchArea.Forwards);
        int third = MatchSight.DefendingThird(Sight.Own);
        List<int> values =
        [
            Possession(Sight.Other, MatchSight.DefendingThird(Sight.Other)) <= poorPossessionFloor ? 1
            : Possession(Sight.Own, third) <= poorPossessionFloor ? -1
            : 0,
            -ShotAccuracy(Sight.Other, attackers, LeastShots),
            (100f - PassesInto(Sight.Other, attackers, NumbersOf(Sight.Own, man => man.Area == PitchArea.Defenders))) switch
            {
                > 70f => 2,
                > 50f => 1,
                < 30f => -1,
                _ => 0,
            },
            ScoreLine,
        ];
        int score = values.Sum();
        if (score <= 0 && manager.IsPlayerWinning)
            return;
        Conclude(
            ShoutContent.DefenderAnalysis,
            OtherWeight,
            values,
            ref lastDefenceAnalysisScore,
            manager.Text.GetDefenderText,
            third,
            (Sight.Other, attackers)
        );
    }

    private void PerformMidfieldAnalysis()
    {
        int[] midfielders = NumbersOf(Sight.Own, man => man.Area == PitchArea.Midfielders);
        List<int> values =
        [
            Possession(Sight.Other, MiddleThird) > Possession(Sight.Own, MiddleThird) ? -1 : 1,
            ShotAccuracy(Sight.Own, midfielders, LeastMidfieldShots),
            ContestShare() switch
            {
                > 60f => 1,
                < 40f => -1,
                _ => 0,
            },
        ];
        int score = values.Sum();
        if (score <= 0 && manager.IsPlayerWinning)
            return;
        Conclude(
            ShoutContent.MidfieldAnalysis,
            OtherWeight,
            values,
            ref lastMidfieldAnalysisScore,
            manager.Text.GetMidfielderAnalysisText,
            MiddleThird,
            (Sight.Own, midfielders)
        );
    }

    /// <summary>Makes a remark about the result of an analysis.</summary>
    /// <param name="last">The score at the last remark. If the score is clearly different now, the subject may come up again.</param>
    /// <param name="third">The third of the pitch that illustrates the first value.</param>
    /// <param name="shooters">The players whose shots illustrate the second value.</param>
    private void Conclude(
        ShoutContent content,
        int weight,
        List<int> values,
        ref int last,
        Func<IReadOnlyList<int>, int, int, int, string> words,
        int third,
        (TeamID Side, int[] Men) shooters
    )
    {
        int score = values.Sum();
        if (manager.WasShoutSameAsLast(content))
            return;
        bool isNews =
            last < 0 && (score > 0 || score < last)
            || last > 0 && (score < 0 || score > last)
            || last == 0 && score != 0 && content == ShoutContent.MidfieldAnalysis;
        if (isNews)
            manager.RemoveShoutBlock(content);
        last = score;
        var mood =
            score < 0 ? Mood.Angry
            : score > 0 ? Mood.Happy
            : Mood.Neutral;
        var advice = Add(weight, words(values, Sight.Score, Sight.OpponentScore, score), content, mood);
        PitchIssue? issue =
            score >= 0
                ? null
                : GetAreaDoingPoorly(values) switch
                {
                    0 => new PitchIssue([], third, Share(third)),
                    1 => new PitchIssue(ShotsOf(shooters.Side, shooters.Men)),
                    _ => null,
                };
        if (issue != null)
            manager.OfferPicture(advice, issue);
        manager.OfferTactics(advice);
    }

    private int[] NumbersOf(TeamID side, Func<SeenMan, bool> counts) => [.. Sight.MenOf(side).Where(counts).Select(man => man.Number)];

    private float Possession(TeamID side, int third) => Sight.Events.GetPossessionTime(side)[third];

    private int Share(int third)
    {
        float own = Possession(Sight.Own, third),
            all = own + Possession(Sight.Other, third);
        return all == 0f ? 50 : (int)MathF.Round(own / all * 100f);
    }

    private List<StatsMark> ShotsOf(TeamID side, int[] men) =>
        StatsOverview.MarksOf(Sight.Events, OverviewMenuOptions.Shot, side).FindAll(mark => men.Contains(mark.player));

    /// <summary>
    /// 1 when these players hit the target with most of their shots, -1 when with hardly any, 0 when they have taken too few.
    /// </summary>
    private int ShotAccuracy(TeamID side, int[] men, int least)
    {
        var events = Sight.Events.GetEventData(side);
        int all = men.Sum(man => events[man].shotsOnGoal),
            good = men.Sum(man => events[man].shotsOnTarget);
        if (all < least)
            return 0;
        float accuracy = (float)good / all * 100f;
        return accuracy > goodShotAccuracy ? 1
            : accuracy < poorShotAccuracy ? -1
            : 0;
    }

    /// <summary>
    /// How often the attackers of a side keep the ball in the opponent's half when they pass or are tackled there, in percent.
    /// </summary>
    /// <param name="interceptors">Only passes that these players intercept count as lost; null for all players.</param>
    private float PassesInto(TeamID side, int[] attackers, int[]? interceptors = null)
    {
        int kept = 0,
            lost = 0;
        foreach (var known in Sight.Events.AllEvents)
        {
            bool isOwn = known.Team == side;
            if (
                isOwn && known is CrossEvent
                || isOwn && known is PassEvent pass && attackers.Contains(pass.PassedBall) && IsThere(pass.PositionPassedFrom)
            )
                kept++;
            else if (
                !isOwn
                && (
                    known is InterceptedPassEvent cut
                        && attackers.Contains(cut.PlayerIntercepted)
                        && interceptors?.Contains(cut.PlayerOnBall) != false
                        && IsThere(cut.PositionPassedFrom)
                    || known is TackleEvent tackle && attackers.Contains(tackle.GetPlayerTackled) && IsThere(known.BallPosition)
                )
            )
                lost++;

            bool IsThere(v3d from) => IsBeyondMiddle(known, from) && IsBeyondMiddle(known, known.BallPosition);
        }
        return kept + lost == 0 ? 50f : (float)kept / (kept + lost) * 100f;

        bool IsBeyondMiddle(MatchEvent known, v3d place) => known.GetCorrectPosition(place).vx * (side == TeamID.HOME ? 1f : -1f) > 0f;
    }

    /// <summary>The user's share of the play in midfield, in percent.</summary>
    private float ContestShare()
    {
        int[] own = new int[2];
        Dictionary<int, PitchArea>[] lines = [LinesOf(TeamID.HOME), LinesOf(TeamID.AWAY)];
        foreach (var known in Sight.Events.AllEvents)
        {
            bool counts = known switch
            {
                PassEvent pass => (Area(pass.PassedBall), Area(pass.PlayerOnBall))
                    is
                        (PitchArea.Midfielders, PitchArea.Forwards or PitchArea.Midfielders)
                        or
                        (PitchArea.Defenders, PitchArea.Midfielders),
                InterceptedPassEvent or TackleEvent => MathF.Abs(known.BallPosition.vx) < PitchAreaCalculator.GetXOfEnd,
                DribbleEvent { dribbleFinishTime: > 0f } run => Area(run.PlayerOnBall) == PitchArea.Midfielders
                    && (run.GetCorrectPosition(run.DribbleEndPosition).vx - run.GetCorrectPosition(run.DribbleStartPosition).vx)
                        * (run.Team == TeamID.HOME ? 1f : -1f)
                        > 0f,
                _ => false,
            };
            if (counts)
                own[(int)known.Team]++;

            PitchArea Area(int number) => lines[(int)known.Team].GetValueOrDefault(number);
        }
        int all = own.Sum();
        return all == 0 ? 50f : (float)own[(int)Sight.Own] / all * 100f;

        Dictionary<int, PitchArea> LinesOf(TeamID side) => Sight.MenOf(side).ToDictionary(man => man.Number, man => man.Area);
    }
}
