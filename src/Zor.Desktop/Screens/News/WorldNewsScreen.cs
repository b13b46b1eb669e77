/*
 * Shows the latest news, statistics or transfers under a row of tabs. OnOpened chooses the first
 * tab, Draw builds the frame, and a tab change replaces just the content below the tabs. The
 * latest news is pruned, fetched and marked as read before its stories are laid out, with the
 * first one wide and the rest in a grid. Story picks the class for a message and fills it.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The world's news: the latest story over the whole width, the others below it, and beside them the best players and the most expensive
/// transfers.
/// </summary>
[Screen(Constants.WORLD_NEWS_SCREEN), Screen(Constants.INTERNATIONAL_WORLD_NEWS_SCREEN)]
public sealed class WorldNewsScreen : GamePage
{
    private const int Columns = 3;

    /// <summary>
    /// Kept outside Draw, so a page that is drawn again stays on the tab the user chose.
    /// </summary>
    private NewsFeedTabs tab;

    /// <summary>
    /// A Subject that is missing or of another type opens the latest news.
    /// </summary>
    protected override void OnOpened() => tab = Subject as NewsFeedTabs? ?? NewsFeedTabs.LatestNews;

    protected override Control Draw(bool compact)
    {
        var page = new Decorator { Child = PageOf(tab, compact) };
        // The labels must stay in the order of the NewsFeedTabs values, because the index is cast
        // to the enum and back: index 2 is Transfers.
        var tabs = new Tabs
        {
            Classes = { "segments" },
            ItemsSource = new TextKey[] { "world-news", "stats", "transfers" }
                .Select(key => Translation.GetText(key))
                .ToArray(),
            SelectedIndex = (int)tab,
            HorizontalAlignment = HorizontalAlignment.Left,
            [DockPanel.DockProperty] = Dock.Top,
        }.Id("NewsTabs");
        // Attached after SelectedIndex is set, so the initial selection does not build the content
        // a second time. The handler also stores the new tab for later draws.
        tabs.SelectionChanged += (_, _) => Hub.Look(() => page.Child = PageOf(tab = (NewsFeedTabs)tabs.SelectedIndex, compact));
        return new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { tabs, page } };
    }

    private static Control PageOf(NewsFeedTabs tab, bool compact) =>
        tab switch
        {
            NewsFeedTabs.Stats => new WorldNewsStats(compact),
            NewsFeedTabs.Transfers => new WorldNewsTransfers(),
            _ => LatestNews(compact),
        };

    private static Control LatestNews(bool compact)
    {
        // Must come before Latest, so that the stories dropped here are not among those shown.
        WorldNews.DropOldStories();
        var stories = WorldNews.Latest();
        if (stories.Count == 0)
            return new Border
            {
                Classes = { "panel" },
                Child = new EmptyNote { Title = Translation.GetText("no-news"), Advice = Translation.GetText("no-news-advice") },
            };
        // Some stories are also in the inbox, where they then count as read.
        foreach (var message in stories)
            message.Read = true;
        // Follows the loop, so that the frame is refreshed with these messages already read.
        Hub.Frame.Refresh();
        double gap = FrameSizes.Of(compact).Gap;
        // The height of a row is that of its longest story.
        var cards = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(string.Join(',', Enumerable.Repeat("*", Columns))),
            ColumnSpacing = gap,
            RowSpacing = gap,
        };
        // The first story is the lead, so numbering starts at 0 with the second. Place 4 lands in
        // row 1, column 1, and places 0, 3 and 6 each open a new row before their card is added.
        foreach (var (place, message) in stories.Skip(1).Index())
        {
            if (place % Columns == 0)
                cards.RowDefinitions.Add(new RowDefinition(GridLength.Auto));
            var card = Story(message, isLead: false, compact);
            Grid.SetRow(card, place / Columns);
            Grid.SetColumn(card, place % Columns);
            cards.Children.Add(card);
        }
        return new ScrollViewer
        {
            // Leaves room for the scroll bar beside the cards.
            Padding = new Thickness(0, 0, gap, 0),
            Content = new StackPanel { Spacing = gap, Children = { Story(stories[0], isLead: true, compact), cards } },
        };
    }

    private static WorldStory Story(Message message, bool isLead, bool compact)
    {
        // The order matters: a player message becomes a transfer story before the award check is
        // made, and whatever neither test accepts becomes a competition story.
        WorldStory story =
            message.SubType == MessageSubType.Player ? new WorldTransferStory(Hub, isLead, compact)
            : WorldNews.CheckIfAwardMessage(message) ? new WorldAwardStory(Hub, isLead, compact)
            : new WorldCompetitionStory(Hub, isLead, compact);
        // The constructor sets just the frame of a story; without this call it would stay empty.
        story.Draw(message);
        return story;
    }
}
