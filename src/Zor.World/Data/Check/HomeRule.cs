namespace Zor.World;

/// <summary>No country has many more players than its own clubs hold: those who retire abroad are followed by boys at home.</summary>
public sealed class HomeRule() : Rule(StaticDataParser.DataFileName)
{
    private const double MostPlayersToPlace = 1.2;

    protected override void Test(Game game)
    {
        var players = game.g_PlayerData.Values.CountBy(player => (int)player.CountryDataID).ToDictionary();
        foreach (
            var country in game
                .g_ClubData.Values.Where(club => Association.GetTopDivision(club.AssociationID) != null)
                .GroupBy(club => (int)club.AssociationID)
        )
        {
            int places = country.Sum(club => club.squad.Count);
            int sons = players.GetValueOrDefault(country.Key);
            Expect(
                sons <= places * MostPlayersToPlace,
                CountryData.GetCode(country.Key),
                $"has {sons} players, and its clubs hold {places}"
            );
        }
    }
}
