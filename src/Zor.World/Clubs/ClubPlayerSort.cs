namespace Zor.World;

/// <summary>The order of a squad: by cached rating, weakest first, and of equal players the one with the higher id first.</summary>
public static class ClubPlayerSort
{
    public static void Sort(PlayerSquad squad)
    {
        var career = Game.GetInstance().g_PlayerData;
        squad.players.StableSort((a, b) =>
        {
            int byRating = Rating(a).CompareTo(Rating(b));
            return byRating != 0 ? byRating : b.CompareTo(a);
        });

        byte Rating(int id) => career.TryGetValue(id, out var player) ? player.CacheRating : (byte)0;
    }
}
