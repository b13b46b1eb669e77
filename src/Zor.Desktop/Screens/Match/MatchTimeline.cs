using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// A match from kick-off to the end, the home side above the line. Goals stand out with the scorer's face; cards, injuries and changes lie
/// close to the line.
/// </summary>
public sealed class MatchTimeline : Panel
{
    private const double Edge = 24,
        FullTime = 92,
        ExtraTime = 122,
        LabelGap = 8,
        Apart = 18,
        Free = 8,
        BetweenFaces = 4;

    private const int MostRows = 3,
        Quarter = 15;

    private readonly Border line = new() { Background = Paint.Chalk, Height = 2 };
    private readonly Border above,
        below;
    private readonly (int Minute, TextBlock Text)[] clock;
    private readonly List<Mark> marks = [];
    private readonly double last,
        face,
        band;

    public MatchTimeline(Fixture fixture, IReadOnlyList<MatchEvent> events, ClubPaint hosts, ClubPaint guests, bool compact)
    {
        (face, band) = compact ? (26, 18) : (44, 28);
        last = Math.Max(
            fixture.GetFixtureHelper().WentToExtraTime ? ExtraTime : FullTime,
            events.Select(entry => entry.Time + 2).DefaultIfEmpty().Max()
        );
        // There is a figure for every quarter of an hour except the last one, at the end of the line.
        clock =
        [
            .. Enumerable
                .Range(1, (int)last / Quarter - 1)
                .Select(number => (number * Quarter, new TextBlock { Classes = { "caption" }, Text = $"{number * Quarter}′" })),
        ];
        (above, below) = (Half(hosts), Half(guests));
        Children.AddRange([above, below, line]);
        if (!compact)
            Children.AddRange(clock.Select(mark => mark.Text));
        foreach (var entry in events)
        {
            var player = Game.playerData(entry.PlayerID);
            bool isGoal = entry.Kind == MatchEventType.Goal;
            var mark = isGoal ? Framed(Looks.Player(player, fixture.IsInternationalMode), entry.IsHome ? hosts : guests) : entry.Mark;
            ToolTip.SetTip(mark, Written.List(new[] { $"{player.ShortName} {entry.Minute}′", entry.Detail }.Where(part => part != "")));
            string own = entry.IsOwnGoal ? $" ({Translation.GetText("player-own-goals")})" : "";
            marks.Add(
                new(
                    entry,
                    mark,
                    isGoal
                        ? (
                            new Border { Background = Paint.Chalk },
                            new TextBlock
                            {
                                Classes = { "small", "bold" },
                                Text = $"{player.GetSurname(true)} {entry.Minute}{own}",
                                Background = Paint.Panel,
                            }
                        )
                        : null
                )
            );
        }
        // Names are added last, so that they cover the stems of other goals.
        Children.AddRange(marks.Where(mark => mark.Goal != null).Select(mark => mark.Goal!.Value.Stem));
        Children.AddRange(marks.Select(mark => mark.Sign));
        Children.AddRange(marks.Where(mark => mark.Goal != null).Select(mark => mark.Goal!.Value.Name));
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        var (middle, goals, _) = new[] { finalSize.Height / 2, Aside(finalSize.Height) }
            .Select(height => PlaceGoals(finalSize, height))
            .MinBy(tried => tried.Lost);
        line.Arrange(new Rect(Edge, middle - 1, finalSize.Width - 2 * Edge, 2));
        above.Arrange(new Rect(Edge, middle - band, finalSize.Width - 2 * Edge, band));
        below.Arrange(new Rect(Edge, middle, finalSize.Width - 2 * Edge, band));
        var free = new Dictionary<bool, double> { [true] = 0, [false] = 0 };
        foreach (var (entry, mark, _) in marks.Where(mark => mark.Goal == null))
        {
            // Marks of the same minutes stand side by side.
            double x = Math.Max(At(entry.Time, finalSize), free[entry.IsHome]);
            free[entry.IsHome] = x + Apart;
            Centre(mark, x, middle + (entry.IsHome ? -band : band) / 2);
        }
        foreach (var (goal, place) in goals)
        {
            var (stem, name) = goal.Goal!.Value;
            goal.Sign.Arrange(place.Face);
            stem.Arrange(place.Stem);
            name.Opacity = place.Name == null ? 0 : 1;
            name.Arrange(place.Name ?? new Rect(name.DesiredSize));
        }
        var stems = goals.FindAll(goal => !goal.Mark.Event.IsHome).ConvertAll(goal => goal.Place.Stem);
        foreach (var (minute, text) in clock)
        {
            Centre(text, Beside(stems, At(minute, finalSize), text.DesiredSize.Width / 2 + 4), middle + band + 10);
            // A figure that a face would partly cover is hidden.
            text.Opacity = goals.Exists(goal => goal.Place.Face.Intersects(text.Bounds)) ? 0 : 1;
        }
        return finalSize;
    }

    /// <summary>The place of a minute's figure, moved aside when the stem of an away goal would run through it.</summary>
    private static double Beside(List<Rect> stems, double x, double away)
    {
        int struck = stems.FindIndex(stem => Math.Abs(stem.Center.X - x) < away);
        if (struck < 0)
            return x;
        double line = stems[struck].Center.X;
        return x < line ? line - away : line + away;
    }

    /// <summary>The height of the line that leaves the most room to the team with more goals.</summary>
    private double Aside(double height)
    {
        int Goals(bool isHome) => marks.Count(mark => mark.Goal != null && mark.Event.IsHome == isHome);
        double Needed(int goals) => Free + band + (goals > 0 ? face + BetweenFaces : 0);
        var (hosts, guests) = (Goals(true), Goals(false));
        return hosts <= guests
            ? Needed(hosts)
            : height - Math.Max(Needed(guests), clock.Max(mark => mark.Text.DesiredSize.Height) + band + Free);
    }

    /// <summary>Finds a place for every scorer's face, and for his name where it covers nothing.</summary>
    /// <param name="middle">How far down the line lies.</param>
    private (double Middle, List<(Mark Mark, GoalPlace Place)> Goals, int Lost) PlaceGoals(Size room, double middle)
    {
        List<(Mark, GoalPlace)> goals = [];
        int lost = 0;
        foreach (var side in marks.Where(mark => mark.Goal != null).GroupBy(mark => mark.Event.IsHome))
        {
            var chosen = GoalPlace.Choose(side.Select(goal => PlacesFor(goal, room, middle)));
            goals.AddRange(side.Zip(chosen.Places));
            lost += chosen.Lost;
        }
        return (middle, goals, lost);
    }

    /// <summary>
    /// The possible places of a goal, the best first: far from the line or nearer to it, with the name at the right, at the left or left
    /// out.
    /// </summary>
    private List<GoalPlace> PlacesFor(Mark goal, Size room, double middle)
    {
        bool isHome = goal.Event.IsHome;
        var words = goal.Goal!.Value.Name.DesiredSize;
        double x = At(goal.Event.Time, room),
            far = (isHome ? middle : room.Height - middle) - face / 2 - Free,
            row = face + BetweenFaces;
        int rows = Math.Clamp((int)((far + face / 2 - band) / row), 2, MostRows);
        List<GoalPlace> places = [];
        foreach (double away in Enumerable.Range(0, rows).Select(number => far - number * row))
        {
            var spot = new Rect(x - face / 2, middle + (isHome ? -away : away) - face / 2, face, face);
            double reach = away - face / 2;
            var stem = new Rect(x - 1, isHome ? middle - reach : middle, 2, Math.Max(0, reach));
            var right = new Rect(spot.Right + LabelGap, spot.Center.Y - words.Height / 2, words.Width, words.Height);
            Rect left = right.WithX(spot.Left - LabelGap - words.Width);
            foreach (var name in x > room.Width / 2 ? new[] { left, right } : [right, left])
                if (new Rect(room).Contains(name))
                    places.Add(new GoalPlace(spot, stem, name));
            places.Add(new GoalPlace(spot, stem, null));
        }
        return places;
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

    /// <summary>An event and its mark. A goal also has a stem and a name.</summary>
    private sealed record Mark(MatchEvent Event, Control Sign, (Border Stem, TextBlock Name)? Goal);
}
