using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Skia;

namespace Zor.Desktop;

/// <summary>Two players side by side: heads, abilities, price and career.</summary>
public sealed class PlayerComparison : Grid
{
    /// <summary>Where the single abilities begin. The first two, defence and attack, only sum them up.</summary>
    private const int FirstGroup = 2;

    private const double LeastDifference = 60;

    private readonly PlayerData first,
        second;
    private readonly (ClubPaint First, ClubPaint Second) paints;
    private readonly bool compact;

    public PlayerComparison(PlayerData first, PlayerData second, bool compact)
    {
        (this.first, this.second, this.compact) = (first, second, compact);
        paints = (PaintOf(first), PaintOf(second));
        ColumnSpacing = RowSpacing = FrameSizes.Of(compact).Gap;
        ColumnDefinitions = new ColumnDefinitions("*,*");
        RowDefinitions = new RowDefinitions(compact ? "96,*,*" : "168,*,*");
        Put(0, 0, Head(first, paints.First));
        Put(0, 1, Head(second, paints.Second));
        var (one, two) = (Attribs.GetAttributesForDisplay(first), Attribs.GetAttributesForDisplay(second));
        // Goalkeepers have other abilities than outfield players.
        if (one.isKeeper == two.isKeeper)
        {
            Put(1, 0, Panel("ability", Shapes(Ability.Of(one), Ability.Of(two))));
            Put(1, 1, Panel("attributes", Bars(Ability.Of(one), Ability.Of(two))));
        }
        else
        {
            var note = Panel("ability", new EmptyNote { Title = Translation.GetText("keepers-compare-with-keepers") });
            SetColumnSpan(note, 2);
            Put(1, 0, note);
        }
        Put(2, 0, Panel("price-and-contract", Terms()));
        Put(2, 1, Panel("career", Careers()));
    }

    // The colours of the player's club.
    private ClubPaint PaintOf(PlayerData player) => ClubPaint.Of(player.HasClub ? Looks.Club(player.ClubId) : null);

    /// <summary>The second player's colour: his club's, or else grey or white if that is too similar to the first one's.</summary>
    private IBrush SecondFill =>
        Array.Find(
            [paints.Second.Line, Paint.T3],
            colour => Shade.Distance(paints.First.Line.Color.ToSKColor(), colour.Color.ToSKColor()) >= LeastDifference
        ) ?? Paint.Chalk;

    private void Put(int row, int column, Control part)
    {
        SetRow(part, row);
        SetColumn(part, column);
        Children.Add(part);
    }

    private Border Panel(TextKey title, Control content) =>
        new()
        {
            Classes = { "panel" },
            Padding = compact ? new Thickness(14, 8) : new Thickness(20, 16),
            Child = new DockPanel
            {
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "panelTitle" },
                        Text = Translation.GetText(title),
                        Margin = new Thickness(0, 0, 0, compact ? 2 : 8),
                        [DockPanel.DockProperty] = Dock.Top,
                    },
                    content,
                },
            },
        };

    private Button Head(PlayerData player, ClubPaint paint)
    {
        double face = compact ? 90 : 160;
        string club = PlayerViews.Briefly(player).ClubName;
        var chips = Pose.Row(
            8,
            new PositionChip { Position = player.Position, Background = Paint.Ink },
            Line(Translation.GetText("age-in-years", ("Number", player.Age.ToString(AppState.Culture))), "small")
        );
        var words = Pose.Column(
            compact ? 2 : 8,
            Line(player.FullName, compact ? "heading" : "title"),
            Line(club, compact ? "small" : "sub"),
            chips
        );
        words.VerticalAlignment = VerticalAlignment.Center;
        var content = new DockPanel
        {
            HorizontalSpacing = compact ? 10 : 20,
            Margin = new Thickness(compact ? 8 : 16, 0, compact ? 14 : 24, 0),
            Children =
            {
                new Picture(Looks.Player(player), face) { VerticalAlignment = VerticalAlignment.Bottom },
                new RatingHexagon(player.DisplayRating, compact ? 40 : 64)
                {
                    VerticalAlignment = VerticalAlignment.Center,
                    [DockPanel.DockProperty] = Dock.Right,
                },
                words,
            },
        };
        var button = new PitchButton(
            new PitchLines
            {
                Ground = paint.Fill,
                Stripes = 8,
                StripeStrength = .05,
                LineStrength = .2,
                Box = 0,
            },
            content
        );
        AutomationProperties.SetName(button, player.FullName);
        UI.GetInstance().LinkToPlayer(button, player.Id);
        return button;

        TextBlock Line(string text, string look) =>
            new()
            {
                Classes = { look, "name" },
                Text = text,
                Foreground = paint.On,
                VerticalAlignment = VerticalAlignment.Center,
            };
    }

    private RadarChart Shapes(List<Ability> one, List<Ability> two)
    {
        var radar = new RadarChart();
        radar.Show(
            [.. one.Select(ability => ability.Name)],
            [
                GraphLine.Of(first.Surname, one.Select(ability => ability.Value), paints.First.Line as ISolidColorBrush),
                GraphLine.Of(second.Surname, two.Select(ability => ability.Value), Paint.Chalk as ISolidColorBrush),
            ]
        );
        return radar;
    }

    private UniformGrid Bars(List<Ability> one, List<Ability> two)
    {
        var bars = new UniformGrid { Columns = 1 };
        foreach (var (his, other) in one.Zip(two).Skip(FirstGroup))
            if (his.Value >= 0 && other.Value >= 0)
                bars.Children.Add(Duel(his.Name, his.Value, other.Value, "0"));
        return bars;
    }

    private ComparisonBar Duel(string title, double home, double away, string format) =>
        new()
        {
            Format = format,
            Title = title,
            Home = home,
            Away = away,
            HomeFill = paints.First.Line,
            AwayFill = SecondFill,
            VerticalAlignment = VerticalAlignment.Center,
        };

    private UniformGrid Terms() =>
        Facts(
            ("Squad-Value", player => player.IsRetired ? Columns.Missing : MonetaryHelpers.GetValueText(player.Value, true)),
            ("wages", player => player.HasClub ? Wages.Short(player.Contract.Wage) : Columns.Missing),
            (
                "contract-until",
                player => player.HasClub ? TimeDateHelpers.FormatShortDateForVersion(player.Contract.ExpiryDate) : Columns.Missing
            ),
            ("potential", Potential),
            ("would-join", Interest)
        );

    /// <summary>The range of a player's potential. For players of other clubs it is known only after a scout has seen them.</summary>
    private static string Potential(PlayerData player)
    {
        if (player.IsRetired)
            return Columns.Missing;
        (int Lower, int Higher)? reach =
            PlayerViews.IsOurs(player) ? Scouting.ReachOf(player)
            : Scouting.FindPlayerReportWithinScoutReports(player.Id) is { } report ? (report.lowerPotential, report.higherPotential)
            : null;
        return reach is not { } range ? Translation.GetText("ask-a-scout")
            : player.RatingState != PlayerRatingState.INCREASING ? Columns.Missing
            : string.Create(AppState.Culture, $"{range.Lower}–{range.Higher}");
    }

    private static string Interest(PlayerData player) =>
        player.IsOwnedByManagedClub || player.IsRetired || Game.CurrentUserClub == null
            ? Columns.Missing
            : Translation.GetText(
                player.RatingForClub(Game.GetCurrentUserClubID()) >= PlayerData.PlayerTalkToClubRequiredScore && !player.IsRetiring
                    ? "yes"
                    : "no"
            );

    private UniformGrid Careers()
    {
        var totals = new[] { first, second }.ToDictionary(player => player.Id, SumOf);
        return Facts(
            ("season-goals", player => Goals(player.CareerStats.CurrentSeasonStats)),
            ("career-matches", player => Number(totals[player.Id].TotalAppearances)),
            ("career-goals", player => Number(totals[player.Id].GetStat(StatType.Goal))),
            ("career-assists", player => Number(totals[player.Id].GetStat(StatType.Assist))),
            ("career-average", player => totals[player.Id].GetAveragePerformance(0).ToString("0.00", AppState.Culture))
        );

        static StatContainer SumOf(PlayerData player) => StatContainer.SumOf(PlayerSeason.AllOf(player).Select(season => season.Total));

        static string Number(int number) => number.ToString("N0", AppState.Culture);

        static string Goals(StatContainer season) => $"{season.GetStat(StatType.Goal)} / {season.TotalAppearances}";
    }

    /// <summary>Lines with the values of both players, and between them what they mean.</summary>
    private UniformGrid Facts(params (TextKey Title, Func<PlayerData, string> Of)[] facts)
    {
        var lines = new UniformGrid { Columns = 1 };
        foreach (var (title, valueOf) in facts.Where(fact => fact.Of(first) != Columns.Missing || fact.Of(second) != Columns.Missing))
            lines.Children.Add(
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions("*,Auto,*"),
                    ColumnSpacing = 12,
                    VerticalAlignment = VerticalAlignment.Center,
                    Children =
                    {
                        Value(valueOf(first), 0, TextAlignment.Start),
                        new TextBlock
                        {
                            Classes = { "t2", "name" },
                            Text = Translation.GetText(title),
                            VerticalAlignment = VerticalAlignment.Center,
                            [ColumnProperty] = 1,
                        },
                        Value(valueOf(second), 2, TextAlignment.End),
                    },
                }
            );
        return lines;

        TextBlock Value(string text, int column, TextAlignment alignment) =>
            new()
            {
                Classes = { compact ? "bold" : "sub", "name" },
                Text = text,
                TextAlignment = alignment,
                [ColumnProperty] = column,
            };
    }
}
