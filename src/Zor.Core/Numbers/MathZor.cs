namespace Zor.Core;

/// <summary>Limits a value to a range, for any type that can be compared.</summary>
public static class MathZor
{
    public static T Clamp<T>(T value, T min, T max)
        where T : IComparable<T>
    {
        if (min.CompareTo(max) > 0)
            throw new ArgumentException("Min must be less than Max");
        if (value.CompareTo(max) > 0)
            return max;
        return value.CompareTo(min) < 0 ? min : value;
    }
}
