namespace Zor.World;

/// <summary>Rules over all leagues.</summary>
public static partial class LeagueList
{
    /// <summary>Reads the partners on the transfer market and tells every club its league.</summary>
    public static void PostStaticLoad()
    {
        LoadStaticSQLiteData();
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
        foreach (var club in league.Clubs)
            club.InitLeagueData(league);
    }

    /// <summary>A fault in the partners is reported, and the leagues go on without them.</summary>
    public static void LoadStaticSQLiteData()
    {
        var game = Game.GetInstance();
        try
        {
            var rows = game.StaticTables.LeagueToLeagueTransferTbl.GetItems().ToLookup(row => row.LeagueToId);
            Debug.Assert(rows.Count > 0, "No league to league records");
            foreach (var league in game.g_LeagueData.Values)
                league.LoadStaticSQLiteData(rows[league.Id]);
        }
        catch (SQLite.SQLiteException fault)
        {
            Debug.LogException(fault);
        }
    }
}
