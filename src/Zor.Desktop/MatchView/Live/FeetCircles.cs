using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// A ring on the grass around the feet of each player, in the colour of his shirt. It tells the sides apart when the match is seen from
/// high up.
/// </summary>
sealed class FeetCircles
{
    private const float Radius = .58f,
        FloorOffset = .03f;

    private static readonly Surface Ring = new(Draw);

    private readonly IReadOnlyList<MatchMan> men;
    private readonly SceneModel[] circles;

    public FeetCircles(IReadOnlyList<MatchMan> men)
    {
        this.men = men;
        var flat = new Shape().Quad(new(-Radius, 0, -Radius), new(-Radius, 0, Radius), new(Radius, 0, Radius), new(Radius, 0, -Radius));
        circles =
        [
            .. men.Select(man => new SceneModel(flat, Copy.Of(man.Figure.Kit!.Outfit.Shirt.ToVector(), 1))
            {
                Look = Look.Clear,
                Surface = Ring,
            }),
        ];
    }

    public IReadOnlyList<SceneModel> Models => circles;

    /// <param name="areShown">False for cameras close to a player, where the rings would only be in the way.</param>
    public void Advance(bool areShown)
    {
        for (int i = 0; i < circles.Length; i++)
        {
            circles[i].IsShown = areShown && men[i].IsShown;
            circles[i].Place = Matrix4x4.CreateTranslation(men[i].Place with { Y = FloorOffset });
        }
    }

    // The ring is white, so that it can take on the colour of the shirt. Its dark rim keeps a green ring visible on the grass, and a white
    // one on the lines.
    private static SKBitmap Draw()
    {
        const int size = 128;
        var pixels = new SKBitmap(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(SKColors.Transparent);
        var sketch = new Sketch(canvas);
        sketch.Ring(size / 2, size / 2, 50, SKColors.Black, 22, .35);
        sketch.Ring(size / 2, size / 2, 50, SKColors.White, 14, .9);
        return pixels;
    }
}
