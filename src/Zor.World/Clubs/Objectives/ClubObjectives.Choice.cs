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

    /// <summary>In years of income. With more a board wants to see it at work, and doesn't ask to save.</summary>
    private const double EnoughInTheBank = 0.5;

    /// <summary>A board that asked for two of a line would ask for one thing twice, or for two that exclude each other.</summary>
    private static readonly ClubObjectiveSubType[][] Subjects =
    [
        [ClubObjectiveSubType.WinLeagueShort, ClubObjectiveSubType.WinLeagueLong],
        [ClubObjectiveSubType.PromotedShort, ClubObjectiveSubType.PromotedLong],
        [ClubObjectiveSubType.PlayOffsShort, ClubObjectiveSubType.PlayOffsLong],
        [ClubObjectiveSubType.AvoidRelegation, ClubObjectiveSubType.MaintainLeagueStatus],
        [ClubObjectiveSubType.Profit, ClubObjectiveSubType.ProfitMaintain],
        [ClubObjectiveSubType.ReduceWage, ClubObjectiveSubType.MaintainWage],
        [
            ClubObjectiveSubType.UpgradeStadiumCapacity,
            ClubObjectiveSubType.UpgradeStadiumLong,
            ClubObjectiveSubType.MaxStadiumCapacityShort,
            ClubObjectiveSubType.MaxStadiumCapacityLong,
        ],
        // The club zone is one of the facilities.
        [
            ClubObjectiveSubType.ClubZoneUpgrade,
            ClubObjectiveSubType.ClubZoneUpgradeLong,
            ClubObjectiveSubType.MaxClubZoneLong,
            ClubObjectiveSubType.FacilityUpgradeShort,
            ClubObjectiveSubType.FacilityUpgradeLong,
        ],
        [ClubObjectiveSubType.MaintainSquadValue, ClubObjectiveSubType.IncreaseClubValueShort, ClubObjectiveSubType.IncreaseClubValueLong],
        [ClubObjectiveSubType.YoungPlayerMinsShort, ClubObjectiveSubType.YoungPlayerMinsLong],
        [ClubObjectiveSubType.SignYoungPlayersShort, ClubObjectiveSubType.SignYoungPlayersLong],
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
        if (Game.CurrentUserClub!.Balance < EnoughInTheBank * FinancialObjective.YearlyIncome)
        {
            double wages = FinancialObjective.GetYearlyWages(club) / FinancialObjective.HealthyWages;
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

    /// <param name="others">What the board has already thought of for the same season.</param>
    public static ClubObjectivesList PopulateClubGrowthObjectives(params IEnumerable<ClubObjectivesData> others)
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
        return Choose(ClubObjectiveType.Growth, kinds, Profile.HasLongTermGrowthObjective(), others);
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

    private static ClubObjectivesList Choose(
        ClubObjectiveType family,
        List<ClubObjectiveSubType> kinds,
        bool onlyShort,
        params IEnumerable<ClubObjectivesData> others
    )
    {
        var chosen = new ClubObjectivesList();
        List<ClubObjectivesData> asked = [.. Profile.ObjectivesList.ClubObjectives, .. others];
        Pick(chosen, kinds.FindAll(IsNew), family, ClubObjectiveLength.Short);
        asked.AddRange(chosen.ClubObjectives);
        if (!onlyShort)
            Pick(chosen, kinds.FindAll(IsNew), family, ClubObjectiveLength.Long);
        return chosen;

        bool IsNew(ClubObjectiveSubType kind) =>
            !asked.Exists(objective => Array.Exists(Subjects, subject => subject.Contains(kind) && subject.Contains(objective.SubType)));
    }

    /// <summary>Whether the place that the club's strength promises leads to a higher league, or to matches for it.</summary>
    private static bool IsExpectedToGoUp =>
        Game.CurrentUserClubData is { } club && ClubAmbition.GetFairLeaguePosition(club) <= club.League.PlacesThatLeadUp;

    private static bool IsRunning(ClubObjectiveSubType kind) => Profile.ObjectivesList.ClubObjectives.Exists(o => o.SubType == kind);

    private static List<ClubObjectiveSubType> ForLowerDivision(SeasonObjective season) =>
        Game.CurrentUserClubData!.League.NumPlayoffPromoted > 0 ? WithPlayOffs(season) : WithoutPlayOffs(season);

    private static List<ClubObjectiveSubType> WithoutPlayOffs(SeasonObjective season) =>
        season switch
        {
            SeasonObjective.ChallengeForTitle when IsRunning(ClubObjectiveSubType.PromotedLong) => [ClubObjectiveSubType.FinishTopPercent],
            SeasonObjective.ChallengeForTitle => [ClubObjectiveSubType.PromotedShort],
            SeasonObjective.Playoffs when IsExpectedToGoUp => [ClubObjectiveSubType.PromotedShort],
            SeasonObjective.Playoffs or SeasonObjective.TopHalfTable =>
            [
                ClubObjectiveSubType.PromotedLong,
                ClubObjectiveSubType.FinishTopPercent,
            ],
            SeasonObjective.MidTable => [ClubObjectiveSubType.FinishTopPercent],
            _ => ForTheBottom(),
        };

    private static List<ClubObjectiveSubType> WithPlayOffs(SeasonObjective season) =>
        season switch
        {
            SeasonObjective.ChallengeForTitle when IsRunning(ClubObjectiveSubType.PromotedLong) => [ClubObjectiveSubType.PlayOffsShort],
            SeasonObjective.ChallengeForTitle => [ClubObjectiveSubType.PromotedShort],
            SeasonObjective.Playoffs when IsExpectedToGoUp => [ClubObjectiveSubType.PromotedShort, ClubObjectiveSubType.PlayOffsShort],
            SeasonObjective.Playoffs => [ClubObjectiveSubType.PlayOffsShort, ClubObjectiveSubType.FinishTopPercent],
            SeasonObjective.TopHalfTable => [ClubObjectiveSubType.PromotedLong, ClubObjectiveSubType.FinishTopPercent],
            SeasonObjective.MidTable => [ClubObjectiveSubType.FinishTopPercent, ClubObjectiveSubType.PlayOffsLong],
            _ => ForTheBottom(),
        };

    private static List<ClubObjectiveSubType> ForTopDivision(SeasonObjective season) =>
        season switch
        {
            // Of the second and third best nobody asks for the title at once.
            SeasonObjective.ChallengeForTitle when Game.CurrentUserClubData is { PredictedLeaguePosition: > 0 } =>
            [
                ClubObjectiveSubType.QualifyCont,
                ClubObjectiveSubType.WinLeagueLong,
            ],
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
            : [ClubObjectiveSubType.AvoidRelegation, ClubObjectiveSubType.FinishTopPercent, ClubObjectiveSubType.MaintainLeagueStatus];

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
        if (seats * 1.1 < Math.Min(roomThisSeason, Most))
            yield return ClubObjectiveSubType.UpgradeStadiumCapacity;
        if (seats * 1.5 >= Most && room >= Most)
            yield return ClubObjectiveSubType.MaxStadiumCapacityLong;
        if (seats * 1.1 >= Most && roomThisSeason >= Most)
            yield return ClubObjectiveSubType.MaxStadiumCapacityShort;
    }
}
