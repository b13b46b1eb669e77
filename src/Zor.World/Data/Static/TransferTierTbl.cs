using SQLite;

namespace Zor.World;

/// <summary>The transfer tiers, richest first.</summary>
public sealed class TransferTierTbl(SQLiteConnection connection) : DataServiceTbl<TransferTierRec>(connection);
