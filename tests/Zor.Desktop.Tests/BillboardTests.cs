using Avalonia.Headless.XUnit;
using SkiaSharp;

namespace Zor.Desktop.Tests;

public sealed class BillboardTests : IDisposable
{
    private const float Frame = .1f;

    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public BillboardTests() => DataFolder.Open(folder);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>The game's own sponsors are on the boards only until the pictures have loaded.</summary>
    [AvaloniaFact]
    public void PicturesOfAListTakeTurns()
    {
        Directory.CreateDirectory(Path.Combine(DataPackFolder.Folder, "mine"));
        using var picture = new SKBitmap(20, 10);
        File.WriteAllBytes(Path.Combine(DataPackFolder.Folder, "mine", "one.png"), picture.Encode(SKEncodedImageFormat.Png, 100).ToArray());
        var sheet = new BoardSheet(["pack:mine/one.png", "pack:mine/missing.png"]);
        Furniture.Create(SampleClubs.League[0], 0, out var boards, sheet: sheet).ToList();
        var printed = boards.Surface;
        var billboards = new Billboards(boards, sheet);
        Assert.True(SpinWait.SpinUntil(() => boards.Surface != printed, TimeSpan.FromSeconds(30)));

        List<int> rows = [];
        for (float time = 0; time < 4 * MatchAdverts.Seconds; time += Frame)
        {
            billboards.Advance(Frame, isWatched: true);
            float row = boards.Shift.Y * sheet.Rows;
            if (MathF.Abs(row - MathF.Round(row)) < .001f && (rows.Count == 0 || rows[^1] != (int)MathF.Round(row)))
                rows.Add((int)MathF.Round(row));
        }
        Assert.Equal([0, 1, 2, 1, 2], rows);
    }
}
