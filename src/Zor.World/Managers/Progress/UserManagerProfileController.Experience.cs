namespace Zor.World;

/// <remarks>The experience that the user gains in matches, and his levels.</remarks>
public static partial class UserManagerProfileController
{
    public const int MaxManagerLevels = 25;

    /// <summary>The experience needed to complete a level; 999 for a level that does not exist.</summary>
    public static int GetXPRequired(int level) => StaticManagerLevels.TryGetValue(level, out var entry) ? entry.XPRequired : 999;

    public static void AddManagerXPAfterMatch(int amount)
    {
        Profile.ManagerXP += amount;
        Keep();
    }

    public static bool CanLevelUp() => LevelWith(Profile.ManagerXP).Level > Profile.ManagerLevel;

    /// <summary>The level that the user reaches with an amount of experience in his present level, and the experience left over.</summary>
    public static (int Level, int Xp) LevelWith(int xp)
    {
        int level = Profile.ManagerLevel;
        while (level < MaxManagerLevels && xp >= GetXPRequired(level))
            xp -= GetXPRequired(level++);
        return (level, xp);
    }

    /// <summary>The sum of the rewards of all levels after the first one given, up to the second.</summary>
    public static UserManagerLevelReward GetRewards(int levelBefore, int levelAfter)
    {
        var rewards = StaticManagerLevels
            .Values.Where(level => level.LevelID > levelBefore && level.LevelID <= levelAfter)
            .Select(level => level.LevelReward)
            .ToList();
        return new UserManagerLevelReward
        {
            ManagerPoints = rewards.Sum(reward => reward.ManagerPoints),
            Cash = rewards.Sum(reward => reward.Cash),
            Credits = rewards.Sum(reward => reward.Credits),
            Boosts = rewards.Sum(reward => reward.Boosts),
            AttributePoints = rewards.Sum(reward => reward.AttributePoints),
        };
    }

    /// <summary>
    /// Asks the account to grant all levels that the user's experience has earned. He keeps his level if the account refuses.
    /// </summary>
    public static void ManagerLevelUp()
    {
        int before = Profile.ManagerXP;
        var (level, xp) = LevelWith(before);
        if (level == Profile.ManagerLevel)
            return;
        TasklistManager.CreateTask(TaskType.ManagerLevelUp, true, Constants.MANAGER_SCREEN);
        CustomerDataController.LevelUpManager(
            xp,
            level,
            isGranted =>
            {
                if (!isGranted)
                {
                    Profile.ManagerXP = before;
                    return;
                }
                // The first level of a rank brings its badge, and the badge brings traits.
                while (!UserManagerReputation.AtCorrectBadge())
                    UserManagerReputation.IncreaseBadgeLevel();
                // A second task reminds the user to spend his points, because he may only look at his new level.
                if (!TasklistManager.ContainsType(TaskType.ManagerPointsAvailable))
                    TasklistManager.CreateTask(TaskType.ManagerPointsAvailable, false, Constants.MANAGER_SCREEN);
                AnalyticsController.LogEvent(
                    "managerLevelUp",
                    ("managerLevel", level),
                    EventParam.ClubName,
                    EventParam.LeagueName,
                    EventParam.StartingLeague,
                    EventParam.SaveID
                );
            }
        );
    }
}
