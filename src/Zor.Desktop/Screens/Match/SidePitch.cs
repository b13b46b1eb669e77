using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>An eleven in its formation on an upright pitch, its own goal below, and the bench under it.</summary>
public sealed class SidePitch : DockPanel
{
    private const int Starters = 11,
        Substitutes = 7;

    /// <param name="tokens">Eleven starters and the men on the bench.</param>
    public SidePitch(byte formation, IReadOnlyList<Control> tokens, double benchHeight)
    {
        var bench = new Grid
        {
            Height = benchHeight,
            ColumnDefinitions = new ColumnDefinitions(string.Join(',', Enumerable.Repeat("*", Substitutes))),
            [DockProperty] = Dock.Bottom,
        };
        foreach (var (seat, token) in tokens.Skip(Starters).Take(Substitutes).Index())
        {
            Grid.SetColumn(token, seat);
            bench.Children.Add(token);
        }
        FlowDirection = Avalonia.Media.FlowDirection.LeftToRight;
        string name = FormationData.Formations[formation].Name;
        // A narrow pitch has room only for the formation's figures beside the goalkeeper's name.
        var corner = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("2*,3*"),
            Children =
            {
                new FirstThatFits
                {
                    Margin = new Thickness(16, 12, 0, 12),
                    HorizontalAlignment = HorizontalAlignment.Left,
                    VerticalAlignment = VerticalAlignment.Bottom,
                    Children = { Pose.Text(name, "bold"), Pose.Text(name.Split(' ')[0], "bold") },
                },
            },
        };
        Children.AddRange([
            bench,
            new Panel { Children = { new Grass(PlayedFormations.PlacesOf(formation), [.. tokens.Take(Starters)]), corner } },
        ]);
    }

    /// <summary>Converts the column of a formation's place into one of the seven columns on the pitch.</summary>
    public static int SwitchPosXFormationData(int posX) => posX is >= 0 and <= 5 ? 6 - posX : 0;

    private sealed class Grass : Panel
    {
        private const int Columns = 7;

        private readonly PitchLines ground = new()
        {
            Ground = Paint.LitTurf,
            Stripes = 18,
            StripeStrength = .05,
            LineStrength = .4,
            Arcs = true,
            Upright = true,
        };
        private readonly IReadOnlyList<FormationPosData> places;
        private readonly Control[] tokens;
        private readonly List<int> lines;

        public Grass(IReadOnlyList<FormationPosData> places, Control[] tokens)
        {
            (this.places, this.tokens) = (places, tokens);
            lines = places.Select(place => (int)place.pos[1]).Distinct().Order().ToList();
            Children.Add(ground);
            Children.AddRange(tokens);
        }

        protected override Size ArrangeOverride(Size finalSize)
        {
            ground.Arrange(new Rect(finalSize));
            foreach (var (i, token) in tokens.Index())
            {
                var size = token.DesiredSize;
                double x = finalSize.Width / Columns * (SwitchPosXFormationData(places[i].pos[0]) + .5);
                // The lines stand evenly apart from the keeper to the last forward, so that nobody covers a name.
                double y = 4 + (finalSize.Height - size.Height - 8) * (1 - lines.IndexOf(places[i].pos[1]) / (lines.Count - 1d));
                // Keeps the names of players at the side within the pitch.
                double left = Math.Clamp(x - size.Width / 2, 4, Math.Max(4, finalSize.Width - size.Width - 4));
                token.Arrange(new Rect(Math.Round(left), Math.Round(y), size.Width, size.Height));
            }
            return finalSize;
        }
    }
}
