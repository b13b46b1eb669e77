using System.Runtime.CompilerServices;

namespace ME;

/// <summary>Sines, arcs and powers of floats, taken in double and rounded once, so that a match is the same on every platform.</summary>
public static class Trig
{
    public const float PI = 3.1415927f;
    public const float TwoPI = 6.2831855f;
    public const float FifteenDegrees = 0.2617994f;
    public const float SixtyDegrees = 1.0471976f;
    private const double LogOfFloatE = 0.99999996963214;

    /// <summary>A quarter turn in two parts. The first has so few digits that its multiples are exact, up to <see cref="ManyTurns"/>.</summary>
    private const double Quarter = 1.5707963267341256;
    private const double RestOfQuarter = 6.077100506506192e-11;
    private const float ManyTurns = 10000f;

    private static ReadOnlySpan<double> QuarterTurn => [0.0, Math.PI / 2.0];

    private static ReadOnlySpan<double> HalfTurn => [0.0, Math.PI];

    public static float Sin(float angle) =>
        IsOrdinary(angle) && IsSettled(SinOfQuarters(angle, 0), out float sin) ? sin : (float)Math.Sin(angle);

    public static float Cos(float angle) =>
        IsOrdinary(angle) && IsSettled(SinOfQuarters(angle, 1), out float cos) ? cos : (float)Math.Cos(angle);

    public static float Tan(float angle) => (float)Math.Tan(angle);

    public static float Asin(float value) => (float)Math.Asin(value);

    public static float Acos(float value) =>
        IsSettled(Direction(Math.Sqrt((1.0 - value) * (1.0 + value)), value), out float angle) ? angle : (float)Math.Acos(value);

    public static float Atan(float value) => (float)Math.Atan(value);

    public static float Atan2(float y, float x) => IsSettled(Direction(y, x), out float angle) ? angle : (float)Math.Atan2(y, x);

    public static float Exp(float power) => (float)Math.Exp(power);

    /// <summary>A power of e, with e first rounded to a float: the way the ball rolls depends on that value.</summary>
    public static float PowE(float power) => (float)Math.Exp(power * LogOfFloatE);

    public static float Log(float value) => (float)Math.Log(value);

    public static float Pow(float value, float power) => (float)Math.Pow(value, power);

    private static bool IsOrdinary(float angle) => MathF.Abs(angle) is > 0f and < ManyTurns;

    /// <summary>Whether ten digits of a value already say which float is nearest. Where they don't, all sixteen have to be worked out.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static bool IsSettled(double value, out float rounded)
    {
        double doubt = value * 1e-10;
        rounded = (float)(value + doubt);
        return rounded == (float)(value - doubt);
    }

    /// <summary>
    /// The angle of a point to ten digits, without a branch: directions vary so much that the processor could not foresee which way one
    /// goes.
    /// </summary>
    private static double Direction(double y, double x)
    {
        double across = Math.Abs(y),
            along = Math.Abs(x),
            slope = Math.Min(across, along) / Math.Max(across, along);
        double s2 = slope * slope,
            s4 = s2 * s2,
            s8 = s4 * s4;
        double low = 0.9999999999293037 - 0.3333333129088999 * s2 + (0.19999901102171555 - 0.14283813255743194 * s2) * s4;
        double middle = 0.11091922963683302 - 0.08974171958363882 * s2 + (0.07228278345377252 - 0.05395668057137172 * s2) * s4;
        double high = 0.033826218952786875 - 0.015828322749149415 * s2 + (0.00473248419342192 - 0.0006633954571104787 * s2) * s4;
        double angle = slope * (low + (middle + high * s8) * s8);
        angle = Math.Abs(QuarterTurn[across > along ? 1 : 0] - angle);
        return Math.CopySign(HalfTurn[double.IsNegative(x) ? 1 : 0] - angle, y);
    }

    /// <summary>The sine of an angle that is turned on by so many quarters, to ten digits and without a branch.</summary>
    private static double SinOfQuarters(double angle, int quarters)
    {
        double turned = Math.Round(angle / (Math.PI / 2.0));
        double rest = angle - turned * Quarter - turned * RestOfQuarter,
            r2 = rest * rest,
            r4 = r2 * r2;
        quarters += (int)turned;
        double sin =
            rest
            * (
                0.9999999999956688
                - 0.16666666631563162 * r2
                + (0.008333328779736226 - 0.00019839201388559692 * r2 + 2.717338055746829e-06 * r4) * r4
            );
        double cos =
            0.999999999952442
            - 0.49999999614550283 * r2
            + (0.041666616662651895 - 0.0013886617095704495 * r2 + 2.4379747535470243e-05 * r4) * r4;
        return (sin + (cos - sin) * (quarters & 1)) * (1 - (quarters & 2));
    }
}
