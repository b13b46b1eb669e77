namespace Zor.World;

/// <summary>What the coaches think of a player, in words.</summary>
public static class CoachReport
{
    private const int WordsOfOneKind = 2;
    private const int WorldClassRating = 93;
    private const int WorldClassGrade = 1;

    /// <summary>What is written of a grade, from the best down; each but the first in two ways.</summary>
    private static readonly string[] Grades = ["world-class", "excellent", "very-good", "good", "decent", "not-good-enough"];

    public static string GetCurrentAbilityString(PlayerData player) => SetPlayerScoutResultString(1, player);

    public static string GetPotentialAbilityString(PlayerData player) => SetPlayerScoutResultString(0, player);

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
        return Translation.GetText(
            KeyOf(current == 1, grade, isOfLeague: player.Rating < WorldClassRating),
            ("Player Name", player.Surname)
        );
    }

    [TextFamily(
        "coach-report-current-",
        "world-class",
        "league-class",
        "excellent-0..1",
        "very-good-0..1",
        "good-0..1",
        "decent-0..1",
        "not-good-enough-0..1"
    )]
    [TextFamily(
        "coach-report-potential-",
        "world-class",
        "league-class",
        "excellent-0..1",
        "very-good-0..1",
        "good-0..1",
        "decent-0..1",
        "not-good-enough-0..1"
    )]
    private static TextKey KeyOf(bool isCurrent, int grade, bool isOfLeague)
    {
        string words = grade == WorldClassGrade && isOfLeague ? "league-class"
            : grade >= WorldClassGrade && grade <= Grades.Length ? Grades[grade - WorldClassGrade]
            : Grades[^1],
            kind = grade == WorldClassGrade ? "" : "-" + Game.Rand.GetRand(WordsOfOneKind).ToString(CultureInfo.InvariantCulture);
        return isCurrent ? $"coach-report-current-{words}{kind}" : $"coach-report-potential-{words}{kind}";
    }
}
