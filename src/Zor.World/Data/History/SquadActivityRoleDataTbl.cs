using SQLite;

namespace Zor.World;

/// <summary>Who has come to each club and left it, written anew with every save.</summary>
public sealed class SquadActivityRoleDataTbl(SQLiteConnection connection) : DataServiceTbl<SquadActivityRoleDataRec>(connection)
{
    public void Persist()
    {
        RecreateTable();
        using var rows = new RowWriter<SquadActivityRoleDataRec>(dbConnection);
        foreach (var club in Game.GetInstance().g_ClubData.Values)
            club.squadActivityController.Persist(club, rows);
    }

    public void RestoreAll()
    {
        foreach (var row in GetItems())
            Game.clubData((short)row.ClubId)?.squadActivityController.Restore(row);
    }
}
