using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.Platform;

namespace Zor.Desktop;

/// <summary>
/// Turns counts into colours. Places where nobody was stay clear, and the more often somebody was there, the brighter they are.
/// </summary>
public static class HeatmapVisual
{
    /// <summary>The colours from cold to hot, and how much of the grass each of them covers.</summary>
    private static readonly (Color Colour, double Cover)[] Bands =
    [
        (Paint.Info.Color, 0),
        (Paint.Info.Color, .45),
        (Paint.Pos.Color, .6),
        (Paint.Gold.Color, .75),
        (Paint.Neg.Color, .9),
    ];

    public static Bitmap Draw(HeatmapData heat)
    {
        byte[] pixels = new byte[HeatmapData.heatmapWidth * HeatmapData.heatmapHeight * 4];
        int at = 0;
        for (int y = 0; y < HeatmapData.heatmapHeight; y++)
        {
            for (int x = 0; x < HeatmapData.heatmapWidth; x++, at += 4)
                Colour(heat[x, y], pixels.AsSpan(at, 4));
        }
        var picture = new WriteableBitmap(
            new PixelSize(HeatmapData.heatmapWidth, HeatmapData.heatmapHeight),
            new Vector(96, 96),
            PixelFormats.Rgba8888,
            AlphaFormat.Unpremul
        );
        using var frame = picture.Lock();
        Marshal.Copy(pixels, 0, frame.Address, pixels.Length);
        return picture;
    }

    private static void Colour(float heat, Span<byte> pixel)
    {
        float place = heat * (Bands.Length - 1);
        int band = Math.Min((int)place, Bands.Length - 2);
        var (low, high) = (Bands[band], Bands[band + 1]);
        double share = place - band;
        pixel[0] = Between(low.Colour.R, high.Colour.R);
        pixel[1] = Between(low.Colour.G, high.Colour.G);
        pixel[2] = Between(low.Colour.B, high.Colour.B);
        pixel[3] = Between(255 * low.Cover, 255 * high.Cover);

        byte Between(double from, double to) => (byte)Math.Round(from + (to - from) * share);
    }
}
