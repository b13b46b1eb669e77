using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A ring on the grass round everybody's feet, in the colour of his shirt: from high up it tells the sides apart.</summary>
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

    /// <param name="areShown">Close to a man they would only be in the way.</param>
    public void Advance(bool areShown)
    {
        for (int i = 0; i < circles.Length; i++)
        {
            circles[i].IsShown = areShown && men[i].IsShown;
            circles[i].Place = Matrix4x4.CreateTranslation(men[i].Place with { Y = FloorOffset });
        }
    }

    // White takes on the colour of the shirt; the dark rim keeps a green one off the grass and a white one off the lines.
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
