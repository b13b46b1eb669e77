using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Media;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class PlayerWidgetTests
{
    /// <summary>Null stands for the card of an offer in the shop.</summary>
    [AvaloniaTheory]
    [InlineData(PlayerCardType.Standard)]
    [InlineData(PlayerCardType.Small)]
    [InlineData(PlayerCardType.Gold)]
    [InlineData(null)]
    public void EachCardSaysWhoHeIsForWhomHePlaysAndHowWell(PlayerCardType? type)
    {
        var (parent, player) = (new StackPanel(), SampleSquad.Of(9));
        using var window = new TestWindow(parent);
        var card = type is { } kind
            ? PlayerCard.CreatePlayerCard(parent, player, null, kind)
            : PlayerCard.CreatePlayerCardSpotlight(parent, player, null);
        window.Settle();
        var told = TestWindow.TextsOf(card).ToList();
        Assert.All([player.FullName, player.Club!.Name, $"{player.Rating}"], fact => Assert.Contains(fact, told));
    }

    [AvaloniaFact]
    public void AFreeAgentHasNeitherClubNorNumberNorStatus()
    {
        var parent = new StackPanel();
        var card = PlayerCard.CreatePlayerCard(parent, SampleSquad.FreeAgent, null, PlayerCardType.Standard);
        Assert.Equal(
            ["Free agent", "", "-", "-"],
            new[]
            {
                "TopPanel/TeamName/Text",
                "RightPanel/shirtimage/PlayerNumber",
                "RightPanel/Chemistry/Text",
                "TopPanel/RatingHexagon/HexagonOuter/Hexagon/Number",
            }.Select(path => card.Node<TextBlock>(path).Text)
        );
        Assert.False(card.Node("TopPanel/TeamName").IsHitTestVisible);
        Assert.Equal(
            "Free agent",
            PlayerCard.CreatePlayerCard(parent, SampleSquad.FreeAgent, null, PlayerCardType.Small).Node<TextBlock>("TopPanel/TeamName").Text
        );
        Assert.Single(parent.Children);
        PlayerCard.CreatePlayerCard(parent, SampleSquad.Of(9), null, PlayerCardType.Gold, doNotDestroyCard: true);
        Assert.Equal(2, parent.Children.Count);
    }

    [AvaloniaFact]
    public void APressOnACardLeadsToThePlayerOrToTheOffer()
    {
        var opened = new List<string>();
        Links.Player = id => opened.Add($"player {id}");
        Links.Club = id => opened.Add($"club {id}");
        Links.Spotlight = () => opened.Add("spotlight");
        var parent = new StackPanel();
        using var window = new TestWindow(parent);
        var player = SampleSquad.Of(9);
        PlayerCard Show(PlayerCardType type, bool isShop = false, bool compare = false)
        {
            var card = PlayerCard.CreatePlayerCard(parent, player, null, type, isShop, compare);
            window.Settle();
            return card;
        }
        window.Click(Show(PlayerCardType.Small));
        window.Click(Show(PlayerCardType.Standard).Node("TopPanel/Clublogo"));
        window.Click(Show(PlayerCardType.Small, isShop: true));
        window.Click(Show(PlayerCardType.Small, compare: true));
        Assert.Equal([$"player {player.Id}", $"club {player.Club!.Id}", "spotlight"], opened);
    }

    [AvaloniaTheory]
    [InlineData(3, "Neg", "arrow8")]
    [InlineData(4, "Warn", "arrow7")]
    [InlineData(7, "Warn", "arrow4")]
    [InlineData(8, "Pos", "arrow3")]
    public void TheMoraleRingChangesColourAtItsBounds(int morale, string colour, string arrow)
    {
        var ring = new MoraleDonut { Morale = morale };
        Assert.Equal(typeof(Paint).GetField(colour)!.GetValue(null), ring.Node<Donut>("Donut").Fill);
        Assert.Equal(arrow, ring.Node<GameIcon>("Donut/Image").Icon);
    }

    [AvaloniaFact]
    public void ShirtsShowThePatternOfTheClubButKeepersNone()
    {
        string Shown(PlayerView player)
        {
            var shirt = new PlayerShirt();
            shirt.DisplayShirt(player);
            return string.Join(
                ",",
                new[] { "Stripes", "Sleeves", "Halves", "Hoops" }.Where(pattern => shirt.Node("Shirt/" + pattern).IsVisible)
            );
        }
        var man = SampleSquad.Of(10);
        Assert.Equal(
            ["", "Stripes", "Sleeves", "Halves", "Hoops"],
            Enum.GetValues<ClubKitStyle>().Select(style => Shown(man with { Club = man.Club! with { Kit = style } }))
        );
        Assert.Equal("", Shown(SampleSquad.Of(1)));
        Assert.Equal("", Shown(SampleSquad.FreeAgent));
    }

    [AvaloniaTheory]
    [InlineData(.25)]
    [InlineData(1)]
    public void BarsAndRingsFillToTheirPart(double part)
    {
        var bar = new FillBar
        {
            Width = 100,
            Height = 10,
            FillAmount = part,
            Fill = Paint.Pos,
            Track = Paint.Field,
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
        };
        var ring = new Donut
        {
            Width = 90,
            Height = 90,
            FillAmount = part,
            Fill = Paint.Pos,
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Left,
        };
        using var window = new TestWindow(new StackPanel { Children = { bar, ring } });
        using var frame = window.Photograph();
        Color At(int x, int y) => Pixels.At(frame, x, y);
        Assert.Equal(Paint.Pos.Color, At(12, 5));
        Assert.Equal(part == 1 ? Paint.Pos.Color : Paint.Field.Color, At(60, 5));
        // One point at the ring's top right, one at its lower left.
        Assert.Equal(Paint.Pos.Color, At(45 + 28, 10 + 45 - 28));
        Assert.Equal(part == 1 ? Paint.Pos.Color : Paint.Field.Color, At(45 - 28, 10 + 45 + 28));
    }
}
