namespace Zor.World;

/// <summary>The two transfer windows of a year.</summary>
public enum eWhichTransferWindow
{
    PreSeason = 0,
    MidSeason = 1,
}
