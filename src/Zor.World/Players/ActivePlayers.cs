namespace Zor.World;

/// <summary>The players who have not retired, in store order. Retired ones stay in the store for good, and daily work should not meet them.</summary>
public sealed class ActivePlayers(Game game)
{
    private readonly List<PlayerData> all = [];
    private readonly Dictionary<int, List<PlayerData>> byNationality = [];
    private int counted = -1;

    /// <summary>A new list: whoever walks it may retire players and make new ones.</summary>
    public List<PlayerData> All => [.. Current()];

    public int Count => Current().Count;

    /// <summary>A new list of the players of one nationality.</summary>
    public List<PlayerData> OfNationality(int countryId)
    {
        Current();
        return byNationality.TryGetValue(countryId, out var players) ? [.. players] : [];
    }

    /// <summary>A new list of those whom an association's clubs own and use, or of all without a club for the association of nobody.</summary>
    /// <remarks>One association after another retires its old men. So it looks through the store itself: the lists would be made anew for each.</remarks>
    public List<PlayerData> OfAssociation(int associationId) =>
        game
            .g_PlayerData.Values.Where(player =>
                !player.IsRetired
                && (
                    associationId == Club.NoClubAssociationID
                        ? player.IsFreeAgent
                        : player.HasClub && !player.IsOnLoan && player.AssociationID == associationId
                )
            )
            .ToList();

    /// <summary>To be called when somebody retires or takes another's place in the store.</summary>
    public void Changed() => counted = -1;

    private List<PlayerData> Current()
    {
        if (counted == game.g_PlayerData.Count)
            return all;
        counted = game.g_PlayerData.Count;
        all.Clear();
        byNationality.Clear();
        foreach (var player in game.g_PlayerData.Values)
        {
            if (player.IsRetired)
                continue;
            all.Add(player);
            if (!byNationality.TryGetValue(player.CountryDataID, out var compatriots))
                byNationality[player.CountryDataID] = compatriots = [];
            compatriots.Add(player);
        }
        return all;
    }
}
