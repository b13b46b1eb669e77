using ME;

namespace Zor.World;

/// <summary>Compares the user's men with the opponent's: before the match has shown much by what they are, later by what they do.</summary>
public sealed partial class AssistantManager_PlayerComparison(AssistantManager manager)
{
    private const int SegmentWeight = 15,
        FormationWeight = 100,
        ClearlyBetter = 3;

    public void PerformPreMatchAnalysis()
    {
        PerformSegmentCheck();
        PerformPositionComparison();
    }

    /// <summary>The worst of several findings, the first of equals; -1 when none is negative.</summary>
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

    /// <summary>The side on which ours are better than the men whom they meet, and the one on which they are worse; one of each at most.</summary>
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
            manager.OfferChange(
                Add(strong, true),
                inst => inst.attackingstyle,
                _ =>
                    strong switch
                    {
                        GridSection.Left => Tactics.AttackingStyleLeftFlank,
                        GridSection.Right => Tactics.AttackingStyleRightFlank,
                        _ => Tactics.AttackingStyleMiddle,
                    }
            );
        if (weakness is { } weak)
            manager.OfferTactics(Add(weak, false));

        AssistantManagerAction_Warning Add(GridSection flank, bool hasAdvantage) =>
            this.Add(
                // A weak wing can wait when there is a way through the middle.
                SegmentWeight + (hasAdvantage && flank == GridSection.Middle ? 1 : 0),
                manager.Text.GetFlankComparisonText(flank, hasAdvantage),
                ShoutContent.Area,
                Mood.Advice
            );
    }

    /// <summary>Both sides are counted by the same rule, and only who is on the pitch.</summary>
    private void PerformPositionComparison()
    {
        var sight = manager.Sight;
        var own = sight.MenOf(sight.Own).ToLookup(man => man.Area);
        var other = sight.MenOf(sight.Other).ToLookup(man => man.Area);
        int spareAtTheBack = own[PitchArea.Defenders].Count() - other[PitchArea.Forwards].Count();
        string comparison = manager.Text.GetFormationWarningString(
            own[PitchArea.Forwards].Count() - other[PitchArea.Defenders].Count(),
            own[PitchArea.Midfielders].Count() - other[PitchArea.Midfielders].Count(),
            spareAtTheBack
        );
        if (comparison == "")
            return;
        manager.OfferTactics(
            Add(
                FormationWeight,
                comparison,
                ShoutContent.FormationComparison,
                Mood.Neutral,
                // One man more than they have forwards is as it should be.
                leaning: Math.Sign(spareAtTheBack - 1)
            )
        );
    }

    private AssistantManagerAction_Warning Add(int weight, string message, ShoutContent content, Mood mood, int leaning = 0)
    {
        var advice = new AssistantManagerAction_Warning(weight, manager.Sight.Clock, message, content, mood) { Leaning = leaning };
        manager.AddAssistantManagerAction(advice);
        return advice;
    }

    /// <summary>The men of one part of the pitch. Nobody is better or worse than nobody.</summary>
    private readonly record struct Segment(int Count, double Average)
    {
        public static Segment Of(IEnumerable<SeenMan> men)
        {
            int[] ratings = [.. men.Select(man => man.Rating)];
            return new Segment(ratings.Length, ratings.Length == 0 ? double.NaN : ratings.Average());
        }

        /// <summary>Clearly better men, and no fewer of them.</summary>
        public bool Beats(Segment other) => Average >= other.Average + ClearlyBetter && Count >= other.Count;
    }
}
