namespace Zor.World;

/// <summary>Holds the user's last match until his manager has got the experience for it.</summary>
public static class LevelUpScreen
{
    /// <summary>The match that still has to be rewarded.</summary>
    public static Fixture? PlayedFix
    {
        get => Game.GetInstance().App.matchToReward;
        set => Game.GetInstance().App.matchToReward = value;
    }

    /// <summary>Set as soon as the manager has got the experience, so that no match counts twice.</summary>
    public static bool AwardedXP
    {
        get => PlayedFix is null;
        set => PlayedFix = value ? null : PlayedFix;
    }
}
