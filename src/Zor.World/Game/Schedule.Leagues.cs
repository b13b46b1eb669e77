namespace Zor.World;

public partial class Schedule
{
    /// <summary>The played matches of a league in the order of their days; nothing is played from the next open date on.</summary>
    public List<Fixture> GetAllPlayedFixturesForLeague(int leagueID) => schedule
        .TakeWhile(set => UnplayedScheduleDate == DateTime.MinValue || set.Date < UnplayedScheduleDate)
        .SelectMany(set => set.Fixtures)
        .Where(fixture => fixture.IsPlayed && fixture.competitiontype == (int)CompetitionType.League && fixture.CompetitionID == leagueID)
        .ToList();
}
