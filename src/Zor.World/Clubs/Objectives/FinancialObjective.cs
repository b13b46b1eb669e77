namespace Zor.World;

/// <summary>An objective about money and buildings.</summary>
public sealed class FinancialObjective : AmountObjective
{
    public const int MaxStadiumCapacity = 128000;

    private const int WeeksOfYear = 52;
    private const int WeeksWithoutForecast = 5;
    private const double ShareOfIncome = 0.65;
    private const double ProfitNeeded = 10;

    public FinancialObjective() { }

    public FinancialObjective(FinancialObjective template)
        : base(template) { }

    public override bool IsLimit => SubType is ClubObjectiveSubType.ReduceWage or ClubObjectiveSubType.MaintainWage;

    /// <summary>A season's books begin with the season tickets: a profit of some hundred per cent would be read from them.</summary>
    public bool IsTooEarly =>
        !IsOver
        && SubType is ClubObjectiveSubType.Profit or ClubObjectiveSubType.ProfitMaintain
        && Game.CurrentUserClub!.BalanceSheet.Count(week => week.TotalOutgoings > 0) < WeeksWithoutForecast;

    /// <summary>What the user's club can pay its players in a year; staff and buildings cost nearly half as much again.</summary>
    public static double HealthyWages => ShareOfIncome * YearlyIncome;

    /// <summary>Without sales and gifts.</summary>
    public static double YearlyIncome
    {
        get
        {
            var season = new FinanceReport(null).Forecast.Season;
            return season.UsualIncome + season.PrizeMoney;
        }
    }

    public static double GetYearlyWages(Club club) => (double)club.PlayerWages * WeeksOfYear;

    public override ClubObjectivesData Copy() => new FinancialObjective(this);

    public override void SetUniqueProperties()
    {
        switch (SubType)
        {
            case ClubObjectiveSubType.ReduceWage:
                CurrentAmount = Measure();
                AmountNeeded = CurrentAmount - CurrentAmount * PercentageAmount;
                break;
            case ClubObjectiveSubType.MaintainWage:
                CurrentAmount = Measure();
                AmountNeeded = HealthyWages;
                break;
            case ClubObjectiveSubType.Profit or ClubObjectiveSubType.ProfitMaintain:
                CurrentAmount = Measure();
                AmountNeeded = ProfitNeeded;
                break;
            case ClubObjectiveSubType.UpgradeStadiumCapacity
            or ClubObjectiveSubType.UpgradeStadiumLong
            or ClubObjectiveSubType.MaintainSquadValue:
                CurrentAmount = Measure();
                AmountNeeded = Raised(CurrentAmount);
                break;
            case ClubObjectiveSubType.MaxStadiumCapacityShort or ClubObjectiveSubType.MaxStadiumCapacityLong:
                CurrentAmount = Measure();
                AmountNeeded = MaxStadiumCapacity;
                break;
            case ClubObjectiveSubType.ClubZoneUpgrade or ClubObjectiveSubType.ClubZoneUpgradeLong or ClubObjectiveSubType.MaxClubZoneLong:
                CurrentAmount = Measure();
                break;
        }
    }

    public override void UpdateObjectiveProgress(bool endSeason) => CurrentAmount = Measure();

    public override void CheckObjectiveComplete()
    {
        if (IsOver)
            return;
        UpdateObjectiveProgress(false);
        Decide();
    }

    public override string GetCurrentAmountDisplayText() =>
        SubType switch
        {
            _ when IsTooEarly => NothingToCount,
            ClubObjectiveSubType.ReduceWage or ClubObjectiveSubType.MaintainWage or ClubObjectiveSubType.MaintainSquadValue => Money(
                CurrentAmount
            ),
            ClubObjectiveSubType.Profit or ClubObjectiveSubType.ProfitMaintain => Written.Percent(CurrentAmount, "#,###0"),
            ClubObjectiveSubType.UpgradeStadiumCapacity
            or ClubObjectiveSubType.UpgradeStadiumLong
            or ClubObjectiveSubType.MaxStadiumCapacityShort
            or ClubObjectiveSubType.MaxStadiumCapacityLong => Grouped(CurrentAmount),
            ClubObjectiveSubType.ClubZoneUpgrade or ClubObjectiveSubType.ClubZoneUpgradeLong or ClubObjectiveSubType.MaxClubZoneLong =>
                Plain(CurrentAmount),
            _ => InvestorFacility == null ? "" : Plain(CurrentAmount),
        };

    public override string GetTitle() =>
        SubType switch
        {
            ClubObjectiveSubType.ReduceWage => Translation.GetText("club-obj-wagebill", ("number", Money(AmountNeeded))),
            ClubObjectiveSubType.MaintainWage => Translation.GetText("club-obj-wagemaintain", ("number", Money(AmountNeeded))),
            ClubObjectiveSubType.Profit => Translation.GetText("club-obj-s-profit", ("number", Written.Percent(AmountNeeded, "#,0.##"))),
            ClubObjectiveSubType.ProfitMaintain => Translation.GetText(
                "club-obj-l-profit",
                ("number", Written.Percent(AmountNeeded, "#,0.##"))
            ),
            ClubObjectiveSubType.UpgradeStadiumCapacity
            or ClubObjectiveSubType.UpgradeStadiumLong
            or ClubObjectiveSubType.MaxStadiumCapacityShort
            or ClubObjectiveSubType.MaxStadiumCapacityLong => Translation.GetText("club-obj-stad-cap", ("number", Grouped(AmountNeeded))),
            ClubObjectiveSubType.ClubZoneUpgrade => Translation.GetText("club-obj-s-upcz"),
            ClubObjectiveSubType.ClubZoneUpgradeLong => Translation.GetText("club-obj-l-upczvar1"),
            ClubObjectiveSubType.MaxClubZoneLong => Translation.GetText("club-obj-l-upczvar2"),
            ClubObjectiveSubType.MaintainSquadValue => Translation.GetText("club-obj-squadval", ("number", Money(AmountNeeded))),
            _ => InvestorFacility is { } facility
                ? Translation.GetText(
                    "investor-objective-facility",
                    ("facility", Facilities.GetFacilityName(facility)),
                    ("x", Plain(AmountNeeded))
                )
                : "",
        };

    /// <summary>What an investor wants to see built, null for what the board asks.</summary>
    public Facility? InvestorFacility =>
        SubType switch
        {
            ClubObjectiveSubType.InvestorTrainingUpgrade => Facility.Training,
            ClubObjectiveSubType.InvestorYouthUpgrade => Facility.YouthAcademy,
            ClubObjectiveSubType.InvestorScoutingUpgrade => Facility.Scouting,
            ClubObjectiveSubType.InvestorClubZoneUpgrade => Facility.ClubZone,
            _ => null,
        };

    private static string Grouped(double amount) => amount.ToString("#,###0", AppState.Culture);

    private double Measure() =>
        SubType switch
        {
            ClubObjectiveSubType.ReduceWage or ClubObjectiveSubType.MaintainWage => GetYearlyWages(Game.CurrentUserClubData!),
            // New books say nothing yet.
            ClubObjectiveSubType.Profit or ClubObjectiveSubType.ProfitMaintain => Game.CurrentUserClub!.BalanceSheet.Exists(week =>
                week.TotalOutgoings > 0
            )
                ? ManagedClub.GetManagedClubPercentProfit()
                : CurrentAmount,
            ClubObjectiveSubType.UpgradeStadiumCapacity
            or ClubObjectiveSubType.UpgradeStadiumLong
            or ClubObjectiveSubType.MaxStadiumCapacityShort
            or ClubObjectiveSubType.MaxStadiumCapacityLong => Club.GetStadiumSize(Game.CurrentUserClubData!.ID),
            ClubObjectiveSubType.ClubZoneUpgrade or ClubObjectiveSubType.ClubZoneUpgradeLong or ClubObjectiveSubType.MaxClubZoneLong =>
                Facilities.GetFacilityLevel(Facility.ClubZone),
            ClubObjectiveSubType.MaintainSquadValue => Game.CurrentUserClubData!.squad.OwnValue,
            _ => InvestorFacility is { } facility ? Facilities.GetFacilityLevel(facility) : CurrentAmount,
        };
}
