namespace Zor.Desktop;

/// <summary>How the two colours share the background of a badge.</summary>
public enum BadgeField
{
    Plain,
    Chief,
    Halves,
    Stripes,
    Hoops,
    Sash,
    Chevron,
    Quarters,
    Saltire,
    Pile,
}
