/*
 * Tests the list of transfer tiers itself first, then how the clubs and the potentials of players
 * spread over it, and last whether each squad has a size that its tier allows. Row 0 is a dummy,
 * which the tests of shares and potentials skip.
 */
namespace Zor.World;

/// <summary>Every club finds a transfer tier, and every newcomer a tier that wants him.</summary>
public sealed class TierRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    private const int Tiers = 13;

    protected override void Test(Game game)
    {
        var tiers = game.transfersControllerInstance.TransferTierList.list;
        Expect(
            tiers.Count == Tiers && tiers[0].MinSquadValue == int.MaxValue && tiers[^1].MinSquadValue == 0,
            "TransferTierRec",
            $"has {tiers.Count} rows, or no dummy at its head, or no tier for everybody at its end"
        );
        // The id has to equal the row, because a club's base tier is used further down as an index
        // into this list. The least squad value must fall from row to row, and two equal values
        // are reported too.
        for (int i = 0; i < tiers.Count; i++)
            Expect(
                tiers[i].Id == i && (i == 0 || tiers[i].MinSquadValue < tiers[i - 1].MinSquadValue),
                $"tier {tiers[i].Id}",
                $"stands in row {i}, or is richer than the one before"
            );
        var clubs = game.g_ClubData.Values.CountBy(c => (int)c.BaseTier).ToDictionary();
        foreach (var tier in tiers.Skip(1))
        {
            double share = clubs.GetValueOrDefault(tier.Id) / (double)game.g_ClubData.Count;
            // A tier without clubs has a share of 0 and is reported. Of 200 clubs, a tier may hold
            // 8 to 30.
            Expect(share is >= 0.04 and <= 0.15, $"tier {tier.Id}", $"holds {share:P1} of the clubs and not 4 to 15 %");
        }
        // Each potential is tried by itself, so a gap between the ranges of two tiers shows up
        // with its exact number.
        for (int potential = 60; potential <= 99; potential++)
            Expect(tiers.Skip(1).Any(t => t.Potential.IsInRange(potential)), $"potential {potential}", $"is wanted by no tier");
        Expect(
            game.StaticTables.SquadCompositionTbl.GetItems().Count() == Tiers
                && game.StaticTables.SquadU21CompositionTbl.GetItems().Count() == Tiers,
            "SquadCompositionRec",
            $"and its youth have not {Tiers} rows"
        );
        foreach (var club in game.g_ClubData.Values)
        {
            var tier = tiers[club.BaseTier];
            Expect(
                tier.SquadComposition.SquadSize.IsInRange(club.squad.Count),
                Of(club),
                $"has a squad of {club.squad.Count}, which its tier {tier.Id} does not know"
            );
        }
    }
}
