using System.Numerics;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The picture for the boards round the pitch. Each row has two adverts, which take turns along a side. The boards show one row after the
/// other, and then begin again.
/// </summary>
/// <param name="Adverts">
/// The addresses of pictures that follow the first two sponsors, each with a row to itself. While a picture is missing, the two sponsors
/// stand in its place.
/// </param>
sealed record BoardSheet(IReadOnlyList<string> Adverts) : PictureRecipe
{
    /// <summary>More would make the picture too high for some graphics cards.</summary>
    public const int MostAdverts = 20;

    private const int Beside = 2,
        BoardWidth = 1024,
        BoardHeight = 80;

    public int Rows => Adverts.Count == 0 ? 6 : 1 + Adverts.Count;

    /// <summary>The row that follows the last one.</summary>
    public int AfterLast => Adverts.Count == 0 ? 0 : 1;

    /// <summary>Where a board's part of the picture begins.</summary>
    /// <param name="board">The number of the board along its side.</param>
    public Vector2 LeastOf(int side, int board) => new((float)(board % Beside) / Beside, Adverts.Count == 0 ? (float)side / Rows : 0);

    public Vector2 MostOf(int side, int board) => LeastOf(side, board) + new Vector2(1f / Beside, 1f / Rows);

    public Surface Print() => new(this, Beside * BoardWidth, Rows * BoardHeight);

    public override void Draw(SKCanvas canvas, float width, float height)
    {
        var sketch = new Sketch(canvas);
        for (int i = 0; i < Rows * Beside; i++)
        {
            var advert = Adverts.Count == 0 || i < Beside ? null : ImageController.Instance.Material(Adverts[i / Beside - 1]);
            var (name, ground, ink) = Hoardings.All[(Adverts.Count == 0 ? i : i % Beside) % Hoardings.All.Count];
            using var place = sketch.Place(i % Beside * BoardWidth, i / Beside * BoardHeight);
            sketch.Fill($"M0 0H{BoardWidth}V{BoardHeight}H0Z", ground);
            if (advert?.TryDraw(canvas, BoardWidth, BoardHeight) != true)
                sketch.Centred(name, BoardWidth / 2, 58, 52, 800, ink, 1);
        }
    }
}
