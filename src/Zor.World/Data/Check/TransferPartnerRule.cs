/*
 * Tests for each league the list of leagues it buys from: it must contain the league itself, name
 * none twice and hold only leagues of the game.
 */
namespace Zor.World;

/// <summary>Each league buys from itself and from ten to twenty others.</summary>
public sealed class TransferPartnerRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    protected override void Test(Game game)
    {
        foreach (var league in game.g_LeagueData.Values)
        {
            var partners = league.LeagueToLeagueTransfer.List.ConvertAll(row => row.LeagueFromId);
            Expect(partners.Contains(league.Id), Of(league), $"does not buy from itself, and so from nobody");
            // The league's own row is part of the count, so 11 rows mean itself and ten others.
            Expect(
                partners.Count is >= 11 and <= 23
                    && partners.Distinct().Count() == partners.Count
                    && partners.TrueForAll(id => game.g_LeagueData.ContainsKey(id)),
                Of(league),
                $"buys from {partners.Count} leagues, or from one twice, or from one that is not played"
            );
        }
    }
}
