namespace Zor.World;

/// <summary>
/// A career has room for nearly all great talents of the data. Otherwise the first generation of stars would be cut down, and the next
/// would not.
/// </summary>
public sealed class PotentialRule() : Rule(StaticDataParser.DataFileName)
{
    private const double MostLowered = 0.05;
    private const int Top = 85;

    protected override void Test(Game game)
    {
        var guide = PlayerPotentialManager.PlayerPotentialAllocationManager.PotentialAllocationGuide;
        foreach (
            var group in game
                .g_PlayerData.Values.Where(p => p.SupposedPotential >= Top && p.Age <= 32)
                .GroupBy(p => (p.Age, Potential: (int)p.SupposedPotential))
        )
            Expect(
                group.Count() <= guide[group.Key.Potential],
                $"age {group.Key.Age}",
                $"has {group.Count()} players with the potential {group.Key.Potential}, and a career keeps {guide[group.Key.Potential]}"
            );

        // The same steps as when a career begins, with the generator of this throw-away world.
        game.Random.SetSeed(1);
        var top = new List<int>();
        PlayerPotentialManager.GenerateAllPlayersPotentialAndSetTopPlayers(top);
        var before = top.ToDictionary(id => id, id => game.g_PlayerData[id].GeneratedPotential);
        PlayerPotentialManager.AdjustTopPlayersPotentialsOnTotalAllocation(top);
        int lowered = top.Count(id => game.g_PlayerData[id].GeneratedPotential < before[id]);
        Expect(
            lowered <= top.Count * MostLowered,
            "potentials",
            $"above {Top} are lowered for {lowered} of {top.Count} players, more than one in twenty"
        );
    }
}
