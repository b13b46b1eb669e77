/*
 * Tests the preseason tournament tiers in the game's static tables against the loaded leagues and
 * clubs. A continent counts if a league's association lies in it. Tier 1 is then read once more,
 * to compare the grounds its host countries offer with the clubs of those countries.
 */
namespace Zor.World;

/// <summary>Every club can be invited to a tournament before the season, wherever it is at home.</summary>
public sealed class HostRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    protected override void Test(Game game)
    {
        var table = game.StaticTables.preseasonTournamentTierTbl;
        foreach (int continent in game.g_LeagueData.Values.Select(l => CountryData.GetContinent(l.AssociationID)).Distinct())
            Expect(
                table.ReadForCountriesInContinent(continent).Count > 0,
                $"continent {continent}",
                $"has no host in PreSeasonTournamentTierRec"
            );
        var great = table.ReadForCountriesInTier(1);
        Expect(great.Count >= 5, "PreSeasonTournamentTierRec", $"has {great.Count} hosts of great tournaments and not 5");
        // The table gives club data ids, but g_ClubData is keyed by club id, so the lookup must
        // succeed before the country can be compared.
        foreach (var host in great)
        foreach (int club in table.GetListOfAllAvailableStadiumsInCountry(host.CountryID))
            Expect(
                game.g_ClubDataIDLookup.TryGetValue((short)club, out short id) && game.g_ClubData[id].CountryDataID == host.CountryID,
                $"host {host.CountryID}",
                $"offers the ground of club data id {club}, which is not one of its clubs"
            );
    }
}
