using SQLite;

namespace Zor.World;

/// <summary>The squads that the formations want.</summary>
public sealed class FormationSquadPositionDataTbl(SQLiteConnection connection) : DataServiceTbl<FormationSquadPositionDataRec>(connection);
