using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A match of one club: the opponent, the place, the time, the competition and the result.</summary>
public class FixtureLine : ItemView<FixtureView>
{
    private readonly Picture badge = new()
    {
        Width = 36,
        Height = 36,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock opponent = new() { Classes = { "bold", "name" } },
        place = new() { Classes = { "small", "t2", "name" } },
        competition = new() { Classes = { "small", "t3", "name" } };
    private readonly TextBlock score = new() { Classes = { "sub" }, [Grid.ColumnProperty] = 1 };
    private readonly FormStrip result = new() { VerticalAlignment = VerticalAlignment.Center };

    /// <summary>The name of the competition. It can only be pressed once it has a link.</summary>
    public Button Competition { get; } =
        new()
        {
            Classes = { "bare" },
            IsHitTestVisible = false,
            Focusable = false,
            [Grid.ColumnProperty] = 1,
        };

    public FixtureLine()
    {
        Competition.Content = competition;
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                Ends(opponent, score),
                new Snug { Child = Ends(place, Competition) },
            },
            [Grid.ColumnProperty] = 1,
        };
        Grid.SetColumn(result, 2);
        Child = new Grid
        {
            Height = 54,
            ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto"),
            ColumnSpacing = 12,
            Children = { badge, words, result },
        };
    }

    private static Grid Ends(TextBlock left, Control right) =>
        new()
        {
            ColumnDefinitions = new ColumnDefinitions("*,Auto"),
            ColumnSpacing = 12,
            Children = { left, right },
        };

    protected override void Fill(FixtureView item)
    {
        badge.Recipe = item.Opponent is { } club ? club.Badge : new PlaceholderRecipe(PlaceholderKind.Club);
        opponent.Text = item.Opponent?.Name ?? Translation.GetText("tba");
        place.Text = item.Date == null ? item.DateText : item.PlaceText;
        place.IsVisible = item.Opponent != null || item.Date != null;
        score.Text = item.Score?.ToString() ?? (item.Date is { } date ? TimeDateHelpers.FormatTimeOnly(date) : Columns.Missing);
        competition.Text = item.Note ?? item.Competition;
        result.IsVisible = item.Result != null;
        result.Form = item.Result?.ToString();
    }
}
