namespace Zor.World;

/// <summary>What an investor gives the user's own club, and what he asks for.</summary>
public sealed class InvestorObjective
{
    public const int InitInvestment = 500_000;
    public const int InvestmentReward = 1_000_000;

    /// <summary>The last one never comes up: nobody pays for scouts.</summary>
    private static readonly ClubObjectiveSubType[] FacilityObjectives =
    [
        ClubObjectiveSubType.InvestorClubZoneUpgrade,
        ClubObjectiveSubType.InvestorTrainingUpgrade,
        ClubObjectiveSubType.InvestorYouthUpgrade,
    ];

    public InvestorObjective() { }

    public InvestorObjective(ClubObjectivesData objective, int ID)
    {
        (InvestorName, InvestorImage) = (InvestorData.InvestorNames[ID], InvestorData.InvestorImages[ID]);
        (InitialInvestment, CompletionReward) = (InitInvestment, InvestmentReward);
        Objectives.ClubObjectives.Add(objective);
    }

    /// <summary>Paid at once.</summary>
    public int InitialInvestment { get; set; }

    public int CompletionReward { get; set; }

    public string InvestorName { get; set; } = "";

    public string InvestorImage { get; set; } = "";

    public ClubObjectivesList Objectives { get; set; } = new();

    /// <summary>Null as long as nobody has invested.</summary>
    public ClubObjectivesData? Objective => Objectives.ClubObjectives.FirstOrDefault();

    /// <summary>Three offers for this season: one wants a better team, one a larger ground and one another building.</summary>
    public static List<InvestorObjective> GenerateObjectives()
    {
        var facility = FacilityObjectives[Game.RandomRange(0, FacilityObjectives.Length)];
        return new[] { ClubObjectiveSubType.InvestorIncreaseClubRating, ClubObjectiveSubType.UpgradeStadiumCapacity, facility }
            .Select(
                (kind, id) =>
                {
                    // The templates serve every career, so each offer has an objective of its own.
                    var objective = ClubObjectives.StaticClubObjectives.Find(template => template.SubType == kind)!.Copy();
                    objective.Length = ClubObjectiveLength.Short;
                    ClubObjectives.Start(objective);
                    return new InvestorObjective(objective, id);
                }
            )
            .ToList();
    }

    /// <summary>The user shakes hands with this one, and the others go home.</summary>
    public void Accept()
    {
        Game.GetInstance().ManagedClubProfile.CurInvestorObjective = this;
        Pay(InitialInvestment);
        AnalyticsController.LogEvent("investorSelect", InvestorName);
    }

    public void PayCompletionReward() => Pay(CompletionReward);

    private static void Pay(int amount)
    {
        var club = Game.GetInstance().CurrentManagedClub;
        club.Balance += amount;
        club.currentBalanceSheet().CashInjection += amount;
    }
}
