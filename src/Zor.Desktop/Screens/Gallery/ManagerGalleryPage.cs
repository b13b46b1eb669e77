namespace Zor.Desktop;

/// <summary>The user's manager after some seasons, the dialogs in which he learns, and his first new level.</summary>
public sealed class ManagerGalleryPage() : CareerPage("Manager", Constants.MANAGER_SCREEN, 219)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("page", () => With(Experienced(), () => UI.GetInstance().ChangeScreen(Constants.MANAGER_SCREEN, forceRedraw: true))),
            new(
                "trait",
                () =>
                    With(
                        Experienced(),
                        () =>
                            ManagerTraitModal.Open(
                                UserManagerProfileController
                                    .GetTraitLevels()
                                    .First(level => UserManagerProfileController.TraitIsAvailable(level) && level.LevelCost > 1),
                                () => { }
                            )
                    )
            ),
            new("attributes", () => With(Experienced(), () => ManagerAttributeModal.Open(() => { }))),
            new("match", () => With(Experienced(), ShowMatch), 3),
            new("level", () => With(Experienced(), () => LevelupModal.Celebrate(11)), 2),
            new("type", () => ManagerSelectModal.Open(() => { })),
            new(
                "names of the world",
                () => DataPackModal.Open(),
                IsWorking: () => Node.Find("BottomPanel/Content") is Avalonia.Controls.Panel { Children.Count: 0 }
            ),
            new("new pack", () => CreateDataPackModal.Open(() => { })),
            new("name", () => UserProfileCreateModal.Open(startGame: true, () => { })),
        ];

    /// <summary>Draws something for another profile, and restores the account's own at once for the next page.</summary>
    private static void With(UserManagerProfile profile, Action show)
    {
        var before = UserManagerProfileData.UserManagerProfile;
        UserManagerProfileData.UserManagerProfile = profile;
        show();
        UserManagerProfileData.UserManagerProfile = before;
    }

    private static void ShowMatch()
    {
        var (club, matches) = (Game.GetCurrentUserClubID(), Game.CurrentUserClubData!.GetLastNumberOfPlayedFixtures(20));
        LevelUpScreen.PlayedFix = matches
            .Select(day => day.Fixture!)
            .MaxBy(match => match.GetGoalDifferenceForClub(club) + (match.AwayTeamID == club ? 2 : 0));
        LevelupModal.Open(() => { });
    }

    private static UserManagerProfile Experienced()
    {
        var profile = new UserManagerProfile
        {
            ManagerName = "Robin Hale",
            ManagerLevel = 10,
            ManagerXP = 310,
            CurManagerBadge = ManagerBadge.Professional,
            BaseManagerType = ManagerType.TacticalManager,
            ManagerPoints = 3,
            CurObtainedManagerPoints = 9,
            AttributePoints = 6,
        };
        foreach (
            var (area, level) in new[]
            {
                (ManagerTraitArea.CustomFormation, 0),
                (ManagerTraitArea.TeamChemistry, 1),
                (ManagerTraitArea.PlayerPatience, 1),
                (ManagerTraitArea.BigGamePlayers, 1),
                (ManagerTraitArea.TrainingRate, 0),
                (ManagerTraitArea.FacilityBuildTime, 1),
            }
        )
            profile.UsersObtainedTraits.Add(
                new UsersManagerTraits(UserManagerProfileController.StaticTraits[(int)area]) { CurrentTraitLevel = level }
            );
        int[] levels = [3, 8, 2, 20, 0, 12, 0, 5, 25, 16, 0, 4, 9];
        profile.UserAttributes =
        [
            .. UserManagerProfileController.StaticAttributes.Select(
                (attribute, place) => new UserManagerAttribute(attribute) { CurrentLevel = Math.Min(levels[place], attribute.MaxLevel) }
            ),
        ];
        return profile;
    }
}
