namespace Zor.Desktop;

/// <summary>The season of the user's club, and whom it could meet on a free day.</summary>
public sealed class CalendarGalleryPage() : CareerPage("Season of a club", Constants.SCHEDULE_GRID_SCREEN, 214)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new(
                "friendly",
                () =>
                    ModalController.Instance.ShowClubPickerToSelectOpponent(
                        UserFriendlies.Opponents(Game.GetCurrentUserClubID(), []),
                        _ => { }
                    )
            ),
        ];
}
