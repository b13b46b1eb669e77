using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A match between two clubs, home on the left, with its time or score in the middle and below it what else decided it.</summary>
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

    /// <summary>Around the score; in a list of the user's it tells who has won.</summary>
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

    /// <summary>False leaves the badges to stand for the clubs, where their names are beside them.</summary>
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
