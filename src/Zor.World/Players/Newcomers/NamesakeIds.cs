namespace Zor.World;

/// <summary>The ids of all players ever by nationality, in ascending order: where new names are looked for.</summary>
public sealed class NamesakeIds(Game game)
{
    private readonly Dictionary<int, List<int>> byCountry = [];
    private int known;

    public List<int> Of(int countryId)
    {
        Learn();
        return byCountry.TryGetValue(countryId, out var ids) ? ids : [];
    }

    private void Learn()
    {
        bool isFirstTime = known == 0;
        // Who is just being made stands last and has no id yet.
        for (; known < game.g_PlayerData.Count && game.g_PlayerData.GetAt(known) is { Id: > 0 } player; known++)
        {
            if (!byCountry.TryGetValue(player.CountryDataID, out var ids))
                byCountry[player.CountryDataID] = ids = [];
            ids.Add(player.Id);
        }
        // Later ids only grow.
        if (isFirstTime)
            foreach (var ids in byCountry.Values)
                ids.StableSort((a, b) => a.CompareTo(b));
    }
}
