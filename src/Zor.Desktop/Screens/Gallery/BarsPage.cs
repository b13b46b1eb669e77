using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Ratings, stars, bars and rings in every state, and the counters that rewards fly to.</summary>
public sealed class BarsPage : IGalleryPage
{
    private static readonly float[] Ratings = [.9f, 40, 54, 64, 74, 84, 90, 91.7f];

    private CurrencyBar counters = new();
    private Button? earn;

    public string Name => "Ratings and bars";

    public int Order => 30;

    public IReadOnlyList<GalleryScene> Scenes => [new("rewards burst", Earn, 1.2), new("rewards arrive", Earn, 2.55)];

    public Control Wide() =>
        Pose.Page(
            [.. Marks(), List(3, StatType.Assist)],
            [.. Bars(), List(0, StatType.Goal)],
            [Rewards(), List(5, StatType.Goal), List(5, StatType.AveragePerformance)]
        );

    public Control Compact() =>
        new ScrollViewer
        {
            Content = Pose.Page(
                [.. Marks(), Rewards(), List(3, StatType.Assist), List(0, StatType.Goal)],
                [.. Bars(), List(5, StatType.Goal)]
            ),
        };

    private static Control[] Marks() =>
        [
            Pose.Box(
                "Ratings",
                Hexagons(40),
                Hexagons(28),
                Pose.Row(
                    24,
                    new RatingPair
                    {
                        OldRating = 78,
                        NewRating = 91,
                        Size = 44,
                    },
                    new RatingPair
                    {
                        OldRating = 64,
                        NewRating = 73,
                        Size = 32,
                    },
                    new RatingPair
                    {
                        OldRating = 79,
                        NewRating = 84,
                        IsPlain = true,
                        Size = 24,
                    }
                )
            ),
            Pose.Box(
                "Stars: 0, 3.5, 10",
                Pose.Row(24, new StarRow { Size = 20 }, new StarRow { Stars = 3.5, Size = 20 }, new StarRow { Stars = 10, Size = 20 })
            ),
            Pose.Box(
                "Positions and form",
                Pose.Row(8, [.. new[] { 1, 8, 256, 16384, 2 | 4 | 8 | 32 }.Select(position => new PositionChip { Position = position })]),
                Pose.Row(16, new FormStrip { Form = "WWDLW", Size = 24 }, new FormStrip { Form = "LDWWWW", Size = 20 })
            ),
        ];

    private static Control[] Bars() =>
        [
            Pose.Box(
                "Condition: 0, 60, 75, 100",
                [.. new[] { 0f, 60, 75, 100 }.Select(fitness => new ConditionBar { Fitness = fitness, HasIcon = true })]
            ),
            Pose.Box(
                "Morale: 3, 4, 7, 8, 10",
                Pose.Row(
                    24,
                    [
                        .. new[] { 3, 4, 7, 8, 10 }.Select(morale =>
                            Pose.Row(8, new MoraleDonut { Morale = morale }, new MoodIcon { Morale = morale })
                        ),
                    ]
                )
            ),
            Pose.Box(
                "Comparison: full, half, nothing against nothing",
                Against("Possession", 57, 43, Written.PercentFormat),
                Against("Shots", 14, 0),
                Against("Corners", 5, 5),
                Against("Cards", 0, 0)
            ),
            Pose.Box("Progress: empty, half, full, over full", [.. new[] { 0f, .5f, 1, 1.4f }.Select(Progress)]),
        ];

    private Border Rewards()
    {
        counters = new CurrencyBar
        {
            Cash = 12_400_000,
            Credits = 340,
            Boosts = 12,
        };
        earn = Pose.Button("Earn all three", Earn);
        var glow = new TextGradientChanger
        {
            Classes = { "title" },
            Text = "Champions of the Crown Division",
            TextWrapping = Avalonia.Media.TextWrapping.Wrap,
        };
        return Pose.Box(
            "Counters and rewards",
            counters,
            Pose.Row(12, earn, new CountBlob { Count = 3 }, new CountBlob { Count = 128 }, new CountBlob()),
            glow
        );
    }

    private void Earn()
    {
        ParticleController.Fly(earn!, ParticleTarget.CASH, 14);
        ParticleController.Fly(earn!, ParticleTarget.COINS);
        ParticleController.Fly(earn!, ParticleTarget.BOOSTFITNESS, 8);
    }

    private static Border List(int count, StatType statistic)
    {
        var list = new TopList(5) { Margin = new Thickness(-16, 0, -16, -16) };
        list.PopulateStatsPanel(SampleSeason.Best(count, statistic), statistic, 5);
        return Pose.Box(
            statistic == StatType.Assist ? "Best by assists: 3 of 5 rows"
                : statistic == StatType.AveragePerformance ? "Best by average"
                : count == 0 ? "Best by goals: none"
                : "Best by goals",
            list
        );
    }

    private static StackPanel Hexagons(double size) => Pose.Row(12, [.. Ratings.Select(rating => new RatingHexagon(rating, size))]);

    private static ComparisonBar Against(string title, double home, double away, string format = "0") =>
        new()
        {
            Format = format,
            Title = title,
            Home = home,
            Away = away,
            AwayFill = ClubPaint.Of(SampleClubs.League[1]).Fill,
        };

    private static ProgressBar Progress(float amount)
    {
        var bar = new ProgressBar { VerticalAlignment = VerticalAlignment.Center };
        bar.ShowAtOnce(amount);
        return bar;
    }
}
