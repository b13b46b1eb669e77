namespace Zor.World;

/// <remarks>Shows developers where young players have become rare.</remarks>
public partial class PlayerRespawnProfile
{
    private const double LeastShare = 0.8;

    /// <summary>How many young players are missing, by band and age group. Small gaps do not count.</summary>
    public int[,] diffsummary { get; } = new int[Bands, YouthAgeCategories];

    /// <summary>Fills the table; true when any are missing.</summary>
    public bool FillSummaryForRequiredRespawns()
    {
        for (int band = 0; band < Bands; band++)
        {
            for (int category = 0; category < YouthAgeCategories; category++)
            {
                int before = origsummary[band, category],
                    now = currsummary[band, category];
                diffsummary[band, category] = before > 0 && now / (double)before <= LeastShare ? before - now : 0;
            }
        }
        return CheckSummaryForRequiredRespawns();
    }

    public bool CheckSummaryForRequiredRespawns() => diffsummary.Cast<int>().Any(missing => missing > 0);
}
