namespace Zor.World;

/// <summary>What the boards expect of a league that is not being played.</summary>
[Pending("Leagues in play: clubs only know whom they would meet, and how strong they are.")]
public static class ExpectedTable
{
    public static short[] ClubsOf(int leagueId) => LeagueData.GetLeague(leagueId)?.ClubIDs.ToArray() ?? [];

    public static List<ClubRating> Of(int leagueId) => ClubsOf(leagueId)
        .Select(id => new ClubRating { ClubID = id, Rating = Game.clubData(id)!.AverageRating })
        .OrderByDescending(entry => entry.Rating)
        .ToList();
}
