using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A map of the world that shows how far the club's scouts can travel and where they are now.</summary>
public sealed class ScoutMap : Panel
{
    private const double PinHeight = 16,
        Gap = 8;
    private const int Rounds = 40;

    private readonly Picture world;
    private readonly Routes routes = new();
    private readonly List<(Control Pin, double Longitude, double Latitude)> pins = [];
    private readonly (double Longitude, double Latitude) home;

    public ScoutMap(short club)
    {
        ClipToBounds = true;
        FlowDirection = Avalonia.Media.FlowDirection.LeftToRight;
        var look = Looks.Club(club);
        home = MapLights.Of(club) ?? Middle(CountryData.GetContinent(Game.CurrentUserClubData!.AssociationID));
        world = new Picture
        {
            Recipe = new WorldMapRecipe(look, MapLights.Now(), WorldMapRecipe.ReachOf(World.Scouting.GetAvailableSearchNations())),
        };
        Children.Add(world);
        Pin(new Picture(new BadgeRecipe(look), 36), home);
        // The routes are drawn over the badge, which covers half of Europe.
        Children.Add(routes);
    }

    /// <summary>Adds a scout at the place of his search.</summary>
    public void Add(Scout scout, ScoutSearch search, string note, Action press)
    {
        var face = new Border
        {
            Width = 48,
            Height = 48,
            CornerRadius = new CornerRadius(24),
            ClipToBounds = true,
            BorderBrush = Paint.ClubLine,
            BorderThickness = new Thickness(2),
            Background = Paint.ClubWash,
            Child = new Picture { Recipe = Looks.Scout(scout) },
        };
        var label = new Border
        {
            Classes = { "overScene" },
            Padding = new Thickness(8, 3),
            HorizontalAlignment = HorizontalAlignment.Center,
            Child = new TextBlock
            {
                Classes = { "caption" },
                Foreground = Paint.Chalk,
                Text = note,
            },
        };
        var button = new Button
        {
            Classes = { "bare" },
            Padding = default,
            Height = double.NaN,
            Content = new StackPanel { Spacing = 2, Children = { face, label } },
        }.Id($"Pin{scout.id}");
        AutomationProperties.SetName(button, Written.Named(scout.Name, ScoutTexts.Target(search)));
        ToolTip.SetTip(button, Written.Named(scout.Name, ScoutTexts.Target(search)));
        face.HorizontalAlignment = HorizontalAlignment.Center;
        button.OnPress(press);
        Pin(button, PlaceOf(search));
    }

    protected override Size MeasureOverride(Size availableSize)
    {
        foreach (var child in Children)
            child.Measure(Size.Infinity);
        return default;
    }

    protected override Size ArrangeOverride(Size finalSize)
    {
        world.Arrange(new Rect(finalSize));
        var grounds = pins.ConvertAll(pin => WorldMap.At(pin.Longitude, pin.Latitude, finalSize.Width, finalSize.Height));
        var places = Apart(grounds, finalSize);
        for (int i = 0; i < pins.Count; i++)
        {
            var size = pins[i].Pin.DesiredSize;
            pins[i].Pin.Arrange(new Rect(places[i].X - size.Width / 2, places[i].Y - size.Height / 2, size.Width, size.Height));
        }
        routes.Show(grounds, places);
        routes.Arrange(new Rect(finalSize));
        return finalSize;
    }

    /// <summary>Where a search leads: to a player's ground, into a country, or all over the home continent.</summary>
    private (double Longitude, double Latitude) PlaceOf(ScoutSearch search)
    {
        if (search.Kind == ScoutAssignmentTypes.Player)
            return MapLights.Of(Game.playerData(search.id[0]).ClubId) ?? home;
        return search.countries.Count > 0 && Game.countryData(search.countries[0]) is { } country
            ? (country.Longitude, country.Latitude)
            : Middle(CountryData.GetContinent(Game.CurrentUserClubData!.AssociationID));
    }

    private static (double Longitude, double Latitude) Middle(int continent)
    {
        var lights = MapLights.Now().Places.Where(place => place.Continent == continent).ToList();
        return lights.Count == 0 ? (0, 0) : (lights.Average(place => place.Longitude), lights.Average(place => place.Latitude));
    }

    private void Pin(Control pin, (double Longitude, double Latitude) place)
    {
        pins.Add((pin, place.Longitude, place.Latitude));
        Children.Add(pin);
    }

    /// <summary>Moves the pins apart so that none covers another. Each stands above its place, and the club's badge never moves.</summary>
    private List<Point> Apart(List<Point> grounds, Size map)
    {
        var places = grounds
            .Select((ground, i) => i == 0 ? ground : ground.WithY(ground.Y - PinHeight - pins[i].Pin.DesiredSize.Height / 2))
            .ToList();
        for (int round = 0; round < Rounds; round++)
        {
            for (int i = 1; i < places.Count; i++)
            {
                for (int j = 0; j < i; j++)
                {
                    var push = Overlap(i, j) / 2;
                    places[i] += push;
                    if (j > 0)
                        places[j] -= push;
                }
                var half = pins[i].Pin.DesiredSize / 2;
                places[i] = new Point(Within(places[i].X, half.Width, map.Width), Within(places[i].Y, half.Height, map.Height));
            }
        }
        return places;

        // The shortest move that separates two pins.
        Point Overlap(int i, int j)
        {
            var (gap, room) = (places[i] - places[j], (pins[i].Pin.DesiredSize + pins[j].Pin.DesiredSize) / 2);
            double across = room.Width + Gap - Math.Abs(gap.X),
                down = room.Height + Gap - Math.Abs(gap.Y);
            if (across <= 0 || down <= 0)
                return default;
            // At the upper edge of the map a pin can only move sideways.
            return across < down || places[i].Y <= pins[i].Pin.DesiredSize.Height / 2 + Gap
                ? new Point(gap.X < 0 ? -across : across, 0)
                : new Point(0, gap.Y > 0 ? down : -down);
        }

        static double Within(double place, double half, double size) =>
            Math.Clamp(place, half + Gap, Math.Max(size - half - Gap, half + Gap));
    }

    /// <summary>Draws the routes from the club to its scouts.</summary>
    private sealed class Routes : Control
    {
        private IReadOnlyList<Point> grounds = [],
            pins = [];

        public Routes() => IsHitTestVisible = false;

        public void Show(IReadOnlyList<Point> places, IReadOnlyList<Point> above)
        {
            (grounds, pins) = (places, above);
            InvalidateVisual();
        }

        public override void Render(DrawingContext context)
        {
            var way = new Pen(Paint.ClubLine, 2, new DashStyle([3, 4], 0));
            var stem = new Pen(Paint.Chalk, 2);
            for (int i = 1; i < grounds.Count; i++)
            {
                var (from, to) = (grounds[0], grounds[i]);
                double distance = Math.Sqrt(Math.Pow(to.X - from.X, 2) + Math.Pow(to.Y - from.Y, 2));
                var path = new StreamGeometry();
                using (var line = path.Open())
                {
                    line.BeginFigure(from, isFilled: false);
                    line.QuadraticBezierTo(new Point((from.X + to.X) / 2, (from.Y + to.Y) / 2 - distance / 5), to);
                }
                context.DrawGeometry(null, way, path);
                context.DrawLine(stem, to, pins[i]);
                context.DrawEllipse(Paint.Chalk, new Pen(Paint.Ink, 1.5), to, 5, 5);
            }
        }
    }
}
