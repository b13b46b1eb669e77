using SQLite;

namespace Zor.World;

/// <summary>What players did for clubs in past seasons.</summary>
public sealed class CareerItemTbl(SQLiteConnection connection) : CareerItemTbl<CareerItemRec>(connection);
