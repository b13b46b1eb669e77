namespace Zor.World;

/// <summary>The coaches' opinion of a player, as text.</summary>
public static class CoachReport
{
    private const int WordsOfOneKind = 2;
    private const int WorldClassRating = 93;
    private const int WorldClassGrade = 1;
    private const int MuchToCome = 3;
    private const int CloseToAverage = 2;
    private const int FarBehind = 5;
    private const int Grown = 19;

    /// <summary>
    /// How many players of a squad can at most be excellent or better, very good or better, good or better, decent or better.
    /// </summary>
    private static readonly int[] LastPlaces = [3, 7, 12, 18];

    /// <summary>The names of the grades in text keys, from the best down. All but the first have two versions of text.</summary>
    private static readonly string[] Grades = ["world-class", "excellent", "very-good", "good", "decent", "not-good-enough"];

    public static string GetCurrentAbilityString(PlayerData player) => SetPlayerScoutResultString(1, player);

    /// <summary>
    /// What the coaches say about his potential. They say nothing about players of the squad who are away, leaving or about to retire.
    /// </summary>
    public static string GetPotentialAbilityString(PlayerData player)
    {
        if (!player.IsAtUserClub)
            return SetPlayerScoutResultString(0, player);
        if (player.IsOnLoan || player.PendingTransferExists || player.IsRetiring)
            return "";
        // Half of a squad are at their peak, so there are two texts for them.
        if (player.RatingState == PlayerRatingState.PEAK && player.Id % 2 == 0)
            return About("coach-report-potential-at-peak", player);
        if (player.RatingState != PlayerRatingState.INCREASING)
            return About("coach-report-potential-not-good-enough-0", player);
        if (!HasMuchToCome(player))
            return About(WordsFor(player, isCurrent: false, Grades.Length), player);
        if (GradeOfPromise(player) < Grades.Length)
            return SetPlayerScoutResultString(0, player);
        return IsTooYoungToJudge(player) ? "" : About("coach-report-potential-never", player);
    }

    /// <summary>Whether a player of the squad promises too little, but is so young that the coaches do not say it yet.</summary>
    public static bool IsTooYoungToJudge(PlayerData player) => player.Age < Grown && GradeOfPromise(player) == Grades.Length;

    /// <param name="current">1 for what he can do now, 0 for what he can become.</param>
    /// <param name="player">The player.</param>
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

    /// <summary>
    /// Grades a player by comparing him with his squad: the best three are excellent. A player behind eighteen others who is clearly below
    /// the usual rating is not good enough.
    /// </summary>
    private static int GradeInSquad(PlayerData player, int rating)
    {
        var squad = player.ClubData!.squad;
        int better = squad.playerData.Count(mate => mate.Id != player.Id && mate.RatingQuick > rating);
        int band = Array.FindIndex(LastPlaces, last => better < last);
        return band >= 0 ? WorldClassGrade + 1 + band
            : rating + CloseToAverage >= UsualRating(squad) ? Grades.Length - 1
            : Grades.Length;
    }

    /// <summary>The rating in the middle of a squad. Unlike the average it is not lowered by weak young players.</summary>
    public static int UsualRating(PlayerSquad squad) =>
        squad.playerData.Select(mate => mate.RatingQuick).Order().ElementAt(squad.Count / 2);

    /// <summary>
    /// The grade that a player of the squad would have at his peak. If that is far below the usual rating, he is not good enough, however
    /// good he is for his age.
    /// </summary>
    private static int GradeOfPromise(PlayerData player)
    {
        int promise = PromiseOf(player);
        return promise + FarBehind < UsualRating(player.ClubData!.squad) ? Grades.Length : GradeInSquad(player, promise);
    }

    /// <summary>Whether a player of the squad can still become clearly better.</summary>
    public static bool HasMuchToCome(PlayerData player) =>
        player.RatingState == PlayerRatingState.INCREASING && PromiseOf(player) - player.RatingQuick >= MuchToCome;

    /// <summary>
    /// The rating that a player of the squad should reach: the middle of the range on his page, so that nobody contradicts those figures.
    /// </summary>
    private static int PromiseOf(PlayerData player)
    {
        var (lower, higher) = Scouting.ReachOf(player);
        return (int)Math.Round(DisplayScale.RatingBehind((lower + higher) / 2.0, player.GetDescription()));
    }

    /// <summary>
    /// One of the two texts for a grade, chosen by chance. If what it says is not true at the moment, the other one is taken.
    /// </summary>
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
