/*
 * Looks at each club in two ways: at the squad it has on the first day, with loans carried out,
 * and at the players it owns, with those on loan counted for the club they return to. The map of
 * owned players is built once and then serves both the tests of the clubs and the share of home
 * players in each league. The last test weighs the number of loans against all players.
 */
namespace Zor.World;

/// <summary>
/// No squad lacks players on the first day, with all loans carried out. Otherwise a wave of emergency players would come into the world.
/// </summary>
public sealed class SquadRule() : Rule(StaticDataParser.DataFileName)
{
    private const int SquadSize = SquadDraw.SquadSize,
        Keepers = 3,
        Outfield = 23,
        Boys = 8;

    protected override void Test(Game game)
    {
        var lent = game.transfersControllerInstance.LoanManager.ReturnManager.ReturnDates.ToDictionary(
            loan => loan.PlayerId,
            loan => loan.ClubBidToId
        );
        // A player with a return entry goes to the club named there, and anyone else to his
        // present club. Players without a club are left out. The lookups below need an entry for
        // each club, so each must own at least one player.
        var owned = game
            .g_PlayerData.Values.Where(p => p.HasClub)
            .GroupBy(p => lent.GetValueOrDefault(p.Id, p.ClubId))
            .ToDictionary(g => g.Key, g => g.ToList());
        var rich = new HashSet<int> { 28, 89, 51, 39, 36 };
        foreach (var club in game.g_ClubData.Values)
        {
            var squad = club.squad.playerData;
            int keepers = squad.Count(p => p.Position == (int)PlayerPosition.GK);
            Expect(
                keepers >= Keepers && squad.Count - keepers >= Outfield,
                Of(club),
                $"starts with {keepers} keepers and {squad.Count - keepers} others"
            );
            var lines = owned[club.ID].CountBy(p => (int)p.BasicPosition).ToDictionary();
            var (defenders, midfielders, forwards) = (lines.GetValueOrDefault(1), lines.GetValueOrDefault(2), lines.GetValueOrDefault(3));
            Expect(
                owned[club.ID].Count == SquadSize
                    && lines.GetValueOrDefault(0) == Keepers
                    && defenders is 9 or 10
                    && midfielders == 10
                    && forwards is 5 or 6,
                Of(club),
                $"owns {lines.GetValueOrDefault(0)} keepers, {defenders} defenders, {midfielders} midfielders and {forwards} forwards"
            );
            // A squad has its eleven, seven or eight players who are a little weaker, and boys who are much weaker, unless the club is weak
            // itself.
            var ratings = owned[club.ID].Select(p => (int)p.StartRating).OrderDescending().ToList();
            double mean = ratings.Take(11).Average();
            // The ratings run from best to worst, so the first index is the weakest substitute and
            // ^Boys the best of the last eight. With a mean of 75 the substitute needs 69 and the
            // boy may have 68. With a mean of 64 the fixed limits take over: 60 for the substitute
            // and 62 for the boy.
            Expect(
                ratings[SquadSize - Boys - 1] >= Math.Max(60, mean - 6)
                    && ratings[^1] >= 60
                    && (ratings[^Boys] <= mean - 7 || ratings[^Boys] <= 62),
                Of(club),
                $"is rated {mean:0.0} with substitutes down to {ratings[SquadSize - Boys - 1]} and boys up to {ratings[^Boys]}"
            );
            Expect(
                squad.Select(p => p.SquadNo).Distinct().Count() == squad.Count && squad.TrueForAll(p => p.SquadNo is >= 1 and <= 99),
                Of(club),
                $"has two players with one shirt number"
            );
        }
        foreach (var league in game.g_LeagueData.Values)
        {
            var players = league.ClubIDs.SelectMany(id => owned[id]).ToList();
            // Counts owned players, so one who is lent to another league still counts here. The
            // cast keeps the division from being cut to a whole number.
            double home = players.Count(p => p.CountryDataID == league.AssociationID) / (double)players.Count;
            var (least, most) = rich.Contains(league.Id) ? (0.35, 0.6) : (0.55, 0.95);
            Expect(home >= least && home <= most, Of(league), $"has {home:P0} home players and not {least:P0} to {most:P0}");
        }
        double loans = lent.Count / (double)game.g_PlayerData.Count;
        Expect(loans is >= 0.02 and <= 0.04, "players", $"on loan are {loans:P1} and not 2 to 4 %");
    }
}
