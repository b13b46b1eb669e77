using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The colours and the shine of the metals.</summary>
static class MetalColours
{
    private static readonly float[] Places = [0, .24f, .5f, .68f, 1];

    private static readonly SKColor[][] Bands =
    [
        [.. ((string[])["#7E5A12", "#F9E491", "#C48F24", "#FFF4BF", "#8F6516"]).Select(Shade.Of)],
        [.. ((string[])["#56636A", "#F1F5F6", "#93A2A9", "#FFFFFF", "#66747B"]).Select(Shade.Of)],
        [.. ((string[])["#5A3113", "#E9B78B", "#A8673A", "#F6D6B6", "#6E3E1B"]).Select(Shade.Of)],
    ];

    public static SKColor Plain(this Metal metal) => Bands[(int)metal][2];

    public static SKColor Dark(this Metal metal) => Bands[(int)metal][0];

    public static SKShader Sheen(this Metal metal, float left, float right) =>
        SKShader.CreateLinearGradient(new SKPoint(left, 0), new SKPoint(right, 0), Bands[(int)metal], Places, SKShaderTileMode.Clamp);
}
