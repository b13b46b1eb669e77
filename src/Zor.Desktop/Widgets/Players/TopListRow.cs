using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A player in a list of the best, with the figure by which he is ranked and those from which it is calculated. A press opens his profile.
/// </summary>
public class TopListRow : Button
{
    private const double UsualHeight = 54;

    private readonly Picture face = new Picture().Id("PlayerImage"),
        badge = new Picture { Width = 18, Height = 18 }.Id("Image"),
        flag = new Picture
        {
            Width = 18,
            Height = 12,
            VerticalAlignment = VerticalAlignment.Center,
        }.Id("Country");
    private readonly Border circled;
    private readonly TextBlock name = new TextBlock { Classes = { "bold", "name" } }.Id("PlayerName"),
        club = new TextBlock { Classes = { "small", "t2", "name" } }.Id("Club");
    private readonly Panel first = Item("Item1"),
        second = Item("Item2"),
        amount;
    private readonly Grid content;

    public TopListRow()
    {
        Classes.AddRange(["bare", "row"]);
        circled = new Border
        {
            CornerRadius = new CornerRadius(4),
            ClipToBounds = true,
            VerticalAlignment = VerticalAlignment.Center,
            Child = face,
        }.Id("Circled");
        amount = new Panel
        {
            MinWidth = 52,
            VerticalAlignment = VerticalAlignment.Center,
            Children = { new TextBlock { Classes = { "heading" }, HorizontalAlignment = HorizontalAlignment.Right }.Id("Amount") },
        }.Id("Item3");
        var names = new DockPanel
        {
            HorizontalSpacing = 8,
            HorizontalAlignment = HorizontalAlignment.Left,
            Children = { flag, name },
        };
        DockPanel.SetDock(flag, Dock.Right);
        var team = new DockPanel
        {
            HorizontalSpacing = 6,
            Children =
            {
                new Panel { Children = { badge } }.Id("ClubBadgeRowPanel"),
                new Snug { Child = club },
            },
        };
        var who = new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { names, team } };
        var items = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 16,
            Children = { first, second, amount },
        }.Id("Items");
        Grid.SetColumn(who, 1);
        Grid.SetColumn(items, 2);
        content = new Grid
        {
            Margin = new Thickness(16, 0),
            ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
            ColumnSpacing = 12,
            Children = { circled, who, items },
        };
        Content = content;
        RowHeight = UsualHeight;
        Clear();
    }

    /// <summary>
    /// Whether all players of the list belong to one club. It would be the same in each row, so their positions and ages are shown instead.
    /// </summary>
    public bool IsOfOneClub { get; init; }

    public double RowHeight
    {
        get => content.Height;
        set
        {
            content.Height = value;
            circled.Width = circled.Height = value - 14;
        }
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Empties the row without removing it.</summary>
    public void Clear()
    {
        SetChildren(false);
        this.OnPress(null);
    }

    public void Show(StatsView stats, StatType statType)
    {
        SetChildren(true);
        var player = stats.Player;
        PopulateStatItems(statType, stats);
        name.Text = player.ShortName;
        club.Text = IsOfOneClub
            ? Written.List([
                Helpers.GetSpacedPositionString(player.FavouredPosition),
                Translation.GetText("age-in-years", ("Number", Number(player.Age))),
            ])
            : player.ClubName;
        flag.Recipe = new FlagRecipe(player.Country);
        badge.Recipe = player.Club is { } own ? new BadgeRecipe(own) : null;
        ((Panel)badge.Parent!).IsVisible = player.Club != null && !IsOfOneClub;
        face.Recipe = player.Face;
        circled.Background = ClubPaint.Of(player.Club).Wash;
        AutomationProperties.SetName(this, player.FullName);
        this.OnPress(() => Links.Player(player.Id));
    }

    private void PopulateStatItems(StatType statType, StatsView stats)
    {
        string? figure = statType switch
        {
            StatType.Goal => Number(stats.Goals),
            StatType.Assist => Number(stats.Assists),
            StatType.Yellows => Number(stats.Yellows),
            StatType.Reds => Number(stats.Reds),
            StatType.ManOfTheMatch => Number(stats.ManOfTheMatch),
            StatType.AveragePerformance => stats.Average.ToString("F2", AppState.Culture),
            _ => null,
        };
        if (figure == null)
            return;
        Fill(first, "Squad-Apps", stats.Appearances);
        if (statType == StatType.Goal)
            Fill(second, "mins-per-goal", stats.Goals == 0 ? 0 : stats.MinutesPlayed / stats.Goals);
        else if (statType == StatType.Assist)
            Fill(second, "mins-per-assist", stats.Assists == 0 ? 0 : stats.MinutesPlayed / stats.Assists);
        else
            second.IsVisible = false;
        // Low rows are in narrow lists, where the names need the room.
        first.IsVisible = RowHeight >= UsualHeight || !second.IsVisible;
        amount.Node<TextBlock>("Amount").Text = figure;
    }

    private void SetChildren(bool shown)
    {
        foreach (var child in content.Children)
            child.IsVisible = shown;
        second.IsVisible = shown;
        IsHitTestVisible = Focusable = shown;
    }

    private static void Fill(Panel item, TextKey header, int amount)
    {
        item.Node<TextBlock>("Header").Text = Caption.Of(Translation.GetText(header));
        item.Node<TextBlock>("Amount").Text = Number(amount);
    }

    private static Panel Item(string id) =>
        new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock { Classes = { "bold" }, HorizontalAlignment = HorizontalAlignment.Right }.Id("Amount"),
                new TextBlock
                {
                    Classes = { "caption" },
                    FontWeight = Avalonia.Media.FontWeight.Normal,
                    HorizontalAlignment = HorizontalAlignment.Right,
                }.Id("Header"),
            },
        }.Id(id);

    private static string Number(int number) => number.ToString(AppState.Culture);
}
