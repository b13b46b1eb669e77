using static Zor.World.ClubObjectiveLength;
using static Zor.World.ClubObjectiveSubType;

namespace Zor.World;

/// <remarks>Young players and the growth of the club.</remarks>
public sealed partial record AmountKind
{
    public static readonly AmountKind[] OfGrowth =
    [
        YoungMinutes(YoungPlayerMinsShort, Short) with
        {
            Asks = (2500, 5000),
        },
        YoungMinutes(YoungPlayerMinsLong, Long) with
        {
            Asks = (6000, 9000),
        },
        new(YoungPlayerDevelopment, Short, ClubObjectiveType.Growth) { Title = Named("club-obj-youthgrow"), Asks = (5, 15) },
        YoungSignings(SignYoungPlayersShort, Short) with
        {
            Asks = (2, 3),
        },
        YoungSignings(SignYoungPlayersLong, Long) with
        {
            Asks = (5, 8),
        },
        // The three buildings have thirty levels in all, and one must be left to build.
        Buildings(FacilityUpgradeShort, Short) with
        {
            Asks = (1, 1),
            Fits = board => board.FacilityLevels <= 29,
        },
        Buildings(FacilityUpgradeLong, Long) with
        {
            Asks = (3, 5),
            Fits = board => board.FacilityLevels <= 25,
        },
        SquadWorth(IncreaseClubValueShort, Short) with
        {
            Asks = (0.1, 0.2),
        },
        SquadWorth(IncreaseClubValueLong, Long) with
        {
            Asks = (0.3, 0.5),
        },
        new(ReduceAverageSquadAge, Short, ClubObjectiveType.Growth)
        {
            Title = Named("club-obj-squadage"),
            Measure = (_, _) => Club.AverageAge,
            IsLimit = true,
            Asks = (26, 27),
            Fits = board => board.AverageAge > 27,
        },
        // No board asks for this, only investors.
        new(InvestorIncreaseClubRating, Long, ClubObjectiveType.Growth)
        {
            Title = aim => Translation.GetText("investor-objective-clubrating", ("x", Plain(aim.AmountNeeded))),
            Measure = (_, _) => Club.GetTopFifteenTeamDisplayRating(Club.BestFifteen),
            Target = RaisedRating,
            Asks = (0.05, 0.2),
            Fits = _ => false,
        },
    ];

    private const int BestRating = 100;

    private static AmountKind YoungMinutes(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length, ClubObjectiveType.Growth)
        {
            Title = Named("club-obj-youthtime"),
            Measure = (aim, isSeasonOver) =>
            {
                string season = Season.GetCurrentSeasonID();
                return Math.Max(aim.CurrentAmount, Club.YouthPlayedMinutes(isSeasonOver ? Season.GetPreviousSeasonID(season) : season));
            },
        };

    private static AmountKind YoungSignings(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length, ClubObjectiveType.Growth) { Title = Named("club-obj-youthsign") };

    private static AmountKind Buildings(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length, ClubObjectiveType.Growth) { IsBuilt = true, Title = Named("club-obj-upfac") };

    private static AmountKind SquadWorth(ClubObjectiveSubType type, ClubObjectiveLength length) =>
        new(type, length, ClubObjectiveType.Growth)
        {
            Title = Named("club-obj-s-clubval"),
            Measure = (_, isSeasonOver) => Worth(isSeasonOver),
            Target = Raised,
            Write = Money,
        };

    /// <summary>
    /// The target closes a part of the gap to the best rating: the better players are, the harder it is to find better ones.
    /// </summary>
    private static double RaisedRating(AmountObjective aim) =>
        aim.CurrentAmount + Math.Round((BestRating - aim.CurrentAmount) * aim.PercentageAmount, MidpointRounding.AwayFromZero);
}
