using SQLite;

namespace Zor.World;

/// <summary>The injuries of the played matches.</summary>
public sealed class FixtureInjuryEventTbl(SQLiteConnection connection) : FixtureDetailTbl<FixtureInjuryEventRec>(connection)
{
    protected override void Write(Fixture fixture, RowWriter<FixtureInjuryEventRec> rows)
    {
        foreach (var entry in fixture.injury)
            rows.Add(fixture.CompetitionID)
                .Add(fixture.fixtureId)
                .Add(fixture.Time)
                .Add(entry.time)
                .Add(entry.type)
                .Add(entry.playerid)
                .Add(Game.playerData(entry.playerid).ClubId)
                .Add(entry.length)
                .End();
    }

    protected override int FixtureOf(FixtureInjuryEventRec row) => row.fixtureId;

    protected override void Restore(FixtureInjuryEventRec row, Fixture fixture) =>
        fixture.addInjury(row.playerId, row.time, row.length, row.type);
}
