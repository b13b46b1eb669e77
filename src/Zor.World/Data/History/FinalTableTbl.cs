using SQLite;

namespace Zor.World;

/// <summary>The last tables of all leagues, season by season.</summary>
public sealed class FinalTableTbl(SQLiteConnection connection) : DataServiceTbl<FinalTableRec>(connection)
{
    public void Add(FinalTableRec table) => dbConnection.Insert(table);

    /// <summary>Null for seasons from before tables were kept.</summary>
    public FinalTableRec? Find(int leagueId, string seasonId) =>
        Rows.FirstOrDefault(row => row.LeagueId == leagueId && row.SeasonId == seasonId);
}
