/*
 * Goes through the trait table in list order and tests each entry against its place. Place,
 * TraitID and the number behind Area must be equal, so a trait put in the middle needs those after
 * it renumbered, and the enum too. The levels are then held against the stated count, the rating
 * bands and the range of badges.
 */
namespace Zor.World;

/// <summary>There is a talent for every area, in their order, with no more levels than its rating bands have.</summary>
public sealed class ManagerTraitRule() : TuningRule<ManagerTraitList>("ManagerTraitsJson")
{
    /// <summary>
    /// The limits come from the lengths of the band arrays, so they follow when a band is added
    /// there.
    /// </summary>
    private static readonly Dictionary<ManagerTraitArea, int> MostLevels = new()
    {
        [ManagerTraitArea.BigGamePlayers] = ManagerTraitData.BigGamePlayerMinRatings.Length,
        [ManagerTraitArea.TopTalent] = ManagerTraitData.TopTalentRatings.Length,
        [ManagerTraitArea.TrainingRate] = ManagerTraitData.WorldClassTrainingMinRatings.Length,
    };

    protected override void Test(ManagerTraitList table)
    {
        var areas = Enum.GetValues<ManagerTraitArea>();
        Expect(table.ManagerTraits.Count == areas.Length, "traits", $"are {table.ManagerTraits.Count} and not {areas.Length}");
        foreach (var (place, trait) in table.ManagerTraits.Index())
        {
            string record = $"trait {place} ({trait.TraitName})";
            Expect(trait.TraitID == place && (int)trait.Area == place, record, $"has the id {trait.TraitID} and the area {trait.Area}");
            Expect(
                trait.Levels.Count > 0 && trait.LevelCount == trait.Levels.Count,
                record,
                $"has {trait.Levels.Count} levels and says {trait.LevelCount}"
            );
            // An area without an entry in MostLevels is compared with its own number of levels and
            // so passes.
            Expect(
                trait.Levels.Count <= MostLevels.GetValueOrDefault(trait.Area, trait.Levels.Count),
                record,
                $"has more levels than bands"
            );
            Expect(
                trait.Levels.TrueForAll(level => level.RequiredBadgeLevel is >= (int)ManagerBadge.Amateur and <= (int)ManagerBadge.Legend),
                record,
                $"asks for a badge that there is not"
            );
            Expect(Translation.Has(trait.TraitName) && Translation.Has(trait.Description), record, $"has no text");
        }
    }
}
