using SQLite;

namespace Zor.World;

/// <summary>The sides of the played matches.</summary>
public sealed class FixtureClubTbl(SQLiteConnection connection) : FixtureDetailTbl<FixtureClubRec>(connection)
{
    protected override void Write(Fixture fixture, RowWriter<FixtureClubRec> rows)
    {
        foreach (var side in fixture.fixtureClubs!)
        {
            rows.Add(fixture.fixtureId)
                .Add(fixture.CompetitionID)
                .Add(side.clubId)
                .Add(side.managerId)
                .Add(side.possession)
                .Add(side.shotsongoal)
                .Add(side.shotsontarget)
                .Add(side.corners)
                .Add(side.formationId);
            foreach (var player in side.playerFixtureData)
                rows.Add(player.Id).Add(player.timeStarted).Add(player.timeFinished).Add(player.performance);
            rows.End();
        }
    }

    protected override int FixtureOf(FixtureClubRec row) => row.fixtureId;

    protected override void Restore(FixtureClubRec row, Fixture fixture) =>
        row.CopyTo(fixture.fixtureClubs![row.ClubId == fixture.HomeTeamID ? 0 : 1]);
}
