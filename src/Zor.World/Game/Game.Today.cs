namespace Zor.World;

/// <remarks>What the day holds for the user.</remarks>
public partial class Game
{
    private const int FirstDaysOfSeason = 5;

    private Schedule Calendar => g_season.Schedule;

    /// <summary>
    /// The user's next match today, for his club or for his country. Switches the window to clubs or countries to suit it.
    /// </summary>
    public Fixture? CustomerHasUnplayedMatchToday()
    {
        var club = ClubHasUnplayedMatchOnDate();
        var country = InternationalHasUnplayedMatchOnDate();
        if (club == null && country == null)
            return null;
        bool isForCountry = club == null || country?.Time < club.Time;
        Shell.Mode = isForCountry ? GameMode.International : GameMode.Club;
        return isForCountry ? country : club;
    }

    public Fixture? ClubHasUnplayedMatchOnDate() => UnplayedToday(CurrentUserClub?.ClubID ?? 0, GameMode.Club);

    public Fixture? InternationalHasUnplayedMatchOnDate() => UnplayedToday(CurrentManagedAssociationId, GameMode.International);

    /// <summary>Marks the club's match of today as not played, in case a result was already written for it.</summary>
    public static void SetTodayFixtureSetToUnplayed(int clubid)
    {
        var today = GetInstance().CurrentDate.Date;
        if (clubid != 0)
            foreach (var fixture in GetInstance().Calendar.Index.OfTeamBetween(clubid, GameMode.Club, today, EndOf(today)))
                fixture.isPlayed = fixture.isProcessed = false;
    }

    /// <summary>The club's league matches against rivals, without those in the first days of the season.</summary>
    public List<FirstFixtureDetails> GetImportantFixtures(int clubid)
    {
        short club = (short)clubid;
        if (Calendar.schedule.Count() <= FirstDaysOfSeason)
            return [];
        var from = Calendar.schedule[FirstDaysOfSeason].Date;
        return Calendar
            .Index.OfTeamBetween(club, GameMode.Club, from, DateTime.MaxValue)
            .Where(fixture =>
                fixture.competitiontype == (int)CompetitionType.League && Club.AreRivals(fixture.HomeTeamID, fixture.AwayTeamID)
            )
            .DistinctBy(fixture => fixture.Time)
            .Select(fixture => FirstFixtureDetails.Of(fixture, club))
            .ToList();
    }

    /// <summary>Ends the seasons that have finished but were never written down, and tells the user.</summary>
    public void SeasonLogHealthCheck()
    {
        foreach (int id in g_season.CountriesBetweenSeasons.Distinct().ToList())
        {
            if (Association.GetTopDivision(id) == null || Season.SeasonLogExists((short)id, Association.GetCurrentSeasonID(id)))
                continue;
            Report("season log", new InvalidOperationException($"The season of {CountryData.GetName(id)} was never written down."));
            g_season.CountriesBetweenSeasons.Remove(id);
            Season.ProcessEndOfSeason(id);
        }
    }

    /// <summary>Adds the user's club to his career history, so that a match can be counted there.</summary>
    public void EnsureCareerEntry()
    {
        short club = GetCurrentUserClubID();
        if (club != 0 && !ManagedClubProfile.CareerHistory.ContainsKey(club))
            ManagedClubProfile.AddNewCareerEntry(club);
    }

    private Fixture? UnplayedToday(int team, GameMode mode) =>
        team == 0
            ? null
            : Calendar.Index.OfTeamBetween(team, mode, CurrentDate.Date, EndOf(CurrentDate)).FirstOrDefault(fixture => !fixture.IsPlayed);

    private static DateTime EndOf(DateTime day) => day.Date.AddDays(1).AddTicks(-1);
}
