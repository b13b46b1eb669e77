/*
 * Tests the objectives table first as a whole, for missing kinds and doubled ids, and then entry
 * by entry. The second Test method looks up the ObjectiveKind of the entry's subtype and holds the
 * entry's class, family, length, name and amount against it. A new subtype therefore needs both an
 * entry in the table and a matching kind.
 */
namespace Zor.World;

/// <summary>The board has an objective of every kind, and each says what it needs.</summary>
public sealed class ObjectiveRule() : TuningRule<ClubObjectivesList>("ClubObjectivesJson")
{
    protected override void Test(ClubObjectivesList table)
    {
        var entries = table.ClubObjectives;
        foreach (var kind in Enum.GetValues<ClubObjectiveSubType>())
            Expect(entries.Exists(entry => entry.SubType == kind), $"objective {kind}", $"is missing");
        foreach (var twins in entries.GroupBy(entry => entry.ID))
            Expect(twins.Count() == 1, $"objective {twins.Key}", $"stands there {twins.Count()} times");
        foreach (var entry in entries)
            Test(entry, $"objective {entry.ID} ({entry.SubType})");
    }

    private void Test(ClubObjectivesData entry, string record)
    {
        var kind = ObjectiveKind.Of(entry.SubType);
        // The family follows from the entry's class; whatever is neither a competition nor a
        // financial objective counts as growth.
        var family = entry switch
        {
            CompClubObjective => ClubObjectiveType.Comp,
            FinancialObjective => ClubObjectiveType.Financial,
            _ => ClubObjectiveType.Growth,
        };
        Expect(
            entry.ObjType == family && kind.Family == family,
            record,
            $"stands as {entry.GetType().Name} of the family {entry.ObjType}, and not of {kind.Family}"
        );
        Expect(entry.Length == kind.Length, record, $"is {entry.Length}");
        Expect(entry.Name != "", record, $"has no name");
        // Only a PlaceKind with a Target needs the "(x)" in its name.
        Expect(
            kind is not PlaceKind { Target: not null } || entry.Name.Contains("(x)", StringComparison.Ordinal),
            record,
            $"leaves no room for the place in its name"
        );
        // An AmountNeeded of 0 means that the percentage counts. Rounding lets 0.1500001 still
        // meet an upper bound of 0.15.
        if (entry is AmountObjective amount && kind.Asks is var (least, most))
        {
            double asked = amount.AmountNeeded == 0 ? Math.Round(amount.PercentageAmount, 3) : amount.AmountNeeded;
            Expect(asked >= least && asked <= most, record, $"asks for {asked} and not for {least} to {most}");
        }
    }
}
