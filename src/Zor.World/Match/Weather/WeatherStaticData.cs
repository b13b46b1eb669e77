namespace Zor.World;

/// <summary>How warm each month is, January first, from 0 for the coldest to 5.</summary>
public static class WeatherStaticData
{
    public static readonly int[] DEFAULT_COLD_N = [1, 2, 2, 3, 3, 4, 4, 3, 3, 3, 2, 1];
    public static readonly int[] DEFAULT_MEDIUM_N = [3, 3, 3, 4, 4, 5, 4, 4, 4, 3, 2, 2];
    public static readonly int[] DEFAULT_HOT_N = [4, 4, 5, 5, 5, 5, 5, 5, 5, 4, 4, 3];
    public static readonly int[] DEFAULT_COLD_S = [4, 3, 3, 3, 2, 1, 1, 2, 2, 3, 3, 4];
    public static readonly int[] DEFAULT_MEDIUM_S = [4, 4, 4, 3, 2, 2, 3, 3, 3, 4, 4, 5];
    public static readonly int[] DEFAULT_HOT_S = [5, 5, 5, 4, 4, 3, 4, 4, 5, 5, 5, 5];

    /// <summary>The countries by their three-letter codes.</summary>
    public static readonly OrderedDictionary<string, WeatherPattern> WEATHER_PER_COUNTRY = new()
    {
        ["ENG"] = new([2, 2, 3, 3, 3, 3, 4, 4, 3, 3, 2, 2]),
        ["FRA"] = new([2, 2, 3, 3, 4, 4, 4, 4, 3, 3, 3, 2]),
        ["ESP"] = new([2, 3, 3, 3, 4, 4, 5, 5, 4, 3, 3, 3]),
        ["ITA"] = new([2, 3, 3, 3, 4, 4, 5, 5, 4, 3, 3, 3]),
        ["GER"] = new([0, 1, 2, 3, 3, 4, 4, 4, 3, 3, 2, 1]),
        ["NED"] = new([1, 1, 2, 3, 3, 4, 4, 4, 4, 3, 2, 2]),
        ["POR"] = new([3, 3, 4, 4, 5, 5, 5, 5, 5, 4, 3, 3]),
        ["RUS"] = new([0, 0, 0, 2, 3, 4, 4, 4, 3, 2, 0, 0]),
        ["SCO"] = new([2, 2, 3, 3, 3, 3, 4, 4, 3, 3, 2, 2]),
        ["TUR"] = new([2, 2, 3, 3, 4, 5, 5, 5, 4, 4, 3, 3]),
        ["GRE"] = new([3, 3, 3, 4, 5, 5, 5, 5, 5, 4, 3, 3]),
        ["BEL"] = new([1, 1, 2, 3, 3, 4, 4, 4, 4, 3, 2, 2]),
        ["SUI"] = new([0, 0, 2, 3, 4, 5, 5, 5, 4, 3, 2, 0]),
        ["AUT"] = new([0, 1, 2, 3, 4, 4, 5, 4, 4, 3, 2, 1]),
        ["UKR"] = new([0, 0, 0, 2, 4, 4, 4, 4, 3, 2, 1, 0]),
        ["ROM"] = new([0, 0, 2, 3, 4, 4, 5, 5, 4, 3, 2, 1]),
        ["CRO"] = new([0, 1, 2, 3, 4, 4, 5, 5, 4, 3, 2, 1]),
        ["SRB"] = new([0, 1, 2, 3, 4, 4, 5, 5, 4, 3, 2, 1]),
        ["POL"] = new([0, 1, 2, 3, 3, 4, 4, 4, 3, 3, 2, 1]),
        ["CZE"] = new([0, 1, 2, 3, 3, 4, 4, 4, 3, 3, 2, 1]),
        ["DEN"] = new([0, 0, 1, 2, 3, 3, 4, 4, 3, 3, 2, 1]),
        ["SWE"] = new([0, 0, 1, 2, 3, 3, 4, 4, 3, 2, 1, 0]),
        ["NOR"] = new([0, 0, 1, 2, 3, 3, 4, 4, 3, 2, 1, 0]),
        ["IRL"] = new([2, 2, 3, 3, 3, 3, 4, 4, 3, 3, 2, 2]),
        ["USA"] = new([2, 2, 3, 3, 4, 4, 4, 4, 3, 3, 3, 2]),
        ["MEX"] = new([3, 4, 4, 4, 4, 4, 4, 4, 4, 4, 4, 3]),
        ["BRA"] = new([5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5]),
        ["ARG"] = new([5, 5, 5, 4, 4, 3, 3, 3, 3, 4, 5, 5]),
        ["COL"] = new([5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5, 5]),
        ["CHI"] = new([4, 4, 3, 3, 3, 3, 3, 3, 3, 3, 3, 4]),
        ["URU"] = new([5, 5, 5, 4, 3, 3, 3, 3, 3, 4, 5, 5]),
        ["JPN"] = new([2, 2, 3, 3, 4, 5, 5, 5, 5, 4, 3, 3]),
        ["KOR"] = new([0, 0, 2, 3, 4, 5, 5, 5, 5, 3, 2, 0]),
        ["CHN"] = new([0, 0, 2, 3, 4, 5, 5, 5, 4, 3, 2, 0]),
        ["AUS"] = new([5, 5, 5, 5, 4, 4, 4, 4, 5, 5, 5, 5]),
        ["EGY"] = new([4, 4, 4, 5, 5, 5, 5, 5, 5, 5, 4, 4]),
        ["KSA"] = new([4, 4, 4, 5, 5, 5, 5, 5, 5, 5, 4, 4]),
    };
}
