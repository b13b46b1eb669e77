namespace Zor.World;

/// <remarks>Which kinds fit the club as it is today.</remarks>
public static partial class ClubObjectives
{
    private const int TopOfContinent = 20;
    private const int GoodClubZone = 5;
    private const int BestClubZone = 7;
    private const int OldSquad = 27;

    /// <summary>From this part of what a club can pay on, its board keeps an eye on the wages.</summary>
    private const double WagesToWatch = 0.5;

    /// <summary>Who reaches the first has reached the second, too: a board that asked for both would ask for one thing.</summary>
    private static readonly (ClubObjectiveSubType Short, ClubObjectiveSubType Long)[] SameAims =
    [
        (ClubObjectiveSubType.WinLeagueShort, ClubObjectiveSubType.WinLeagueLong),
        (ClubObjectiveSubType.PromotedShort, ClubObjectiveSubType.PromotedLong),
        (ClubObjectiveSubType.PlayOffsShort, ClubObjectiveSubType.PlayOffsLong),
        (ClubObjectiveSubType.Profit, ClubObjectiveSubType.ProfitMaintain),
        (ClubObjectiveSubType.MaxStadiumCapacityShort, ClubObjectiveSubType.MaxStadiumCapacityLong),
    ];

    /// <param name="midSeason">After a change of clubs during a season nothing long is asked for.</param>
    public static ClubObjectivesList PopulateCompObjectives(SeasonObjective overallObjective, bool midSeason)
    {
        var club = Game.CurrentUserClubData!;
        int divisions = Association.GetNumberOfDivisions(club.AssociationID);
        DebugZor.Log($"NUMBER OF DIVISIONS {divisions}");
        var kinds = club.Division != 0 && divisions != 1 ? ForLowerDivision(overallObjective) : ForTopDivision(overallObjective);
        return Choose(ClubObjectiveType.Comp, kinds, midSeason || Profile.HasLongTermCompObjective());
    }

    public static ClubObjectivesList PopulateFinancialObjectives()
    {
        var club = Game.CurrentUserClubData!;
        List<ClubObjectiveSubType> kinds = [.. ForStadium(club)];
        // A board that has a year's income in the bank wants to see it at work, and doesn't ask to save.
        if (Game.CurrentUserClub!.Balance < FinancialObjective.GetYearlyIncome(club))
        {
            double wages = FinancialObjective.GetYearlyWages(club) / FinancialObjective.GetHealthyWages(club);
            if (wages > 1)
                kinds.Add(ClubObjectiveSubType.ReduceWage);
            else if (wages > WagesToWatch)
                kinds.Add(ClubObjectiveSubType.MaintainWage);
            kinds.AddRange([ClubObjectiveSubType.Profit, ClubObjectiveSubType.ProfitMaintain]);
        }
        int clubZone = Facilities.GetFacilityLevel(Facility.ClubZone);
        if (clubZone < GoodClubZone)
            kinds.Add(ClubObjectiveSubType.ClubZoneUpgrade);
        if (clubZone < BestClubZone)
            kinds.Add(ClubObjectiveSubType.ClubZoneUpgradeLong);
        else if (Facilities.GetNextLevel(Facility.ClubZone) != null)
            kinds.Add(ClubObjectiveSubType.MaxClubZoneLong);
        kinds.Add(ClubObjectiveSubType.MaintainSquadValue);
        return Choose(ClubObjectiveType.Financial, kinds, Profile.HasLongTermFinanceObjective());
    }

    public static ClubObjectivesList PopulateClubGrowthObjectives()
    {
        List<ClubObjectiveSubType> kinds =
        [
            ClubObjectiveSubType.YoungPlayerMinsShort,
            ClubObjectiveSubType.YoungPlayerMinsLong,
            ClubObjectiveSubType.YoungPlayerDevelopment,
            ClubObjectiveSubType.SignYoungPlayersShort,
            ClubObjectiveSubType.SignYoungPlayersLong,
            ClubObjectiveSubType.IncreaseClubValueShort,
            ClubObjectiveSubType.IncreaseClubValueLong,
        ];
        if (Game.CurrentUserClubData!.AverageAge > OldSquad)
            kinds.Add(ClubObjectiveSubType.ReduceAverageSquadAge);
        // Three facilities of ten levels each: an objective must leave enough of them to build.
        int levels =
            Facilities.GetFacilityLevel(Facility.YouthAcademy)
            + Facilities.GetFacilityLevel(Facility.Training)
            + Facilities.GetFacilityLevel(Facility.Scouting);
        if (levels <= 29)
            kinds.Add(ClubObjectiveSubType.FacilityUpgradeShort);
        if (levels <= 25)
            kinds.Add(ClubObjectiveSubType.FacilityUpgradeLong);
        return Choose(ClubObjectiveType.Growth, kinds, Profile.HasLongTermGrowthObjective());
    }

    /// <summary>Whether the club is among the best so many percent of the top divisions of its continent.</summary>
    public static bool IsTopInContinent(int percent)
    {
        int continent = CountryData.GetContinent(Game.CurrentUserClubAssociationID);
        var clubs = Game.GetInstance()
            .g_CountryData.Keys.Where(id => CountryData.GetContinent(id) == continent)
            .SelectMany(Association.GetTopDivisionClubs)
            .OrderByDescending(id => Game.clubData(id)!.AverageRating)
            .ToList();
        return percent * clubs.Count / 100 >= clubs.IndexOf(Game.GetCurrentUserClubID());
    }

    private static ClubObjectivesList Choose(ClubObjectiveType family, List<ClubObjectiveSubType> kinds, bool onlyShort)
    {
        var chosen = new ClubObjectivesList();
        Pick(
            chosen,
            kinds.FindAll(kind => !SameAims.Any(aim => aim.Short == kind && IsRunning(aim.Long))),
            family,
            ClubObjectiveLength.Short
        );
        if (!onlyShort)
            Pick(
                chosen,
                kinds.FindAll(kind => !SameAims.Any(aim => aim.Long == kind && chosen.ClubObjectives.Exists(o => o.SubType == aim.Short))),
                family,
                ClubObjectiveLength.Long
            );
        return chosen;
    }

    private static bool IsRunning(ClubObjectiveSubType kind) => Profile.ObjectivesList.ClubObjectives.Exists(o => o.SubType == kind);

    private static List<ClubObjectiveSubType> ForLowerDivision(SeasonObjective season) =>
        season switch
        {
            SeasonObjective.ChallengeForTitle when IsRunning(ClubObjectiveSubType.PromotedLong) => [ClubObjectiveSubType.PlayOffsShort],
            SeasonObjective.ChallengeForTitle => [ClubObjectiveSubType.PromotedShort],
            SeasonObjective.Playoffs => [ClubObjectiveSubType.PromotedShort, ClubObjectiveSubType.PlayOffsShort],
            SeasonObjective.TopHalfTable => [ClubObjectiveSubType.PromotedLong, ClubObjectiveSubType.FinishTopPercent],
            SeasonObjective.MidTable => [ClubObjectiveSubType.FinishTopPercent, ClubObjectiveSubType.PlayOffsLong],
            _ => ForTheBottom(),
        };

    private static List<ClubObjectiveSubType> ForTopDivision(SeasonObjective season) =>
        season switch
        {
            SeasonObjective.ChallengeForTitle when IsTopInContinent(TopOfContinent) =>
            [
                ClubObjectiveSubType.WinLeagueShort,
                ClubObjectiveSubType.WinLeagueLong,
                ClubObjectiveSubType.WinContComp,
            ],
            SeasonObjective.ChallengeForTitle => [ClubObjectiveSubType.WinLeagueShort, ClubObjectiveSubType.WinLeagueLong],
            SeasonObjective.Playoffs => [ClubObjectiveSubType.FinishTopPercent, ClubObjectiveSubType.QualifyCont],
            SeasonObjective.TopHalfTable or SeasonObjective.MidTable => [ClubObjectiveSubType.FinishTopPercent],
            SeasonObjective.BattleRelegation => ForTheBottom(),
            _ => [],
        };

    /// <summary>From the lowest league nobody can go down.</summary>
    private static List<ClubObjectiveSubType> ForTheBottom() =>
        Game.CurrentUserClubData!.League is { NumRelegated: 0, NumPlayoffRelegated: 0 }
            ? [ClubObjectiveSubType.FinishTopPercent]
            : [ClubObjectiveSubType.AvoidRelegation, ClubObjectiveSubType.MaintainLeagueStatus];

    /// <summary>Nobody wants more seats while there are empty ones, or more than the ground has room for.</summary>
    private static IEnumerable<ClubObjectiveSubType> ForStadium(Club club)
    {
        const int Most = FinancialObjective.MaxStadiumCapacity;
        const double Full = 0.9;
        int seats = Club.GetStadiumSize(club.ID);
        if (seats >= Most || club.Attendance < Full * seats)
            yield break;
        var added = Array.ConvertAll(Stadium.yourStadium, piece => StadiumBuilder.GetAddedSeats(piece, Stadium.MAX_STAND_LEVEL));
        int room = seats + added.Sum();
        // A season is as long as one piece is built.
        int roomThisSeason = seats + added.DefaultIfEmpty().Max();
        if (seats * 1.5 < Math.Min(room, Most))
            yield return ClubObjectiveSubType.UpgradeStadiumLong;
        // The way to a ground that is wanted in some years is not longer than that.
        double later = Profile
            .ObjectivesList.ClubObjectives.OfType<FinancialObjective>()
            .Where(objective => objective.SubType is ClubObjectiveSubType.UpgradeStadiumLong or ClubObjectiveSubType.MaxStadiumCapacityLong)
            .Select(objective => objective.AmountNeeded)
            .DefaultIfEmpty(double.PositiveInfinity)
            .Min();
        if (seats * 1.1 < Math.Min(Math.Min(roomThisSeason, Most), later))
            yield return ClubObjectiveSubType.UpgradeStadiumCapacity;
        if (seats * 1.5 >= Most && room >= Most)
            yield return ClubObjectiveSubType.MaxStadiumCapacityLong;
        if (seats * 1.1 >= Most && roomThisSeason >= Most && later > Most)
            yield return ClubObjectiveSubType.MaxStadiumCapacityShort;
    }
}
