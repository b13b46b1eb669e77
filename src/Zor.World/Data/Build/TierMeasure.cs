namespace Zor.World;

/// <summary>Sorts the clubs into transfer tiers by the worth of their squads.</summary>
public static class TierMeasure
{
    /// <summary>The share of the clubs in each of the twelve tiers, the richest first.</summary>
    private static readonly double[] Shares = [0.045, 0.055, 0.065, 0.08, 0.09, 0.095, 0.095, 0.1, 0.1, 0.1, 0.095, 0.08];

    /// <summary>Morale lies between 7 and 10 while a world is loaded, and this is the mean.</summary>
    private const float Morale = 8.5f;

    /// <summary>The player's value before the season's first match, when playing time and form are still the usual ones.</summary>
    public static int ValueOf(SourcePlayer player) =>
        MarketValue.Calculate(player.Age, player.Rating, player.Potential, player.InDecline, 70, 7, Morale);

    public static Dictionary<SourceClub, List<SourcePlayer>> Squads(WorldSource world)
    {
        var squads = world.Clubs.ToDictionary(c => c, _ => new List<SourcePlayer>(SquadDraw.SquadSize + 3));
        foreach (var player in world.Players)
            if (player.PlaysFor is { } club)
                squads[club].Add(player);
        return squads;
    }

    public static void Run(WorldSource world)
    {
        var values = Squads(world)
            .Select(s => (Club: s.Key, Value: s.Value.Sum(p => (long)ValueOf(p))))
            .OrderByDescending(s => s.Value)
            .ToList();
        world.Tiers.Add(
            new()
            {
                Id = 0,
                MinSquadValue = int.MaxValue,
                ManagerRating = 100,
            }
        );
        int from = 0;
        double share = 0;
        for (int i = 0; i < Shares.Length; i++)
        {
            share += Shares[i];
            int to = i == Shares.Length - 1 ? values.Count : (int)(values.Count * share);
            var tier = new SourceTier
            {
                Id = i + 1,
                MinSquadValue = i == Shares.Length - 1 ? 0 : (int)((values[to - 1].Value + values[to].Value) / 2),
                ManagerRating = 90 - (int)Math.Round(i * 80 / (Shares.Length - 1.0)),
                Clubs = values.GetRange(from, to - from).ConvertAll(v => v.Club),
            };
            foreach (var club in tier.Clubs)
                club.Tier = tier.Id;
            world.Tiers.Add(tier);
            from = to;
        }
    }
}
