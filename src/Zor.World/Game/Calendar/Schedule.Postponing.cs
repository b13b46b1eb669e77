namespace Zor.World;

/// <remarks>
/// Moves league matches out of the way of continental ones. Clubs that would play twice on a day are dealt with when a fixture is placed.
/// </remarks>
public partial class Schedule
{
    /// <summary>Adds a match of a group stage and moves the league matches of its clubs out of the way.</summary>
    public void AddFixtureWithReschedule(Fixture fixture, DateTime desiredTime)
    {
        Place(fixture, desiredTime);
        RescheduleLeagueFixtureIfRequired(fixture.HomeTeamID, fixture.Time);
        RescheduleLeagueFixtureIfRequired(fixture.AwayTeamID, fixture.Time);
        KeepRest(fixture);
    }

    /// <summary>
    /// Moves a club's league match near a continental one: to the Saturday before a Tuesday, or to the Sunday after a Thursday.
    /// </summary>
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
