using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A match of one club: whom it meets and where, when and in which competition, and how it ended.</summary>
public class FixtureLine : ItemView<FixtureView>
{
    private readonly Picture badge = new()
    {
        Width = 36,
        Height = 36,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock opponent = new() { Classes = { "bold", "name" } },
        place = new() { Classes = { "small", "t2", "name" } };
    private readonly TextBlock score = new() { Classes = { "sub" }, HorizontalAlignment = HorizontalAlignment.Right },
        competition = new() { Classes = { "small", "t3", "name" }, HorizontalAlignment = HorizontalAlignment.Right };
    private readonly FormStrip result = new() { VerticalAlignment = VerticalAlignment.Center };

    public FixtureLine()
    {
        var names = new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { opponent, place } };
        var end = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            MaxWidth = 140,
            Children = { score, competition },
        };
        Grid.SetColumn(names, 1);
        Grid.SetColumn(end, 2);
        Grid.SetColumn(result, 3);
        Child = new Grid
        {
            Height = 54,
            ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto,Auto"),
            ColumnSpacing = 12,
            Children = { badge, names, end, result },
        };
    }

    protected override void Fill(FixtureView item)
    {
        badge.Recipe = item.Opponent is { } club ? club.Badge : new PlaceholderRecipe(PlaceholderKind.Club);
        opponent.Text = item.Opponent?.Name ?? Translation.GetText("tba");
        place.Text =
            item.Date == null ? item.DateText : Translation.GetText(item.IsHome ? "fixture-home" : "fixture-away", ("Date", item.DateText));
        place.IsVisible = item.Opponent != null || item.Date != null;
        score.Text = item.Score?.ToString() ?? (item.Date is { } date ? TimeDateHelpers.FormatTimeOnly(date) : Columns.Missing);
        competition.Text = item.Note ?? item.Competition;
        result.IsVisible = item.Result != null;
        result.Form = item.Result?.ToString();
    }
}
