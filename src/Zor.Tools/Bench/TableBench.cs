using Avalonia;
using Avalonia.Controls;
using Avalonia.Media.Imaging;
using Avalonia.VisualTree;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>
/// Measures the table of players with 1,000 rows: opening it, and each frame while it scrolls, drawn without a graphics card.
/// </summary>
public sealed class TableBench : IBench
{
    private const int Rows = 1_000,
        Frames = 60,
        Openings = 5;
    private const double RowHeight = 36;

    public IEnumerable<BenchLine> Run()
    {
        Headless.Start();
        var players = SampleSquad.Many(Rows);
        using var picture = new RenderTargetBitmap(new PixelSize(1920, 1080));
        var opened = new List<double>();
        var scrolled = new List<double>();
        for (int opening = 0; opening < Openings; opening++)
        {
            var stage = new Stage();
            var window = new Window
            {
                Width = 1920,
                Height = 1080,
                Content = stage,
            };
            window.Show();
            window.UpdateLayout();
            var table = new PlayerTable { IsDense = true };
            opened.Add(
                Measure.Milliseconds(() =>
                {
                    table.Items = players;
                    stage.Page.Show(table);
                    window.UpdateLayout();
                    picture.Render(table);
                })
            );
            var list = table.GetVisualDescendants().OfType<ScrollViewer>().First();
            for (int frame = 1; frame <= Frames; frame++)
            {
                scrolled.Add(
                    Measure.Milliseconds(() =>
                    {
                        // This is as fast as somebody can turn the wheel: three rows in each frame.
                        list.Offset = new Vector(0, frame * 3 * RowHeight);
                        window.UpdateLayout();
                        picture.Render(table);
                    })
                );
            }
            window.Close();
        }
        // The shortest opening counts, since other programs can only make it slower. Of the frames the median counts.
        yield return new BenchLine("player table of 1,000 rows, open", opened.Min(), 100, "ms");
        yield return new BenchLine(
            "player table of 1,000 rows, one scrolled frame",
            scrolled.Order().ElementAt(scrolled.Count / 2),
            16,
            "ms"
        );
    }
}
