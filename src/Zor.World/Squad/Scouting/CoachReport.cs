namespace Zor.World;

/// <summary>The coaches' opinion of a player, as text.</summary>
public static class CoachReport
{
    private const int WordsOfOneKind = 2;
    private const int WorldClassRating = 93;
    private const int WorldClassGrade = 1;

    /// <summary>The names of the grades in text keys, from the best down. All but the first have two versions of text.</summary>
    private static readonly string[] Grades = ["world-class", "excellent", "very-good", "good", "decent", "not-good-enough"];

    public static string GetCurrentAbilityString(PlayerData player) => SetPlayerScoutResultString(1, player);

    public static string GetPotentialAbilityString(PlayerData player) => SetPlayerScoutResultString(0, player);

    /// <param name="current">1 for what he can do now, 0 for what he can become.</param>
    /// <param name="player">The player.</param>
    private static string SetPlayerScoutResultString(int current, PlayerData player)
    {
        TextKey words = "";
        // A seed of the player's own, so that the coach has not changed his mind whenever the page is opened again.
        Game.Rand.DrawFrom(
            unchecked(Game.GetInstance().Seed + player.Id) & int.MaxValue,
            () =>
            {
                var (rating, potential) = Scouting.DecodeRatingAndPotentialDescriptions(
                    new Scout { id = 0 }
                        .ProcessCoachAssignment(player)
                        .prediction
                );
                words = WordsFor(player, current == 1, current == 1 ? rating : potential, isOfLeague: player.Rating < WorldClassRating);
            }
        );
        return Translation.GetText(words, ("Player Name", player.Surname));
    }

    /// <summary>
    /// One of the two texts for a grade, chosen by chance. If what it says is not true at the moment, the other one is taken.
    /// </summary>
    private static TextKey WordsFor(PlayerData player, bool isCurrent, int grade, bool isOfLeague)
    {
        int way = grade == WorldClassGrade ? 0 : Game.Rand.GetRand(WordsOfOneKind);
        var words = KeyOf(isCurrent, grade, isOfLeague, way);
        return Claims.Holds(words, new Moment { Player = player }) ? words : KeyOf(isCurrent, grade, isOfLeague, WordsOfOneKind - 1 - way);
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
    private static TextKey KeyOf(bool isCurrent, int grade, bool isOfLeague, int way)
    {
        string words = grade == WorldClassGrade && isOfLeague ? "league-class"
            : grade >= WorldClassGrade && grade <= Grades.Length ? Grades[grade - WorldClassGrade]
            : Grades[^1],
            kind = grade == WorldClassGrade ? "" : "-" + way.ToString(CultureInfo.InvariantCulture);
        return isCurrent ? $"coach-report-current-{words}{kind}" : $"coach-report-potential-{words}{kind}";
    }
}
