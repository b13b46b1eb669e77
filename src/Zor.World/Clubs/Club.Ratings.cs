namespace Zor.World;

public partial class Club
{
    private const int BestEleven = 11;

    /// <summary>How many players make the strength of a squad.</summary>
    public const int BestFifteen = 15;
    private const byte RatingOfEmptySquad = 60;
    private const byte UnknownRating = 30;

    private SquadFigure<(byte Rounded, float Precise)>? strength;
    private SquadFigure<byte>? topFifteen;

    /// <summary>
    /// The average of the eleven best players, halves rounded to the even number. The user's players count as they are today, all others as
    /// they were last rated.
    /// </summary>
    public byte AverageRating => Strength.Rounded;

    /// <summary>The average of the eleven best players; none of them counts as weaker than the lowest rating that exists.</summary>
    public float AverageRatingPrecise => Strength.Precise;

    /// <summary>The rating of the shipped data.</summary>
    public byte AverageRatingOrig => OrigAverageRating == 0 ? UnknownRating : OrigAverageRating;

    /// <summary>The average potential of the eleven best talents up to 22 years.</summary>
    public byte AveragePotential =>
        (byte)AverageOfBest(
            squad
                .playerData.Where(player => player.Age <= PlayerData.YouthPlayerMaxAge)
                .Select(player => player.SupposedPotential)
                .ToArray(),
            0
        );

    private (byte Rounded, float Precise) Strength => (strength ??= new(squad, RateBestEleven, isTimeless: true)).Value;

    /// <summary>The average shown rating of the best players, fifteen at most.</summary>
    public byte GetTopFifteenTeamDisplayRating(int chosenPlayers) =>
        chosenPlayers < BestFifteen ? RateBest(chosenPlayers) : (topFifteen ??= new(squad, () => RateBest(BestFifteen))).Value;

    /// <summary>The shown rating of the fifteenth best player.</summary>
    public int FifteenthRating => squad.ByDisplayRating.Take(BestFifteen).LastOrDefault().Rating;

    /// <summary>The average shown rating of the players who were last rated best.</summary>
    public byte GetTopFifteenTeamRating(int chosenPlayers) =>
        MeanOf(squad.playerData.OrderByDescending(player => player.RatingQuick).Take(chosenPlayers).Select(player => player.DisplayRating));

    public bool AreSimilarRatedTeams(short clubid2) => Math.Abs(AverageRating - Game.clubData(clubid2)!.AverageRating) <= 1;

    private byte RateBest(int players) => MeanOf(squad.ByDisplayRating.Take(players).Select(entry => entry.Rating));

    private (byte, float) RateBestEleven()
    {
        Span<byte> ratings = stackalloc byte[squad.Count],
            quick = stackalloc byte[squad.Count];
        for (int i = 0; i < ratings.Length; i++)
        {
            var player = Game.playerData(squad[i]);
            ratings[i] = IsUserManaged ? player.GetRating() : player.CacheRating;
            quick[i] = player.RatingQuick;
        }
        return ((byte)MathF.Round(AverageOfBest(ratings, RatingOfEmptySquad)), AverageOfBest(quick, 0));
    }

    /// <summary>
    /// Counts the players of each rating instead of sorting them, since the market asks for the strength of clubs all the time.
    /// </summary>
    private static float AverageOfBest(ReadOnlySpan<byte> ratings, float otherwise)
    {
        Span<int> players = stackalloc int[byte.MaxValue + 1];
        foreach (byte rating in ratings)
            players[rating]++;
        int chosen = Math.Min(ratings.Length, BestEleven),
            sum = 0;
        for (int rating = byte.MaxValue, left = chosen; left > 0; rating--)
        {
            int equals = Math.Min(players[rating], left);
            sum += equals * rating;
            left -= equals;
        }
        return chosen == 0 ? otherwise : (float)sum / chosen;
    }

    private static byte MeanOf(IEnumerable<int> ratings)
    {
        float sum = 0;
        int count = 0;
        foreach (int rating in ratings)
        {
            sum += rating;
            count++;
        }
        return count == 0 ? (byte)0 : (byte)(sum / count);
    }
}
