namespace Zor.World;

/// <summary>What a match has taught the user's manager.</summary>
[Pending("The manager's experience: none is given, and it counts as awarded once its dialog is asked for.")]
public static class LevelUpScreen
{
    /// <summary>The match that still has to be rewarded.</summary>
    public static Fixture? PlayedFix
    {
        get => Game.GetInstance().App.matchToReward;
        set => Game.GetInstance().App.matchToReward = value;
    }

    public static bool AwardedXP
    {
        get => PlayedFix is null;
        set => PlayedFix = value ? null : PlayedFix;
    }
}
