namespace Zor.World;

/// <summary>What people who author calendars need: which league belongs where, and whether a template can be played.</summary>
public static partial class LeagueScheduleTools
{
    private const string Eastern = "Eastern",
        Western = "Western";

    /// <summary>League id to association id, for the leagues that play against continental dates of Europe and the Americas.</summary>
    public static readonly IReadOnlyDictionary<int, int> leagueAssociations = Pairs(
        "64: 28 29 30 31 32, 68: 89 90, 107: 51 52, 74: 36 37 38, 81: 39 40 41, 225: 95 96, 193: 80 81 82 83, 17: 6, 20: 10, 53: 21, 56: 24, 57: 25, "
            + "160: 66 67, 168: 68, 182: 74 75, 190: 78, 192: 84, 211: 91, 208: 93, 231: 97, 181: 153, 87: 45, 102: 76 144, 188: 77, "
            + "32: 14 15, 13: 2, 41: 17, 48: 19, 232: 99, 138: 62, 233: 98"
    );

    public static readonly IReadOnlyDictionary<int, int> americasAssociations = Among(32, 13, 41, 48, 232, 138, 233);

    public static readonly IReadOnlyDictionary<int, int> europeanAssociations = leagueAssociations
        .Where(pair => !americasAssociations.ContainsKey(pair.Key))
        .ToDictionary();

    /// <summary>Association id to its cups. Those with groups have their dates among the continental competitions.</summary>
    public static readonly IReadOnlyDictionary<int, List<int>> cupAssociations = FixedIds
        .Cups.Where(cup => CompetitionRules.OfCup(cup.Cup) == null)
        .GroupBy(cup => FixedIds.Associations[cup.Country], cup => cup.Cup)
        .ToDictionary(group => group.Key, group => group.ToList());

    public static string GetBaseFilename(int leagueId, bool addExtension) => $"leagueid-{leagueId}" + (addExtension ? ".json" : "");

    public static string GetMLSConferenceName(int teamOrdinal)
    {
        if (ChosenLeague.EasternSlots.Contains(teamOrdinal))
            return Eastern;
        if (ChosenLeague.WesternSlots.Contains(teamOrdinal))
            return Western;
        DebugZor.LogError($"Couldn't find teamOrdinal {teamOrdinal} in GetMLSConferenceName()");
        return "ERROR";
    }

    private static Dictionary<int, int> Among(params int[] associations) =>
        leagueAssociations.Where(pair => associations.Contains(pair.Value)).ToDictionary();

    private static Dictionary<int, int> Pairs(string text) =>
        text.Split(", ")
            .Select(group => group.Split(": "))
            .SelectMany(group => group[1].Split(' ').Select(league => (League: Number(league), Association: Number(group[0]))))
            .ToDictionary(pair => pair.League, pair => pair.Association);

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
