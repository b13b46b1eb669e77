namespace Zor.Desktop;

/// <summary>The kinds of lists of the best players on pages with statistics.</summary>
public enum StatsViews
{
    Goals = 0,
    AvgPerform = 1,
    Assists = 2,
    DuV = 3,
    Yellows = 4,
    Reds = 5,
}
