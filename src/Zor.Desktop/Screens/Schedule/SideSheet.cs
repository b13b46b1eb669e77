using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A team in a played match: the starters and the bench, each with his goals and cards, his minutes and his rating.</summary>
public sealed class SideSheet : Border
{
    private const int Starters = 11;

    /// <param name="height">The height of a player's row.</param>
    /// <param name="bars">
    /// The colour of the rating bars in a wide sheet. The page aligns the bars of several sheets by
    /// <see cref="Grid.IsSharedSizeScopeProperty"/>.
    /// </param>
    public SideSheet(Fixture fixture, FixtureClub side, double height, IBrush? bars = null)
    {
        Classes.Add("panel");
        var name = new TextBlock { Classes = { "panelTitle", "name" }, Text = Club.GetName(side.clubId, false, true) };
        var formation = new TextBlock { Classes = { "small", "t3" }, Text = FormationData.Formations[side.formationId].Name };
        DockPanel.SetDock(formation, Dock.Right);
        var head = new DockPanel { Margin = new Thickness(14, 12, 14, 8), Children = { formation, name } };
        DockPanel.SetDock(head, Dock.Top);
        var rows = new StackPanel();
        for (int place = 0; place < side.playerFixtureData.Length; place++)
        {
            if (place == Starters)
                rows.Children.Add(
                    new TextBlock
                    {
                        Classes = { "caption" },
                        Text = Translation.GetText("bench"),
                        Margin = new Thickness(14, 8, 14, 4),
                    }
                );
            if (side.playerFixtureData[place] is { Id: > 0 } player)
                rows.Children.Add(Row(fixture, side, player, place, height, bars));
        }
        Child = new DockPanel
        {
            Children =
            {
                head,
                new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows },
            },
        };
    }

    private static Button Row(Fixture fixture, FixtureClub side, FixturePlayer played, int place, double height, IBrush? bars)
    {
        var player = Game.playerData(played.Id);
        bool hasPlayed = MatchRatings.HasPlayed(fixture, played, place);
        var name = new TextBlock
        {
            Classes = { hasPlayed ? "bold" : "t3", "name" },
            Text = player.ShortName,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.ColumnProperty] = 1,
        };
        var marks = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 4,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.ColumnProperty] = 2,
        };
        marks.Children.AddRange(MatchMarks.Of(fixture, played.Id));
        if (played.Id == fixture.manofmatch)
            marks.Children.Add(
                new GameIcon
                {
                    Icon = "star_full",
                    Size = 16,
                    Foreground = Paint.Gold,
                }
            );
        var times = fixture
            .sub.Where(change => change.playeronid == played.Id || change.playeroffid == played.Id)
            .Select(change =>
                Translation.GetText(change.playeronid == played.Id ? "came-on" : "went-off", ("Minute", MatchTexts.Minute(change.time)))
            );
        // When a team has used all its changes, an injured player goes off without being replaced.
        if (
            fixture.injury.Find(hurt => hurt.playerid == played.Id) is { } injury
            && played.timeFinished == injury.time
            && !fixture.sub.Exists(change => change.playeroffid == played.Id)
        )
            times = times.Append(Translation.GetText("went-off", ("Minute", MatchTexts.Minute(injury.time))));
        var minutes = new TextBlock
        {
            Classes = { "small", "t3" },
            Text = Written.List(times),
            TextAlignment = TextAlignment.End,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.ColumnProperty] = 3,
        };
        var rating = MatchRatings.Figure(hasPlayed ? played.performance : 0);
        (rating.TextAlignment, rating.VerticalAlignment) = (TextAlignment.End, VerticalAlignment.Center);
        Grid.SetColumn(rating, 4);
        var position = new TextBlock
        {
            Classes = { "small", "t3", "name" },
            Text = Helpers.GetSpacedPositionString(PositionOf(side, player, place)),
            VerticalAlignment = VerticalAlignment.Center,
        };
        var cells = new Grid
        {
            Height = height,
            Margin = new Thickness(14, 0),
            ColumnDefinitions = new ColumnDefinitions("44,*,Auto,Auto,24"),
            ColumnSpacing = 8,
            Children = { position, name, marks, minutes, rating },
        };
        if (bars != null)
        {
            cells.ColumnDefinitions = new ColumnDefinitions("44,*,Auto,Auto,24,*");
            (cells.ColumnDefinitions[2].SharedSizeGroup, cells.ColumnDefinitions[3].SharedSizeGroup) = ("Marks", "Minutes");
            var face = new Picture(Looks.Player(player, fixture.IsInternationalMode), height - 4);
            (name[Grid.ColumnProperty], name.Margin) = (1, new Thickness(height + 4, 0, 0, 0));
            (face.HorizontalAlignment, face[Grid.ColumnProperty]) = (HorizontalAlignment.Left, 1);
            cells.Children.Add(face);
            if (hasPlayed)
                cells.Children.Add(
                    new FillBar
                    {
                        FillAmount = played.performance / 10.0,
                        Fill = bars,
                        Height = 8,
                        VerticalAlignment = VerticalAlignment.Center,
                        [Grid.ColumnProperty] = 5,
                    }
                );
        }
        var row = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = cells,
        };
        row.Classes.Set("striped", place % 2 == 0);
        UI.Current?.LinkToPlayer(row, played.Id);
        return row;
    }

    /// <summary>The position that a starter had in the formation; for players on the bench, their usual position.</summary>
    private static int PositionOf(FixtureClub side, PlayerData player, int place)
    {
        int home = player.FavouredPosition();
        if (place >= Starters)
            return home;
        int[] cell = PlayedFormations.PlacesOf(side.formationId)[place].pos;
        int there = (int)FormationData.g_black_gridpos[cell[1], cell[0]];
        return (there & home) != 0 ? there & home : there & -there;
    }
}
