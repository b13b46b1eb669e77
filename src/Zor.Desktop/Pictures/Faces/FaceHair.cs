using static System.FormattableString;

namespace Zor.Desktop;

/// <summary>The outlines of a haircut: the hair behind the head, the hair on it, and short sides.</summary>
static class FaceHair
{
    /// <summary>The upper edge of the skull.</summary>
    public const double Top = 42;

    public static string Behind(FaceFeatures face)
    {
        var w = face.Width;
        return face.Hair switch
        {
            2 => Invariant(
                $"M{-w - 7} 128C{-w - 12} 70 {-w} 32 0 31C{w} 32 {w + 12} 70 {w + 7} 128Q{w - 4} 134 {w - 6} 120L{-w + 6} 120Q{-w + 4} 134 {-w - 7} 128Z"
            ),
            3 => "M0 20C44 18 54 62 41 92Q34 104 28 96H-28Q-34 104 -41 92C-54 62 -44 18 0 20Z",
            6 => "M8 30C34 8 52 40 38 74C40 50 30 40 10 46Z",
            10 => string.Concat(((double[])[-41, -34, -27, 27, 34, 41]).Select(Lock)),
            11 => "M0 28C34 24 44 56 36 82H-36C-44 56 -34 24 0 28Z",
            13 => Invariant($"M{-w - 4} 92C{-w - 12} 70 {-w - 6} 30 0 27C{w + 6} 30 {w + 12} 70 {w + 4} 92Z"),
            15 => "M-12 26C-12 10 14 10 14 26Q14 38 1 38Q-12 38 -12 26Z",
            _ => "",
        };
    }

    public static string OnHead(FaceFeatures face)
    {
        var w = face.Width;
        return (face.Hair, face.Faded) switch
        {
            (1, true) => Invariant(
                $"M{-w + 1} 66C{-w - 1} 42 {-w * .6} 31 0 31C{w * .6} 31 {w + 1} 42 {w - 1} 66C{w - 8} 60 10 58 -4 60C-16 61 {-w + 6} 60 {-w + 1} 66Z"
            ),
            (1, _) => Cap(w, 76) + Invariant($"C{w - 7} 66 8 60 -6 63C-16 65 {-w + 5} 70 {-w + 3} 80Z"),
            (2, _) => Cap(w, 80, 2) + Invariant($"C{w - 6} 70 10 58 2 52C-8 62 {-w + 5} 66 {-w + 3} 84Z"),
            (3, _) => Cap(w, 74) + Invariant($"C{w - 8} 62 12 60 0 60C-12 60 {-w + 8} 62 {-w + 3} 78Z"),
            (4, _) => "",
            (5, _) => "M-17 62C-21 36 -12 23 1 23C15 23 21 36 17 62Q6 55 0 57Q-8 55 -17 62Z",
            (6, _) => Cap(w, 72) + Invariant($"C{w - 9} 58 12 55 0 55C-12 55 {-w + 9} 58 {-w + 3} 76Z"),
            (7, true) => Invariant(
                $"M{-w + 1} 68C{-w - 4} 44 {-w * .7} 30 -2 28C{w * .7} 24 {w + 7} 42 {w} 66C{w - 8} 58 6 66 -12 56C-18 62 {-w + 5} 62 {-w + 1} 68Z"
            ),
            (7, _) => Invariant(
                $"M{-w - 3} 92C{-w - 7} 56 {-w * .8} 33 -4 30C{w * .6} 26 {w + 9} 46 {w + 3} 92L{w - 2} 80C{w - 4} 68 {w - 8} 62 {w - 12} 60C6 66 -10 62 -14 56C-18 66 {-w + 5} 68 {-w + 2} 82Z"
            ),
            (8, _) => Cap(w, 70, -4) + Invariant($"C{w - 5} 64 14 58 0 58C-14 58 {-w + 5} 64 {-w + 3} 74Z"),
            (9, _) => Cap(w, 68, -6) + Invariant($"C{w - 5} 62 14 56 0 56C-14 56 {-w + 5} 62 {-w + 3} 72Z"),
            (10, _) => Cap(w, 76, 3) + Invariant($"C{w - 8} 60 12 55 0 56C-12 55 {-w + 8} 60 {-w + 3} 80Z"),
            (11, _) => Cap(w, 74, 3) + Invariant($"C{w - 8} 60 12 58 0 58C-12 58 {-w + 8} 60 {-w + 3} 78Z"),
            (13, _) => Curls(w),
            (14, _) => Cap(w, 80, 2) + Invariant($"C{w - 4} 74 {w - 8} 68 {w - 10} 70Q6 78 -4 72Q{-w + 12} 76 {-w + 8} 68L{-w + 3} 84Z"),
            (15, _) => Cap(w, 66, -3) + Invariant($"C{w - 7} 58 12 54 0 54C-12 54 {-w + 7} 58 {-w + 3} 70Z"),
            (_, true) => Invariant(
                $"M{-w + 1} 66C{-w - 2} 42 {-w * .8} 32 -8 29C14 21 {w + 9} 32 {w + 1} 62C{w - 6} 54 16 58 4 60C-8 61 {-w + 10} 52 {-w + 1} 66Z"
            ),
            _ => Invariant(
                $"M{-w - 2} 90C{-w - 6} 60 {-w} 36 -10 31C14 22 {w + 8} 34 {w + 4} 64L{w + 2} 90L{w - 3} 76C{w - 6} 66 18 60 6 62C-8 64 {-w + 12} 56 {-w + 8} 62Q{-w + 3} 70 {-w + 2} 82Z"
            ),
        };
    }

    public static string Sides(FaceFeatures face)
    {
        var w = face.Width;
        return face.Faded ? Cap(w, 70, -5) + Invariant($"C{w - 6} 66 14 58 0 58C-14 58 {-w + 6} 66 {-w + 3} 76Z") : "";
    }

    // The hair from one temple over the top of the head to the other. The hairline that follows closes the outline.
    private static string Cap(double w, double temple, double height = 0) =>
        Invariant(
            $"M{-w - 2} {temple + 18}C{-w - 5} 54 {-w * .7} {Top - 9 - height} 0 {Top - 10 - height}C{w * .7} {Top - 9 - height} {w + 5} 54 {w + 2} {temple + 18}L{w - 3} {temple + 4}"
        );

    // Curls side by side, along the hairline and over the top of the head.
    private static string Curls(double w)
    {
        var curls = new System.Text.StringBuilder();
        for (int row = 0; row < 3; row++)
        {
            for (int i = -4; i <= 4; i++)
            {
                double x = (i + row % 2 * .5) * w / 4.1 * (1 - row * .12),
                    y = 58 - row * 11 + x * x * .019,
                    size = 7.4 + (i * 7 + row * 3) % 3 * .8;
                curls.Append(Invariant($"M{x - size} {y}a{size} {size} 0 1 0 {size * 2} 0a{size} {size} 0 1 0 {-size * 2} 0Z"));
            }
        }
        return curls.ToString();
    }

    // One dreadlock, thick at the scalp and rounded at its end.
    private static string Lock(double x, int index)
    {
        var end = 112 + index % 3 * 6;
        return Invariant(
            $"M{x * .6 - 5} 48C{x * 1.1 - 5} 62 {x * 1.14 - 4.5} 96 {x - 4} {end}Q{x} {end + 7} {x + 4} {end}C{x * 1.14 + 4.5} 96 {x * 1.1 + 5} 62 {x * .6 + 5} 48Z"
        );
    }
}
