using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Every kind of player card, with an everyday player and with those who lack something or have too long a name.</summary>
public sealed class PlayerCardsPage : IGalleryPage
{
    private static readonly (PlayerView Player, PlayerCardType Type)[] Large =
    [
        (SampleSquad.Of(19) with { Fitness = 100 }, PlayerCardType.Standard),
        (SampleSquad.FreeAgent, PlayerCardType.Standard),
        (SampleSquad.LongName, PlayerCardType.Standard),
        (SampleSquad.Of(1), PlayerCardType.Gold),
    ];

    private static readonly PlayerView[] Spotlit =
    [
        SampleSquad.Of(8) with
        {
            Club = SampleClubs.League[3],
        },
        SampleSquad.FreeAgent,
        SampleSquad.LongName,
        SampleSquad.Of(7),
        SampleSquad.Of(1),
    ];

    public string Name => "Player cards";

    public int Order => 32;

    public Control Wide()
    {
        var large = Cards();
        large.Children.Add(Pose.Column(16, Portraits()));
        return new StackPanel
        {
            Margin = new Thickness(32, 28),
            Spacing = 16,
            Children = { large, Pose.Row(16, Small(), Pose.Column(16, Spotlights(Spotlit), Shirts())), Reports() },
        };
    }

    public Control Compact()
    {
        var large = Cards();
        large.Children.Insert(3, Beside(Spotlit[..2]));
        large.Children.Add(Beside(Spotlit[2..4]));
        large.Children.Add(Beside(Spotlit[4..]));
        return new ScrollViewer
        {
            Content = new StackPanel
            {
                Margin = new Thickness(16),
                Spacing = 12,
                Children = { large, Pose.Row(12, [Small(), .. Portraits(), Shirts(560)]), Reports() },
            },
        };
    }

    private static WrapPanel Row() => new() { ItemSpacing = 16, LineSpacing = 12 };

    private static WrapPanel Cards()
    {
        var row = Row();
        foreach (var (player, type) in Large)
            PlayerCard.CreatePlayerCard(row, player, null, type, doNotDestroyCard: true);
        var second = Layouts.Create<PlayerCard>("Widgets/PlayerCardVariant2");
        second.FillPlayerDetails(SampleSquad.Of(6), cardType: PlayerCardType.StandardVariant2);
        row.Children.Add(second);
        return row;
    }

    /// <summary>Spotlights one below the other, in the room that three large cards leave.</summary>
    private static WrapPanel Beside(PlayerView[] players)
    {
        var column = Spotlights(players);
        column.Width = 262;
        return column;
    }

    private static StackPanel Small()
    {
        var column = Pose.Column(12);
        foreach (var player in new[] { SampleSquad.Of(7), SampleSquad.FreeAgent, SampleSquad.LongName })
            PlayerCard.CreatePlayerCard(column, player, null, PlayerCardType.Small, doNotDestroyCard: true);
        return column;
    }

    private static WrapPanel Spotlights(PlayerView[] players)
    {
        var row = Row();
        foreach (var player in players)
            PlayerCard.CreatePlayerCardSpotlight(row, player, null);
        return row;
    }

    private static Control[] Portraits() =>
        [
            .. new[] { SampleSquad.Of(10), SampleSquad.LongName }.Select(
                (player, i) =>
                {
                    var portrait = new PlayerPortrait { IsChosen = i == 0, VerticalAlignment = VerticalAlignment.Top };
                    portrait.Show(player);
                    return portrait;
                }
            ),
        ];

    private static StackPanel Reports() =>
        Pose.Column(
            8,
            [
                .. new[] { SampleSquad.Of(21), SampleSquad.FreeAgent }.Select(player =>
                {
                    var row = new ReportRow();
                    row.Show(new ReportView(player, [("Sign", () => { }), ("Dismiss", () => { })]));
                    return row;
                }),
            ]
        );

    private static WrapPanel Shirts(double width = double.PositiveInfinity)
    {
        var row = Row();
        row.MaxWidth = width;
        foreach (
            var player in SampleClubs
                .League.Take(9)
                .Select(club => SampleSquad.Of(10) with { Club = club })
                .Append(SampleSquad.Of(1))
                .Append(SampleSquad.FreeAgent)
        )
        {
            var shirt = new PlayerShirt { Size = 72 };
            shirt.DisplayShirt(player);
            row.Children.Add(shirt);
        }
        return row;
    }
}
