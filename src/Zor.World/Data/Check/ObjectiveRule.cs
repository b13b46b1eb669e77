namespace Zor.World;

/// <summary>The board has an objective of every kind, and each says what it needs.</summary>
public sealed class ObjectiveRule() : TuningRule<ClubObjectivesList>("ClubObjectivesJson")
{
    /// <summary>For each kind the least and the most that its variants may ask for: a share, or an amount.</summary>
    // csharpier-ignore
    private static readonly Dictionary<ClubObjectiveSubType, (double Least, double Most)> Targets = new()
    {
        [ClubObjectiveSubType.ReduceWage] = (0.05, 0.1),
        [ClubObjectiveSubType.UpgradeStadiumCapacity] = (0.1, 0.1),
        [ClubObjectiveSubType.UpgradeStadiumLong] = (0.5, 0.5),
        [ClubObjectiveSubType.MaintainSquadValue] = (0, 0.05),
        [ClubObjectiveSubType.IncreaseClubValueShort] = (0.1, 0.2),
        [ClubObjectiveSubType.IncreaseClubValueLong] = (0.3, 0.5),
        [ClubObjectiveSubType.ClubZoneUpgrade] = (5, 5),
        [ClubObjectiveSubType.ClubZoneUpgradeLong] = (7, 7),
        [ClubObjectiveSubType.MaxClubZoneLong] = (10, 10),
        [ClubObjectiveSubType.InvestorTrainingUpgrade] = (5, 8),
        [ClubObjectiveSubType.InvestorYouthUpgrade] = (5, 8),
        [ClubObjectiveSubType.InvestorScoutingUpgrade] = (5, 8),
        [ClubObjectiveSubType.InvestorClubZoneUpgrade] = (5, 8),
        [ClubObjectiveSubType.YoungPlayerMinsShort] = (2500, 5000),
        [ClubObjectiveSubType.YoungPlayerMinsLong] = (6000, 9000),
        [ClubObjectiveSubType.YoungPlayerDevelopment] = (5, 15),
        [ClubObjectiveSubType.SignYoungPlayersShort] = (2, 3),
        [ClubObjectiveSubType.SignYoungPlayersLong] = (5, 8),
        [ClubObjectiveSubType.FacilityUpgradeShort] = (1, 1),
        [ClubObjectiveSubType.FacilityUpgradeLong] = (3, 5),
        [ClubObjectiveSubType.ReduceAverageSquadAge] = (26, 27),
        [ClubObjectiveSubType.InvestorIncreaseClubRating] = (2, 4),
    };

    // csharpier-ignore
    private static readonly HashSet<ClubObjectiveSubType> ShortKinds =
    [
        ClubObjectiveSubType.WinLeagueShort, ClubObjectiveSubType.FinishTopPercent, ClubObjectiveSubType.PlayOffsShort, ClubObjectiveSubType.PromotedShort,
        ClubObjectiveSubType.AvoidRelegation, ClubObjectiveSubType.ReduceWage, ClubObjectiveSubType.Profit, ClubObjectiveSubType.UpgradeStadiumCapacity,
        ClubObjectiveSubType.ClubZoneUpgrade, ClubObjectiveSubType.MaxStadiumCapacityShort, ClubObjectiveSubType.YoungPlayerMinsShort,
        ClubObjectiveSubType.YoungPlayerDevelopment, ClubObjectiveSubType.SignYoungPlayersShort, ClubObjectiveSubType.FacilityUpgradeShort,
        ClubObjectiveSubType.IncreaseClubValueShort, ClubObjectiveSubType.ReduceAverageSquadAge,
    ];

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
        var family = entry switch
        {
            CompClubObjective => ClubObjectiveType.Comp,
            FinancialObjective => ClubObjectiveType.Financial,
            _ => ClubObjectiveType.Growth,
        };
        Expect(
            entry.ObjType == family && FamilyOf(entry.SubType) == family,
            record,
            $"stands as {entry.GetType().Name} of the family {entry.ObjType}"
        );
        Expect(
            entry.Length == (ShortKinds.Contains(entry.SubType) ? ClubObjectiveLength.Short : ClubObjectiveLength.Long),
            record,
            $"is {entry.Length}"
        );
        Expect(entry.Name != "", record, $"has no name");
        Expect(
            entry.SubType != ClubObjectiveSubType.FinishTopPercent || entry.Name.Contains("(x)", StringComparison.Ordinal),
            record,
            $"leaves no room for the place in its name"
        );
        if (entry is AmountObjective amount && Targets.TryGetValue(entry.SubType, out var target))
        {
            double asked = amount.AmountNeeded == 0 ? Math.Round(amount.PercentageAmount, 3) : amount.AmountNeeded;
            Expect(asked >= target.Least && asked <= target.Most, record, $"asks for {asked} and not for {target.Least} to {target.Most}");
        }
    }

    private static ClubObjectiveType FamilyOf(ClubObjectiveSubType kind) =>
        kind switch
        {
            <= ClubObjectiveSubType.MaintainLeagueStatus => ClubObjectiveType.Comp,
            <= ClubObjectiveSubType.MaintainSquadValue
            or (>= ClubObjectiveSubType.MaxStadiumCapacityShort and <= ClubObjectiveSubType.MaxClubZoneLong)
            or >= ClubObjectiveSubType.InvestorTrainingUpgrade => ClubObjectiveType.Financial,
            _ => ClubObjectiveType.Growth,
        };
}
