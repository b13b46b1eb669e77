namespace Zor.World;

public partial class Association
{
    private const int NoSeed = -1;

    /// <summary>Creates the first season of a country, with random numbers that depend on the country and the career alone.</summary>
    public static void CreateFirstSeason(int assocID)
    {
        var game = Game.GetInstance();
        int before = game.Random.GetSeed();
        int seed = (int)CountryData.GetLatitude(assocID) + (game.Seed == NoSeed ? 0 : game.Seed);
        game.Random.SetSeed(seed);
        DebugZor.Log($"ASSOCIATION_init() - getzorseed() : {seed}");
        var first = GetFirstSeasonDetails(assocID);
        Season.NewSeason(first.SeasonID, game.g_season, assocID, first.StartDate);
        game.Random.SetSeed(before);
    }
}
