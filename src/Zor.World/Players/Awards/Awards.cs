namespace Zor.World;

/// <summary>When prizes are awarded and when they are announced. The winners are only stored in the career's history.</summary>
public static partial class Awards
{
    private const int Nominees = 3;

    /// <summary>Awards the prizes that are due today.</summary>
    public static void Calculate()
    {
        var today = Game.GetInstance().CurrentDate;
        if (today.Day == 1)
            CalculateMonthlyAwards();
        switch (today.Month, today.Day)
        {
            case (12, 30):
                AwardGoal50();
                break;
            case (3, 28):
                AwardZoZeBestU19();
                break;
            case (6, 10):
                CalculateAnnualWorldAwards();
                break;
        }
    }

    /// <summary>
    /// Announces the best players of the world in September, though they are chosen in June. A month later the second and third places are
    /// deleted.
    /// </summary>
    public static void Process()
    {
        var now = Game.GetInstance().CurrentDate;
        if (IsThirdMondayOf(9))
            Tell(AnnounceWorldPlayerofYearAwards);
        else if (IsThirdMondayOf(10))
            Tell(WorldCleanup);

        bool IsThirdMondayOf(int month) =>
            now.Month == month && now == TimeDateHelpers.GetNthDayOfMonth(3, DayOfWeek.Monday, month, now.Year);

        static void Tell(Action news)
        {
            if (!Season.IsFirstSeason(null, -1))
                news();
        }
    }

    public static void CalculateMonthlyAwards()
    {
        ClubPlayerOfTheMonth.Calculate();
        foreach (var league in Game.GetInstance().g_season.Leagues)
            LeagueTeamOfTheMonth.Calculate(league);
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.MonthlyAwards);
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.MonthStart);
        ContextualOfferData.TriggerOffer();
        PlayerCareerStats.ResetLatestMonthObject();
    }

    /// <summary>To be called when a country has played its last league match.</summary>
    public static void CalculateAnnualLeagueAwards(int countryID, SeasonLeaders leaders)
    {
        if (Game.HasUserClub(countryID))
            ClubPlayerOfYear.Calculate(leagueOnly: false);
        foreach (var league in Association.GetAllLeagues(countryID))
        {
            LeagueGoldenBoot.Calculate(league, leaders);
            LeaguePlaymaker.Calculate(league, leaders);
            LeagueTeamOfTheYear.Calculate(league);
        }
    }

    /// <summary>Chooses the team of the year of the greatest continental competition; the others have none.</summary>
    public static void CalculateAnnualContinentalAwards()
    {
        if (Game.GetInstance().g_competitions.Values.FirstOrDefault() is { IsClubMode: true } competition)
            ContinentalTeamOfTheYear.Calculate(competition);
    }

    public static void CalculateAnnualWorldAwards()
    {
        WorldPlayerOfTheYear.Calculate();
        WorldGoalKeeperOfTheYear.Calculate();
    }

    public static void AwardGoal50() => Goal50.Calculate();

    public static void AwardZoZeBestU19() => ZoZeBestU19.Calculate();

    /// <summary>
    /// Announces the best player and the best goalkeeper. In countries that play from summer to summer a new season has begun since they
    /// were chosen.
    /// </summary>
    public static void AnnounceWorldPlayerofYearAwards()
    {
        string season = Game.GetInstance().g_season.SeasonID;
        if (!Association.IsSingleYearSeason(Game.CurrentUserClubAssociationID))
            season = Season.GetPreviousSeasonID(season);
        int[] winners = [.. SQLiteService.Current.playerAwardTbl.LastSeasonsAwardWinners(season).Select(winner => winner.playerid)];
        if (winners.Length >= Nominees)
            MessageManager.WorldPlayerYear(winners[..Nominees]);
        if (winners.Length >= 2 * Nominees)
            MessageManager.WorldGoalkeeperYear(winners[Nominees..(2 * Nominees)]);
    }

    public static void WorldCleanup() => SQLiteService.Current.playerAwardTbl.RemoveRunnersUp();
}
