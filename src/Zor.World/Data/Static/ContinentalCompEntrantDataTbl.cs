using SQLite;

namespace Zor.World;

/// <summary>The clubs that enter a continental competition; the game takes them from the data file.</summary>
public sealed class ContinentalCompEntrantDataTbl(SQLiteConnection connection) : DataServiceTbl<ContinentalCompEntrantDataRec>(connection);
