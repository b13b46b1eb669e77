namespace Zor.World;

/// <summary>The list of the world's best young players.</summary>
public static class ZoZeBestU19
{
    private const int OldestAge = 19;
    private const int Places = 50;

    public static void Calculate()
    {
        var game = Game.GetInstance();
        var birthday = new DateTime(game.CurrentDate.Year - OldestAge, 1, 1);
        foreach (
            var player in game
                .g_PlayerData.Values.Where(player => player.DateOfBirth >= birthday && !player.IsRetired)
                .OrderByDescending(player => player.GetRating())
                .Take(Places)
                .ToList()
        )
            player.AddAward(AwardType.ZoZeU19, 0, Goal50.List, 0);
        MessageManager.ZoZeBestU19();
        TasklistManager.CreateTask(TaskType.NxGen, true, Constants.WORLD_NEWS_SCREEN);
    }
}
