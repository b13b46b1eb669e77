namespace Zor.Desktop;

/// <summary>The parts of the world's news.</summary>
public enum NewsFeedTabs
{
    LatestNews = 0,
    Stats = 1,
    Transfers = 2,
}
