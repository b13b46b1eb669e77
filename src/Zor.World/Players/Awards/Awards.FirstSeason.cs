using System.Text.Json;

namespace Zor.World;

/// <summary>The prizes of a season.</summary>
public static partial class Awards
{
    private const int NumBestPlayers = 50;

    /// <summary>The best players of the shipped world, by their ids in data packs.</summary>
    public static IReadOnlyList<int> FirstSeasonGoal50PlayerIds =>
        Assets.Text("FirstSeasonTop50") is string list ? JsonSerializer.Deserialize<int[]>(list) ?? [] : [];

    /// <summary>The best players of the world before the first season, best first.</summary>
    public static List<int> FirstSeasonGoal50 => Game.GetInstance().FirstSeasonGoal50;

    public static void PopulateFirstSeasonGoal50()
    {
        var game = Game.GetInstance();
        foreach (int dataId in FirstSeasonGoal50PlayerIds)
            if (game.FirstSeasonGoal50.Count < NumBestPlayers && game.g_playerDataIDLookup!.TryGetValue(dataId, out int id))
                game.FirstSeasonGoal50.Add(id);
    }
}
