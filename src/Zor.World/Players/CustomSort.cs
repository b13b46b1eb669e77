namespace Zor.World;

/// <summary>The orders in which lists of players and clubs are sorted.</summary>
public static class CustomSort
{
    /// <summary>The highest quick rating first; nothing parts equal ones.</summary>
    public static int SortByRatingQuickOnlyDesc(int a, int b) => Game.playerData(b).RatingQuick - Game.playerData(a).RatingQuick;

    /// <summary>The highest whole rating first, then by surname.</summary>
    public static int SortByRatingDesc(float ratingA, string surnameA, float ratingB, string surnameB)
    {
        int order = (int)ratingB - (int)ratingA;
        return order != 0 ? order : Util.CompareSurnames(surnameA, surnameB);
    }

    /// <summary>The highest value first.</summary>
    public static int SortByValue(int a, int b) => b.CompareTo(a);
}
