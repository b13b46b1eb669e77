namespace Zor.World;

/// <summary>The list of the world's best players at the end of the year.</summary>
public static class Goal50
{
    /// <summary>Stored with this prize, to tell it apart from other prizes that belong to no competition.</summary>
    internal const int List = 1;

    public static void Calculate()
    {
        foreach (var player in Top50Players.GetTop50Players().Select(Game.playerData))
            player.AddAward(AwardType.Goal50, 0, List, player.DisplayRating);
        MessageManager.Goal50();
        TasklistManager.CreateTask(TaskType.Goal50, true, Constants.WORLD_NEWS_SCREEN);
    }
}
