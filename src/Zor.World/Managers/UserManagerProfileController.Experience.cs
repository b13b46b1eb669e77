namespace Zor.World;

/// <remarks>What matches teach the user, and the levels to which that leads.</remarks>
public static partial class UserManagerProfileController
{
    public const int MaxManagerLevels = 25;

    /// <summary>The experience to gather within a level; 999 for a level that there is not.</summary>
    public static int GetXPRequired(int level) => StaticManagerLevels.TryGetValue(level, out var entry) ? entry.XPRequired : 999;

    public static void AddManagerXPAfterMatch(int amount)
    {
        Profile.ManagerXP += amount;
        Keep();
    }

    public static bool CanLevelUp() => LevelWith(Profile.ManagerXP).Level > Profile.ManagerLevel;

    /// <summary>Where the user stands with so much experience in his present level, and what he takes along.</summary>
    public static (int Level, int Xp) LevelWith(int xp)
    {
        int level = Profile.ManagerLevel;
        while (level < MaxManagerLevels && xp >= GetXPRequired(level))
            xp -= GetXPRequired(level++);
        return (level, xp);
    }

    /// <summary>Everything that the levels after one give, up to another.</summary>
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

    /// <summary>Asks the account for every level that the user's experience is worth. Level and experience are as it answers.</summary>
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
                // A level that begins a new rank brings its badge, and with it the talents of that rank.
                while (!UserManagerReputation.AtCorrectBadge())
                    UserManagerReputation.IncreaseBadgeLevel();
                // Who only looks at his new level may forget what it has brought.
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
