using System.Globalization;

namespace Zor.World;

/// <summary>Draws a club's two strips from colours that belong together.</summary>
public static class KitDraw
{
    private static readonly int[][] Designs =
    [
        [1, 2, 3, 4, 5],
        [48, 49, 50, 52, 53],
        [44, 45, 46, 47],
        [14, 16, 17, 18],
        [21, 22, 23, 24],
    ];

    public static (SourceKit Home, SourceKit Away) Next(List<string> colours, Chance chance)
    {
        var pairs = colours.ConvertAll(c => c.Split(' '));
        var weights = pairs.ConvertAll(p => double.Parse(p[2], CultureInfo.InvariantCulture));
        var home = pairs[chance.PickWeighted(weights)];
        var distant = pairs.Select((p, i) => Distance(p[0], home[0]) < 200 ? 0 : weights[i]).ToList();
        var away = pairs[chance.PickWeighted(distant)];
        return (new(home[0], home[1], DesignOf(chance, [50, 22, 12, 7, 9])), new(away[0], away[1], DesignOf(chance, [72, 6, 16, 3, 3])));
    }

    public static int Distance(string one, string other)
    {
        int a = int.Parse(one, NumberStyles.HexNumber, CultureInfo.InvariantCulture),
            b = int.Parse(other, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        int sum = 0;
        for (int shift = 0; shift <= 16; shift += 8)
            sum += Math.Abs(((a >> shift) & 255) - ((b >> shift) & 255));
        return sum;
    }

    private static int DesignOf(Chance chance, double[] weights) => chance.Pick(Designs[chance.PickWeighted(weights)]);
}
