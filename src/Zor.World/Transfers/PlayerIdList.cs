namespace Zor.World;

/// <summary>A list of players for transfers or loans, each of them once.</summary>
public sealed class PlayerIdList
{
    public List<int> List { get; set; } = [];

    public int Count => List.Count;

    public int this[int i] => List[i];

    /// <summary>
    /// Adds a player. Refuses one who is already listed, who will retire, or who changed clubs a short time ago, unless that is allowed.
    /// </summary>
    public bool Add(int playerId, bool allowRecentlySignedPlayers)
    {
        if (List.Contains(playerId) || !IsAvailable(Game.playerData(playerId), allowRecentlySignedPlayers))
            return false;
        List.Add(playerId);
        return true;
    }

    public void AddRange(IEnumerable<int> playerIds, bool allowRecentlySignedPlayers)
    {
        foreach (int id in playerIds)
            Add(id, allowRecentlySignedPlayers);
    }

    public bool Remove(int playerId) => List.Remove(playerId);

    public void RemoveClubPlayers(List<int> squadPlayers) => squadPlayers.ForEach(id => List.Remove(id));

    public void Clear() => List.Clear();

    public bool Contains(int playerId) => List.Contains(playerId);

    public PlayerData PlayerData(int idx) => Game.playerData(List[idx]);

    public void Shuffle() => List.Shuffle();

    /// <summary>The players, the most valuable first.</summary>
    public List<int> ByValue() => List.OrderByDescending(id => Game.playerData(id).Value).ToList();

    /// <summary>Those who fit and can move again. Each is looked for only when the caller asks for him.</summary>
    public IEnumerable<PlayerData> ForAssociationPositionRatingRange(
        short associationId,
        PlayerPosition position,
        byte minRating,
        byte maxRating,
        bool addManagedClubPlayers
    ) =>
        List.Select(Game.playerData)
            .Where(player =>
                player.CacheRating >= minRating
                && player.CacheRating <= maxRating
                && player.PositionMask == (int)position
                && player.HasClub
                && player.AssociationID == associationId
                && (addManagedClubPlayers || !player.IsAtUserClub)
                && IsAvailable(player, false)
            );

    private static bool IsAvailable(PlayerData player, bool allowRecentlySignedPlayers) =>
        !player.IsRetiring && (allowRecentlySignedPlayers || !player.HasBeenTransferedRecently);
}
