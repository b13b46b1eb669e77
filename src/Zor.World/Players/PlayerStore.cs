using System.Collections;

namespace Zor.World;

/// <summary>Everybody who has ever played in a career, in the order in which they came.</summary>
/// <remarks>Nothing is asked for as often as a player by his id. Ids are given out one after another, so he stands at his own in one array.</remarks>
public sealed class PlayerStore : IReadOnlyDictionary<int, PlayerData>
{
    private readonly OrderedDictionary<int, PlayerData> inOrder = [];
    private PlayerData?[] byId = [];

    public PlayerStore(IEnumerable<PlayerData> players)
    {
        foreach (var player in players)
            this[player.Id] = player;
    }

    public int Count => inOrder.Count;

    public OrderedDictionary<int, PlayerData>.KeyCollection Keys => inOrder.Keys;

    public OrderedDictionary<int, PlayerData>.ValueCollection Values => inOrder.Values;

    IEnumerable<int> IReadOnlyDictionary<int, PlayerData>.Keys => Keys;

    IEnumerable<PlayerData> IReadOnlyDictionary<int, PlayerData>.Values => Values;

    /// <summary>A record for an id that is taken stands where the old one stood.</summary>
    public PlayerData this[int id]
    {
        get => TryGetValue(id, out var player) ? player : throw new KeyNotFoundException($"There is no player {id}.");
        set
        {
            inOrder[id] = value;
            if (id >= byId.Length)
                Array.Resize(ref byId, Math.Max(id + 1, 2 * byId.Length));
            byId[id] = value;
        }
    }

    public PlayerData GetAt(int place) => inOrder.GetAt(place).Value;

    public bool ContainsKey(int id) => TryGetValue(id, out _);

    public bool TryGetValue(int id, [MaybeNullWhen(false)] out PlayerData player)
    {
        player = (uint)id < (uint)byId.Length ? byId[id] : null;
        return player != null;
    }

    public IEnumerator<KeyValuePair<int, PlayerData>> GetEnumerator() => inOrder.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
