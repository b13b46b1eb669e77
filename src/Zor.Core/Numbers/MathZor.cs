namespace Zor.Core;

/// <summary>A clamp for anything that compares.</summary>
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
