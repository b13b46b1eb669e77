using SQLite;

namespace Zor.World;

/// <summary>The transfer windows.</summary>
public sealed class TransferWindowTbl(SQLiteConnection connection) : DataServiceTbl<TransferWindowRec>(connection);
