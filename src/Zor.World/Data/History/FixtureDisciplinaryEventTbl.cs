using SQLite;

namespace Zor.World;

/// <summary>The cards of the played matches.</summary>
public sealed class FixtureDisciplinaryEventTbl(SQLiteConnection connection) : FixtureDetailTbl<FixtureDisciplinaryEventRec>(connection)
{
    private const int YellowCard = 0;
    private const int RedCard = 1;

    protected override void Write(Fixture fixture, RowWriter<FixtureDisciplinaryEventRec> rows)
    {
        Write(fixture, fixture.yellow, YellowCard, rows);
        Write(fixture, fixture.red, RedCard, rows);
    }

    protected override int FixtureOf(FixtureDisciplinaryEventRec row) => row.fixtureId;

    protected override void Restore(FixtureDisciplinaryEventRec row, Fixture fixture) =>
        (row.EventType == YellowCard ? fixture.yellow : fixture.red).Add(new GameEvent { playerid = row.playerId, time = row.time });

    private static void Write(Fixture fixture, List<GameEvent> cards, int type, RowWriter<FixtureDisciplinaryEventRec> rows)
    {
        foreach (var card in cards)
            rows.Add(fixture.fixtureId).Add(fixture.CompetitionID).Add(type).Add(card.playerid).Add(card.time).End();
    }
}
