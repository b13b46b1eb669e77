namespace Zor.World;

/// <summary>Ids by which the game's rules know countries, leagues and cups; no built world may deal them out otherwise.</summary>
public static class FixedIds
{
    public static readonly IReadOnlyDictionary<string, int> Associations = Read(
        "ARG 13 AUS 16 AUT 17 BEL 20 BRA 32 CHI 41 CHN 42 COL 48 CRO 53 CZE 56 DEN 57 ENG 64 ESP 68 FRA 74 GER 81 GRE 87 IRL 102 ITA 107 JPN 111 KOR 118 "
            + "KSA 120 MEX 138 NED 160 NIR 165 NOR 168 POL 181 POR 182 ROM 188 RUS 190 SCG 192 SCO 193 SUI 208 SWE 211 TUR 225 UKR 231 URU 232 USA 233 WAL 242"
    );

    /// <summary>League id to the number of its clubs.</summary>
    public static readonly IReadOnlyDictionary<int, int> Leagues = Read(
            "28 20 29 24 30 24 31 24 32 24 89 20 90 22 51 20 52 20 36 20 37 20 38 18 39 18 40 18 41 20 95 18 96 18 80 12 81 10 82 10 83 10 66 18 67 20 74 18 75 18 76 10 144 10 "
                + "6 12 10 16 21 10 24 16 25 12 45 14 68 16 153 18 77 16 78 16 84 16 93 12 91 16 97 16 14 20 15 20 2 20 17 16 19 20 99 16 62 18 98 29 5 12 18 18 55 18 58 12 79 18"
        )
        .ToDictionary(pair => int.Parse(pair.Key, System.Globalization.CultureInfo.InvariantCulture), pair => pair.Value);

    /// <summary>Cup id to its country; the main cup of a country comes before its second.</summary>
    // csharpier-ignore
    public static readonly IReadOnlyList<(string Country, int Cup)> Cups =
    [
        ("ENG", 2), ("ENG", 3), ("ESP", 23), ("ITA", 5), ("FRA", 20), ("FRA", 24), ("GER", 42), ("TUR", 11), ("SCO", 36), ("SCO", 105), ("AUT", 61), ("BEL", 58), ("CRO", 27),
        ("CZE", 153), ("DEN", 65), ("NED", 38), ("NOR", 83), ("POR", 7), ("POR", 12), ("RUS", 59), ("SCG", 29), ("SWE", 70), ("SUI", 74), ("UKR", 190), ("POL", 45), ("GRE", 17),
        ("IRL", 122), ("ROM", 18), ("BRA", 9), ("ARG", 32), ("ARG", 131), ("CHI", 53), ("CHI", 169), ("COL", 43), ("COL", 56), ("URU", 0), ("MEX", 87), ("JPN", 201), ("CHN", 202), ("KSA", 203), ("KOR", 204), ("AUS", 205),
    ];

    private static Dictionary<string, int> Read(string pairs) =>
        pairs
            .Split(' ')
            .Chunk(2)
            .ToDictionary(pair => pair[0], pair => int.Parse(pair[1], System.Globalization.CultureInfo.InvariantCulture));
}
