using System.Collections;

namespace Zor.World;

/// <summary>All players of a career, retired ones too, in the order in which they were added.</summary>
/// <remarks>
/// Players are looked up by id more often than anything else. Since ids are given out one after another, an array with the id as index is
/// fastest.
/// </remarks>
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

    /// <summary>A player set under an id that exists takes the old player's place in the order.</summary>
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
