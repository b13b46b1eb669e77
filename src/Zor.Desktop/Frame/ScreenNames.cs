namespace Zor.Desktop;

/// <summary>What each page is called in the top bar and on its tab.</summary>
public static class ScreenNames
{
    // csharpier-ignore
    private static readonly Dictionary<string, int[]> Pages = new()
    {
        [Translation.Key("world-news")] = [3, 108],
        [Translation.Key("overview")] = [4, 24, 106],
        [Translation.Key("Squad-Club")] = [37],
        [Translation.Key("world")] = [5],
        [Translation.Key("search")] = [6, 92],
        [Translation.Key("shop")] = [8],
        [Translation.Key("squad")] = [9, 27],
        [Translation.Key("national-team")] = [109],
        [Translation.Key("facilities-name-training-ground")] = [13],
        [Translation.Key("tactics")] = [14],
        [Translation.Key("manager")] = [15, 208],
        [Translation.Key("manager-your-look")] = [Constants.MANAGER_CREATION_SCREEN],
        [Translation.Key("compare")] = [16],
        [Translation.Key("fixtures")] = [19],
        [Translation.Key("facilities-name-scouting-network")] = [20],
        [Translation.Key("Squad-Player")] = [21, 30],
        [Translation.Key("inbox")] = [26, 107],
        [Translation.Key("MatchPreview")] = [28, 34],
        [Translation.Key("manager-traits")] = [23],
        [Translation.Key("player-traits")] = [25],
        [Translation.Key("Squad-LineUp")] = [29],
        [Translation.Key("trophy-cabinet")] = [55],
        [Translation.Key("joboffers")] = [56],
        [Translation.Key("trophies")] = [32],
        [Translation.Key("club-list")] = [33],
        [Translation.Key("MatchReport")] = [35],
        [Translation.Key("cup-draw")] = [36],
        [Translation.Key("schedule")] = [38, 76, 79, 82, 203],
        [Translation.Key("transfers")] = [39, 46, 47],
        [Translation.Key("club-transfers")] = [40],
        [Translation.Key("youth-academy")] = [41],
        [Translation.Key("staff")] = [44],
        [Translation.Key("stadium")] = [43, 49],
        [Translation.Key("search-club")] = [50],
        [Translation.Key("stats")] = [51, 54, 78, 81, 84, 205],
        [Translation.Key("season-stats")] = [97],
        [Translation.Key("reports")] = [52],
        [Translation.Key("board")] = [53],
        [Translation.Key("team-instructions")] = [60],
        [Translation.Key("next-fixture")] = [61],
        [Translation.Key("youth-players")] = [63],
        [Translation.Key("scout-assignments")] = [64],
        [Translation.Key("scout-reports")] = [66],
        [Translation.Key("training-drills")] = [67],
        [Translation.Key("training-report")] = [69],
        [Translation.Key("world-transfers")] = [71],
        [Translation.Key("youth-reports")] = [72],
        [Translation.Key("sponsorship")] = [75],
        [Translation.Key("facilities-name-upgrades")] = [62, 65, 68, 73],
        [Translation.Key("facilities")] = [45],
        [Translation.Key("income")] = [74],
        [Translation.Key("table")] = [77, 83, 204],
        [Translation.Key("results")] = [80],
        [Translation.Key("history")] = [85, 86, 87, 206],
        [Translation.Key("calendar")] = [95, Constants.SCHEDULE_DEBUG_SCREEN],
        [Translation.Key("match-developer")] = [Constants.DEBUG_TOOLS_PANEL],
        [Translation.Key("finances")] = [96],
        [Translation.Key("club-zone")] = [102],
        [Translation.Key("int-management")] = [207],
    };

    private static readonly Dictionary<int, string> Keys = Pages.SelectMany(page => page.Value.Select(id => (id, page.Key))).ToDictionary();

    /// <summary>Nothing for a page that keeps the name before it.</summary>
    public static string? Of(int screenID) => Keys.TryGetValue(screenID, out string? key) ? Translation.GetText(key) : null;
}
