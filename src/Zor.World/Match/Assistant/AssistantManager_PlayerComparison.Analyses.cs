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
        MuchPossession = 50f,
        FairMark = 6.5f,
        LastMinutes = 85 * 60f,
        StillHurts = 10 * 60f;

    private const int AttackWeight = 111,
        OtherWeight = 6,
        LeastShots = 6,
        LeastMidfieldShots = 4,
        FewShots = 2,
        ManyGoals = 3,
        MiddleThird = 1,
        ClearlyTheirs = 45,
        ClearlyOurs = 55;

    /// <summary>The score of each analysis when it last led to a remark.</summary>
    private int LastAttackerAnalysisScore,
        lastDefenceAnalysisScore,
        lastMidfieldAnalysisScore;

    private MatchSight Sight => manager.Sight;

    private bool IsShortOfMen => Sight.MenOf(Sight.Own).Count < Sight.MenOf(Sight.Other).Count;

    private int ScoreLine => Math.Sign(Sight.Score - Sight.OpponentScore);

    public void PerformMatchAnalysis()
    {
        // After advice to think of the next match, there are no hints on how to turn this one. In the last minutes they would come too
        // late.
        if (manager.IsLost || Sight.Clock > LastMinutes)
            return;
        PerformAttackAnalysis();
        PerformDefenceAnalysis();
        PerformMidfieldAnalysis();
    }

    private void PerformAttackAnalysis()
    {
        int[] forwards = NumbersOf(Sight.Own, man => man.Area == PitchArea.Forwards);
        int third = MatchSight.AttackingThird(Sight.Own);
        float mine = Possession(Sight.Own, third);
        List<int> values =
        [
            mine <= poorPossessionFloor && IsTheirs(third) ? -1
            : mine > poorPossessionFloor && Possession(Sight.Other, MatchSight.AttackingThird(Sight.Other)) < MuchPossession ? 1
            : 0,
            ShotAccuracy(Sight.Own, forwards, LeastShots),
            PassesInto(Sight.Own, forwards) switch
            {
                > 90f => 2,
                > 70f => 1,
                < 40f when !FindTheirMen(forwards) => -1,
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
            // An attack is not praised when the side shoots less than the opponent, or when its forwards have hardly hit the target. It is
            // not criticised when the side shoots more, when its forwards have scored, or when the side has let in so many goals that the
            // defence is the problem.
            isDoubtful: score >= 1
                ? ShotsOf(Sight.Own) < ShotsOf(Sight.Other)
                    || HavePlayedPoorly(forwards)
                    || !HaveScored(forwards) && forwards.Sum(man => Sight.StatsOf(Sight.Own).playerStats[man].shotsOnTarget) < FewShots
                : ShotsOf(Sight.Own) > ShotsOf(Sight.Other)
                    || HaveScored(forwards)
                    || !HavePlayedPoorly(forwards)
                    || Sight.OpponentScore >= ManyGoals,
            manager.Text.GetAttackText,
            third,
            (Sight.Own, forwards),
            remedy: 1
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
            : Possession(Sight.Own, third) <= poorPossessionFloor && IsTheirs(third) ? -1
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
            isDoubtful: score >= 1
                ? Sight.OpponentScore > 1 || ShotsOf(Sight.Other) > ShotsOf(Sight.Own) || HasJustConceded
                : ShotsOf(Sight.Other) < Math.Max(ShotsOf(Sight.Own), LeastShots)
                    || !HavePlayedPoorly(NumbersOf(Sight.Own, man => man.Area == PitchArea.Defenders)),
            manager.Text.GetDefenderText,
            third,
            (Sight.Other, attackers),
            remedy: -1
        );
    }

    private void PerformMidfieldAnalysis()
    {
        int[] midfielders = NumbersOf(Sight.Own, man => man.Area == PitchArea.Midfielders);
        List<int> values =
        [
            IsTheirs(MiddleThird) ? -1
            : Share(MiddleThird) > 50 ? 1
            : 0,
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
            isDoubtful: score >= 1
                ? Share(MiddleThird) < ClearlyOurs || ShotsOf(Sight.Own) < ShotsOf(Sight.Other) || HavePlayedPoorly(midfielders)
                : !HavePlayedPoorly(midfielders),
            manager.Text.GetMidfielderAnalysisText,
            MiddleThird,
            (Sight.Own, midfielders)
        );
    }

    /// <summary>Makes a remark about the result of an analysis, unless simpler numbers contradict it.</summary>
    /// <param name="last">The score at the last remark. If the score is clearly different now, the subject may come up again.</param>
    /// <param name="third">The third of the pitch that illustrates the first value.</param>
    /// <param name="shooters">The players whose shots illustrate the second value.</param>
    /// <param name="remedy">The advice after a poor result: above 0 to attack more, below 0 to defend more.</param>
    private void Conclude(
        ShoutContent content,
        int weight,
        List<int> values,
        ref int last,
        bool isDoubtful,
        Func<IReadOnlyList<int>, int, int, int, string> words,
        int third,
        (TeamID Side, int[] Men) shooters,
        int remedy = 0
    )
    {
        int score = values.Sum();
        // A side with a player less is worse in every line, so no line is criticised.
        if (isDoubtful || score <= 0 && IsShortOfMen || manager.WasShoutSameAsLast(content))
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
        var advice = Add(weight, words(values, Sight.Score, Sight.OpponentScore, score), content, mood, score < 0 ? remedy : 0);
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

    private bool IsTheirs(int third) => Share(third) <= ClearlyTheirs;

    private int Share(int third)
    {
        float own = Possession(Sight.Own, third),
            all = own + Possession(Sight.Other, third);
        return all == 0f ? 50 : (int)MathF.Round(own / all * 100f);
    }

    private bool HaveScored(int[] men) => Array.Exists(men, man => Sight.StatsOf(Sight.Own).playerStats[man].goalsScored > 0);

    private bool HasJustConceded =>
        Sight
            .Events.AllEvents.OfType<ScoreEvent>()
            .Any(goal => goal.ConcedingSide == Sight.Own && Sight.Match.Shown.time - goal.Time < StillHurts);

    /// <summary>Whether more than half of these players' passes arrive, anywhere on the pitch.</summary>
    private bool FindTheirMen(int[] men)
    {
        var stats = Sight.StatsOf(Sight.Own).playerStats;
        return men.Sum(man => stats[man].successfulPasses) * 2 > men.Sum(man => stats[man].passes);
    }

    /// <summary>Whether the average rating of these players is poor. Players without a rating are left out.</summary>
    private bool HavePlayedPoorly(int[] men) =>
        men.Select(man => Sight.StatsOf(Sight.Own).playerStats[man].performance).Where(mark => mark > 0f).DefaultIfEmpty(FairMark).Average()
        < FairMark;

    private int ShotsOf(TeamID side) => Sight.Events.GetEventData(side).GetTotalOfType(MatchEventType.Shot);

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
