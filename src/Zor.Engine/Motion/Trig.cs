namespace ME;

/// <summary>Sines, arcs and powers of floats, taken in double and rounded once, so that a match is the same on every platform.</summary>
public static class Trig
{
    public const float PI = 3.1415927f;
    public const float TwoPI = 6.2831855f;
    public const float FifteenDegrees = 0.2617994f;
    public const float SixtyDegrees = 1.0471976f;
    private const double LogOfFloatE = 0.99999996963214;

    public static float Sin(float angle) => (float)Math.Sin(angle);

    public static float Cos(float angle) => (float)Math.Cos(angle);

    public static float Tan(float angle) => (float)Math.Tan(angle);

    public static float Asin(float value) => (float)Math.Asin(value);

    public static float Acos(float value) => (float)Math.Acos(value);

    public static float Atan(float value) => (float)Math.Atan(value);

    public static float Atan2(float y, float x) => (float)Math.Atan2(y, x);

    public static float Exp(float power) => (float)Math.Exp(power);

    /// <summary>A power of the e that fits a float, with which the ball has always rolled.</summary>
    public static float PowE(float power) => (float)Math.Exp(power * LogOfFloatE);

    public static float Log(float value) => (float)Math.Log(value);

    public static float Pow(float value, float power) => (float)Math.Pow(value, power);
}
