namespace Zor.World;

/// <summary>The user's account on this machine, which answers at once.</summary>
public sealed class LocalAccount : IAccount
{
    public void Save(UserManagerProfile profile) => UserManagerProfileData.SaveUserManagerProfile();

    public void ConsumeItems(UserManagerProfile profile, int boosts, int credits, Action<bool> answered)
    {
        bool hasEnough = profile.Boosts >= boosts && profile.Credits >= credits;
        if (hasEnough)
        {
            profile.Boosts -= boosts;
            profile.Credits -= credits;
            Save(profile);
        }
        answered(hasEnough);
    }

    public void LevelUpManager(UserManagerProfile profile, int xp, int newLevel, Action<bool> answered)
    {
        var reward = UserManagerProfileController.GetRewards(profile.ManagerLevel, newLevel);
        (profile.ManagerLevel, profile.ManagerXP) = (newLevel, xp);
        profile.ManagerPoints += reward.ManagerPoints;
        profile.CurObtainedManagerPoints += reward.ManagerPoints;
        profile.AttributePoints += reward.AttributePoints;
        profile.Credits += reward.Credits;
        profile.Boosts += reward.Boosts;
        Save(profile);
        answered(true);
    }
}
