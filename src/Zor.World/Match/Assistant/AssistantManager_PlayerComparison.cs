using ME;

namespace Zor.World;

/// <summary>Compares the user's players with the opponent's: early in the match by their ratings, later by how they play.</summary>
public sealed partial class AssistantManager_PlayerComparison(AssistantManager manager)
{
    private const int SegmentWeight = 15,
        FormationWeight = 100;

    public void PerformPreMatchAnalysis()
    {
        PerformSegmentCheck();
        PerformPositionComparison();
    }

    /// <summary>The place of the worst value, the first of equal ones; -1 when none is negative.</summary>
    public static int GetAreaDoingPoorly(IReadOnlyList<int> values)
    {
        int worst = -1;
        for (int i = 0; i < values.Count; i++)
        {
            if (values[i] < 0 && (worst < 0 || values[i] < values[worst]))
                worst = i;
        }
        return worst;
    }

    /// <summary>
    /// The part of the pitch where the user's players are better than their opponents, and the one where they are worse; at most one of
    /// each.
    /// </summary>
    public static (GridSection? Advantage, GridSection? Weakness) CompareSegments(List<SeenMan> own, List<SeenMan> other)
    {
        Segment right = Wing(own, GridSection.Right),
            left = Wing(own, GridSection.Left),
            centre = Centre(own),
            theirLeft = Wing(other, GridSection.Left),
            theirRight = Wing(other, GridSection.Right),
            theirCentre = Centre(other);

        GridSection? advantage = right.Beats(theirLeft) ? GridSection.Right : null;
        if (left.Beats(theirRight) && (advantage == null || left.Average > right.Average))
            advantage = GridSection.Left;
        var best = advantage == GridSection.Left ? left : right;
        if (centre.Beats(theirCentre) && (advantage == null || centre.Average > best.Average))
            advantage = GridSection.Middle;

        GridSection? weakness = theirLeft.Beats(right) ? GridSection.Right : null;
        if (theirRight.Beats(left) && (weakness == null || theirRight.Average > theirLeft.Average))
            weakness = GridSection.Left;
        var strongest = weakness == GridSection.Left ? theirRight : theirLeft;
        if (theirCentre.Beats(centre) && (weakness == null || strongest.Average < theirCentre.Average))
            weakness = GridSection.Middle;
        return (advantage, weakness);
    }

    private static Segment Wing(List<SeenMan> men, GridSection section) =>
        Segment.Of(
            men.Where(man =>
                man.Section == section
                && man.Position is TacticalPos.DLR or TacticalPos.DMLR or TacticalPos.MLR or TacticalPos.AMLR or TacticalPos.FLR
            )
        );

    private static Segment Centre(List<SeenMan> men) =>
        Segment.Of(men.Where(man => man.Position is TacticalPos.DC or TacticalPos.DM or TacticalPos.MC or TacticalPos.FC));

    private void PerformSegmentCheck()
    {
        var sight = manager.Sight;
        var (advantage, weakness) = CompareSegments(sight.MenOf(sight.Own), sight.MenOf(sight.Other));
        if (advantage is { } strong)
            manager.OfferChange(Add(strong, true), inst => inst.attackingstyle, _ => StyleOf(strong));
        if (weakness is { } weak)
            manager.OfferTactics(Add(weak, false));

        static byte StyleOf(GridSection flank) =>
            flank switch
            {
                GridSection.Left => Tactics.AttackingStyleLeftFlank,
                GridSection.Right => Tactics.AttackingStyleRightFlank,
                _ => Tactics.AttackingStyleMiddle,
            };

        AssistantManagerAction_Warning Add(GridSection flank, bool hasAdvantage) =>
            this.Add(
                // A weak wing matters less when the side has an advantage in the middle.
                SegmentWeight + (hasAdvantage && flank == GridSection.Middle ? 1 : 0),
                manager.Text.GetFlankComparisonText(flank, hasAdvantage),
                ShoutContent.Area,
                Mood.Advice
            );
    }

    /// <summary>Compares how many players each side has in its lines. Only players on the pitch count.</summary>
    private void PerformPositionComparison()
    {
        var sight = manager.Sight;
        var own = sight.MenOf(sight.Own).ToLookup(man => man.Area);
        var other = sight.MenOf(sight.Other).ToLookup(man => man.Area);
        string comparison = manager.Text.GetFormationWarningString(
            own[PitchArea.Forwards].Count() - other[PitchArea.Defenders].Count(),
            own[PitchArea.Midfielders].Count() - other[PitchArea.Midfielders].Count(),
            own[PitchArea.Defenders].Count() - other[PitchArea.Forwards].Count()
        );
        manager.OfferTactics(Add(FormationWeight, comparison, ShoutContent.FormationComparison, Mood.Neutral));
    }

    private AssistantManagerAction_Warning Add(int weight, string message, ShoutContent content, Mood mood)
    {
        var advice = new AssistantManagerAction_Warning(weight, manager.Sight.Clock, message, content, mood);
        manager.AddAssistantManagerAction(advice);
        return advice;
    }

    /// <summary>The players in one part of the pitch. An empty part is neither better nor worse than another.</summary>
    private readonly record struct Segment(int Count, double Average)
    {
        public static Segment Of(IEnumerable<SeenMan> men)
        {
            int[] ratings = [.. men.Select(man => man.Rating)];
            return new Segment(ratings.Length, ratings.Length == 0 ? double.NaN : ratings.Average());
        }

        /// <summary>Whether these players are better and at least as many.</summary>
        public bool Beats(Segment other) => Average > other.Average && Count >= other.Count;
    }
}
