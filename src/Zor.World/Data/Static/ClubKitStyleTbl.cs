using SQLite;

namespace Zor.World;

/// <summary>The patterns of the kits.</summary>
public sealed class ClubKitStyleTbl(SQLiteConnection connection) : DataServiceTbl<ClubKitStyleRec>(connection);
