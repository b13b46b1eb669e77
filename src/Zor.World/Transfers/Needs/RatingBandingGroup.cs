namespace Zor.World;

/// <summary>How many players of each quality and position a squad has, or lacks.</summary>
public sealed class RatingBandingGroup
{
    public const int NumRatingBandings = 6;

    private static readonly ePlayerPosition[] Positions =
    [
        ePlayerPosition.Goalkeeper,
        ePlayerPosition.Defender,
        ePlayerPosition.Midfielder,
        ePlayerPosition.Attacker,
    ];

    /// <summary>The bands, by <see cref="eRatingBanding"/>.</summary>
    public RatingBanding[] ratingBandings { get; } = Enumerable.Range(0, NumRatingBandings).Select(_ => new RatingBanding()).ToArray();

    public int NumberPlayersRequired => ratingBandings.Sum(band => band.NumberAllPosition);

    public static eRatingBanding getPlayerRatingBandingId(int rating) =>
        rating switch
        {
            < 70 => eRatingBanding._60_69,
            < 80 => eRatingBanding._70_79,
            < 85 => eRatingBanding._80_84,
            < 90 => eRatingBanding._85_89,
            < 95 => eRatingBanding._90_94,
            _ => eRatingBanding._95_99,
        };

    /// <summary>The lowest average rating that a club needs to bid for a player.</summary>
    public static int MinAverageRating(PlayerData playerData) =>
        playerData.RatingQuick switch
        {
            > 94 => 90,
            >= 90 => 89,
            >= 80 => 78,
            _ => 0,
        };

    public RatingBanding Band(eRatingBanding band) => ratingBandings[(int)band];

    public void addPlayer(PlayerData playerData) =>
        Band(getPlayerRatingBandingId(playerData.GetRating())).addPlayer(playerData.PrimaryRole, playerData.Age);

    /// <summary>Whether the squad lacks a goalkeeper whom one of this band could replace.</summary>
    public bool NeedsKeeper(eRatingBanding band) => ratingBandings.Take((int)band + 1).Any(missing => missing.numKeepers > 0);

    /// <summary>
    /// The players that are missing compared with an earlier squad. Better players make up for missing weaker ones, but not the other way
    /// round.
    /// </summary>
    public RatingBandingGroup Differences(RatingBandingGroup originalBandingGroup)
    {
        var missing = new RatingBandingGroup();
        foreach (var position in Positions)
        {
            int lost = 0;
            for (int band = NumRatingBandings - 1; band >= 0; band--)
            {
                lost += originalBandingGroup.ratingBandings[band][position] - ratingBandings[band][position];
                if (lost < 1)
                    continue;
                missing.ratingBandings[band][position] = (byte)lost;
                lost = 0;
            }
        }
        return missing;
    }

    public void Reset()
    {
        foreach (var band in ratingBandings)
            band.Reset();
    }
}
