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

        /// <summary>The least room between two men, and between a man and the edge of the pitch.</summary>
        private const double Gap = 4;

        private readonly PitchLines ground = new()
        {
            Ground = Paint.LitTurf,
            Stripes = 18,
            StripeStrength = .05,
            LineStrength = .4,
            Arcs = true,
            Upright = true,
        };

        /// <summary>From the keeper to the last forwards, and in each line from left to right.</summary>
        private readonly List<List<(Control Token, int Column)>> lines;

        public Grass(IReadOnlyList<FormationPosData> places, Control[] tokens)
        {
            lines =
            [
                .. tokens
                    .Zip(places)
                    .GroupBy(man => man.Second.pos[1], man => (Token: man.First, Column: SwitchPosXFormationData(man.Second.pos[0])))
                    .OrderBy(line => line.Key)
                    .Select(line => line.OrderBy(man => man.Column).ToList()),
            ];
            Children.Add(ground);
            Children.AddRange(tokens);
        }

        /// <summary>Names are cut only where a line has no room for all of them.</summary>
        protected override Size MeasureOverride(Size availableSize)
        {
            var wanted = base.MeasureOverride(availableSize);
            foreach (var line in lines)
            {
                // Short names leave room for the longer ones.
                double room = availableSize.Width - Gap * (line.Count + 1);
                foreach (var (i, token) in line.Select(man => man.Token).OrderBy(token => token.DesiredSize.Width).ToList().Index())
                {
                    double share = room / (line.Count - i);
                    if (token.DesiredSize.Width > share)
                        token.Measure(availableSize.WithWidth(share));
                    room -= token.DesiredSize.Width;
                }
            }
            return wanted;
        }

        protected override Size ArrangeOverride(Size finalSize)
        {
            ground.Arrange(new Rect(finalSize));
            foreach (var (depth, line) in lines.Index())
            {
                // Everybody stands in his column, unless that is too near to his neighbour or to the side of the pitch.
                var places = new double[line.Count];
                double end = 0;
                foreach (var (i, (token, column)) in line.Index())
                {
                    places[i] = Math.Max(end + Gap, finalSize.Width / Columns * (column + .5) - token.DesiredSize.Width / 2);
                    end = places[i] + token.DesiredSize.Width;
                }
                end = finalSize.Width;
                foreach (var (i, (token, _)) in line.Index().Reverse())
                {
                    var size = token.DesiredSize;
                    end = Math.Min(places[i], end - Gap - size.Width);
                    // The lines stand evenly apart from the keeper to the last forward, so that nobody covers a name.
                    double y = Gap + (finalSize.Height - size.Height - 2 * Gap) * (1 - depth / (lines.Count - 1d));
                    token.Arrange(new Rect(Math.Round(end), Math.Round(y), size.Width, size.Height));
                }
            }
            return finalSize;
        }
    }
}
