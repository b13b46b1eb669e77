using SQLite;

namespace Zor.World;

/// <summary>From which leagues the clubs of a league buy.</summary>
public sealed class LeagueToLeagueTransferTbl(SQLiteConnection connection) : DataServiceTbl<LeagueToLeagueTransfer>(connection);
