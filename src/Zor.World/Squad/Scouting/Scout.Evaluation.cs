namespace Zor.World;

/// <remarks>Compares players with the user's squad. All ratings here are on the scale that users see.</remarks>
public sealed partial class Scout
{
    public const byte ReportWorldClass = 1;
    public const byte ReportExcellent = 2;
    public const byte ReportDecent = 5;

    public const short ForStartingLineup = 0;
    public const short ForSquad = 1;
    public const short ForYouthTeam = 2;
    public const short NotGoodEnough = -1;
    public const short TooGoodForClub = -2;

    private const int Team = 11;
    private const int SquadPlaces = 24;
    private const int OldestForYouthTeam = 23;
    private const int OldestWithPromise = 26;
    private const int WorldClass = 93;
    private const int Steps = 4;

    private int startingMaxRating,
        startingMinRating,
        squadMaxRating,
        squadMinRating,
        youthMaxRating;

    /// <summary>
    /// Works out the ratings of the user's first eleven, of the rest of his squad and of his best player, for comparison.
    /// </summary>
    public void CalculateClubRatingBoundaries()
    {
        // The squad is sorted by rating, the best last.
        var squad = Game.CurrentUserClubData!.squad;
        int count = squad.Count,
            eleven = Math.Max(count - Team, 0);
        (startingMinRating, startingMaxRating) = Shown(eleven, count);
        startingMaxRating = Math.Max(startingMaxRating + 3, startingMinRating + 5);
        (squadMinRating, squadMaxRating) = Shown(Math.Max(count - SquadPlaces, 0), eleven);
        // There must be no gap between the two ranges.
        if (eleven > 0)
            squadMaxRating = Math.Max(squadMaxRating, startingMinRating - 1);
        youthMaxRating = Shown(Math.Max(count - 1, 0), count).Highest + 4;

        (int Lowest, int Highest) Shown(int from, int to)
        {
            var ratings = squad.GetPlayersMaxMinRating(from, to);
            return (
                (int)DisplayScale.Of(ratings.Min, Constants.DescGeneralMid),
                (int)DisplayScale.Of(ratings.Max, Constants.DescGeneralMid)
            );
        }
    }

    /// <summary>His opinion of a player, compared with the user's present squad.</summary>
    public ScoutSearchPlayer ProcessCoachAssignment(PlayerData player)
    {
        CalculateClubRatingBoundaries();
        return AnalysePlayer(player);
    }

    public ScoutSearchPlayer AnalysePlayer(PlayerData player)
    {
        var potential = playerRatingEstimation.GetPotentialRangePrediction(player);
        var rating = playerRatingEstimation.GetCurrentRatingRangePrediction(player);
        int ratingEstimate = (rating.LowerRange + rating.UpperRange) / 2,
            potentialEstimate = (potential.LowerRange + potential.UpperRange) / 2;
        var (now, grades) = GetDetailedPlayerRecommendation(ratingEstimate, ratingEstimate, player.Age);
        var (later, promise) = GetDetailedPlayerRecommendation(ratingEstimate, potentialEstimate, player.Age);
        int recommendation = Math.Max(now, later);
        return new ScoutSearchPlayer
        {
            playerid = player.Id,
            rating = player.Rating,
            lowerRating = rating.LowerRange,
            higherRating = rating.UpperRange,
            lowerPotential = potential.LowerRange,
            higherPotential = potential.UpperRange,
            recommendation = recommendation,
            recommendationAttributes = recommendation >= 0,
            // If potential does not change the recommendation, the grades that include it are used.
            prediction = now > later ? grades : promise,
        };
    }

    /// <summary>Where a player would fit into the user's squad.</summary>
    public int GetPlayerRecommendation(int ratingEstimate, int potentialEstimate, int age)
    {
        if (ratingEstimate >= startingMinRating && ratingEstimate <= startingMaxRating)
            return ForStartingLineup;
        if (ratingEstimate >= squadMinRating && ratingEstimate <= squadMaxRating)
            return ForSquad;
        if (potentialEstimate >= squadMinRating && potentialEstimate <= youthMaxRating && age <= OldestForYouthTeam)
            return ForYouthTeam;
        return ratingEstimate > startingMaxRating || potentialEstimate > youthMaxRating ? TooGoodForClub : NotGoodEnough;
    }

    /// <summary>
    /// The same with grades for rating and potential, packed by <see cref="Scouting.EncodeRatingAndPotentialDescriptions"/>.
    /// </summary>
    public (int Recommendation, int Grades) GetDetailedPlayerRecommendation(int ratingEstimate, int potentialEstimate, int age)
    {
        int place = GetPlayerRecommendation(ratingEstimate, potentialEstimate, age);
        if (place == NotGoodEnough)
            return (place, 0);
        int potential = 0;
        if (place == ForYouthTeam || age <= OldestWithPromise)
            potential =
                potentialEstimate < startingMinRating
                    ? ReportDecent
                    : GetPlayerRatingRelativeStrength(potentialEstimate, startingMinRating, startingMaxRating);
        int rating = place switch
        {
            ForStartingLineup => GetPlayerRatingRelativeStrength(ratingEstimate, startingMinRating, startingMaxRating),
            ForSquad => GetPlayerRatingRelativeStrength(ratingEstimate, squadMinRating, squadMaxRating),
            _ => 0,
        };
        // The potential of a first-team player is only mentioned if it is better than his rating.
        if (place == ForStartingLineup && potential >= rating)
            potential = 0;
        return (place, Scouting.EncodeRatingAndPotentialDescriptions(rating, potential));
    }

    /// <summary>The grade of a rating within a range; -1 below it.</summary>
    public static int GetPlayerRatingRelativeStrength(int estimate, int min, int max)
    {
        if (estimate < min)
            return -1;
        if (estimate > WorldClass)
            return ReportWorldClass;
        double step = (max - min) / (double)Steps;
        int grade = ReportExcellent;
        while (grade < ReportDecent && estimate < Math.Round(max - (grade - 1) * step))
            grade++;
        return grade;
    }
}
