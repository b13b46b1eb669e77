namespace Zor.World;

/// <summary>Remembers which steps of a change of seasons have succeeded, so that none is done twice.</summary>
public sealed class SeasonRollOver
{
    /// <summary>The hour at which the change began. The id of the old season can still be found from it later.</summary>
    public DateTime Date { get; set; }

    /// <summary>The associations whose season begins, in their order.</summary>
    public List<int> Countries { get; set; } = [];

    public List<string> StepsDone { get; set; } = [];

    /// <summary>
    /// The books of the user's club for the season that ends. Null when his country does not change seasons, or the career was closed and
    /// opened since.
    /// </summary>
    private FinanceReport? books;

    /// <summary>The place of the user's club in the table after each week. Empty when the books are null.</summary>
    private IReadOnlyList<int> places = [];

    /// <summary>How many came to the user's league matches at home; 0 when the books are null.</summary>
    private int crowd;

    /// <summary>Does all steps that are still open and possible. Steps that fail are tried again at the next call.</summary>
    /// <returns>The faults of the steps that failed.</returns>
    public List<Exception> Run()
    {
        List<Exception> faults = [];
        Try("books", CloseBooks);
        // The calendar is cleared first. Cleared later, it would lose the new matches too.
        if (Countries.Count > 0 && !Try("calendar", ClearCalendar))
            return faults;
        foreach (int country in Countries)
        {
            // A season must not begin before promoted and relegated clubs have changed places.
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
        // Cups wait until the new season has begun, because its start clears the country's calendar.
        foreach (int country in Countries.Where(country => !Owes(country)))
            Try($"cups {country}", () => Game.GetInstance().ReInitialiseCups([country]));
        // Matches of national teams come last, on the days that the clubs leave free.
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

    /// <summary>Whether a country still waits for its new season. Its old season must not be ended a second time.</summary>
    public bool Owes(int country) => Countries.Contains(country) && !StepsDone.Contains(SeasonOf(country));

    private static string SeasonOf(int country) => $"season {country}";

    /// <summary>The name of a step with the country's name in place of its number, for the user.</summary>
    private static string Readable(string step) =>
        step.Split(' ') is [var what, var country] && int.TryParse(country, CultureInfo.InvariantCulture, out int id)
            ? $"{what} of {CountryData.GetName(id)}"
            : step;

    private string OldSeasonOf(int country) => Association.GetAllSeasonIDsForDate(country, Date.AddHours(-2))[^1];

    /// <summary>
    /// Keeps the books before the new season opens others, because the board judges money and playing time by the season that ends.
    /// </summary>
    private void CloseBooks()
    {
        if (Game.CurrentUserClub is not { } club || !Countries.Contains(club.AssociationID))
            return;
        books = new FinanceReport(null);
        places = LeagueReplay.PlacesOf(club.ClubID);
        crowd = StadiumBuilder.GetAverageAttendance(club.ClubID);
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

    /// <summary>Signs players for clubs that lack some, such as a club whose last keeper has retired, before their first match.</summary>
    private static void FillSquads(int country)
    {
        foreach (short club in Association.GetClubList(country))
            Game.clubData(club)!.SquadHealthCheck(null, false);
    }

    private void Announce()
    {
        Season.SendNewSeasonFixtureMessage();
        if (Game.CurrentUserClub is { } club && Countries.Contains(club.AssociationID))
        {
            // The letter says what has become of the investor's aim.
            Game.GetInstance().ManagedClubProfile.CurInvestorObjective.Objective?.CheckObjectiveComplete();
            club.BudgetAllocated(false, Game.CurrentUserClubAssociation.TransferWindowDates.CalculateCurrentTransferWindowEndDate);
        }
        PreSeason.GenerateFriendlies();
    }

    /// <summary>
    /// Begins the competitions. The user's own record only starts anew together with his continent; other continents begin at other times
    /// of the year.
    /// </summary>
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
            var season = new EndOfSeasonData(profile, Season.GetPreviousSeasonID(Season.GetCurrentSeasonID()), books, places, crowd);
            // A user who has joined the club since its last match has no season to review.
            if (!App.DEBUG_TOOLS_PROCESSING && season.GamesPlayed > 0)
                GameLoopController.Instance.PauseGameLoopEndOfSeason(season);
            profile.InitNewSeason();
        }
        if (game.ManagesInternationalTeam)
            game.ManagedInternationalTeamProfile.InitNewSeason();
    }
}
