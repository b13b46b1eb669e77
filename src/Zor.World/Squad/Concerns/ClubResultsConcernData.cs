namespace Zor.World;

/// <summary>How a club does in its league, gathered once for all its players.</summary>
public sealed class ClubResultsConcernData
{
    /// <summary>Collects the results. A club whose league is not simulated has none, and its players have no concerns about them.</summary>
    public ClubResultsConcernData(short clubID)
    {
        if (Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(clubID)) is not { } league || league.GetClubIDIndex(clubID) < 0)
            return;
        PredictedLeaguePos = league.GetPredictedLeaguePosition(clubID);
        ActualLeaguePosition = league.GetLeaguePositionOfClub(clubID);
        NumGamesPlayed = league.GetNumGamesPlayed(clubID);
        LatestPoints = ChosenLeague.GetPointsFromLast6Games(Helpers.GetLastSixFormData(clubID, league));
        RecentPointsPerGame = (float)league.GetPointsFromLast6Games(clubID) / NumGamesPlayed;
    }

    public int PredictedLeaguePos { get; init; }

    public int ActualLeaguePosition { get; init; }

    public int NumGamesPlayed { get; init; }

    public float RecentPointsPerGame { get; init; }

    /// <summary>The points from the last six matches.</summary>
    public int LatestPoints { get; init; }

    /// <summary>Above 0 when the club does better than predicted.</summary>
    public int LeaguePositionDiff => PredictedLeaguePos - ActualLeaguePosition;
}
