using SQLite;

namespace Zor.World;

/// <summary>The tables of the played matches. They hold the seasons that are not over.</summary>
public sealed class FixtureTableManager(SQLiteConnection connection)
{
    public FixtureTbl fixtureTbl { get; } = new(connection);

    public FixtureClubTbl fixtureClubTbl { get; } = new(connection);

    public FixtureDisciplinaryEventTbl fixtureDisciplinaryEventTbl { get; } = new(connection);

    public FixtureInjuryEventTbl fixtureInjuryEventTbl { get; } = new(connection);

    public FixtureSubstitutionEventTbl fixtureSubstitutionEventTbl { get; } = new(connection);

    public FixtureGoalEventTbl fixtureGoalEventTbl { get; } = new(connection);

    public FixtureAssistEventTbl fixtureAssistEventTbl { get; } = new(connection);

    public void CreateTables()
    {
        fixtureTbl.CreateTable();
        fixtureClubTbl.CreateTable();
        fixtureDisciplinaryEventTbl.CreateTable();
        fixtureInjuryEventTbl.CreateTable();
        fixtureSubstitutionEventTbl.CreateTable();
        fixtureGoalEventTbl.CreateTable();
        fixtureAssistEventTbl.CreateTable();
    }

    /// <summary>Empties all these tables.</summary>
    public void EndOfSeason()
    {
        fixtureTbl.Clear();
        fixtureClubTbl.RecreateTable();
        fixtureDisciplinaryEventTbl.RecreateTable();
        fixtureInjuryEventTbl.RecreateTable();
        fixtureSubstitutionEventTbl.RecreateTable();
        fixtureGoalEventTbl.RecreateTable();
        fixtureAssistEventTbl.RecreateTable();
    }

    /// <summary>Stores matches with their sides and events, table by table.</summary>
    public void AddToSql(List<Fixture> fixtures)
    {
        fixtureTbl.Add(fixtures);
        fixtureClubTbl.Add(fixtures);
        fixtureGoalEventTbl.Add(fixtures);
        fixtureAssistEventTbl.Add(fixtures);
        fixtureDisciplinaryEventTbl.Add(fixtures);
        fixtureInjuryEventTbl.Add(fixtures);
        fixtureSubstitutionEventTbl.Add(fixtures);
    }

    /// <summary>Brings sides and events of stored matches back into memory.</summary>
    public void Restore(IEnumerable<Fixture> fixtures)
    {
        var stored = fixtures.ToDictionary(fixture => fixture.fixtureId);
        foreach (var fixture in stored.Values)
        {
            fixture.CreateClubs();
            fixture.CreateEventLists();
        }
        fixtureClubTbl.Restore(stored);
        fixtureGoalEventTbl.Restore(stored);
        fixtureAssistEventTbl.Restore(stored);
        fixtureDisciplinaryEventTbl.Restore(stored);
        fixtureInjuryEventTbl.Restore(stored);
        fixtureSubstitutionEventTbl.Restore(stored);
    }
}
