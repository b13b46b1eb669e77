namespace Zor.World;

/// <summary>What players are judged by when a best eleven is chosen.</summary>
public enum whichStats
{
    /// <summary>All matches of the month, not only those of the league.</summary>
    eLeagueMonth = 0,
    eLeagueSeason = 1,
    eContinentalSeason = 2,
}
