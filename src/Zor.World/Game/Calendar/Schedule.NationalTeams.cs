namespace Zor.World;

/// <remarks>The matches of national teams.</remarks>
public partial class Schedule
{
    public Fixture? GetNextFixtureForInternationalTeam(int teamID) => GetFixturesForInternationalTeam(teamID, false).FirstOrDefault();

    public List<Fixture> GetFixturesForInternationalTeam(int teamID, bool includePastFixtures) =>
        Index
            .OfTeamBetween(
                teamID,
                GameMode.International,
                includePastFixtures ? DateTime.MinValue : Game.GetInstance().CurrentDate,
                DateTime.MaxValue
            )
            .ToList();

    public List<FixtureScheduleInfo> GetInternationalScheduleInfo(int teamID, bool includePastFixtures) =>
        GetFixturesForInternationalTeam(teamID, includePastFixtures).ConvertAll(CreateInternationalScheduleInfo);

    /// <summary>A match as the user's national team sees it.</summary>
    public static FixtureScheduleInfo CreateInternationalScheduleInfo(Fixture fixture)
    {
        bool isHome = Game.IsUserCountry(fixture.HomeTeamID);
        return new FixtureScheduleInfo
        {
            HomeTeamID = fixture.HomeTeamID,
            AwayTeamID = fixture.AwayTeamID,
            CompetitionID = fixture.CompetitionID,
            CompetitionType = fixture.competitiontype,
            CompetitionName = fixture.CompetitionName,
            CountryID = fixture.countryid,
            Date = fixture.Time,
            Fixture = fixture,
            HomeScore = fixture.homeScore,
            AwayScore = fixture.awayScore,
            LocSymbol = $"[{Translation.GetText(isHome ? "next-fixture-home" : "next-fixture-away")}]",
            OpponentID = isHome ? fixture.AwayTeamID : fixture.HomeTeamID,
        };
    }

    /// <summary>Whether the second friendly between any two national teams was played yesterday.</summary>
    public bool HasSecondInternationalFriendlyBeenPlayed()
    {
        var today = Game.GetInstance().CurrentDate.Date;
        return Index.OfType(CompetitionType.InternationalFriendly).Where(fixture => fixture.Time < today).ElementAtOrDefault(1)?.Time.Date
            == today.AddDays(-1);
    }
}
