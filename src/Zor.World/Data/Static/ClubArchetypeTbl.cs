using SQLite;

namespace Zor.World;

/// <summary>The clubs with a character of their own.</summary>
public sealed class ClubArchetypeTbl(SQLiteConnection connection) : DataServiceTbl<ClubArchetypeRec>(connection) { }
