namespace Zor.World;

/// <summary>Opens the football world with which every career begins: all of it, or nothing.</summary>
public static class WorldLoader
{
    /// <summary>Puts a new career in place of the open one, which stays untouched when the files cannot be read.</summary>
    /// <exception cref="WorldDataException">A built file is missing or damaged.</exception>
    public static Game Load()
    {
        var before = Game.instance;
        var game = new Game();
        Game.instance = game;
        bool done = false;
        try
        {
            game.OpenSqLiteServices();
            game.InitDates();
            StaticDataParser.PopulateStaticData();
            DataPackController.GetInstance().ApplyDefaultDataPack();
            game.PostStaticLoad();
            done = true;
        }
        finally
        {
            (done ? before : game)?.sqLiteDataService?.CloseConnection();
            if (!done)
                Game.instance = before;
        }
        return game;
    }
}
