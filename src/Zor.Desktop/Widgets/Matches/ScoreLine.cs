using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// A match between two clubs, with the home team on the left. Its time or score stands in the middle, with a note below if something else
/// decided it.
/// </summary>
public class ScoreLine : ItemView<FixtureView>
{
    private readonly Picture homeBadge = Badge(1),
        awayBadge = Badge(3);
    private readonly TextBlock home = Words(0, TextAlignment.End),
        away = Words(4, TextAlignment.Start);
    private readonly TextBlock middle = new()
    {
        FontWeight = FontWeight.Bold,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock note = new()
    {
        Classes = { "caption" },
        FontWeight = FontWeight.Normal,
        HorizontalAlignment = HorizontalAlignment.Center,
        TextTrimming = TextTrimming.CharacterEllipsis,
    };

    /// <summary>The box around the score. In a list of the user's matches, its colour shows who has won.</summary>
    private readonly Border box = new()
    {
        Classes = { "raise" },
        Width = 64,
        Height = 28,
        [Grid.ColumnProperty] = 2,
    };

    public ScoreLine()
    {
        box.Child = middle;
        var line = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,Auto,Auto,Auto,*"),
            ColumnSpacing = 8,
            Children = { home, homeBadge, box, awayBadge, away },
        };
        Child = new Border
        {
            MinHeight = 48,
            Padding = new Thickness(0, 5),
            Child = new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Spacing = 1,
                Children = { line, note },
            },
        };
    }

    /// <summary>Whether the names of the clubs are shown. Without them, only their badges are.</summary>
    public bool HasNames
    {
        set => home.IsVisible = away.IsVisible = value;
    }

    protected override void Fill(FixtureView item)
    {
        Fill(home, homeBadge, item.Home);
        Fill(away, awayBadge, item.Away);
        middle.Text = item.Score?.ToString() ?? (item.Date is { } date ? TimeDateHelpers.FormatTimeOnly(date) : Columns.Missing);
        if (item is { IsOwn: true, Score: not null, Result: { } result })
            (box.Background, middle.Foreground) = (Bands.Form(result), Paint.FormText);
        else
        {
            box.ClearValue(Border.BackgroundProperty);
            middle.ClearValue(TextBlock.ForegroundProperty);
        }
        note.Text = item.Note;
        note.IsVisible = item.Note != null;
    }

    private static void Fill(TextBlock name, Picture badge, ClubLook? club)
    {
        name.Text = club?.Name ?? Translation.GetText("tba");
        badge.Recipe = club != null ? club.Badge : new PlaceholderRecipe(PlaceholderKind.Club);
    }

    private static Picture Badge(int column) =>
        new()
        {
            Width = 28,
            Height = 28,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.ColumnProperty] = column,
        };

    private static TextBlock Words(int column, TextAlignment alignment) =>
        new()
        {
            Classes = { "name" },
            FontWeight = FontWeight.Medium,
            TextWrapping = TextWrapping.WrapWithOverflow,
            MaxLines = 2,
            TextAlignment = alignment,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.ColumnProperty] = column,
        };
}
