using SQLite;

namespace Zor.World;

/// <summary>The formations.</summary>
public sealed class FormationDataTbl(SQLiteConnection connection) : DataServiceTbl<FormationDataRec>(connection);
