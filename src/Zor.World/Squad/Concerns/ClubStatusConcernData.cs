namespace Zor.World;

/// <summary>How good a club is, collected once for all its players.</summary>
public sealed class ClubStatusConcernData
{
    private const short NumTopPlayers = 5;

    public ClubStatusConcernData(short clubID)
    {
        var club = Game.clubData(clubID)!;
        WasRelegated = WasClubRelegated(clubID, GetPreviousSeasonLog(club.AssociationID));
        // Only needed for relegated clubs.
        TopPlayers = WasRelegated ? club.GetTopPlayers(NumTopPlayers) : [];
    }

    /// <summary>The best players of a relegated club; empty for others.</summary>
    public List<int> TopPlayers { get; }

    public bool WasRelegated { get; }

    public static SeasonLog? GetPreviousSeasonLog(short assocID) =>
        Season.GetSeasonLog(assocID, Season.GetPreviousSeasonID(Association.GetCurrentSeasonID(assocID)));

    public static bool WasClubRelegated(short clubID, SeasonLog? seasonLog) =>
        seasonLog?.Leagues.Exists(league => league.RelegatedClubs.Contains(clubID)) == true;
}
