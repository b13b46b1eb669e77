namespace Zor.World;

/// <summary>A best eleven by position, with the best player of each first.</summary>
public sealed class BestTeamDictionary
{
    public OrderedDictionary<int, List<PlayerForBestTeam>> List { get; } = [];

    /// <summary>The players, not the positions.</summary>
    public int Count => List.Values.Sum(players => players.Count);

    public List<PlayerForBestTeam> this[int position]
    {
        get => List[position];
        set => List[position] = value;
    }

    public void Add(int position, List<PlayerForBestTeam> players) => List.Add(position, players);

    public bool ContainsKey(int position) => List.ContainsKey(position);
}
