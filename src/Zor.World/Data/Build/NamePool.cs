using System.Globalization;

namespace Zor.World;

/// <summary>The names of one nationality, and what its people tend to look like.</summary>
public sealed class NamePool
{
    /// <summary>Centimetres above or below the world's mean.</summary>
    public int Height { get; init; }

    /// <summary>Weights of the skin codes 1 to 6.</summary>
    public List<double> Skin { get; init; } = [];

    /// <summary>Weights of the hair colour codes 1 to 8, for fair and olive skins.</summary>
    public List<double> Hair { get; init; } = [];

    /// <summary>Separated by commas; "Kim*40" is forty times as common as a name without a number.</summary>
    public string Forenames { get; init; } = "";

    public string Surnames { get; init; } = "";

    /// <summary>Of how many people in a hundred the families came from another country, by its code. They look and are called like people there.</summary>
    public Dictionary<string, int> Descents { get; init; } = [];

    /// <summary>A list that holds each name as often as it is common.</summary>
    public static string[] Split(string names) =>
        [
            .. names
                .Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries)
                .Select(name => name.Split('*'))
                .SelectMany(parts => Enumerable.Repeat(parts[0], parts.Length > 1 ? int.Parse(parts[1], CultureInfo.InvariantCulture) : 1)),
        ];
}
