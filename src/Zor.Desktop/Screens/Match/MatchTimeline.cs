using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A match from kick-off to the end, the home side above the line. Goals stand out with the scorer's face; cards, injuries and changes lie close to the line.</summary>
public sealed class MatchTimeline : Panel
{
    private const double Edge = 24,
        FullTime = 92,
        LabelGap = 8,
        Apart = 18;

    private readonly Border line = new() { Background = Paint.Chalk, Height = 2 };
    private readonly Border above,
        below;
    private readonly (int Minute, TextBlock Text)[] clock =
    [
        .. Enumerable.Range(1, 5).Select(quarter => (quarter * 15, new TextBlock { Classes = { "caption" }, Text = $"{quarter * 15}′" })),
    ];
    private readonly List<(MatchEvent Event, Control Mark, (Border Stem, TextBlock Name)? Goal)> marks = [];
    private readonly double last,
        face,
        band;

    public MatchTimeline(Fixture fixture, IReadOnlyList<MatchEvent> events, ClubPaint hosts, ClubPaint guests, bool compact)
    {
        (face, band) = compact ? (26, 18) : (44, 28);
        last = Math.Max(FullTime, events.Select(entry => entry.Time + 2).DefaultIfEmpty().Max());
        (above, below) = (Half(hosts), Half(guests));
        Children.AddRange([above, below, line]);
        if (!compact)
            Children.AddRange(clock.Select(mark => mark.Text));
        foreach (var entry in events)
        {
            var player = Game.playerData(entry.PlayerID);
            bool isGoal = entry.Kind == MatchEventType.Goal;
            var mark = isGoal ? Framed(Looks.Player(player, fixture.IsInternationalMode), entry.IsHome ? hosts : guests) : entry.Mark;
            ToolTip.SetTip(
                mark,
                string.Join(", ", new[] { $"{player.ShortName} {entry.Minute}′", entry.Detail }.Where(part => part != ""))
            );
            string own = entry.IsOwnGoal ? $" ({Translation.GetText("player-own-goals")})" : "";
            marks.Add(
                (
                    entry,
                    mark,
                    isGoal
                        ? (
                            new Border { Background = Paint.Chalk },
                            new TextBlock { Classes = { "small", "bold" }, Text = $"{player.Surname} {entry.Minute}{own}" }
                        )
                        : null
                )
            );
        }
        // Names lie over the stems of others.
        Children.AddRange(marks.Where(mark => mark.Goal != null).Select(mark => mark.Goal!.Value.Stem));
        Children.AddRange(marks.Select(mark => mark.Mark));
        Children.AddRange(marks.Where(mark => mark.Goal != null).Select(mark => mark.Goal!.Value.Name));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        double middle = finalSize.Height / 2;
        line.Arrange(new Rect(Edge, middle - 1, finalSize.Width - 2 * Edge, 2));
        above.Arrange(new Rect(Edge, middle - band, finalSize.Width - 2 * Edge, band));
        below.Arrange(new Rect(Edge, middle, finalSize.Width - 2 * Edge, band));
        foreach (var (minute, text) in clock)
            Centre(text, At(minute, finalSize), middle + band + 10);
        List<Rect> taken = [];
        var free = new Dictionary<bool, double> { [true] = 0, [false] = 0 };
        foreach (var (entry, mark, goal) in marks)
        {
            double x = At(entry.Time, finalSize);
            int up = entry.IsHome ? -1 : 1;
            if (goal is not var (stem, name))
            {
                // Marks of the same minutes stand side by side.
                x = Math.Max(x, free[entry.IsHome]);
                free[entry.IsHome] = x + Apart;
                Centre(mark, x, middle + up * band / 2);
                continue;
            }
            var (spot, label) = PlaceGoal(x, finalSize, up, name.DesiredSize, taken);
            mark.Arrange(spot);
            name.Arrange(label);
            name.Opacity = label.Width > 0 ? 1 : 0;
            taken.Add(label.Width > 0 ? spot.Union(label) : spot);
            double reach = Math.Abs(spot.Center.Y - middle) - face / 2;
            stem.Arrange(new Rect(x - 1, up < 0 ? middle - reach : middle, 2, Math.Max(0, reach)));
        }
        return finalSize;
    }

    /// <summary>As far out as there is room, with the name beside the face; in a crowd the face alone.</summary>
    private (Rect Face, Rect Label) PlaceGoal(double x, Size room, int up, Size words, List<Rect> taken)
    {
        double middle = room.Height / 2;
        double far = middle - face / 2 - 8;
        var spots = new[] { far, far - face - 4 }
            .Select(away => new Rect(x - face / 2, middle + up * away - face / 2, face, face))
            .ToArray();
        foreach (var spot in spots)
        {
            double left = x > room.Width / 2 ? spot.Left - LabelGap - words.Width : spot.Right + LabelGap;
            var label = new Rect(left, spot.Center.Y - words.Height / 2, words.Width, words.Height);
            if (!taken.Exists(spot.Union(label).Intersects))
                return (spot, label);
        }
        return (Array.Find(spots, spot => !taken.Exists(spot.Intersects)) is { Width: > 0 } alone ? alone : spots[1], default);
    }

    private double At(double minute, Size size) => Edge + minute / last * (size.Width - 2 * Edge);

    private static void Centre(Control mark, double x, double y) =>
        mark.Arrange(
            new Rect(x - mark.DesiredSize.Width / 2, y - mark.DesiredSize.Height / 2, mark.DesiredSize.Width, mark.DesiredSize.Height)
        );

    private static Border Half(ClubPaint colours) => new() { Background = colours.Wash };

    private Border Framed(FaceRecipe player, ClubPaint colours) =>
        new()
        {
            Width = face,
            Height = face,
            CornerRadius = new CornerRadius(4),
            ClipToBounds = true,
            Background = colours.Fill,
            Child = new Picture { Recipe = player, VerticalAlignment = VerticalAlignment.Stretch },
        };
}
