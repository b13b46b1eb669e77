namespace Zor.World;

/// <summary>Opens the football world with which every career begins: all of it, or nothing.</summary>
public static class WorldLoader
{
    /// <summary>Puts a new career in place of the open one, which stays untouched when the files cannot be read.</summary>
    /// <exception cref="WorldDataException">A built file is missing or damaged.</exception>
    public static Game Load() => Load(withPeople: true, _ => { });

    /// <summary>The same for a career that comes from a save.</summary>
    /// <param name="read">Reads the save into the career, with its people. When it fails, the open career stays untouched too.</param>
    /// <exception cref="WorldDataException">A built file is missing or damaged.</exception>
    public static Game LoadBelow(Action<Game> read) => Load(withPeople: false, read);

    private static Game Load(bool withPeople, Action<Game> finish)
    {
        var before = Game.instance;
        var game = new Game { IsBeingRead = true };
        Game.instance = game;
        bool done = false;
        // A worker thread reads the names while the world is built. A save has its own names.
        var names = withPeople ? Background.Ahead(DataPackController.ReadOwnNames) : null;
        try
        {
            game.OpenSqLiteServices();
            game.InitDates();
            StaticDataParser.PopulateStaticData(withPeople);
            DataPackController.GetInstance().NameWorld(names?.GetAwaiter().GetResult());
            game.PostStaticLoad();
            finish(game);
            game.IsBeingRead = false;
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
