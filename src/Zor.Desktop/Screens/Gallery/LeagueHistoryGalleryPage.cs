namespace Zor.Desktop;

/// <summary>The champions of the user's league, and its last season.</summary>
public sealed class LeagueHistoryGalleryPage() : CareerPage("League history", Constants.LEAGUE_HISTORY_SCREEN, 214)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new(
                "last season",
                () =>
                    UI.GetInstance()
                        .ChangeScreen(Constants.LEAGUE_HISTORY_SCREEN, PastSeason.OfClub(Game.CurrentUserClubData!)[0], forceRedraw: true)
            ),
        ];
}
