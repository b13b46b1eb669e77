using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using ME;

namespace Zor.Desktop;

/// <summary>
/// The ratings of a side's players in the running match, the best first, with their condition, and the substitutes who could still come on.
/// </summary>
public sealed class RatingsPanel : MatchPanel
{
    private readonly StackPanel played = new(),
        waiting = new();
    private readonly SideSwitch sides;

    public RatingsPanel(WatchedMatch match, bool compact)
        : base(match, "live-ratings", compact)
    {
        sides = new SideSwitch(match, Refresh);
        var bench = new TextBlock
        {
            Classes = { "caption", "t3" },
            Text = Translation.GetText("bench"),
            Margin = new Thickness(14, 10, 14, 4),
        };
        Add(sides);
        Add(
            new ScrollViewer
            {
                VerticalScrollBarVisibility = ScrollBarVisibility.Auto,
                Content = new StackPanel { Children = { played, bench, waiting } },
            },
            fills: true
        );
        Refresh();
    }

    public override void Refresh()
    {
        var team = Controller.matchStats.teams[(int)sides.Side];
        var players = Controller.MatchdayData.matchFixture.SeFixture.Side(sides.Side).players;
        var men = Enumerable
            .Range(1, players.Length - 1)
            .Where(number => players[number] != null)
            .ToLookup(number => number <= cInstructions.SLOTS || team.sub.Exists(change => change.playerOn == number));
        Fill(
            played,
            men[true]
                .OrderBy(number => team.sub.Exists(change => change.playerOff == number))
                .ThenByDescending(number => team.playerStats[number].performance)
        );
        Fill(waiting, men[false]);

        void Fill(StackPanel list, IEnumerable<int> numbers)
        {
            int shown = 0;
            foreach (int number in numbers)
            {
                if (shown == list.Children.Count)
                    list.Children.Add(new Row(IsCompact));
                ((Row)list.Children[shown++]).Show(players[number]!, number, team);
            }
            for (int i = 0; i < list.Children.Count; i++)
                list.Children[i].IsVisible = i < shown;
        }
    }

    private sealed class Row : Grid
    {
        private readonly TextBlock number = new()
        {
            Classes = { "t3" },
            TextAlignment = TextAlignment.End,
            VerticalAlignment = VerticalAlignment.Center,
        };
        private readonly TextBlock name = new() { Classes = { "bold", "name" }, VerticalAlignment = VerticalAlignment.Center };
        private readonly TextBlock rating = new()
        {
            Classes = { "bold" },
            TextAlignment = TextAlignment.End,
            VerticalAlignment = VerticalAlignment.Center,
            [ColumnProperty] = 3,
        };
        private readonly FillBar condition = new()
        {
            Height = 5,
            VerticalAlignment = VerticalAlignment.Center,
            [ColumnProperty] = 2,
        };
        private readonly StackPanel marks = new() { Orientation = Orientation.Horizontal, Spacing = 3 };
        private string shown = "";

        /// <summary>Whether a player has done so much that there is no room for a mark for each thing.</summary>
        private bool isCrowded;

        public Row(bool compact)
        {
            Height = compact ? 28 : 34;
            ColumnDefinitions = new ColumnDefinitions("24,*,44,34");
            (ColumnSpacing, Margin) = (10, new Thickness(14, 0));
            DockPanel.SetDock(marks, Dock.Right);
            // A long name is shortened to leave room for the marks.
            var who = new DockPanel
            {
                HorizontalAlignment = HorizontalAlignment.Left,
                HorizontalSpacing = 6,
                Children = { marks, name },
                [ColumnProperty] = 1,
            };
            Children.AddRange([number, who, condition, rating]);
        }

        public void Show(SePlayerInfo player, int place, cTeamStats team)
        {
            var stats = team.playerStats[place];
            number.Text = player.number.ToString(CultureInfo.InvariantCulture);
            name.Text = player.CalledName;
            rating.Text = team.RatingOf(place)?.ToString("0.0", AppState.Culture) ?? Columns.Missing;
            rating.Foreground = Bands.MatchRating(team.RatingOf(place));
            (condition.FillAmount, condition.Fill) = (stats.fitness / 100, Bands.Fitness(stats.fitness));
            ToolTip.SetTip(condition, Written.Percent(stats.fitness, "0"));
            var injury = team.injInfo[place] is [.., var last] ? MatchStory.NameOf(last.injType) : null;
            int cameOn = team.sub.FindIndex(change => change.playerOn == place),
                wentOff = team.sub.FindIndex(change => change.playerOff == place);
            Opacity = wentOff >= 0 ? .5 : 1;
            string story =
                $"{stats.goalsScored} {stats.ownGoals} {stats.assists} {stats.yellowCards} {stats.redCards} {injury} {cameOn} {wentOff}";
            if (story == shown)
                return;
            shown = story;
            marks.Children.Clear();
            int changes = (injury != null ? 1 : 0) + (cameOn >= 0 ? 1 : 0) + (wentOff >= 0 ? 1 : 0);
            isCrowded = stats.goalsScored + stats.ownGoals + stats.assists + stats.yellowCards + stats.redCards + changes > 2;
            Mark(stats.goalsScored, () => MatchMarks.Goal(false), "event-goal");
            Mark(stats.ownGoals, () => MatchMarks.Goal(true), "player-own-goals");
            Mark(stats.assists, () => MatchMarks.Assist, "event-assist");
            Mark(Math.Min(stats.yellowCards, 1), () => MatchMarks.Card(Paint.Gold), "event-yellow");
            Mark(Math.Min(stats.redCards, 1), () => MatchMarks.Card(Paint.Neg), "event-sent-off");
            if (injury != null)
                Mark(1, () => MatchMarks.Injury, injury);
            foreach (int change in (int[])[cameOn, wentOff])
                if (change >= 0)
                    marks.Children.Add(
                        Pose.Text(
                            string.Create(CultureInfo.InvariantCulture, $"{MatchResultWriter.Minute(team.sub[change].time)}'"),
                            "caption",
                            "t3"
                        )
                    );
        }

        private void Mark(int times, Func<Control> mark, TextKey key)
        {
            for (int i = 0; i < (isCrowded ? Math.Min(times, 1) : times); i++)
            {
                var shape = mark();
                ToolTip.SetTip(shape, Translation.GetText(key));
                marks.Children.Add(shape);
            }
            if (isCrowded && times > 1)
                marks.Children.Add(Pose.Text(times.ToString(CultureInfo.InvariantCulture), "caption", "t2"));
        }
    }
}
