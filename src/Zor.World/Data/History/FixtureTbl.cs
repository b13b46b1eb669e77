using SQLite;

namespace Zor.World;

/// <summary>The played matches of the seasons that are not over.</summary>
public sealed class FixtureTbl(SQLiteConnection connection) : DataServiceTbl<FixtureRec>(connection)
{
    /// <summary>0 for an empty table.</summary>
    public int LastId => Rows.OrderByDescending(row => row.Id).FirstOrDefault()?.Id ?? 0;

    /// <summary>Empties the table, but never gives an id again: in an older save it would lead to another match.</summary>
    public void Clear() => dbConnection.DeleteAll<FixtureRec>();

    /// <summary>Gives each match the id under which its details are found again.</summary>
    public void Add(IEnumerable<Fixture> fixtures)
    {
        using var rows = new RowWriter<FixtureRec>(dbConnection);
        foreach (var fixture in fixtures)
            fixture.fixtureId = rows.Add(fixture.dateoffset)
                .Add(fixture.countryid)
                .Add(fixture.competitiontype)
                .Add(fixture.CompetitionID)
                .Add(fixture.HomeTeamID)
                .Add(fixture.AwayTeamID)
                .Add(fixture.stadiumid)
                .Add(fixture.leg1Score[0])
                .Add(fixture.leg1Score[1])
                .Add(fixture.homeScore)
                .Add(fixture.awayScore)
                .Add(fixture.homePenalty)
                .Add(fixture.awayPenalty)
                .Add(fixture.Time)
                .Add(fixture.isPlayed ? 1 : 0)
                .Add(fixture.attendance)
                .Add(fixture.manofmatch)
                .End();
    }
}
