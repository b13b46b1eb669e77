namespace Zor.Desktop;

/// <summary>What each page is called in the top bar and on its tab.</summary>
public static class ScreenNames
{
    // csharpier-ignore
    private static readonly Dictionary<TextKey, int[]> Pages = new()
    {
        ["world-news"] = [3, 108],
        ["overview"] = [4, 24, 106],
        ["Squad-Club"] = [37],
        ["world"] = [5],
        ["search"] = [6, 92],
        ["shop"] = [8],
        ["squad"] = [9, 27],
        ["national-team"] = [109],
        ["facilities-name-training-ground"] = [13],
        ["tactics"] = [14],
        ["manager"] = [15, 208],
        ["manager-your-look"] = [Constants.MANAGER_CREATION_SCREEN],
        ["compare"] = [16],
        ["fixtures"] = [19],
        ["facilities-name-scouting-network"] = [20],
        ["Squad-Player"] = [21, 30],
        ["inbox"] = [26, 107],
        ["MatchPreview"] = [28, 34],
        ["manager-traits"] = [23],
        ["player-traits"] = [25],
        ["Squad-LineUp"] = [29],
        ["trophy-cabinet"] = [55],
        ["joboffers"] = [56],
        ["trophies"] = [32],
        ["club-list"] = [33],
        ["MatchReport"] = [35],
        ["cup-draw"] = [36],
        ["schedule"] = [38, 76, 79, 82, 203],
        ["transfers"] = [39, 46, 47],
        ["club-transfers"] = [40],
        ["youth-academy"] = [41],
        ["staff"] = [44],
        ["stadium"] = [43, 49],
        ["search-club"] = [50],
        ["stats"] = [51, 54, 78, 81, 84, 205],
        ["season-stats"] = [97],
        ["reports"] = [52],
        ["board"] = [53],
        ["team-instructions"] = [60],
        ["next-fixture"] = [61],
        ["youth-players"] = [63],
        ["scout-assignments"] = [64],
        ["scout-reports"] = [66],
        ["training-drills"] = [67],
        ["training-report"] = [69],
        ["world-transfers"] = [71],
        ["youth-reports"] = [72],
        ["sponsorship"] = [75],
        ["facilities-name-upgrades"] = [62, 65, 68, 73],
        ["facilities"] = [45],
        ["income"] = [74],
        ["table"] = [77, 83, 204],
        ["results"] = [80],
        ["history"] = [85, 86, 87, 206],
        ["calendar"] = [95, Constants.SCHEDULE_DEBUG_SCREEN],
        ["match-developer"] = [Constants.DEBUG_TOOLS_PANEL],
        ["finances"] = [96],
        ["club-zone"] = [102],
        ["int-management"] = [207],
    };

    private static readonly Dictionary<int, TextKey> Keys = Pages
        .SelectMany(page => page.Value.Select(id => (id, page.Key)))
        .ToDictionary();

    /// <summary>The name of a page; null for a page that keeps the name of the one before it.</summary>
    public static string? Of(int screenID) => Keys.TryGetValue(screenID, out TextKey? key) ? Translation.GetText(key) : null;
}
