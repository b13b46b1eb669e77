using System.Globalization;
using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>A picture with the numbers of all blocks of a stadium, in white on the colour of their wall.</summary>
sealed record SignSheet(int Count) : PictureRecipe
{
    public const int Width = 1024;

    private const int Columns = 8,
        CellWidth = Width / Columns,
        CellHeight = CellWidth / 2,
        FirstNumber = 100;

    public static int HeightFor(int count) => (count + Columns - 1) / Columns * CellHeight;

    /// <summary>Where the sign of a block is in the picture: its corners, from 0 to 1.</summary>
    public static (Vector2 Least, Vector2 Most) CellOf(int index, int count)
    {
        var size = new Vector2(1f / Columns, (float)CellHeight / HeightFor(count));
        var least = size * new Vector2(index % Columns, index / Columns);
        return (least, least + size);
    }

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        for (int i = 0; i < Count; i++)
            sketch.Centred(
                (FirstNumber + i + 1).ToString(CultureInfo.InvariantCulture),
                (i % Columns + .5) * CellWidth,
                i / Columns * CellHeight + 52,
                56,
                800,
                SKColors.White,
                1
            );
    }
}
