using SQLite;

namespace Zor.World;

/// <summary>What players did for their countries in past years.</summary>
public sealed class InternationalCareerItemTbl(SQLiteConnection connection) : CareerItemTbl<InternationalCareerItemRec>(connection);
