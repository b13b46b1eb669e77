using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The map of the world at night, with a light for every club. Only the continents that are within reach are lit.</summary>
/// <param name="Reach">The numbers of those continents as bits.</param>
public sealed record WorldMapRecipe(ClubLook Club, MapLights Lights, int Reach) : PictureRecipe
{
    private static readonly SKColor Lamp = Shade.Of("#FFE7A8"),
        Asleep = Shade.Of("#1A262B");

    public static int ReachOf(IEnumerable<int> continents) => continents.Aggregate(0, (all, continent) => all | 1 << continent);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        var theme = ClubTheme.Of(Club);
        DrawGrid(sketch, width, height);
        foreach (var (continent, (_, pieces)) in Continents.All)
        {
            using var land = new SKPath();
            foreach (var piece in pieces)
                land.AddPoly([.. piece.Select(point => At(point.Longitude, point.Latitude))]);
            bool isAwake = IsWithin(continent);
            sketch.Fill(land, isAwake ? Shade.Mix(Asleep, theme.Fill, .34) : Asleep, isAwake ? 1 : .8);
            sketch.Stroke(land, isAwake ? theme.Line : Shade.Chalk, 1, isAwake ? .5 : .08);
        }
        double size = Math.Max(WorldMap.Scale(width, height) * .2, .7);
        foreach (var (longitude, latitude, continent) in Lights.Places)
        {
            var place = At(longitude, latitude);
            bool isAwake = IsWithin(continent);
            if (isAwake)
                sketch.Disc(place.X, place.Y, size * 3, Lamp, .08);
            sketch.Disc(place.X, place.Y, size, Lamp, isAwake ? .85 : .28);
        }

        SKPoint At(double longitude, double latitude)
        {
            var point = WorldMap.At(longitude, latitude, width, height);
            return new SKPoint((float)point.X, (float)point.Y);
        }
    }

    private static void DrawGrid(Sketch sketch, float width, float height)
    {
        using var lines = new SKPath();
        for (int latitude = -45; latitude <= 60; latitude += 15)
        {
            float y = (float)WorldMap.At(0, latitude, width, height).Y;
            lines.MoveTo(0, y);
            lines.LineTo(width, y);
        }
        for (int longitude = -180; longitude <= 210; longitude += 15)
        {
            float x = (float)WorldMap.At(longitude, 0, width, height).X;
            lines.MoveTo(x, 0);
            lines.LineTo(x, height);
        }
        sketch.Stroke(lines, Shade.Chalk, 1, .035);
    }

    private bool IsWithin(int continent) => (Reach & 1 << continent) != 0;
}
