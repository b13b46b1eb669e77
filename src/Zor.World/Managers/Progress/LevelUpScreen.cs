using System.Globalization;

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

    /// <summary>
    /// Set as soon as the manager has got the experience, so that no match counts twice. The account remembers it, too: who leaves without
    /// saving and plays the match again has learned from it already.
    /// </summary>
    public static bool AwardedXP
    {
        get => PlayedFix is not { } match || Save.SaveSlotLoaded && Profile.LastLesson == NameOf(match);
        set
        {
            if (!value || PlayedFix is not { } match)
                return;
            if (Save.SaveSlotLoaded)
                Profile.LastLesson = NameOf(match);
            PlayedFix = null;
        }
    }

    private static UserManagerProfile Profile => UserManagerProfileController.GetUserManagerProfileCurrent();

    private static string NameOf(Fixture match) =>
        string.Create(CultureInfo.InvariantCulture, $"{Save.saveUID} {match.Time:s} {match.HomeTeamID}");
}
