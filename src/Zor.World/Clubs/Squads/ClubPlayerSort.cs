namespace Zor.World;

/// <summary>The order of a squad: by cached rating, weakest first, and of equal players the one with the higher id first.</summary>
public static class ClubPlayerSort
{
    /// <summary>Also removes ids to which no player belongs, because every figure of a squad reads its players' records.</summary>
    public static void Sort(PlayerSquad squad)
    {
        var career = Game.GetInstance().g_PlayerData;
        foreach (int id in squad.players.Where(id => !career.ContainsKey(id)).ToList())
        {
            Debug.LogError($"There is no player {id}; he leaves the squad of club {squad.ClubId}.");
            squad.players.Remove(id);
            squad.Changed();
        }
        squad.players.StableSort(
            (a, b) =>
            {
                int byRating = career[a].CacheRating.CompareTo(career[b].CacheRating);
                return byRating != 0 ? byRating : b.CompareTo(a);
            }
        );
    }
}
