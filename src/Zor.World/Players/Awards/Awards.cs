namespace Zor.World;

/// <summary>When prizes are given and when people hear of them. Whatever was won stands in the history alone.</summary>
public static partial class Awards
{
    private const int Nominees = 3;

    /// <summary>The prizes that are due today.</summary>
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

    /// <summary>The best of the world are chosen in June and hear of it in September. A month later nobody remembers who came second.</summary>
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

    /// <summary>A country has played its last league match.</summary>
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

    /// <summary>Only the greatest competition has a team of the year.</summary>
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

    /// <summary>Where a season lasts from summer to summer, a new one has begun since the choice.</summary>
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
