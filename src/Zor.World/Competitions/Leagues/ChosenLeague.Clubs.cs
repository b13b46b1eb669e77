/*
 * Gives the running season its fixed data and ranks its clubs. Association, division and number of
 * clubs are looked up in LeagueData by LeagueDataID on each access, so they follow changes there.
 */
namespace Zor.World;

public partial class ChosenLeague
{
    private const short UsualNumTeams = 20;

    public LeagueData LeagueData => LeagueData.GetLeagueData(LeagueDataID);

    public short AssocID => LeagueData.AssociationID;

    public byte Division => LeagueData.Division;

    public byte NumClubs => LeagueData.NumTeams;

    /// <summary>
    /// An unknown league counts as one of 20 clubs, whereas GetClubsByProfits has no such fallback.
    /// </summary>
    public static short GetNumTeams(int leagueId) => LeagueData.GetLeague(leagueId)?.NumTeams ?? UsualNumTeams;

    /// <summary>The clubs of a played league by what a season earns them, the richest first.</summary>
    public static LeagueFinances GetClubsByProfits(int leagueID)
    {
        var finances = new LeagueFinances();
        float great = Economy.RatingOfGreatClubs;
        foreach (
            var (id, profit) in Game.GetInstance()
                .g_LeagueData[leagueID]
                .Clubs.Select(club => (club.ID, Profit: club.SeasonProfits(false, great)))
                .OrderByDescending(entry => entry.Profit)
        )
            finances.keyValues[id] = profit;
        return finances;
    }

    /// <summary>
    /// Entries of 0 in ClubID are empty places and have no club to rate. Clubs with equal ratings
    /// keep their order from ClubID.
    /// </summary>
    public void GeneratePredictedLeagueStandings() =>
        PredictedStandings = ClubID
            .Where(id => id != 0)
            .Select(id => new ClubRating { ClubID = id, Rating = Game.clubData(id)!.AverageRating })
            .OrderByDescending(entry => entry.Rating)
            .ToList();

    public List<PlayerData> BuildAllPlayersList() => ClubID.Take(NumClubs).SelectMany(id => Club.GetPlayers(id).playerData).ToList();
}
