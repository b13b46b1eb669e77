namespace Zor.World.Tests;

/// <summary>Two countries of the real world, one large and one small, as if there were no others: ten seasons pass in a second.</summary>
public sealed class FewCountries : IDisposable
{
    private static readonly List<int> Kept = [Association.EnglandID, Association.NetherlandsID];

    private readonly string folder = Directory.CreateTempSubdirectory("zor24-few-").FullName;

    public FewCountries(RealWorld world)
    {
        DataFolder.Open(folder);
        Settings.Close();
        Assets.World = world.FilesOfFew;
    }

    public void Dispose()
    {
        Game.instance?.sqLiteDataService?.CloseConnection();
        Game.instance = null;
        Assets.World = WorldFolders.Built;
        Settings.Close();
        Directory.Delete(folder, recursive: true);
    }

    public static Game Load()
    {
        var game = WorldLoader.Load();
        Keep(game.g_LeagueData, league => Kept.Contains(league.AssociationID));
        Keep(game.g_UnplayableLeagueData, league => Kept.Contains(league.AssociationID));
        Keep(game.g_ClubData, club => Kept.Contains(club.AssociationID));
        game.g_PlayerData = new(game.g_PlayerData.Values.Where(player => game.g_ClubData.ContainsKey(player.ClubId)));
        Keep(game.g_InternationalTeam, _ => false);
        foreach (
            var manager in game.g_ManagerController.g_ManagerData.Values.Where(manager => !game.g_ClubData.ContainsKey(manager.ClubID))
        )
            manager.ClubID = 0;
        Keep(game.g_competitions, competition => competition.IsInternationalMode);
        game.transfersControllerInstance.LoanManager.ReturnManager.ReturnDates.RemoveAll(loan =>
            !game.g_ClubData.ContainsKey(loan.ClubBidFromId) || !game.g_ClubData.ContainsKey(loan.ClubBidToId)
        );
        // Players would be followed to their home countries, which have no clubs here.
        foreach (var player in game.g_PlayerData.Values)
            player.CountryDataID = game.g_ClubData[player.ClubId].AssociationID;
        return game;
    }

    /// <summary>A user's first day at a club of the large country, the same each time.</summary>
    public static Game NewCareer()
    {
        const int seed = 7;
        var game = Load();
        Game.Rand.SetSeed(seed);
        game.ChosenCountries = [.. Kept];
        game.InitialiseAll(CareerRun.FirstClubOf(Association.EnglandID), seed, gameLoading: false);
        return game;
    }

    private static void Keep<TKey, TValue>(OrderedDictionary<TKey, TValue> records, Predicate<TValue> kept)
        where TKey : notnull
    {
        // Removing thousands of records one by one would move the rest each time.
        var staying = records.Where(record => kept(record.Value)).ToList();
        records.Clear();
        foreach (var (key, record) in staying)
            records.Add(key, record);
    }
}
