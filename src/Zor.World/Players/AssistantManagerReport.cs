namespace Zor.World;

/// <summary>
/// What the assistant thinks of a player. He goes by today's rating, which the page shows beside his words; the cached one of a player of
/// another club can be a season old.
/// </summary>
public static class AssistantManagerReport
{
    private const int Verdict = 0;
    private const int Outlook = 1;
    private const int CloseToAverage = 2;

    /// <summary>The report's lines of text: under 0 the verdict, under 1 the outlook.</summary>
    public static Dictionary<int, List<string>> CreateReport(int playerID)
    {
        var player = Game.playerData(playerID);
        int average = Game.CurrentUserClubData is { squad.Count: > 0 } club
            ? (int)club.squad.playerData.Average(other => other.RatingQuick)
            : 0;
        return new Dictionary<int, List<string>>
        {
            [Verdict] = VerdictOn(player, average).ConvertAll(key => Translation.GetText(key)),
            [Outlook] = [Translation.GetText(CareerOf(player)), Translation.GetText(ChancesOf(player, average))],
        };
    }

    private static List<TextKey> VerdictOn(PlayerData player, int average)
    {
        int rating = player.Rating,
            age = player.Age;
        List<TextKey> keys = [];
        if (age > 25 && rating + 5 < average)
            keys.Add("asst-way-below-average");
        else if (age > 25 && rating < average)
            keys.Add("asst-below-average");
        if (rating > 90)
            keys.Add(age < 24 ? "asst-best-young" : "asst-best");
        else if (rating > 87)
            keys.Add(age < 24 ? "asst-vg-young" : "asst-vg");
        if (keys.Count == 0)
            keys.Add(age > 29 ? "asst-past-best" : "asst-no-op-player");
        return keys;
    }

    [TextFamily(
        "player-report-",
        "old-past-peak",
        "old-retire-soon",
        "at-peak",
        "at-close-peak",
        "vhigh-rated-young-gk",
        "high-rated-young-gk",
        "average-young-gk",
        "poor-young-gk",
        "vhigh-rated-young",
        "high-rated-young",
        "average-young",
        "poor-young",
        "vhigh-rated-vyoung",
        "high-rated-vyoung",
        "good-rated-vyoung",
        "poor-vyoung",
        "high-rated-vvyoung",
        "good-rated-vvyoung",
        "unknown-vvyoung"
    )]
    private static TextKey CareerOf(PlayerData player)
    {
        bool isKeeper = player.FavouredPosition() == (int)PlayerPosition.GK;
        return "player-report-"
            + (player.Age, isKeeper) switch
            {
                (>= 36, true) => "old-past-peak",
                (>= 34, false) => "old-retire-soon",
                (>= 31, true) => "at-peak",
                (>= 31, false) => "old-past-peak",
                (>= 28, true) => "at-close-peak",
                (>= 26, false) => "at-peak",
                (>= 26, true) => ByRating("vhigh-rated-young-gk", "high-rated-young-gk", 82, "average-young-gk", "poor-young-gk"),
                (>= 23, _) => ByRating("vhigh-rated-young", "high-rated-young", 82, "average-young", "poor-young"),
                (22, _) => ByRating("vhigh-rated-vyoung", "high-rated-vyoung", 82, "good-rated-vyoung", "poor-vyoung"),
                _ => ByRating("vhigh-rated-vyoung", "high-rated-vvyoung", 80, "good-rated-vvyoung", "unknown-vvyoung"),
            };

        string ByRating(string veryHigh, string high, int average, string fair, string poor) =>
            player.Rating > 90 ? veryHigh
            : player.Rating > 87 ? high
            : player.Rating > average ? fair
            : poor;
    }

    [TextFamily(
        "player-report-",
        "should-command-start",
        "should-contend-start",
        "not-contend-team",
        "will-command-start",
        "will-contend-start"
    )]
    private static TextKey ChancesOf(PlayerData player, int average)
    {
        string certainty = player.IsAtUserClub ? "should" : "will";
        return "player-report-"
            + (player.Rating - average) switch
            {
                >= CloseToAverage => certainty + "-command-start",
                >= -CloseToAverage => certainty + "-contend-start",
                _ => "not-contend-team",
            };
    }
}
