namespace Zor.World;

/// <remarks>Questions that competitions ask the calendar.</remarks>
public partial class Schedule
{
    /// <summary>The club's match on a day, in any competition; null when it has none.</summary>
    public Fixture? GetFixtureForClubOnDate(DateTime date, short clubId) =>
        Index.OfTeamBetween(clubId, GameMode.Club, date.Date, date.Date.AddDays(1).AddTicks(-1)).FirstOrDefault();

    public int DEBUG_GetScheduledGamesCount() => schedule.Sum(set => set.Fixtures.Count);

    /// <summary>
    /// The date of a country's first match. This method and the next two return the minimum date for a country without matches.
    /// </summary>
    public DateTime GetFirstMatchDateForCountry(int countryID) => Index.OfCountry(countryID).FirstOrDefault()?.Time ?? DateTime.MinValue;

    public DateTime GetLastMatchDateForCountry(int countryID) => Index.OfCountry(countryID).LastOrDefault()?.Time ?? DateTime.MinValue;

    public DateTime GetFirstLeagueMatchDateForCountry(int associationId) =>
        Index.OfCountry(associationId).FirstOrDefault(fixture => fixture.competitiontype == (int)CompetitionType.League)?.Time
        ?? DateTime.MinValue;

    /// <summary>All matches of a league's season, in the order of their days.</summary>
    public IReadOnlyList<Fixture> FixturesOfLeague(int leagueID) => Index.OfCompetition(CompetitionType.League, leagueID);

    /// <summary>The played matches of a league in the order of their days. Matches from the next open date on don't count.</summary>
    public List<Fixture> GetAllPlayedFixturesForLeague(int leagueID)
    {
        var season = FixturesOfLeague(leagueID);
        int begun = BegunInLeague(leagueID);
        List<Fixture> played = new(begun);
        for (int i = 0; i < begun; i++)
            if (season[i].IsPlayed)
                played.Add(season[i]);
        return played;
    }

    /// <summary>A state to compare: while it stays the same, the played matches of a league are the same too.</summary>
    /// <param name="near">How many matches had begun at the last call.</param>
    public (FixtureIndex Index, int Changes, int Begun) StateOfLeague(int leagueID, int near) =>
        (Index, Index.ChangesOf(CompetitionType.League, leagueID), BegunInLeague(leagueID, near));

    /// <summary>The unplayed play-off matches that are still to come. This method and the next three return the latest day first.</summary>
    public List<Fixture> GetPromotionPlayoffUnplayedFixtures(int leagueID) =>
        GetAllPromotionPlayoffUnplayedFixtures(leagueID).FindAll(fixture => fixture.Time > Game.GetInstance().CurrentDate);

    /// <summary>The unplayed play-off matches, including those whose day has passed.</summary>
    public List<Fixture> GetAllPromotionPlayoffUnplayedFixtures(int leagueID) => OpenPlayoffs(CompetitionType.PromotionPlayoff, leagueID);

    /// <summary>The play-off matches whose clubs are not known yet.</summary>
    public List<Fixture> GetRelegationPlayoffFixturesForLeague(int leagueID) =>
        OpenPlayoffs(CompetitionType.RelegationPlayoff, leagueID).FindAll(fixture => !fixture.TeamsInitialised);

    /// <summary>A club's played matches, the first leg first.</summary>
    public List<Fixture> GetPromotionPlayoffPlayedLegs(int leagueID, short clubid) =>
        PlayedLegs(CompetitionType.PromotionPlayoff, leagueID, clubid);

    public List<Fixture> GetRelegationPlayoffPlayedLegs(int leagueID, short clubid) =>
        PlayedLegs(CompetitionType.RelegationPlayoff, leagueID, clubid);

    private int BegunInLeague(int leagueID, int near = -1) =>
        Index.CountBefore(
            CompetitionType.League,
            leagueID,
            UnplayedScheduleDate == DateTime.MinValue ? DateTime.MaxValue : UnplayedScheduleDate,
            near
        );

    private List<Fixture> OpenPlayoffs(CompetitionType type, int leagueID) =>
        Index.OfCompetition(type, leagueID).Where(fixture => !fixture.IsPlayed).OrderByDescending(fixture => fixture.Time).ToList();

    private List<Fixture> PlayedLegs(CompetitionType type, int leagueID, short clubid) =>
        Index.OfCompetition(type, leagueID).Where(fixture => fixture.IsPlayed && fixture.IsForSpecificTeam(clubid)).ToList();
}
