using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A continent on the globe, by the number of its record. Any other number gives a globe without land.</summary>
public sealed record ContinentRecipe(int Id) : PictureRecipe
{
    private static readonly Lazy<Dictionary<int, (string Name, SKPath Land)>> Paths = new(Read);

    /// <summary>The names by which data asks for these pictures: the number with two digits, then the continent's name.</summary>
    public static IEnumerable<string> Names => Paths.Value.Select(continent => $"{continent.Key:00}{continent.Value.Name}");

    public static bool Has(int id) => Paths.Value.ContainsKey(id);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        using var box = sketch.Fit(0, 0, 100, 100, width, height);
        const string globe = "M50 2A48 48 0 1 1 49.99 2Z";
        using var sea = SKShader.CreateRadialGradient(
            new SKPoint(34, 28),
            80,
            [Shade.Of("#2C6E8F"), Shade.Of("#123247")],
            SKShaderTileMode.Clamp
        );
        sketch.Fill(globe, sea);
        using var inside = sketch.Clip(globe);
        sketch.Stroke("M50 2V98M2 50H98M8 26H92M8 74H92M50 2C20 20 20 80 50 98M50 2C80 20 80 80 50 98", Shade.Chalk, .7, .25);
        if (!Paths.Value.TryGetValue(Id, out var continent))
            return;
        var bounds = continent.Land.TightBounds;
        var scale = 74 / Math.Max(bounds.Width, bounds.Height);
        using var place = sketch.Place(50 - bounds.MidX * scale, 50 - bounds.MidY * scale, scale);
        using (sketch.Place(1.2 / scale, 1.6 / scale))
            sketch.Fill(continent.Land, Shade.Ink, .4);
        sketch.Fill(continent.Land, Shade.Of("#8FD3A8"));
    }

    private static Dictionary<int, (string, SKPath)> Read()
    {
        var paths = new Dictionary<int, (string, SKPath)>();
        foreach (var (id, (name, pieces)) in Continents.All)
        {
            // Meridians come together towards the poles; one width for the whole continent is close enough at this size.
            var middle = pieces[0].Average(point => point.Latitude);
            var narrowing = Math.Cos(middle * Math.PI / 180);
            var land = new SKPath();
            foreach (var piece in pieces)
                land.AddPoly([.. piece.Select(point => new SKPoint((float)(point.Longitude * narrowing), (float)-point.Latitude))]);
            // The bounds are calculated now, before several workers draw with the same path.
            _ = land.Bounds;
            paths.Add(id, (name, land));
        }
        return paths;
    }
}
