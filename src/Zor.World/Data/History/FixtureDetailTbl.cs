using SQLite;

namespace Zor.World;

/// <summary>What is kept of played matches beside their results.</summary>
public abstract class FixtureDetailTbl<TRec>(SQLiteConnection connection) : DataServiceTbl<TRec>(connection)
    where TRec : new()
{
    /// <summary>The rows of some matches, in the order in which they were written.</summary>
    public List<TRec> GetAllForFixtures(IEnumerable<int> fixtureIds) =>
        dbConnection.Query<TRec>(
            $"select * from {typeof(TRec).Name} where fixtureId in (select value from json_each(?)) order by Id",
            $"[{string.Join(',', fixtureIds)}]"
        );

    public void Add(IEnumerable<Fixture> fixtures)
    {
        using var rows = new RowWriter<TRec>(dbConnection);
        foreach (var fixture in fixtures)
            Write(fixture, rows);
    }

    /// <param name="fixtures">The matches by their ids.</param>
    public void Restore(IReadOnlyDictionary<int, Fixture> fixtures)
    {
        foreach (var row in GetAllForFixtures(fixtures.Keys))
            Restore(row, fixtures[FixtureOf(row)]);
    }

    protected abstract void Write(Fixture fixture, RowWriter<TRec> rows);

    protected abstract int FixtureOf(TRec row);

    protected abstract void Restore(TRec row, Fixture fixture);
}
