using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A small shirt in the colours and pattern of a player's club, with his number.</summary>
public class PlayerShirt : Panel
{
    private static readonly (ClubKitStyle Style, string Id)[] Patterns =
    [
        (ClubKitStyle.Stripes, "Stripes"),
        (ClubKitStyle.Sleeves, "Sleeves"),
        (ClubKitStyle.HalfHalf, "Halves"),
        (ClubKitStyle.Hoops, "Hoops"),
    ];

    /// <summary>The size of the drawings in pixels, which is enough for a shirt of 150 units on a sharp screen.</summary>
    private const int Detail = 256;

    private readonly Sprite shirt = Part(ClubKitStyle.Block);
    private readonly Dictionary<ClubKitStyle, Sprite> patterns = [];
    private readonly TextBlock number = new TextBlock
    {
        FontWeight = FontWeight.ExtraBold,
        HorizontalAlignment = HorizontalAlignment.Center,
        VerticalAlignment = VerticalAlignment.Center,
    }.Id("PlayerNumber");

    public PlayerShirt()
    {
        var layers = new Panel { Children = { shirt } }.Id("Shirt");
        foreach (var (style, id) in Patterns)
        {
            patterns[style] = Part(style).Id(id);
            layers.Children.Add(patterns[style]);
        }
        Children.Add(layers);
        Children.Add(number);
        Size = 40;
    }

    public double Size
    {
        get => Width;
        set
        {
            Width = Height = value;
            number.FontSize = value * .36;
        }
    }

    public PlayerView? playerData { get; set; }

    public void DisplayShirt(PlayerView player)
    {
        playerData = player;
        number.Text = player.SquadNoText;
        foreach (var pattern in patterns.Values)
            pattern.IsVisible = false;
        if (player.Club is not { } club)
        {
            Tint(Paint.T3, Shade.Ink, false);
            return;
        }
        if (player.IsKeeper)
        {
            if (club.KeeperStrip is { } own)
                Tint(ClubPaint.Brush(own.First), own.Kit.numberTextData.primary.ToSkia(), false);
            else
            {
                // The keeper's shirt has the colour that it would have in a home match, where it must above all differ from his own team's.
                var field = LicencedKitData.HexToColour(club.Colour1);
                var usual = FixtureKitHelper.GetHomeKeeperColor(field, field).ToSkia();
                Tint(ClubPaint.Brush(usual), Shade.InkOn(usual), false);
            }
            return;
        }
        var first = Shade.Of(club.Colour1);
        // Stripes, halves and hoops stop around the number, so that it can be read.
        bool busy = club.Kit.IsBusy;
        Tint(ClubPaint.Brush(first), club.HomeStrip?.Kit.numberTextData.primary.ToSkia() ?? Shade.InkOn(first), busy);
        if (!patterns.TryGetValue(club.Kit, out var drawn))
            return;
        drawn.IsVisible = true;
        drawn.Tint = ClubPaint.Brush(Shade.Of(club.Colour2));
    }

    private void Tint(IBrush colour, SKColor ink, bool busy)
    {
        shirt.Tint = colour;
        number.Foreground = ClubPaint.Brush(ink);
        number.Background = busy ? colour : null;
    }

    private static Sprite Part(ClubKitStyle style) =>
        new()
        {
            Source = Pictures.Get(new ShirtPartRecipe(style), Detail, Detail),
            Stretch = Stretch.Uniform,
            IsVisible = style == ClubKitStyle.Block,
        };
}
