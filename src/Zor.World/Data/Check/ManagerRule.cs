namespace Zor.World;

/// <summary>Each club has a manager about as good as its tier expects.</summary>
public sealed class ManagerRule() : Rule(StaticDataParser.DataFileName)
{
    private const int Free = 150;

    protected override void Test(Game game)
    {
        var managers = game.g_ManagerController.g_ManagerData;
        int count = managers.Count(m => m.Key != ManagerController.UserManagerID);
        for (int id = 1; id <= count; id++)
            Expect(managers.ContainsKey(id), $"manager {id}", $"is missing: ids have no gap");
        Expect(managers.Values.Count(m => m.Id != ManagerController.UserManagerID && m.ClubID == 0) >= Free, "managers", $"without a club are fewer than {Free}");
        foreach (var club in game.g_ClubData.Values)
        {
            if (!managers.TryGetValue(club.ManagerID, out var manager) || manager.ClubID != club.ID)
            {
                Expect(false, Of(club), $"has no manager");
                continue;
            }
            int expected = game.transfersControllerInstance.TransferTierList.Tier(club.BaseTier).ClubManagerTier.MinManagerRating;
            Expect(manager.Rating is >= 1 and <= 10 && Math.Abs(manager.Rating - expected / 10.0) <= 1.5, $"manager {manager.Id} ({manager.Name})", $"is rated {manager.Rating} at a club that expects {expected}");
        }
    }
}
