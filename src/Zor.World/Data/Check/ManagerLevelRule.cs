namespace Zor.World;

/// <summary>No level of a manager is missing, and each asks for more than the one before.</summary>
public sealed class ManagerLevelRule() : TuningRule<UserManagerLevels>("UserManagerLevelsJson")
{
    protected override void Test(UserManagerLevels table)
    {
        int before = 0;
        for (int level = 0; level <= UserManagerProfileController.MaxManagerLevels; level++)
        {
            var entry = table.Levels.GetValueOrDefault(level);
            Expect(entry?.LevelID == level, $"level {level}", $"is missing or has another id");
            Expect(entry == null || entry.XPRequired > before, $"level {level}", $"asks for no more than the one before");
            before = entry?.XPRequired ?? before;
        }
    }
}
