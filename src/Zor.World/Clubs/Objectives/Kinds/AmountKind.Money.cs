using static Zor.World.ClubObjectiveLength;
using static Zor.World.ClubObjectiveSubType;

namespace Zor.World;

/// <remarks>Wages, profit and buildings.</remarks>
public sealed partial record AmountKind
{
    public static readonly AmountKind[] OfMoney =
    [
        Wages(ReduceWage, Short, "club-obj-wagebill") with
        {
            Target = aim => aim.CurrentAmount - aim.CurrentAmount * aim.PercentageAmount,
            Asks = (0.05, 0.1),
            Fits = board => board.PaysMoreThanItEarns,
        },
        Wages(MaintainWage, Long, "club-obj-wagemaintain") with
        {
            // Clubs that pay more than that cannot keep to it yet.
            Title = aim => Named(aim.CurrentAmount > aim.AmountNeeded ? "club-obj-wagebill" : "club-obj-wagemaintain")(aim),
            Target = _ => FinancialObjective.HealthyWages,
        },
        Earned(Profit, Short, "club-obj-s-profit"),
        Earned(ProfitMaintain, Long, "club-obj-l-profit"),
        Seats(UpgradeStadiumCapacity, Short) with
        {
            Target = Raised,
            Asks = (0.1, 0.1),
            Fits = board => board.CanRaiseSeats(1.1, inOneSeason: true),
        },
        Seats(UpgradeStadiumLong, Long) with
        {
            Target = Raised,
            Asks = (0.5, 0.5),
            Fits = board => board.CanRaiseSeats(1.5, inOneSeason: false),
        },
        Seats(MaxStadiumCapacityShort, Short) with
        {
            Target = _ => FinancialObjective.MaxStadiumCapacity,
            Fits = board => board.CanCompleteGround(1.1, inOneSeason: true),
        },
        Seats(MaxStadiumCapacityLong, Long) with
        {
            Target = _ => FinancialObjective.MaxStadiumCapacity,
            Fits = board => board.CanCompleteGround(1.5, inOneSeason: false),
        },
        ClubZone(ClubZoneUpgrade, Short, 5, "club-obj-s-upcz") with
        {
            Fits = board => board.ClubZone < 5,
        },
        ClubZone(ClubZoneUpgradeLong, Long, 7, "club-obj-l-upczvar1") with
        {
            Fits = board => board.ClubZone < 7,
        },
        ClubZone(MaxClubZoneLong, Long, 10, "club-obj-l-upczvar2") with
        {
            Fits = board => board.ClubZone >= 7 && Facilities.GetNextLevel(Facility.ClubZone) != null,
        },
        new(MaintainSquadValue, Long, ClubObjectiveType.Financial)
        {
            // Some boards want a little more than there is, and players can lose value: nobody can keep what he doesn't have.
            Title = aim => Named(aim.CurrentAmount < aim.AmountNeeded ? "club-obj-s-clubval" : "club-obj-squadval")(aim),
            Measure = (_, isSeasonOver) => Worth(isSeasonOver),
            Target = Raised,
            Asks = (0, 0.05),
            Write = Money,
        },
        Invested(InvestorTrainingUpgrade, Facility.Training),
        Invested(InvestorYouthUpgrade, Facility.YouthAcademy),
        Invested(InvestorScoutingUpgrade, Facility.Scouting),
        Invested(InvestorClubZoneUpgrade, Facility.ClubZone),
    ];

    private const double ProfitNeeded = 10;

    private static AmountKind Wages(ClubObjectiveSubType type, ClubObjectiveLength length, TextKey text) =>
        new(type, length, ClubObjectiveType.Financial)
        {
            Title = Named(text),
            Measure = (_, _) => FinancialObjective.GetYearlyWages(Club),
            IsLimit = true,
            Write = Money,
        };

    private static AmountKind Earned(ClubObjectiveSubType type, ClubObjectiveLength length, TextKey text) =>
        new(type, length, ClubObjectiveType.Financial)
        {
            Title = aim => Translation.GetText(text, ("number", Written.Percent(aim.AmountNeeded, "#,0.##"))),
            // The books of a new season say nothing yet.
            Measure = (aim, _) =>
                Game.CurrentUserClub!.BalanceSheet.Exists(week => week.TotalOutgoings > 0)
                    ? ManagedClub.GetManagedClubPercentProfit()
                    : aim.CurrentAmount,
            Target = _ => ProfitNeeded,
            WeeksWithoutForecast = 5,
            Write = amount => Written.Percent(amount, "#,###0"),
        };

    private static AmountKind Seats(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length, ClubObjectiveType.Financial)
        {
            IsBuilt = true,
            Title = Named("club-obj-stad-cap"),
            Measure = (_, _) => Club.GetStadiumSize(Club.ID),
            Write = Grouped,
        };

    private static AmountKind ClubZone(ClubObjectiveSubType type, ClubObjectiveLength length, int level, TextKey text) =>
        new(type, length, ClubObjectiveType.Financial)
        {
            IsBuilt = true,
            Title = _ => Translation.GetText(text),
            Measure = (_, _) => Facilities.GetFacilityLevel(Facility.ClubZone),
            Target = aim => aim.AmountNeeded,
            Asks = (level, level),
        };

    /// <summary>An objective that investors set, but no board.</summary>
    private static AmountKind Invested(ClubObjectiveSubType type, Facility building) =>
        new(type, Long, ClubObjectiveType.Financial)
        {
            Building = building,
            Title = aim =>
                Translation.GetText(
                    "investor-objective-facility",
                    ("facility", Facilities.GetFacilityName(building)),
                    ("x", Plain(aim.AmountNeeded))
                ),
            Measure = (_, _) => Facilities.GetFacilityLevel(building),
            Asks = (5, 8),
            Fits = _ => false,
        };
}
