using SQLite;

namespace Zor.World;

/// <summary>Who has come to each club and left it, written anew with every save before which something has changed.</summary>
public sealed class SquadActivityRoleDataTbl(SQLiteConnection connection) : DataServiceTbl<SquadActivityRoleDataRec>(connection)
{
    /// <summary>What the clubs were called, their tiers and how often they had changed when the rows were written.</summary>
    private List<(string Name, byte Tier, int Changes)> written = [];

    /// <remarks>
    /// Outside the transfer windows, weeks pass without a change. Written all the same, the rows would be most of what a save brings to the
    /// disk.
    /// </remarks>
    public void Persist()
    {
        var clubs = Game.GetInstance().g_ClubData.Values;
        var now = clubs.Select(club => (club.Name, club.transferTier, club.squadActivityController.Changes)).ToList();
        if (now.SequenceEqual(written))
            return;
        dbConnection.RunInTransaction(() =>
        {
            RecreateTable();
            using var rows = new RowWriter<SquadActivityRoleDataRec>(dbConnection);
            foreach (var club in clubs)
                club.squadActivityController.Persist(club, rows);
        });
        written = now;
    }

    public void RestoreAll()
    {
        foreach (var row in GetItems())
            Game.clubData((short)row.ClubId)?.squadActivityController.Restore(row);
    }
}
