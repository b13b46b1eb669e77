namespace Zor.World;

/// <remarks>The clubs and players of a league, ranked or picked out.</remarks>
public partial class ChosenLeague
{
    private const int GrownUp = 24;

    /// <summary>What a club's squad is worth.</summary>
    public readonly record struct ClubValue(short ClubID, int Value);

    /// <summary>0 for a club that is not in the league.</summary>
    public int GetPredictedLeaguePosition(short clubID) => PredictedStandings.FindIndex(entry => entry.ClubID == clubID) + 1;

    /// <summary>The clubs of the league's division by what their squads are worth, the richest first.</summary>
    public static List<short> GetClubsByValue(int leagueID)
    {
        var league = Game.GetInstance().g_LeagueData[leagueID];
        var clubs = Association
            .GetClubList(league.AssociationID)
            .Select(id => Game.clubData(id)!)
            .Where(club => club.Division + 1 == league.Division)
            .Select(club => new ClubValue(club.ID, (int)Math.Min(club.squad.playerData.Sum(player => (long)player.Value), int.MaxValue)))
            .ToList();
        clubs.StableSort(CustomSort.ClubSortByValue);
        return clubs.ConvertAll(club => club.ClubID);
    }

    /// <summary>0 for an unknown league.</summary>
    public static short GetAverageClubReputation(int leagueId) =>
        LeagueData.GetLeague(leagueId) is { ClubIDs.Count: > 0 } league
            ? (short)Math.Round(league.Clubs.Average(club => (double)club.Reputation))
            : (short)0;

    /// <summary>By their age when the season began.</summary>
    public List<PlayerData> BuildU23PlayersList()
    {
        var start = Association.GetSeasonStartDate(AssocID, Game.GetInstance().g_season.SeasonID);
        return PlayersByTable().Where(player => player.AgeAtDate(start) < GrownUp).ToList();
    }

    public List<PlayerData> BuildAllGkList() => PlayersByTable().Where(player => player.IsGoalKeeper).ToList();

    /// <summary>The clubs that may sell to another league; none when it does not buy here.</summary>
    public List<short> AddValidTransferPartnerClubs(int minAverageRating, short leagueId, short ignoreClubId) =>
        LeagueData.IsLeagueValidTransferPartner(leagueId)
            ? ClubID
                .TakeWhile(id => id != 0)
                .Where(id => id != ignoreClubId && Game.clubData(id)!.AverageRating >= minAverageRating)
                .ToList()
            : [];

    private IEnumerable<PlayerData> PlayersByTable() => ClubIX.Take(NumClubs).SelectMany(club => Club.GetPlayers(ClubID[club]).playerData);
}
