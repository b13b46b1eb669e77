namespace Zor.World;

/// <summary>Keeps what belongs to the user and to none of his careers, and takes and gives what has a price. It may answer later, and may refuse.</summary>
public interface IAccount
{
    void Save(UserManagerProfile profile);

    /// <param name="answered">Told whether they were taken.</param>
    void ConsumeItems(UserManagerProfile profile, int boosts, int credits, Action<bool> answered);

    /// <summary>Raises the manager's level and gives him its rewards.</summary>
    /// <param name="xp">The experience that he takes into the level.</param>
    void LevelUpManager(UserManagerProfile profile, int xp, int newLevel, Action<bool> answered);
}
