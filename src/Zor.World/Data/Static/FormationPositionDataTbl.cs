using SQLite;

namespace Zor.World;

/// <summary>The places of the formations, each in line-up order.</summary>
public sealed class FormationPositionDataTbl(SQLiteConnection connection) : DataServiceTbl<FormationPositionDataRec>(connection);
