namespace Zor.World;

/// <summary>
/// The players who have not retired, in store order. Retired ones stay in the store for good; this class spares the daily work from going
/// through them.
/// </summary>
public sealed class ActivePlayers(Game game)
{
    private readonly List<PlayerData> all = [];
    private readonly Dictionary<int, List<PlayerData>> byNationality = [];
    private int counted = -1;
    private int? retired;

    /// <summary>A new list, so that players can retire or be created while a caller goes through it.</summary>
    public List<PlayerData> All => [.. Current()];

    /// <summary>
    /// How many players have not retired. It is asked for between one retirement and the next, when the lists would have to be built again.
    /// </summary>
    public int Count => game.g_PlayerData.Count - (retired ??= game.g_PlayerData.Values.Count(player => player.IsRetired));

    /// <summary>A new list of the players of one nationality.</summary>
    public List<PlayerData> OfNationality(int countryId)
    {
        Current();
        return byNationality.TryGetValue(countryId, out var players) ? [.. players] : [];
    }

    /// <summary>
    /// A new list of the players whom an association's clubs own and have not lent out. The association of clubless players gives all
    /// players without a club.
    /// </summary>
    /// <remarks>
    /// Goes through the store itself: it is called while players of one association after another retire, and each time the cached list
    /// would have to be built again.
    /// </remarks>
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

    /// <summary>To be called when a player has retired.</summary>
    public void Retired()
    {
        counted = -1;
        retired++;
    }

    /// <summary>To be called when a player has taken the place of another one in the store.</summary>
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
