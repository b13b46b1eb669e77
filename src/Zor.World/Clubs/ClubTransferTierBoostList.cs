namespace Zor.World;

/// <summary>The boosts of all clubs in the order in which they began.</summary>
public sealed class ClubTransferTierBoostList
{
    public List<ClubTransferTierBoost> Boosts { get; set; } = [];

    public int Count => Boosts.Count;

    /// <summary>
    /// Adds a boost. The user's club gets none, since he decides himself, and neither do clubs whose league is not played.
    /// </summary>
    public void Add(ClubTransferTierBoost boost)
    {
        if (Game.GetInstance().g_LeagueData.ContainsKey(boost.ClubData.LeagueID) && !boost.ClubData.IsUserManaged)
            Boosts.Add(boost);
    }

    /// <summary>Lets each club act for one day, the latest boost first.</summary>
    public void Process()
    {
        for (int i = Boosts.Count - 1; i >= 0; i--)
            if (Boosts[i].Process())
                Boosts.RemoveAt(i);
    }
}
