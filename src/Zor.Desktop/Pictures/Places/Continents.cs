using System.Globalization;

namespace Zor.Desktop;

/// <summary>The outlines of the continents, as pieces of land with longitude and latitude, by the number of their record.</summary>
static class Continents
{
    private static readonly Lazy<Dictionary<int, (string Name, (double Longitude, double Latitude)[][] Land)>> all = new(Read);

    public static IReadOnlyDictionary<int, (string Name, (double Longitude, double Latitude)[][] Land)> All => all.Value;

    // Each line: number, name, then pieces of land as longitude,latitude pairs.
    private static Dictionary<int, (string, (double, double)[][])> Read() =>
        ArtFile
            .Lines("continents.txt")
            .ToDictionary(
                words => int.Parse(words[0], CultureInfo.InvariantCulture),
                words => (words[1], words[2..].Select(piece => piece.Split(';').Select(Point).ToArray()).ToArray())
            );

    private static (double, double) Point(string pair)
    {
        int comma = pair.IndexOf(',');
        return (
            double.Parse(pair.AsSpan(0, comma), CultureInfo.InvariantCulture),
            double.Parse(pair.AsSpan(comma + 1), CultureInfo.InvariantCulture)
        );
    }
}
