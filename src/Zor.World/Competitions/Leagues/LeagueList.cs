namespace Zor.World;

/// <summary>Rules over all leagues.</summary>
public static partial class LeagueList
{
    /// <summary>Reads which leagues buy from each other, and tells every club its league.</summary>
    public static void PostStaticLoad()
    {
        LoadStaticSQLiteData();
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
        foreach (var club in league.Clubs)
            club.InitLeagueData(league);
    }

    /// <summary>An error in the list of leagues that buy from each other is reported, and the career goes on without the list.</summary>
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
