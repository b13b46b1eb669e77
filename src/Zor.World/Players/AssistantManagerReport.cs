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
    private const int FarAbove = 4;
    private const int WorldsBest = 92;
    private const int BestOfSquad = 5;

    /// <summary>The report's lines of text: under 0 the verdict, under 1 the outlook.</summary>
    public static Dictionary<int, List<string>> CreateReport(int playerID)
    {
        var player = Game.playerData(playerID);
        int average = Game.CurrentUserClubData is { squad.Count: > 0 } club ? CoachReport.UsualRating(club.squad) : 0;
        List<TextKey> outlook = [CareerOf(player, average), ChancesOf(player, average)];
        // The assistant does not call it too early for a judgment that the coach gives in the next line.
        if (player.IsAtUserClub && !CoachReport.IsTooYoungToJudge(player))
            outlook.RemoveAll(key => key == "player-report-unknown-vvyoung");
        return new Dictionary<int, List<string>>
        {
            [Verdict] = VerdictOn(player, average).ConvertAll(key => Translation.GetText(key)),
            [Outlook] = outlook.ConvertAll(key => Translation.GetText(key)),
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
        if (rating > WorldsBest)
            keys.Add(age < 24 ? "asst-best-young" : "asst-best");
        else if (rating > 87 || average > 0 && rating > average + (IsAmongBest(player) ? CloseToAverage : FarAbove))
            keys.Insert(0, age < 24 ? "asst-vg-young" : "asst-vg");
        if (keys.Count == 0 && age > 29)
            keys.Add("asst-past-best");
        // A young player who is weaker than the others gets no verdict yet.
        else if (keys.Count == 0 && rating >= average - CloseToAverage)
            keys.Add("asst-no-op-player");
        return keys;
    }

    private static bool IsAmongBest(PlayerData player) => new Moment { Player = player }.BetterMates < BestOfSquad;

    [TextFamily(
        "player-report-",
        "old-past-peak",
        "old-at-peak",
        "old-retire-soon",
        "at-peak",
        "at-close-peak",
        "young-at-peak",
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
    private static TextKey CareerOf(PlayerData player, int squad)
    {
        bool isKeeper = player.FavouredPosition() == (int)PlayerPosition.GK,
            declines = player.RatingState == PlayerRatingState.DECLINING,
            // The assistant sees the user's own players every day, so he knows as well as the coach whether they can still improve much.
            isAtPeak = player.RatingState == PlayerRatingState.PEAK || player.IsAtUserClub && !CoachReport.HasMuchToCome(player);
        return "player-report-"
            + (player.Age, isKeeper) switch
            {
                (>= 34, false) => "old-retire-soon",
                (>= 26, _) when declines => "old-past-peak",
                (>= 36, true) or (>= 31, false) => "old-at-peak",
                (>= 31, true) => "at-peak",
                (>= 28, true) => "at-close-peak",
                (>= 26, false) => "at-peak",
                (>= 25, _) when isAtPeak => "at-peak",
                _ when isAtPeak => "young-at-peak",
                (>= 26, true) => ByRating("vhigh-rated-young-gk", "high-rated-young-gk", 82, "average-young-gk", "poor-young-gk"),
                (>= 23, _) => ByRating("vhigh-rated-young", "high-rated-young", 82, "average-young", "poor-young"),
                (22, _) => ByRating("vhigh-rated-vyoung", "high-rated-vyoung", 82, "good-rated-vyoung", "poor-vyoung"),
                _ => ByRating("vhigh-rated-vyoung", "high-rated-vvyoung", 80, "good-rated-vvyoung", "unknown-vvyoung"),
            };

        // A player who is good enough for his own squad is called fair, even if he would be too weak for great clubs.
        string ByRating(string veryHigh, string high, int average, string fair, string poor) =>
            player.Rating > 90 ? veryHigh
            : player.Rating > 87 ? high
            : player.Rating > average || player.Rating >= squad - CloseToAverage ? fair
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
        if (
            Game.CurrentUserClubData is { squad.Count: > 0 } club
            && club.squad.playerData.TrueForAll(other => other.Rating < player.Rating)
        )
            return "verdict-too-good";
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
