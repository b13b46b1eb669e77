using SQLite;

namespace Zor.World;

/// <summary>The last passes before the goals of the played matches.</summary>
public sealed class FixtureAssistEventTbl(SQLiteConnection connection) : FixtureDetailTbl<FixtureAssistEventRec>(connection)
{
    protected override void Write(Fixture fixture, RowWriter<FixtureAssistEventRec> rows)
    {
        foreach (var entry in fixture.assist)
            rows.Add(fixture.fixtureId).Add(fixture.CompetitionID).Add(entry.type).Add(entry.playerid).Add(entry.time).End();
    }

    protected override int FixtureOf(FixtureAssistEventRec row) => row.FixtureId;

    protected override void Restore(FixtureAssistEventRec row, Fixture fixture) => fixture.addAssist(row.PlayerId, row.Time, row.EventType);
}
