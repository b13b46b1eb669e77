using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>The boards round the pitch: two sponsors take turns along each side, and below them stand those who follow. After the last come the first.</summary>
/// <param name="Adverts">Pictures that stand in the place of the first sponsors.</param>
sealed record BoardSheet(IReadOnlyList<PhotoRecipe> Adverts) : PictureRecipe
{
    public const int Width = Beside * BoardWidth,
        Height = Rows * BoardHeight,
        Rows = 6;

    private const int Beside = 2,
        BoardWidth = 1024,
        BoardHeight = 80;

    /// <summary>Where a board's part of the sheet begins.</summary>
    /// <param name="board">Its number along its side.</param>
    public static Vector2 LeastOf(int row, int board) => new((float)(board % Beside) / Beside, (float)row / Rows);

    public static Vector2 MostOf(int row, int board) => LeastOf(row, board) + new Vector2(1f / Beside, 1f / Rows);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        for (int i = 0; i < Rows * Beside; i++)
        {
            var (name, ground, ink) = Hoardings.All[i % Hoardings.All.Count];
            using var place = sketch.Place(i % Beside * BoardWidth, i / Beside * BoardHeight);
            sketch.Fill($"M0 0H{BoardWidth}V{BoardHeight}H0Z", ground);
            if (i < Adverts.Count && Adverts[i].TryDraw(canvas, BoardWidth, BoardHeight))
                continue;
            sketch.Centred(name, BoardWidth / 2, 58, 52, 800, ink, 1);
        }
    }
}
