using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Offers, rewards and news on the first page, which change every few seconds.</summary>
public static class Showcase
{
    private const double Width = 300,
        Height = 316;

    private const int SecondsForEach = 8;

    /// <param name="changed">Called when the user has taken a reward, so that the page is drawn again.</param>
    /// <returns>Null when there is nothing to show, as for a new user.</returns>
    public static Control? Create(Action changed)
    {
        var pages = Pages(changed).ToList();
        if (pages.Count == 0)
            return null;
        var carousel = new ScrollSnapRect(pages, SecondsForEach) { Width = Width, Height = Height }.Id("Showcase");
        // The dots that choose a panel are at the top, because the panels have their buttons at the bottom.
        carousel.Dots.VerticalAlignment = VerticalAlignment.Top;
        return carousel;
    }

    private static IEnumerable<Control> Pages(Action changed)
    {
        if (PromotionUI.Create() is { } promotion)
            yield return promotion;
        if (Settings.GetInt(Constants.PREFS_GAMES_PLAYED) == 0)
            yield break;
        if (CustomerDataController.ServerTime >= CustomerDataController.GetFreePackEndTime())
            yield return Earnings.FreePack(changed, isPrimary: false);
        if (CustomerDataController.IsDailyLoginDue || DailyLoginModal.Claimable.Any())
            yield return Earnings.DailyRewards();
        var news = VersionNews.All[0];
        string more = Translation.GetText("whats-new");
        yield return new ProductPanel(
            new VaneMark(),
            Translation.GetText("version-number", ("Number", news.Version)),
            Translation.GetText(news.Title)
        ).With("ShowNews", more, more, NewsFeedModal.Open);
    }
}
