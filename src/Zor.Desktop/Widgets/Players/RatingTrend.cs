namespace Zor.Desktop;

/// <summary>Where a player's rating is going.</summary>
public enum RatingTrend
{
    Rising,
    Peak,
    Falling,
}
