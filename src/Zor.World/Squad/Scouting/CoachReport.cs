namespace Zor.World;

/// <summary>What the coaches think of a player, in words.</summary>
public static class CoachReport
{
    private const int WordsOfOneKind = 2;
    private const int WorldClassRating = 93;
    private const int WorldClassGrade = 1;
    private const int MuchToCome = 3;
    private const int CloseToAverage = 2;
    private const int FarBehind = 5;
    private const int Grown = 19;

    /// <summary>How many men of a squad are excellent, very good, good or decent, each with those before them.</summary>
    private static readonly int[] LastPlaces = [3, 7, 12, 18];

    /// <summary>What is written of a grade, from the best down; each but the first in two ways.</summary>
    private static readonly string[] Grades = ["world-class", "excellent", "very-good", "good", "decent", "not-good-enough"];

    public static string GetCurrentAbilityString(PlayerData player) => SetPlayerScoutResultString(1, player);

    /// <summary>Nothing of a man of the squad who will be somewhere else, or ends his career.</summary>
    public static string GetPotentialAbilityString(PlayerData player)
    {
        if (!player.IsAtUserClub)
            return SetPlayerScoutResultString(0, player);
        if (player.IsOnLoan || player.PendingTransferExists || player.IsRetiring)
            return "";
        // Half of a squad are at their best, and not all of them are told so in the same words.
        if (player.RatingState == PlayerRatingState.PEAK && player.Id % 2 == 0)
            return About("coach-report-potential-at-peak", player);
        if (player.RatingState != PlayerRatingState.INCREASING)
            return About("coach-report-potential-not-good-enough-0", player);
        if (!HasMuchToCome(player))
            return About(WordsFor(player, isCurrent: false, Grades.Length), player);
        if (GradeOfPromise(player) < Grades.Length)
            return SetPlayerScoutResultString(0, player);
        // Of a boy nobody says it yet.
        return player.Age < Grown ? "" : About("coach-report-potential-never", player);
    }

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
        if (player.IsAtUserClub && grade != WorldClassGrade)
            grade = current == 1 ? GradeInSquad(player, player.RatingQuick) : GradeOfPromise(player);
        return About(WordsFor(player, current == 1, grade, isOfLeague: player.Rating < WorldClassRating), player);
    }

    private static string About(TextKey words, PlayerData player) => Translation.GetText(words, ("Player Name", player.Surname));

    /// <summary>A man of the squad is measured by it: the best three are excellent, and whoever comes after eighteen others and is clearly below the average is not good enough.</summary>
    private static int GradeInSquad(PlayerData player, int rating)
    {
        var squad = player.ClubData!.squad;
        int better = squad.playerData.Count(mate => mate.Id != player.Id && mate.RatingQuick > rating);
        int band = Array.FindIndex(LastPlaces, last => better < last);
        return band >= 0 ? WorldClassGrade + 1 + band
            : rating + CloseToAverage >= UsualRating(squad) ? Grades.Length - 1
            : Grades.Length;
    }

    /// <summary>Half of a squad are no better. Its boys do not make everybody else look good, as in an average.</summary>
    public static int UsualRating(PlayerSquad squad) =>
        squad.playerData.Select(mate => mate.RatingQuick).Order().ElementAt(squad.Count / 2);

    /// <summary>Where he would stand at his best. To be ahead of the other boys is not enough.</summary>
    private static int GradeOfPromise(PlayerData player) =>
        player.SupposedPotential + FarBehind < UsualRating(player.ClubData!.squad)
            ? Grades.Length
            : GradeInSquad(player, player.SupposedPotential);

    /// <summary>Whether a player is still to become clearly better than he is.</summary>
    public static bool HasMuchToCome(PlayerData player) =>
        player.RatingState == PlayerRatingState.INCREASING && player.SupposedPotential - player.RatingQuick >= MuchToCome;

    /// <summary>Either way of saying it, as long as that is so.</summary>
    private static TextKey WordsFor(PlayerData player, bool isCurrent, int grade, bool isOfLeague = false)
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
