using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The line-up that a team would choose today, its key player, and who will be missing.</summary>
public sealed class PredictedSideView : Grid
{
    public PredictedSideView(PredictedSide side, bool compact)
    {
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,300" : "*,440");
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        Children.Add(Eleven(side.Players, side.Formation, compact));
        var notes = Pose.Column(compact ? 10 : 20);
        if (side.KeyPlayer is { } key)
            notes.Children.AddRange([Pose.Text(Translation.GetText("key-player"), "panelTitle"), Man(key, TextOf(key), compact)]);
        notes.Children.Add(Missing(side, player => Man(player, TextOf(player), compact)));
        Children.Add(
            new Border
            {
                Classes = { "panel" },
                Child = new ScrollViewer { Padding = new Thickness(16), Content = notes },
                [ColumnProperty] = 1,
            }
        );
    }

    /// <summary>Lists who will not play, and why, as plain text.</summary>
    public static StackPanel Missing(PredictedSide side)
    {
        var notes = Missing(
            side,
            player =>
            {
                var man = new Button
                {
                    Classes = { "bare" },
                    Content = Pose.Column(
                        0,
                        Pose.Text(player.ShortName, "bold", "name"),
                        Pose.Text(TextOf(player) ?? "", "small", "t2", "wrap")
                    ),
                };
                Avalonia.Automation.AutomationProperties.SetName(man, player.FullName);
                UI.GetInstance().LinkToPlayer(man, player.Id);
                return man;
            }
        );
        notes.Spacing = 8;
        return notes;
    }

    private static StackPanel Missing(PredictedSide side, Func<PlayerData, Control> draw)
    {
        var notes = Pose.Column(16);
        Add("injuries", side.Injured);
        Add("suspensions", side.Suspended);
        if (side.Away.Count > 0)
            Add("with-countries", side.Away);
        return notes;

        void Add(TextKey title, IReadOnlyList<PlayerData> players)
        {
            var heading = Pose.Text(Translation.GetText(title), "panelTitle", "wrap");
            heading.Margin = new Thickness(0, notes.Children.Count > 0 ? 8 : 0, 0, 0);
            notes.Children.Add(heading);
            if (players.Count == 0)
                notes.Children.Add(Pose.Text(Translation.GetText("None"), "t2"));
            notes.Children.AddRange(players.Select(draw));
        }
    }

    /// <param name="players">The starters in the order of the formation, then the bench.</param>
    public static Border Eleven(IReadOnlyList<PlayerData> players, byte formation, bool compact)
    {
        var tokens = players
            .Select(
                (player, place) =>
                    new MatchToken(
                        player,
                        Looks.Player(player),
                        new RatingHexagon(player.DisplayRating, compact ? 20 : 26),
                        [],
                        compact ? 30 : 46,
                        isOnPitch: place < Team.Starters
                    )
            )
            .ToList();
        return new Border
        {
            Classes = { "panel" },
            Child =
                tokens.Count < Team.Starters
                    ? new EmptyNote { Title = Translation.GetText("no-players") }
                    : new SidePitch(formation, tokens, compact ? 56 : 76),
        };
    }

    private static string? TextOf(PlayerData player) => player.AbsenceFromNextMatch(GameMode.Club)?.Text;

    private static Button Man(PlayerData player, string? note, bool compact)
    {
        double face = compact ? 36 : 48;
        var words = Pose.Column(0, Pose.Text(player.FullName, "bold", "name"), Pose.Text(note ?? Word(player), "small", "t2", "wrap"));
        words.VerticalAlignment = VerticalAlignment.Center;
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    new Picture(Looks.Player(player), face),
                    new RatingHexagon(player.DisplayRating, compact ? 28 : 34)
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    words,
                },
            },
        };
        Avalonia.Automation.AutomationProperties.SetName(button, player.FullName);
        UI.GetInstance().LinkToPlayer(button, player.Id);
        return button;

        static string Word(PlayerData player) => Helpers.GetSpacedPositionString(player.Position);
    }
}
