using SQLite;

namespace Zor.World;

/// <summary>The goals of the played matches.</summary>
public sealed class FixtureGoalEventTbl(SQLiteConnection connection) : FixtureDetailTbl<FixtureGoalEventRec>(connection)
{
    protected override void Write(Fixture fixture, RowWriter<FixtureGoalEventRec> rows)
    {
        foreach (var entry in fixture.goal)
            rows.Add(fixture.fixtureId).Add(fixture.CompetitionID).Add(entry.type).Add(entry.playerid).Add(entry.time).End();
    }

    protected override int FixtureOf(FixtureGoalEventRec row) => row.FixtureId;

    protected override void Restore(FixtureGoalEventRec row, Fixture fixture) => fixture.addGoal(row.PlayerId, row.Time, row.EventType);
}
