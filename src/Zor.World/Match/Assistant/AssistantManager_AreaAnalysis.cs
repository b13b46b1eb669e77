using ME;

namespace Zor.World;

/// <summary>The lines of the side, as their figures show them: whether one of them passes, shoots or plays badly, or sees too little of the ball.</summary>
public sealed class AssistantManager_AreaAnalysis(AssistantManager manager)
{
    private const float passSuccessWarningPoint = 50f,
        poorShotAccuracy = 20f,
        goodShotAccuracy = 50f,
        littleOfTheBall = 1 / 3f,
        lowPossession = 40f,
        poorPerformance = 6f,
        ratingsDifference = 5f;

    private const int minimumNumberOfPasses = 5,
        minimumNumberOfShots = 6;

    private static readonly PitchArea[] areas = [PitchArea.Defenders, PitchArea.Midfielders, PitchArea.Forwards];

    /// <summary>Compares the user's defenders and forwards with the opponents they play against.</summary>
    public void PerformPreMatchAnalysis()
    {
        var sight = manager.Sight;
        var own = Of(sight.MenOf(sight.Own), man => man.Rating);
        var other = Of(sight.MenOf(sight.Other), man => man.Rating);
        float defence = Difference(PitchArea.Defenders, PitchArea.Forwards),
            attack = Difference(PitchArea.Forwards, PitchArea.Defenders);
        // Defenders are not praised for their strength when the side has conceded a goal or many shots. A side that only defends need not be
        // told to help them.
        if (
            MathF.Abs(defence) >= ratingsDifference
            && (
                defence < 0f
                    ? sight.Orders.inst!.mentality.value != Tactics.MentalityVeryDef
                    : sight.StatsOf(sight.Other).score == 0 && sight.StatsOf(sight.Other).shot <= sight.StatsOf(sight.Own).shot
            )
        )
            Add(9, manager.Text.GetDefenceText(defence > 0f), ShoutContent.AttackersDefenders, Math.Sign(defence));
        // Forwards are not called too weak once the side has scored.
        if (MathF.Abs(attack) >= ratingsDifference && (attack > 0f || sight.StatsOf(sight.Own).score == 0))
            Add(8, manager.Text.GetAttackAdvantageDisadvantageText(attack > 0f), ShoutContent.AttackersDefenders, Math.Sign(attack));

        // Without players in one of the lines there is nothing to compare.
        float Difference(PitchArea ours, PitchArea theirs) =>
            own.GetAverageValueForPitchArea(ours) is > 0f and var mine && other.GetAverageValueForPitchArea(theirs) is > 0f and var his
                ? mine - his
                : 0f;
    }

    public void PerformMatchAnalysis()
    {
        var sight = manager.Sight;
        var figures = sight.StatsOf(sight.Own);
        // Substitutes are left out, because they have had little time to show anything.
        var men = sight.MenOf(sight.Own).FindAll(man => !figures.sub.Exists(change => change.playerOn == man.Number));
        AssManTeam passes = Of(men, man => Stats(man).passes),
            arrived = Of(men, man => Stats(man).successfulPasses),
            shots = Of(men, man => Stats(man).shots),
            onTarget = Of(men, man => Stats(man).shotsOnTarget),
            touches = Of(men, man => Touches(man)),
            performance = Of(men, man => Stats(man).performance);
        float everybody = touches.GetAverageValueForArea(TacticalPos.ALL_ROLES);
        foreach (var area in areas)
        {
            int count = men.Count(man => man.Area == area);
            if (count == 0)
                continue;
            if (passes.GetAverageValueForPitchArea(area) >= minimumNumberOfPasses && Share(arrived, passes, area) < passSuccessWarningPoint)
                Add(4, manager.Text.GetLowPassSuccessText(area), ShoutContent.PassAccuracy);
            if (shots.GetAverageValueForPitchArea(area) * count >= minimumNumberOfShots && Share(onTarget, shots, area) < poorShotAccuracy)
                Add(4, manager.Text.GetLowAccuracyText(area), ShoutContent.ShotAccuracy);
            // Forwards who lead need not touch the ball often.
            if (
                touches.GetAverageValueForPitchArea(area) < everybody * littleOfTheBall
                && !(area == PitchArea.Forwards && manager.IsPlayerWinning)
            )
                Add(3, manager.Text.GetStringForPossession(area), ShoutContent.AreaPossession);
            // A line that hits the target with every second shot shoots well enough, even without a goal, and so do defenders defend without a
            // goal against them.
            if (
                performance.GetAverageValueForPitchArea(area) is >= 0f and < poorPerformance
                && !(Share(onTarget, shots, area) >= goodShotAccuracy)
                && !(area == PitchArea.Defenders && sight.StatsOf(sight.Other).score == 0)
            )
                Add(2, manager.Text.GetPoorPerformanceText(area), ShoutContent.PerformanceDifference);
        }
        CheckPossession();

        cPlayerStats Stats(SeenMan man) => figures.playerStats[man.Number];

        float Touches(SeenMan man) =>
            sight.Events.GetEventData(sight.Own)[man.Number] is var known
                ? known.passesMade + known.failedPasses + known.passesRecived
                : 0f;
    }

    private void CheckPossession()
    {
        var sight = manager.Sight;
        float own = sight.StatsOf(sight.Own).realPoss,
            share = own / (own + sight.StatsOf(sight.Other).realPoss) * 100f;
        if (!(share < lowPossession))
            return;
        Add(3, manager.Text.GetTeamPossessionString(), ShoutContent.Possession);
        var advice = new AssistantManagerAction_ValueWarning(2, sight.Clock, share, ShoutContent.TotalPossession);
        manager.OfferTactics(advice);
        manager.AddAssistantManagerAction(advice);
    }

    private static AssManTeam Of(List<SeenMan> men, Func<SeenMan, float> figure)
    {
        var team = new AssManTeam();
        foreach (var man in men)
            team.AddPlayer(man.Number, man.Position, figure(man));
        return team;
    }

    private static float Share(AssManTeam part, AssManTeam whole, PitchArea area) =>
        part.GetAverageValueForPitchArea(area) / whole.GetAverageValueForPitchArea(area) * 100f;

    private void Add(int weight, string message, ShoutContent content, int leaning = 0)
    {
        var advice = new AssistantManagerAction_Warning(weight, manager.Sight.Clock, message, content, Mood.Advice) { Leaning = leaning };
        manager.OfferTactics(advice);
        manager.AddAssistantManagerAction(advice);
    }
}
