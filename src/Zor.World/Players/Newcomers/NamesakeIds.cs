namespace Zor.World;

/// <summary>The ids of all players by nationality, in ascending order, retired ones too. New players get their names from them.</summary>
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
        // A player who is just being created is last in the store and has no id yet.
        for (; known < game.g_PlayerData.Count && game.g_PlayerData.GetAt(known) is { Id: > 0 } player; known++)
        {
            if (!byCountry.TryGetValue(player.CountryDataID, out var ids))
                byCountry[player.CountryDataID] = ids = [];
            ids.Add(player.Id);
        }
        // Players added later always have higher ids, so sorting once is enough.
        if (isFirstTime)
            foreach (var ids in byCountry.Values)
                ids.StableSort((a, b) => a.CompareTo(b));
    }
}
