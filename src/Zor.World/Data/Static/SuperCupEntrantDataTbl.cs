using SQLite;

namespace Zor.World;

/// <summary>The clubs that enter a super cup; the game takes them from the data file.</summary>
public sealed class SuperCupEntrantDataTbl(SQLiteConnection connection) : DataServiceTbl<SuperCupEntrantDataRec>(connection);
