using System.Globalization;

namespace Zor.Core;

/// <summary>Writes the shape of a screen as 16:9; a division by zero gives 0.</summary>
public static class AspectRatioCalculator
{
    public static int GreatestCommonDivisor(int a, int b)
    {
        while (b != 0)
            (a, b) = (b, a % b);
        return a;
    }

    public static int LowestCommonMultiple(int a, int b) => Divide(a, GreatestCommonDivisor(a, b)) * b;

    public static string GetAspectRatio(int width, int height)
    {
        int divisor = Divide(width * height, LowestCommonMultiple(width, height));
        return string.Create(CultureInfo.InvariantCulture, $"{Divide(width, divisor)}:{Divide(height, divisor)}");
    }

    private static int Divide(int a, int b) => b == 0 ? 0 : a / b;
}
