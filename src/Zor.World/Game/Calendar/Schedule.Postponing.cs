namespace Zor.World;

/// <remarks>Leagues give way to the matches of continents. Whoever would play twice on a day is helped where fixtures are placed.</remarks>
public partial class Schedule
{
    /// <summary>For group stages, to which leagues give way.</summary>
    public void AddFixtureWithReschedule(Fixture fixture, DateTime desiredTime)
    {
        Place(fixture, desiredTime);
        RescheduleLeagueFixtureIfRequired(fixture.HomeTeamID, fixture.Time);
        RescheduleLeagueFixtureIfRequired(fixture.AwayTeamID, fixture.Time);
        KeepRest(fixture);
    }

    /// <summary>A club that plays on a Tuesday has its league match on the Saturday before, one that plays on a Thursday on the Sunday after.</summary>
    public void RescheduleLeagueFixtureIfRequired(short clubId, DateTime euroMatchDate)
    {
        var (days, taken) = euroMatchDate.DayOfWeek switch
        {
            DayOfWeek.Tuesday => (-3, new[] { -1, -2 }),
            DayOfWeek.Thursday => (3, new[] { 2 }),
            _ => (0, []),
        };
        var match = taken.Select(day => LeagueMatchOn(clubId, euroMatchDate.AddDays(day))).FirstOrDefault(found => found is not null);
        if (match is null)
            return;
        var target = euroMatchDate.AddDays(days);
        target = target.AddHours(GetCountryKickOffTime(Club.GetAssociationID(clubId), target.DayOfWeek) - target.Hour);
        RemoveFixture(match, match.Time);
        AddFixture(match, target);
    }

    private Fixture? LeagueMatchOn(short clubId, DateTime day) =>
        Index
            .OfTeamBetween(clubId, GameMode.Club, day.Date, day.Date.AddDays(1).AddTicks(-1))
            .FirstOrDefault(fixture => fixture.competitiontype == (int)CompetitionType.League);
}
