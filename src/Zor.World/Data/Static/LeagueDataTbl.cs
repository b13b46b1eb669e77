using SQLite;

namespace Zor.World;

/// <summary>The leagues and the leagues with which they trade, in two levels.</summary>
public sealed class LeagueDataTbl(SQLiteConnection connection) : DataServiceTbl<LeagueDataRec>(connection);
