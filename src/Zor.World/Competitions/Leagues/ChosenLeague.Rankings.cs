namespace Zor.World;

/// <remarks>The clubs and players of a league, ranked or picked out.</remarks>
public partial class ChosenLeague
{
    /// <summary>What a club's squad is worth.</summary>
    public readonly record struct ClubValue(short ClubID, int Value);

    /// <summary>0 for a club that is not in the league.</summary>
    public int GetPredictedLeaguePosition(short clubID) => PredictedStandings.FindIndex(entry => entry.ClubID == clubID) + 1;

    /// <summary>The clubs that may sell to another league; none when that league does not buy here.</summary>
    public List<short> AddValidTransferPartnerClubs(int minAverageRating, short leagueId, short ignoreClubId) =>
        LeagueData.IsLeagueValidTransferPartner(leagueId)
            ? ClubID
                .TakeWhile(id => id != 0)
                .Where(id => id != ignoreClubId && Game.clubData(id)!.AverageRating >= minAverageRating)
                .ToList()
            : [];
}
