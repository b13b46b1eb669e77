namespace Zor.World;

public sealed partial class CoachReport
{
    private const float RatingOfLevel = 1.6666666f / 10;
    private const int WordsOfOneKind = 2;
    private const int WorldClassRating = 93;
    private const int WorldClassGrade = 1;
    private const int PlayersOfBand = 5;
    private const int Bands = 6;

    /// <summary>What is written of a grade, from the best down; each but the first in two ways.</summary>
    private static readonly string[] Grades = ["world-class", "excellent", "very-good", "good", "decent", "not-good-enough"];

    private static OrderedDictionary<int, CoachReport> Reports => Game.GetInstance().g_coachReports;

    /// <summary>Lets the coaches watch a player for as long as this report takes.</summary>
    public CoachReport GenerateReport(PlayerData player)
    {
        var now = Game.GetInstance().CurrentDate;
        return new CoachReport
        {
            datestart = now,
            dateend = now.AddDays(duration),
            CoachingFacilityRating = GetCoachingFacilityRating(),
            currentAbility = GetCurrentAbilityString(player),
            currentRating = player.DisplayRating,
            potentialAbility = GetPotentialAbilityString(player),
            potentialRatingRange = GetPotentialRatings(player),
            potentialRating = player.DisplayPotential,
            keyPosition = GetKeyPosition(player),
            secondPosition = GetSecondaryPosition(player),
            similarPlayerIDs = GetSimilarPlayerIDs(player),
        };
    }

    public static float GetCoachingFacilityRating() => Facilities.GetFacilityLevel(Facility.Training) * RatingOfLevel;

    public static string GetCurrentAbilityString(PlayerData player) => SetPlayerScoutResultString(1, player);

    public static string GetPotentialAbilityString(PlayerData player) => SetPlayerScoutResultString(0, player);

    public static int[] GetPotentialRatings(PlayerData player) => [player.GeneratedPotential, player.GeneratedPotential];

    public static string GetKeyPosition(PlayerData player) => Helpers.GetPlayerPositionString(player.FavouredPosition(), true);

    public static string GetSecondaryPosition(PlayerData player) => Helpers.GetPlayerPositionString(player.Position, true);

    /// <summary>The best three of the user's squad who play where he plays; his own id where there are fewer.</summary>
    public static int[] GetSimilarPlayerIDs(PlayerData player)
    {
        int[] similar = [player.Id, player.Id, player.Id];
        foreach (
            var (place, other) in Game.CurrentUserClubData!.squad.playerData.Where(other => other.Position == player.Position)
                .OrderByDescending(other => other.DisplayRating)
                .Take(similar.Length)
                .Index()
        )
            similar[place] = other.Id;
        return similar;
    }

    /// <param name="place">From 0.</param>
    public static int ConvertPercentileToRanking(int place) => Math.Min(place / PlayersOfBand + 1, Bands);

    /// <summary>The coaches write down now what they have seen.</summary>
    public static void ActivateReportBoost(int playerId)
    {
        if (Reports.TryGetValue(playerId, out var report))
            (report.dateend, report.reportBooastActivated) = (Game.GetInstance().CurrentDate, true);
    }

    public static bool IsReportInProgress(int playerId) =>
        Reports.TryGetValue(playerId, out var report) && Game.GetInstance().CurrentDate < report.dateend;

    /// <param name="current">1 for what he can do now, 0 for what he can become.</param>
    /// <param name="player">Who is judged.</param>
    private static string SetPlayerScoutResultString(int current, PlayerData player)
    {
        var (rating, potential) = Scouting.DecodeRatingAndPotentialDescriptions(
            new Scout { id = 0 }
                .ProcessCoachAssignment(player)
                .prediction
        );
        int grade = current == 1 ? rating : potential;
        string key = KeyOf(current == 1 ? "current" : "potential", grade);
        string text = Translation.GetText(key, ("Player Name", player.Surname));
        return grade == WorldClassGrade
            ? text.Replace("{level}", Translation.GetText(player.Rating < WorldClassRating ? "league" : "world"), StringComparison.Ordinal)
            : text;
    }

    private static string KeyOf(string what, int grade)
    {
        string key =
            $"coach-report-{what}-{(grade >= WorldClassGrade && grade <= Grades.Length ? Grades[grade - WorldClassGrade] : Grades[^1])}";
        return grade == WorldClassGrade ? key : string.Create(CultureInfo.InvariantCulture, $"{key}-{Game.Rand.GetRand(WordsOfOneKind)}");
    }
}
