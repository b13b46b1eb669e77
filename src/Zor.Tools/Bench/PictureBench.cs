using Avalonia.Media.Imaging;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>
/// Measures how fast pictures are drawn and found again, and how much memory they use when far more are requested than fit.
/// </summary>
public sealed class PictureBench : IBench
{
    private const int Club = 900_000;

    public IEnumerable<BenchLine> Run()
    {
        Headless.Start();
        // The first picture loads the fonts and shapes, so it is not measured.
        Pictures.Get(Badge(0), 76, 76);
        Pictures.Get(Face(0), 150, 188);
        int next = 1;
        yield return new BenchLine("badge, first drawing", Milliseconds(100, () => Pictures.Get(Badge(next++), 76, 76)), 5, "ms");
        yield return new BenchLine("face, first drawing", Milliseconds(100, () => Pictures.Get(Face(next++), 150, 188)), 5, "ms");
        yield return new BenchLine(
            "badge or face, again",
            Measure.Nanoseconds(
                10_000,
                calls =>
                {
                    for (int i = 0; i < calls; i++)
                        Pictures.Get(Face(0), 150, 188);
                }
            ) / 1e6,
            .05,
            "ms"
        );
        for (int id = 0; id < 300; id++)
            Pictures.Get(Badge(id), 400, 400);
        yield return new BenchLine("picture memory", Pictures.Memory / (double)(1 << 20), 128, "MB");
    }

    private static BadgeRecipe Badge(int id) => new(SampleClubs.Of(Club + id));

    private static FaceRecipe Face(int id) => new(Club + id, 25, Club: SampleClubs.League[0]);

    private static double Milliseconds(int times, Func<Bitmap> draw) =>
        Measure.Milliseconds(() =>
        {
            for (int i = 0; i < times; i++)
                draw();
        }) / times;
}
