using SQLite;

namespace Zor.World;

/// <summary>The clubs with a character of their own.</summary>
public sealed class ClubArchetypeTbl(SQLiteConnection connection) : DataServiceTbl<ClubArchetypeRec>(connection)
{
    public ClubArchetypeRec? GetItemById(int id) => Rows.FirstOrDefault(row => row.ClubDataId == id);

    public ClubArchetypeRec CreateClubArchetype(int id, ClubArchetype archetype, string clubName)
    {
        var row = new ClubArchetypeRec
        {
            ClubDataId = id,
            ArchetypeId = (int)archetype,
            ClubName = clubName,
        };
        dbConnection.Insert(row);
        return row;
    }

    public void DeleteAllRecords()
    {
        foreach (var row in GetItems())
            dbConnection.Delete(row);
    }
}
