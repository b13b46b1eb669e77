namespace Zor.World;

/// <summary>What an investor gives the user's own club, and what he asks for.</summary>
public sealed class InvestorObjective
{
    /// <summary>The most that any investor pays at once, however rich the league.</summary>
    public const int InitInvestment = 500_000;
    public const int InvestmentReward = 1_000_000;

    private const int RoundSum = 5_000,
        RoundCost = 1_000,
        LeastLevels = 2;

    private const double MostSeats = 1.5,
        StepOfSeats = 0.1,
        ThanksForBuilding = 0.5,
        ChanceOfRating = 1.0 / 3;

    /// <summary>The kinds of building that an investor may ask for. The last one is never drawn: nobody pays for scouts.</summary>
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

    /// <summary>What it costs the club at today's prices to build what is wanted; 0 when nothing has to be built.</summary>
    public double BuildingCost => CostOf(Objective!);

    /// <summary>Whether the season that has just ended was his last chance, and he did not get what he wanted.</summary>
    public bool HasJustMissed => Objective is { Failed: true } wish && wish.EndSeasonID == Season.GetStartYear(Season.GetCurrentSeasonID());

    public int BuildingDays => Objective is FinancialObjective wish ? DaysOf(wish) : 0;

    /// <summary>
    /// What the champion of the club's league earns in a season from prizes and tickets. No investor pays more than that.
    /// </summary>
    private static double YearOfAChampion =>
        Economy.GetPrizeMoney4League(Game.CurrentUserClubData!, 1) + Economy.GetFullSeasonBalanceSheets()[0].GateReceipts;

    /// <summary>An investor pays a third of that at once, and the rest when the club has a better side.</summary>
    public static int CalcInitInvestment() => Math.Min(InitInvestment, ToRoundSum(YearOfAChampion / 3));

    /// <param name="price">What the club has to pay to build what the investor wants; 0 when he wants a better side.</param>
    /// <remarks>
    /// A club that only has to build gets its costs back and a little more. That extra is worth no more than the chance of having the
    /// better side.
    /// </remarks>
    public static int CalcCompReward(double price)
    {
        int most = Math.Min(InvestmentReward, ToRoundSum(YearOfAChampion * 2 / 3));
        return price == 0
            ? most
            : (int)Math.Ceiling((price + Math.Min(price * ThanksForBuilding, most * ChanceOfRating)) / RoundCost) * RoundCost;
    }

    /// <summary>
    /// Three offers for this season: one wants a better side, one a larger ground and one another building. Nobody asks for what is
    /// complete.
    /// </summary>
    /// <remarks>All are worth about the same to the club, so that no offer is a present and none a trap.</remarks>
    public static List<InvestorObjective> GenerateObjectives()
    {
        double money = CalcInitInvestment() + Game.CurrentUserClub!.Balance;
        var buildings = Array
            .ConvertAll(FacilityObjectives, Wish)
            .OfType<FinancialObjective>()
            .Where(building => Facilities.GetNextLevel(building.Kind.Building!.Value) != null)
            .ToList();
        foreach (var building in buildings)
        {
            int top = Facilities.GetNumLevels(building.Kind.Building!.Value);
            double least = Math.Max(building.CurrentAmount + 1, Math.Min(building.CurrentAmount + LeastLevels, top));
            building.AmountNeeded = Math.Max(building.AmountNeeded, least);
            // The aim is lowered until it is one season's work that the club can pay for, but never to a single level.
            while (building.AmountNeeded > least && (CostOf(building) > money || DaysOf(building) > Season.DaysTilSeasonEnd))
                building.AmountNeeded--;
        }
        // An aim that the club cannot pay for is not offered.
        var cheapest = buildings.MinBy(CostOf);
        buildings.RemoveAll(building => building != cheapest && CostOf(building) > money);
        List<ClubObjectivesData> wishes = [Wish(ClubObjectiveSubType.InvestorIncreaseClubRating)];
        if (WishForSeats() is var ground && CostOf(ground) > 0)
            wishes.Add(ground);
        if (buildings.Count > 0)
            wishes.Add(buildings[Game.RandomRange(0, buildings.Count)]);
        return wishes.Select((wish, id) => new InvestorObjective(wish, id)).ToList();
    }

    private static int ToRoundSum(double money) => (int)Math.Round(money / RoundSum) * RoundSum;

    /// <summary>The hardest aim of a kind. The templates are shared by all careers, so each offer gets a copy.</summary>
    private static ClubObjectivesData Wish(ClubObjectiveSubType kind)
    {
        var objective = ClubObjectives.StaticClubObjectives.FindLast(template => template.SubType == kind)!.Copy();
        objective.Length = ClubObjectiveLength.Short;
        ClubObjectives.Start(objective);
        objective.UpdateObjectiveProgress(false);
        return objective;
    }

    /// <summary>Asks for a few more seats, or up to half as many again where the club can pay for them.</summary>
    private static ClubObjectivesData WishForSeats()
    {
        var ground = (FinancialObjective)Wish(ClubObjectiveSubType.UpgradeStadiumCapacity);
        var board = new BoardView(Game.GetInstance().ManagedClubProfile.SeasonObjective);
        for (double times = MostSeats; times > 1 + ground.PercentageAmount; times -= StepOfSeats)
            if (
                board.CanRaiseSeats(times, inOneSeason: true)
                && StadiumBuilder.GetCostOfSeats(ground.CurrentAmount * (times - 1)) <= Game.CurrentUserClub!.Balance
            )
            {
                ground.AmountNeeded = Math.Round(ground.CurrentAmount * times);
                break;
            }
        return ground;
    }

    /// <summary>What it costs the club to build what an investor wants.</summary>
    private static double CostOf(ClubObjectivesData wish) =>
        wish switch
        {
            FinancialObjective { Kind.Building: { } facility } building => LevelsOf(building)
                .Sum(level => (double)Facilities.GetNextLevelCost(facility, level)),
            FinancialObjective ground => StadiumBuilder.GetCostOfSeats(ground.AmountNeeded - ground.CurrentAmount),
            _ => 0,
        };

    /// <summary>How long the building takes: one level after the other, or a single piece of the ground.</summary>
    private static int DaysOf(FinancialObjective wish) =>
        wish.Kind.Building is { } facility
            ? LevelsOf(wish).Sum(level => FacilitiesConstants.CONST_FACILITY_TECH_TREES[facility].Levels[level - 1].GetDaysToComplete())
            : StadiumStaticData.GetStadiumPieceBuildDays(StadiumBuilder.FindSeats(wish.AmountNeeded - wish.CurrentAmount)?.Level ?? 0);

    private static IEnumerable<int> LevelsOf(FinancialObjective building) =>
        Enumerable.Range((int)building.CurrentAmount + 1, Math.Max(0, (int)(building.AmountNeeded - building.CurrentAmount)));

    /// <summary>The user takes this offer, and the others lapse.</summary>
    public void Accept()
    {
        Game.GetInstance().ManagedClubProfile.CurInvestorObjective = this;
        Pay(InitialInvestment);
        AnalyticsController.LogEvent("investorSelect", ("investor", InvestorName));
    }

    public void PayCompletionReward() => Pay(CompletionReward);

    private static void Pay(int amount)
    {
        var club = Game.GetInstance().CurrentManagedClub;
        club.Balance += amount;
        club.currentBalanceSheet().CashInjection += amount;
    }
}
