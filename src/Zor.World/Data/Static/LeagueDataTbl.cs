using SQLite;

namespace Zor.World;

/// <summary>The leagues and their partners in two levels.</summary>
public sealed class LeagueDataTbl(SQLiteConnection connection) : DataServiceTbl<LeagueDataRec>(connection);
