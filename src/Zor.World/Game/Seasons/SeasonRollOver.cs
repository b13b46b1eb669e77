namespace Zor.World;

/// <summary>How far the change of seasons in a month has come. What has succeeded is never done twice.</summary>
public sealed class SeasonRollOver
{
    /// <summary>The hour at which it began; the old season is still found from it later.</summary>
    public DateTime Date { get; set; }

    /// <summary>The associations whose season begins, in their order.</summary>
    public List<int> Countries { get; set; } = [];

    public List<string> StepsDone { get; set; } = [];

    /// <summary>The user's books as the season closed them. Null when his country goes on, or the career was closed meanwhile.</summary>
    private FinanceReport? books;

    /// <summary>Where his club stood after each week. Empty as the books are lost.</summary>
    private IReadOnlyList<int> places = [];

    /// <summary>Does all that can be done and is still to do; what fails waits for the next time.</summary>
    /// <returns>What has failed.</returns>
    public List<Exception> Run()
    {
        List<Exception> faults = [];
        Try("books", CloseBooks);
        // To clear it later would take the new matches with the old ones.
        if (Countries.Count > 0 && !Try("calendar", ClearCalendar))
            return faults;
        foreach (int country in Countries)
        {
            // A season must not begin before its clubs have changed places.
            if (Try($"clubs {country}", () => ChangeClubs(country)))
                Try(SeasonOf(country), () => BeginSeason(country));
        }
        if (Countries.Count > 0 && !Countries.Exists(Owes))
            Try("announcements", Announce);
        Helpers.calculateTableEntries();
        Try("people", () => Game.GetInstance().ProcessMonthsRetirementsAndRespawns(Date.Month));
        foreach (int country in Countries.Where(country => !Owes(country)))
            Try($"squads {country}", () => FillSquads(country));
        Try("competitions", BeginCompetitions);
        // A new season clears its country's calendar, so that its cups must wait for it.
        foreach (int country in Countries.Where(country => !Owes(country)))
            Try($"cups {country}", () => Game.GetInstance().ReInitialiseCups([country]));
        // National teams take what the calendar of the clubs leaves them.
        if (Countries.Count > 0 && !Countries.Exists(Owes))
            Try("friendlies of countries", InternationalFriendly.AutoCreateInternationalFriendlies);
        return faults;

        bool Try(string step, Action work)
        {
            if (StepsDone.Contains(step))
                return true;
            try
            {
                work();
                StepsDone.Add(step);
                return true;
            }
            catch (Exception fault)
            {
                faults.Add(new InvalidOperationException($"{Readable(step)}: {fault.Message}", fault));
                return false;
            }
        }
    }

    /// <summary>Whether a country still waits for its new season. Its old one must not be ended again.</summary>
    public bool Owes(int country) => Countries.Contains(country) && !StepsDone.Contains(SeasonOf(country));

    private static string SeasonOf(int country) => $"season {country}";

    /// <summary>Steps are kept with the number of their country, but the user is told its name.</summary>
    private static string Readable(string step) =>
        step.Split(' ') is [var what, var country] && int.TryParse(country, CultureInfo.InvariantCulture, out int id)
            ? $"{what} of {CountryData.GetName(id)}"
            : step;

    private string OldSeasonOf(int country) => Association.GetAllSeasonIDsForDate(country, Date.AddHours(-2))[^1];

    /// <summary>What the board asks of money and minutes is read off the season that ends: the next one opens new books.</summary>
    private void CloseBooks()
    {
        if (Game.CurrentUserClub is not { } club || !Countries.Contains(club.AssociationID))
            return;
        books = new FinanceReport(null);
        places = LeagueReplay.PlacesOf(club.ClubID);
        var profile = Game.GetInstance().ManagedClubProfile;
        profile.UpdateCurrentObjectiveProgress();
        profile.CheckFinancialSeasonEndObjectives();
        profile.CheckInvestorObjective();
    }

    private void ClearCalendar()
    {
        Game.GetInstance().g_season.Schedule.RemoveFixturesForClubs(Countries);
        SQLiteService.Current.RemoveAllSingleSeasonData();
        Season.ProcessContinentalSeasonLog();
    }

    private void ChangeClubs(int country) =>
        Season.ProcessSeasonLog(country, Season.CreateOrGetSeasonLog((short)country, OldSeasonOf(country)));

    private void BeginSeason(int country)
    {
        var game = Game.GetInstance();
        string id = Season.GetNextSeasonID(OldSeasonOf(country));
        GameHealthCheck.SeasonCreatedSuccessfully = false;
        Season.NewSeason(id, game.g_season, country, Association.GetSeasonStartDate(country, id));
        if (country == Association.UnitedStatesID)
            MLSPlayoffs.Instance.ResetPlayoffsInstance();
        GameHealthCheck.SeasonCreatedSuccessfully = GameHealthCheck.CheckLeaguesInSeason(game.g_season);
        if (country != Countries[0])
            return;
        game.NumSeasonsPlayedThisSave++;
        game.NumGamesPlayedThisSeason++;
        Game.LogSeasonCompleteEvents();
    }

    /// <summary>A club whose last keeper has retired does not wait for its first match.</summary>
    private static void FillSquads(int country)
    {
        foreach (short club in Association.GetClubList(country))
            Game.clubData(club)!.SquadHealthCheck(null, false);
    }

    private static void Announce()
    {
        Season.SendNewSeasonFixtureMessage();
        PreSeason.GenerateFriendlies();
    }

    /// <summary>When the continent of the user begins anew, so does his own record; others begin at other times of the year.</summary>
    private void BeginCompetitions()
    {
        var game = Game.GetInstance();
        bool isNewYear = game.ReInitialiseContinentalCompetitions(Date.AddHours(-2), Date.Month);
        if (!isNewYear || Game.LastUserClub is not { } office || !Countries.Contains(office.AssociationID))
            return;
        if (Game.CurrentUserClub != null)
        {
            var profile = game.ManagedClubProfile;
            profile.CheckAllObjectives();
            var season = new EndOfSeasonData(profile, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID()), books, places);
            // A user who has come since the last match has no season to look back on.
            if (!App.DEBUG_TOOLS_PROCESSING && season.GamesPlayed > 0)
                GameLoopController.Instance.PauseGameLoopEndOfSeason(season);
            profile.InitNewSeason();
        }
        if (game.ManagesInternationalTeam)
            game.ManagedInternationalTeamProfile.InitNewSeason();
    }
}
