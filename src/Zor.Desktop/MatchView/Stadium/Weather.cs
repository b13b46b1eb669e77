using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The sky over a stadium, and the rain or snow that falls from it.</summary>
static class Weather
{
    private const float Far = 210,
        Low = -8,
        High = 120;
    private const int Sides = 20;

    /// <param name="light">The light of the scene, which decides the colour of the sky.</param>
    public static IEnumerable<SceneModel> Create(Lighting light, MatchWeather weather)
    {
        yield return Sky(light.Sky);
        switch (weather)
        {
            case MatchWeather.LIGHT_RAIN or MatchWeather.HEAVY_RAIN:
                bool heavy = weather == MatchWeather.HEAVY_RAIN;
                yield return Falling(
                    heavy ? 1600 : 700,
                    .011f,
                    heavy ? 1.1f : .7f,
                    .12f,
                    heavy ? 17 : 13,
                    [new(.78f, .84f, .90f)],
                    heavy ? .42f : .34f
                );
                break;
            case MatchWeather.LIGHT_SNOW or MatchWeather.HEAVY_SNOW:
                yield return Falling(weather == MatchWeather.HEAVY_SNOW ? 1800 : 700, .028f, .055f, .5f, 1.7f, [new(.96f, .98f, 1)], .85f);
                break;
        }
    }

    /// <summary>Confetti in many colours, which falls on people who celebrate.</summary>
    public static SceneModel Confetti(IReadOnlyList<Vector3> colours) => Falling(3200, .034f, .07f, .45f, 1.5f, colours, .95f);

    // A wall far behind the stands that shows the sky, brighter towards the ground.
    private static SceneModel Sky(Vector3 colour)
    {
        var round = new Shape();
        for (int i = 0; i < Sides; i++)
        {
            Vector3 from = Place(i),
                to = Place(i + 1),
                up = new(0, High - Low, 0);
            round.Quad(from, from + up, to + up, to);
        }
        return new SceneModel(round, Copy.Of(Vector3.One, 1)) { Surface = new Surface(() => Gradient(colour)) };

        static Vector3 Place(int side)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
            return new(sin * Far, Low, cos * Far);
        }
    }

    private static SKBitmap Gradient(Vector3 colour)
    {
        const int high = 128;
        var pixels = new SKBitmap(new SKImageInfo(4, high, SKColorType.Bgra8888, SKAlphaType.Premul));
        for (int y = 0; y < high; y++)
        {
            float haze = MathF.Pow((float)y / high, 1.6f);
            var tone = Vector3.Lerp(colour * .82f, Vector3.Lerp(colour, new(.92f, .95f, .98f), colour.Z > .3f ? .55f : .05f), haze) * 255;
            for (int x = 0; x < 4; x++)
                pixels.SetPixel(x, y, new SKColor((byte)tone.X, (byte)tone.Y, (byte)tone.Z));
        }
        return pixels;
    }

    /// <param name="slant">How many metres it is blown aside for each metre that it falls.</param>
    private static SceneModel Falling(
        int count,
        float wide,
        float high,
        float slant,
        float speed,
        IReadOnlyList<Vector3> colours,
        float strength
    )
    {
        var random = new Picks(11);
        var drop = new Shape().Quad(new(-wide, 0, 0), new(-wide, high, 0), new(wide, high, 0), new(wide, 0, 0));
        var copies = Enumerable
            .Range(0, count)
            .Select(_ => new Copy(
                new(Next(), Next(), Next()),
                0,
                colours[random.Below(colours.Count)],
                strength,
                new(slant * (.6f + .8f * Next()), speed * (.8f + .4f * Next()))
            ))
            .ToArray();
        return new SceneModel(drop, copies) { Look = Look.Rain, Reach = 1000 };

        float Next() => (float)random.Next();
    }
}
