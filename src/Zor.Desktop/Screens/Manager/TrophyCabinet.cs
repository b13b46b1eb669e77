using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Immutable;

namespace Zor.Desktop;

/// <summary>Lit shelves with every trophy that the user has won, and the list of them at the side.</summary>
public sealed class TrophyCabinet : Grid
{
    private const int Shelves = 3,
        Places = 7;

    /// <summary>The light of the cabinet falls from above each shelf.</summary>
    private static readonly IBrush Lit = new ImmutableRadialGradientBrush(
        [new ImmutableGradientStop(0, Paint.Field.Color), new ImmutableGradientStop(1, Paint.Chrome.Color)],
        center: new RelativePoint(.5, 0, RelativeUnit.Relative),
        gradientOrigin: new RelativePoint(.5, 0, RelativeUnit.Relative),
        radiusX: new RelativeScalar(.7, RelativeUnit.Relative),
        radiusY: new RelativeScalar(1.1, RelativeUnit.Relative)
    );

    public TrophyCabinet(IReadOnlyList<WonTrophy> won, bool compact)
    {
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,340" : "*,520");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        // With more trophies than fit, the cabinet grows downwards.
        int shelves = Math.Max(Shelves, (won.Count + Places - 1) / Places);
        var cabinet = new Grid { RowDefinitions = new RowDefinitions(string.Join(',', Enumerable.Repeat("*", shelves))) };
        for (int shelf = 0; shelf < shelves; shelf++)
            cabinet.Children.Add(Shelf(won.Skip(shelf * Places).Take(Places), shelf));
        Control room = shelves == Shelves ? cabinet : new ScrollViewer { Content = cabinet };
        if (shelves > Shelves)
            cabinet.Height = shelves * (compact ? 168 : 272);
        Children.Add(
            new Border
            {
                CornerRadius = new CornerRadius(6),
                ClipToBounds = true,
                Child = room,
            }
        );
        Children.Add(List(won, compact));
    }

    private static Border Shelf(IEnumerable<WonTrophy> trophies, int shelf)
    {
        var places = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(string.Join(',', Enumerable.Repeat("*", Places))),
            Margin = new Thickness(16, 14, 16, 0),
        };
        foreach (var (place, won) in trophies.Index())
        {
            var picture = new Picture
            {
                Recipe = TrophyViews.PictureOf(won.Trophy, won.Winner),
                VerticalAlignment = VerticalAlignment.Stretch,
                Margin = new Thickness(6, 0),
            };
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                VerticalAlignment = VerticalAlignment.Stretch,
                Content = picture,
                [ColumnProperty] = place,
            };
            string name = Written.List([TrophyViews.NameOf(won.Trophy), won.Season]);
            ToolTip.SetTip(button, name);
            AutomationProperties.SetName(button, name);
            button.OnPress(() => UI.Current?.Look(() => TrophyInfoModal.Open(won)));
            places.Children.Add(button);
        }
        var board = new Border
        {
            Height = 8,
            Background = Paint.Line,
            VerticalAlignment = VerticalAlignment.Bottom,
        };
        DockPanel.SetDock(board, Dock.Bottom);
        return new Border
        {
            Background = Lit,
            Child = new DockPanel { Children = { board, places } },
            [RowProperty] = shelf,
        };
    }

    private static Border List(IReadOnlyList<WonTrophy> won, bool compact)
    {
        var table = new Table<WonTrophy>([
            Columns.Text<WonTrophy>("Season", "gn-Season", 80, trophy => trophy.Season, 0, look: "t2"),
            Columns.Of<WonTrophy, ClubCell>(
                "Club",
                ClubCell.HeadingOfLed,
                130,
                (cell, trophy) => cell.Show(trophy.Winner),
                1,
                trophy => trophy.Winner.Name,
                HorizontalAlignment.Left
            ),
            Columns.Text<WonTrophy>("Trophies", "trophies", 140, trophy => TrophyViews.NameOf(trophy.Trophy), 0, look: "bold"),
        ])
        {
            Items = [.. won],
            IsDense = compact,
        };
        table.SortBy("Season", falling: true);
        table.OnRowPress<WonTrophy>(trophy => UI.Current?.Look(() => TrophyInfoModal.Open(trophy)));
        table.NoData.Title = Translation.GetText("no-trophies-yet");
        table.NoData.Advice = Translation.GetText("no-trophies-yet-advice");
        var title = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = Translation.GetText("trophy-cabinet"),
            Margin = new Thickness(16, 14, 16, 6),
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { title, table } },
            [ColumnProperty] = 1,
        };
    }
}
