namespace Zor.World;

/// <summary>Opens the football world with which every career begins: all of it, or nothing.</summary>
public static class WorldLoader
{
    /// <summary>Puts a new career in place of the open one, which stays untouched when the files cannot be read.</summary>
    /// <exception cref="WorldDataException">A built file is missing or damaged.</exception>
    public static Game Load() => Load(withPeople: true, _ => { });

    /// <summary>The same for a career that comes from a save.</summary>
    /// <param name="read">Fills it, its people included; when it fails, the open one stays as well.</param>
    /// <exception cref="WorldDataException">A built file is missing or damaged.</exception>
    public static Game LoadBelow(Action<Game> read) => Load(withPeople: false, read);

    private static Game Load(bool withPeople, Action<Game> finish)
    {
        var before = Game.instance;
        var game = new Game();
        Game.instance = game;
        bool done = false;
        // Workers read the large files, each while the step before it is done.
        var text = Background.Ahead(StaticDataParser.GetDataFromDataFile);
        var names = Background.Ahead(DataPackController.ReadOwnNames);
        try
        {
            game.OpenSqLiteServices();
            game.InitDates();
            StaticDataParser.PopulateStaticData(text.GetAwaiter().GetResult(), withPeople);
            DataPackController.GetInstance().NameWorld(names.GetAwaiter().GetResult());
            game.PostStaticLoad();
            finish(game);
            done = true;
        }
        finally
        {
            var dropped = done ? before : game;
            dropped?.sqLiteDataService?.CloseConnection();
            dropped?.sqLiteService.CloseConnection();
            if (!done)
                Game.instance = before;
        }
        return game;
    }
}
