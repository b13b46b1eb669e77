using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <remarks>The lists of players and events that can be left out, each with its number or amount.</remarks>
public sealed partial class AnalysisSheet
{
    /// <summary>Rounds to the nearest second, but rounds up in the first ten seconds of a minute.</summary>
    private static string Time(float time)
    {
        int seconds = (int)(time % 60 < 10 ? MathF.Ceiling(time) : MathF.Round(time));
        return string.Create(CultureInfo.InvariantCulture, $"{seconds / 60}:{seconds % 60:00}");
    }

    private static string Metres(float metres) =>
        metres > 1000 ? string.Create(AppState.Culture, $"{metres / 1000:0.0} km") : string.Create(AppState.Culture, $"{metres:0} m");

    private void ListKinds(List<StatsMark> shown)
    {
        kinds.Children.Clear();
        foreach (var kind in StatsOverview.KindsOf(Page))
        {
            string name = StatsColours.Name(kind);
            var words = Pose.Row(
                8,
                new Ellipse
                {
                    Width = 10,
                    Height = 10,
                    Fill = StatsColours.Of(kind),
                    VerticalAlignment = VerticalAlignment.Center,
                },
                Pose.Text($"{name} {shown.Count(mark => mark.kind == kind)}")
            );
            kinds.Children.Add(Turn(words, name, !choices.Off.Contains(kind), () => Flip(choices.Off, kind)));
        }
        if (ShowsBoth)
            kinds.Children.Add(
                Pose.Text(
                    Translation.GetText(
                        "stats-ball-times",
                        ("In", Time(events.BallPositions.GetBallsTimeInPlay)),
                        ("Out", Time(events.BallPositions.GetBallsTimeOutOfPlay))
                    ),
                    "t2"
                )
            );
    }

    private void ListPlayers(List<StatsMark> all)
    {
        players.Children.Clear();
        int[] numbers = [.. events.GetEventData(Side).GetTeamPlayers.Order()];
        bool isAll = numbers.All(player => !choices.Hidden.Contains((Side, player)));
        players.Children.Add(
            Row(
                Translation.GetText("all"),
                Sum(all, null),
                isAll,
                () =>
                {
                    foreach (int player in numbers)
                    {
                        if (isAll)
                            choices.Hidden.Add((Side, player));
                        else
                            choices.Hidden.Remove((Side, player));
                    }
                }
            )
        );
        foreach (int player in numbers.OrderByDescending(player => Amount(all, player)))
            players.Children.Add(
                Row(
                    events.GetSurname(Side, player),
                    Sum(all, player),
                    !choices.Hidden.Contains((Side, player)),
                    () => Flip(choices.Hidden, (Side, player)),
                    match.Portrait(Game.playerData(events.ConvertLineupToPlayerID(player, Side)), Side)
                )
            );
    }

    /// <summary>The figure by which players are ordered.</summary>
    private float Amount(List<StatsMark> all, int player) =>
        Page == OverviewMenuOptions.Players
            ? events.PlayerPositions.GetPlayerDistanceMoved(Side, player)
            : all.Count(mark => mark.player == player && !choices.Off.Contains(mark.kind));

    /// <summary>The figure of one player on this page, or the sum of all players.</summary>
    private string Sum(List<StatsMark> all, int? player)
    {
        if (Page == OverviewMenuOptions.Players)
            return Metres(
                player is { } runner
                    ? events.PlayerPositions.GetPlayerDistanceMoved(Side, runner)
                    : events.PlayerPositions.GetTeamDistanceMoved(Side)
            );
        int count = all.Count(mark => (player == null || mark.player == player) && !choices.Off.Contains(mark.kind));
        if (Page != OverviewMenuOptions.Dribbles)
            return count.ToString(CultureInfo.InvariantCulture);
        var side = events.GetEventData(Side);
        return $"{count} / {Metres(player is { } dribbler ? side[dribbler].distanceDribbled : side.GetStatsFromMatch.Sum(known => known.distanceDribbled))}";
    }

    /// <param name="face">The player's face; null for the row of all players.</param>
    private Button Row(string name, string sum, bool isOn, Action flip, FaceRecipe? face = null)
    {
        double height = compact ? 32 : 44;
        var figure = Pose.Text(sum, "bold");
        (figure.VerticalAlignment, figure[DockPanel.DockProperty]) = (VerticalAlignment.Center, Dock.Right);
        var label = Pose.Text(name, "name");
        label.VerticalAlignment = VerticalAlignment.Center;
        var words = new DockPanel { HorizontalSpacing = 10, Children = { figure, label } };
        if (face != null)
            words.Children.Insert(1, new Picture(face, height - 6));
        var row = Turn(words, name, isOn, flip);
        (row.HorizontalAlignment, row.HorizontalContentAlignment, row.Height) = (
            HorizontalAlignment.Stretch,
            HorizontalAlignment.Stretch,
            height
        );
        return row;
    }

    private Button Turn(Control content, string name, bool isOn, Action flip)
    {
        var button = new Button
        {
            Classes = { "small" },
            Padding = new Thickness(12, 0),
            Content = content,
            OpacityMask = Paint.Faint(isOn ? 1 : .45),
        };
        AutomationProperties.SetName(button, name);
        button.OnPress(() =>
        {
            flip();
            Refresh();
        });
        return button;
    }

    private static void Flip<T>(HashSet<T> set, T item)
    {
        if (!set.Add(item))
            set.Remove(item);
    }
}
