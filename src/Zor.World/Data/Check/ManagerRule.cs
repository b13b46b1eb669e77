/*
 * Tests the managers in three steps: their ids, the number of those without a club, and the match
 * between each club and its manager. The user's own manager is left out of the first two. The last
 * step compares the manager's rating with what the transfer tiers around the club's base tier ask
 * for.
 */
namespace Zor.World;

/// <summary>Each club has a manager about as good as its tier expects.</summary>
public sealed class ManagerRule() : Rule(StaticDataParser.DataFileName)
{
    private const int Free = 150;

    protected override void Test(Game game)
    {
        var managers = game.g_ManagerController.g_ManagerData;
        int count = managers.Count(m => m.Key != ManagerController.UserManagerID);
        // The count leaves out the user's manager, so with 300 others the ids 1 to 300 must all
        // exist.
        for (int id = 1; id <= count; id++)
            Expect(
                managers.TryGetValue(id, out var manager) && manager.ManagerDataID != id,
                $"manager {id}",
                $"is missing, since ids have no gap, or has the same data id"
            );
        Expect(
            managers.Values.Count(m => m.Id != ManagerController.UserManagerID && m.ClubID == 0) >= Free,
            "managers",
            $"without a club are fewer than {Free}"
        );
        var tiers = game.transfersControllerInstance.TransferTierList.list;
        foreach (var club in game.g_ClubData.Values)
        {
            // The link must hold in both directions: the club names the manager and he names the
            // club.
            if (!managers.TryGetValue(club.ManagerID, out var manager) || manager.ClubID != club.ID)
            {
                Expect(false, Of(club), $"has no manager");
                continue;
            }
            // The mood of its players can move a squad into the next tier, so the neighbouring tiers count too.
            var expected = tiers
                .Where(tier => tier.Id > 0 && Math.Abs(tier.Id - club.BaseTier) <= 1)
                .Select(tier => tier.ClubManagerTier.MinManagerRating);
            // Tiers rate on a scale ten times larger: a minimum of 70 becomes 7.0 and accepts
            // managers from 5.5 to 8.5. One matching tier is enough.
            Expect(
                manager.Rating is >= 1 and <= 10 && expected.Any(rating => Math.Abs(manager.Rating - rating / 10.0) <= 1.5),
                $"manager {manager.Id} ({manager.Name})",
                $"is rated {manager.Rating} at a club that expects {string.Join(" or ", expected)}"
            );
        }
    }
}
