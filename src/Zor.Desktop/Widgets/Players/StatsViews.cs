namespace Zor.Desktop;

/// <summary>The lists of the best that statistics pages offer.</summary>
public enum StatsViews
{
    Goals = 0,
    AvgPerform = 1,
    Assists = 2,
    DuV = 3,
    Yellows = 4,
    Reds = 5,
}
