namespace Zor.Desktop;

/// <summary>How a player's rating develops.</summary>
public enum RatingTrend
{
    Rising,
    Peak,
    Falling,
}
