using ME;

namespace Zor.World;

/// <summary>How different two colours look, to most people and to those who cannot tell red from green.</summary>
public static class ColourSight
{
    /// <summary>Shirts whose difference is no larger than this are too similar.</summary>
    public const float Mistaken = 50f;

    /// <summary>
    /// Main colours whose difference is smaller than this to a red-green-blind player look alike to him. He sees fewer differences than
    /// others, and needs less to tell two sides apart.
    /// </summary>
    private const float MistakenByTheColourBlind = 25f;

    /// <summary>
    /// How much red counts, beside green, for those who see both as one colour: less if their eyes lack the red, so that red is dark.
    /// </summary>
    private const double WithoutRed = .11,
        WithoutGreen = .3;

    public static float Difference(Colour c0, Colour c1) => Difference(FixtureKitHelper.ColorToHex(c0), FixtureKitHelper.ColorToHex(c1));

    public static float Difference(string hex1, string hex2) => Distance(Colour.FromHex(hex1[..6]), Colour.FromHex(hex2[..6]));

    /// <summary>How different two colours look to whoever sees the least difference, by the measure of full colour vision.</summary>
    public static float DifferenceToAnybody(Colour c0, Colour c1) =>
        MathF.Min(Difference(c0, c1), DifferenceToTheColourBlind(c0, c1) * Mistaken / MistakenByTheColourBlind);

    /// <summary>Whether two colours are too similar for the shirts of one match.</summary>
    public static bool AreMistaken(Colour c0, Colour c1) => Difference(c0, c1) <= Mistaken;

    /// <summary>Whether somebody who cannot tell red from green would take one shirt for the other.</summary>
    public static bool AreMistakenByTheColourBlind(Colour c0, Colour c1) => DifferenceToTheColourBlind(c0, c1) < MistakenByTheColourBlind;

    private static float DifferenceToTheColourBlind(Colour c0, Colour c1) =>
        MathF.Min(Distance(c0, c1, WithoutRed), Distance(c0, c1, WithoutGreen));

    /// <param name="red">How much red counts for eyes that see red and green as one colour; null for all others.</param>
    private static float Distance(Colour c0, Colour c1, double? red = null)
    {
        var (l1, a1, b1) = Lab(c0, red);
        var (l2, a2, b2) = Lab(c1, red);
        return (float)Math.Sqrt((l1 - l2) * (l1 - l2) + (a1 - a2) * (a1 - a2) + (b1 - b2) * (b1 - b2));
    }

    // Converts a colour to the Lab colour space, through linear light and with the white point of screens.
    private static (double L, double A, double B) Lab(Colour colour, double? red)
    {
        double r = Linear(colour.r),
            g = Linear(colour.g),
            b = Linear(colour.b);
        if (red is { } part)
            r = g = part * r + (1 - part) * g;
        double x = Root((.4124 * r + .3576 * g + .1805 * b) / .95047);
        double y = Root(.2126 * r + .7152 * g + .0722 * b);
        double z = Root((.0193 * r + .1192 * g + .9505 * b) / 1.08883);
        return (116 * y - 16, 500 * (x - y), 200 * (y - z));

        static double Linear(double c) => c <= .04045 ? c / 12.92 : Math.Pow((c + .055) / 1.055, 2.4);
        static double Root(double t) => t > .008856 ? Math.Cbrt(t) : 7.787 * t + 16 / 116.0;
    }
}
