namespace Zor.World;

/// <summary>The orders in which lists of players and clubs are sorted.</summary>
public static class CustomSort
{
    /// <summary>The highest quick rating first; equal players keep no particular order.</summary>
    public static int SortByRatingQuickOnlyDesc(int a, int b) => Game.playerData(b).RatingQuick - Game.playerData(a).RatingQuick;

    /// <summary>The highest whole rating of today first, then by surname.</summary>
    public static int SortByRatingDesc(int a, int b)
    {
        var (first, second) = (Game.playerData(a), Game.playerData(b));
        int order = WholeRating(second) - WholeRating(first);
        return order != 0 ? order : Util.CompareSurnames(first.GetSurname(false), second.GetSurname(false));
    }

    /// <summary>The highest value first.</summary>
    public static int ClubSortByValue(ChosenLeague.ClubValue a, ChosenLeague.ClubValue b) => b.Value.CompareTo(a.Value);

    private static int WholeRating(PlayerData player) => (int)player.GetRatingPrecise(Game.GetInstance().CurrentDate, false);
}
