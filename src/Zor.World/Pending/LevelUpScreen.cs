namespace Zor.World;

/// <summary>What a match has taught the user's manager.</summary>
[Pending("The manager's experience: none is given, and it counts as awarded once its dialog is asked for.")]
public static class LevelUpScreen
{
    /// <summary>The match that still has to be rewarded.</summary>
    public static Fixture? PlayedFix { get; set; }

    public static bool AwardedXP { get; set; } = true;
}
