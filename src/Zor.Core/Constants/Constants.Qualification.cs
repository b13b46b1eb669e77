namespace Zor.Core;

public static partial class Constants
{
    // By the final position in the league of the season before: the countries whose club in that position enters.
    // csharpier-ignore
    public static readonly OrderedDictionary<byte, string[]> ChampionsLeagueQualifiers = new()
    {
        [1] = ["BEL", "DEN", "TUR", "CZE", "CRO", "SUI", "GRE", "NOR", "SWE", "ROM", "POL", "IRL", "SCG"],
        [2] = ["NED", "AUT", "SCO", "SCG", "UKR", "BEL", "DEN"],
        [3] = ["FRA", "POR", "NED", "UKR"],
    };

    // csharpier-ignore
    public static readonly OrderedDictionary<byte, string[]> ChampionsLeagueGroupQualifiers = new()
    {
        [1] = ["ESP", "ENG", "ITA", "GER", "FRA", "POR", "NED", "AUT", "SCO", "UKR"],
        [2] = ["ESP", "ENG", "ITA", "GER", "FRA", "POR"],
        [3] = ["ESP", "ENG", "ITA", "GER"],
        [4] = ["ESP", "ENG", "ITA", "GER"],
    };

    // csharpier-ignore
    public static readonly OrderedDictionary<short, string[]> EuropaLeagueQualifiers = new()
    {
        [2] = ["CZE", "CRO", "SUI", "GRE", "NOR", "SWE", "ROM", "POL", "IRL"],
        [3] = ["TUR", "GRE", "SWE", "POL", "IRL", "ROM", "NOR"],
        [4] = ["BEL", "SCO", "AUT", "DEN", "SCG"],
        [5] = ["NED", "POR", "UKR"],
    };

    // csharpier-ignore
    public static readonly OrderedDictionary<short, string[]> EuropaLeagueGroupStageQualifiers = new()
    {
        [2] = ["TUR"],
        [3] = ["BEL", "SCO", "AUT", "DEN", "SCG"],
        [4] = ["FRA", "NED", "POR", "UKR"],
        [5] = ["ENG", "ESP", "GER", "ITA", "FRA"],
        [6] = ["ENG", "ESP", "GER", "ITA"],
    };

    // csharpier-ignore
    public static readonly OrderedDictionary<short, string[]> EuropaConferenceLeagueQualifiers = new()
    {
        [4] = ["CZE", "CRO", "SUI", "GRE", "SWE", "POL", "IRL", "NOR", "ROM"],
        [5] = ["TUR", "CRO", "SWE", "POL", "IRL", "NOR", "ROM"],
        [6] = ["BEL", "SCO", "DEN", "TUR", "SCG"],
        [7] = ["BEL", "UKR", "DEN"],
    };

    // csharpier-ignore
    public static readonly OrderedDictionary<short, string[]> EuropaConferenceLeagueGroupStageQualifiers = new()
    {
        [3] = ["CZE", "CRO", "SUI"],
        [4] = ["TUR"],
        [5] = ["BEL", "SCO", "AUT", "DEN", "SCG"],
        [6] = ["NED", "POR", "AUT", "UKR", "FRA"],
        [7] = ["ENG", "ESP", "GER", "ITA", "NED", "POR"],
    };

    // How many clubs a country sends, from the top of its first league.
    public static readonly OrderedDictionary<string, int> CONST_COPA_LIB_GROUPS = new()
    {
        ["BRA"] = 8,
        ["ARG"] = 7,
        ["COL"] = 5,
        ["CHI"] = 5,
        ["URU"] = 5,
    };

    public static readonly OrderedDictionary<string, int> CONST_COPA_SUB_GROUPS = new()
    {
        ["BRA"] = 6,
        ["ARG"] = 6,
        ["COL"] = 4,
        ["CHI"] = 4,
        ["URU"] = 4,
    };

    public static readonly OrderedDictionary<string, int> CONST_ASIAN_CHAMP_GROUPS = new()
    {
        ["CHN"] = 3,
        ["JPN"] = 3,
        ["KOR"] = 3,
        ["AUS"] = 3,
        ["KSA"] = 4,
    };

    public static readonly OrderedDictionary<string, int> CONST_NORTH_AMERICAN_CHAMP_GROUPS = new() { ["MEX"] = 8, ["USA"] = 8 };
}
