namespace Zor.World;

/// <summary>Sorts ratings into bands.</summary>
public static class RatingBand
{
    public static eRatingBand Calculate(byte rating) =>
        rating switch
        {
            < 70 => eRatingBand._60_69,
            < 80 => eRatingBand._70_79,
            < 85 => eRatingBand._80_84,
            < 90 => eRatingBand._85_89,
            < 95 => eRatingBand._90_94,
            _ => eRatingBand._95_99,
        };

    public static string RatingBandToString(eRatingBand band) =>
        band switch
        {
            eRatingBand._60_69 => "[60-69]",
            eRatingBand._70_79 => "[70-79]",
            eRatingBand._80_84 => "[80-84]",
            eRatingBand._85_89 => "[85-89]",
            eRatingBand._90_94 => "[90-94]",
            eRatingBand._95_99 => "[95-99]",
            _ => "Unknown",
        };
}
