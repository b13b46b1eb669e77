namespace Zor.Desktop;

/// <summary>A career that is three seasons old, so that its people have grown, retired and been followed.</summary>
public static class SampleCareer
{
    private const int Seasons = 3;
    private const int Seed = 7;

    /// <exception cref="WorldDataException">The built world is missing or damaged.</exception>
    public static Game Open()
    {
        if (Game.instance is { g_ClubData.Count: > 0 } open)
            return open;
        var game = WorldLoader.Load();
        var packs = DataPackController.GetInstance();
        packs.ApplyDFLPack();
        _ = packs.ReloadNamePack();
        NewCareer.Begin(game, Association.EnglandID, 0, Seed);
        var calendar = new PeopleCalendar(game);
        var end = game.CurrentDate.AddYears(Seasons);
        while (game.CurrentDate < end)
            calendar.PassDay();
        return game;
    }

    /// <summary>What pages show in place of a world that cannot be opened.</summary>
    public static EmptyNote Refusal(WorldDataException fault) => new() { Title = "The football world cannot be opened", Advice = fault.Message };
}
