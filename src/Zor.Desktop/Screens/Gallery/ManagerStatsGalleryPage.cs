using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The user's career after some seasons.</summary>
public sealed class ManagerStatsGalleryPage() : CareerPage("Manager statistics", Constants.MANAGER_STATS_SCREEN, 233)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("trophies", () => Open(1)),
            new("records", () => Open(2)),
            new("hall of fame", () => Open(3)),
            new("all careers", ShowProfile),
        ];

    private static void Open(int tab) =>
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().Last(tabs => Node.GetId(tabs) == "NavBar").SelectedIndex = tab;

    /// <summary>
    /// Opens the profile of the user's account. It lists only saved careers, so the sample career is added while it is drawn.
    /// </summary>
    private static void ShowProfile()
    {
        var (career, before) = (Game.GetInstance().ManagedClubProfile, UserManagerProfileData.UserManagerProfile);
        UserManagerProfileData.UserManagerProfile = new UserManagerProfile
        {
            ManagerName = "Robin Hale",
            ManagerLevel = 10,
            CurManagerBadge = ManagerBadge.Professional,
            TrophiesEarned = career.WonTrophies,
        };
        UserManagerProfileData.UserManagerProfile.CareerHistory[""] = new CareerEntryList(career.GetCurrentCareerEntry()!);
        UserProfileModal.Open();
        UserManagerProfileData.UserManagerProfile = before;
    }
}
