namespace Zor.World;

/// <summary>What an investor gives the user's own club, and what he asks for.</summary>
public sealed class InvestorObjective
{
    /// <summary>The most that anybody gives, however rich the league.</summary>
    public const int InitInvestment = 500_000;
    public const int InvestmentReward = 1_000_000;

    private const int RoundSum = 5_000,
        RoundCost = 1_000,
        LeastLevels = 2;

    private const double MostSeats = 1.5,
        StepOfSeats = 0.1,
        ShareAtTheTop = 0.25,
        ThanksForBuilding = 0.5,
        ChanceOfPlace = 1.0 / 3;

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
        (InitialInvestment, CompletionReward) = (CalcInitInvestment(), CalcCompReward(CostOf(objective)));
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

    /// <summary>What a champion of the club's league takes in a season, from prizes and at the gate: nobody puts more into such a club.</summary>
    private static double YearOfAChampion =>
        Economy.GetPrizeMoney4League(Game.CurrentUserClubData!, 1) + Economy.GetFullSeasonBalanceSheets()[0].GateReceipts;

    /// <summary>A third now, and the rest for a place in the table.</summary>
    public static int CalcInitInvestment() => Math.Min(InitInvestment, ToRoundSum(YearOfAChampion / 3));

    /// <param name="price">What has to be built for a wish: 0 for a place.</param>
    /// <remarks>Who only has to pay for it gets that back with a part above, and no more of it than the mere chance of a place is worth.</remarks>
    public static int CalcCompReward(double price)
    {
        int place = Math.Min(InvestmentReward, ToRoundSum(YearOfAChampion * 2 / 3));
        return price == 0
            ? place
            : (int)Math.Ceiling((price + Math.Min(price * ThanksForBuilding, place * ChanceOfPlace)) / RoundCost) * RoundCost;
    }

    /// <summary>Three offers for this season: one wants a place near the top, one a larger ground and one another building.</summary>
    /// <remarks>All are worth about the same to the club, so that no offer is a present and none a trap.</remarks>
    public static List<InvestorObjective> GenerateObjectives()
    {
        double money = CalcInitInvestment() + Game.CurrentUserClub!.Balance;
        var buildings = Array.ConvertAll(FacilityObjectives, Wish).OfType<FinancialObjective>().ToList();
        foreach (var building in buildings)
        {
            int top = Facilities.GetNumLevels(building.Kind.Building!.Value);
            double least = Math.Max(building.CurrentAmount + 1, Math.Min(building.CurrentAmount + LeastLevels, top));
            building.AmountNeeded = Math.Max(building.AmountNeeded, least);
            // A season's work: as much as there is money and time for, and never one purchase.
            while (building.AmountNeeded > least && (CostOf(building) > money || DaysOf(building) > Season.DaysTilSeasonEnd))
                building.AmountNeeded--;
        }
        // Nobody is asked for what he cannot pay.
        var cheapest = buildings.MinBy(CostOf)!;
        buildings.RemoveAll(building => building != cheapest && CostOf(building) > money);
        List<ClubObjectivesData> wishes = [WishForPlace(), WishForSeats(), buildings[Game.RandomRange(0, buildings.Count)]];
        return wishes.Select((wish, id) => new InvestorObjective(wish, id)).ToList();
    }

    private static int ToRoundSum(double money) => (int)Math.Round(money / RoundSum) * RoundSum;

    /// <summary>The most that anybody wishes of a kind. The templates serve every career, so each offer has an objective of its own.</summary>
    private static ClubObjectivesData Wish(ClubObjectiveSubType kind)
    {
        var objective = ClubObjectives.StaticClubObjectives.FindLast(template => template.SubType == kind)!.Copy();
        objective.Length = ClubObjectiveLength.Short;
        ClubObjectives.Start(objective);
        objective.UpdateObjectiveProgress(false);
        return objective;
    }

    /// <summary>Good men are for sale on the first evening, and a place near the top is not.</summary>
    private static CompClubObjective WishForPlace()
    {
        var top = (CompClubObjective)Wish(ClubObjectiveSubType.FinishTopPercent);
        top.PositionRequired = (int)Math.Ceiling(ShareAtTheTop * Game.CurrentUserClubData!.League.NumTeams);
        return top;
    }

    /// <summary>A little more than there is, or half as much again where the ground is full and the club can pay for it.</summary>
    private static ClubObjectivesData WishForSeats()
    {
        var ground = (FinancialObjective)Wish(ClubObjectiveSubType.UpgradeStadiumCapacity);
        var board = new BoardView(Game.GetInstance().ManagedClubProfile.SeasonObjective);
        for (double times = MostSeats; times > 1 + ground.PercentageAmount; times -= StepOfSeats)
            if (board.CanRaiseSeats(times, inOneSeason: true))
            {
                ground.AmountNeeded = Math.Round(ground.CurrentAmount * times);
                break;
            }
        return ground;
    }

    /// <summary>What the club has to build for a wish.</summary>
    private static double CostOf(ClubObjectivesData wish) =>
        wish switch
        {
            FinancialObjective { Kind.Building: { } facility } building => LevelsOf(building)
                .Sum(level => (double)Facilities.GetNextLevelCost(facility, level)),
            FinancialObjective ground => StadiumBuilder.GetCostOfSeats(ground.AmountNeeded - ground.CurrentAmount),
            _ => 0,
        };

    /// <summary>One level is built after the other.</summary>
    private static int DaysOf(FinancialObjective building) =>
        LevelsOf(building)
            .Sum(level =>
                FacilitiesConstants.CONST_FACILITY_TECH_TREES[building.Kind.Building!.Value].Levels[level - 1].GetDaysToComplete()
            );

    private static IEnumerable<int> LevelsOf(FinancialObjective building) =>
        Enumerable.Range((int)building.CurrentAmount + 1, Math.Max(0, (int)(building.AmountNeeded - building.CurrentAmount)));

    /// <summary>The user shakes hands with this one, and the others go home.</summary>
    public void Accept()
    {
        Game.GetInstance().ManagedClubProfile.CurInvestorObjective = this;
        Pay(InitialInvestment);
        AnalyticsController.LogEvent("investorSelect", ("investor", InvestorName));
    }

    /// <summary>Nobody pays more to a club that owes money. As long as the season lasts it can put that right.</summary>
    public void Judge(bool isSeasonOver)
    {
        if (Objective is not { Completed: false, Failed: false } wish)
            return;
        if (!Game.GetInstance().CaCGameOverManager.CheckWarningBalance())
            wish.CheckObjectiveComplete();
        else if (isSeasonOver)
            wish.FailObjective();
    }

    public void PayCompletionReward() => Pay(CompletionReward);

    private static void Pay(int amount)
    {
        var club = Game.GetInstance().CurrentManagedClub;
        club.Balance += amount;
        club.currentBalanceSheet().CashInjection += amount;
    }
}
