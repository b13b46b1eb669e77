using SQLite;

namespace Zor.World;

/// <summary>The substitutions of the played matches.</summary>
public sealed class FixtureSubstitutionEventTbl(SQLiteConnection connection) : FixtureDetailTbl<FixtureSubstitutionEventRec>(connection)
{
    protected override void Write(Fixture fixture, RowWriter<FixtureSubstitutionEventRec> rows)
    {
        foreach (var change in fixture.sub)
            rows.Add(fixture.CompetitionID).Add(fixture.fixtureId).Add(change.playeronid).Add(change.playeroffid).Add(change.time).End();
    }

    protected override int FixtureOf(FixtureSubstitutionEventRec row) => row.fixtureId;

    protected override void Restore(FixtureSubstitutionEventRec row, Fixture fixture) =>
        fixture.addSub(row.playerOffId, row.playerOnId, row.subTime);
}
