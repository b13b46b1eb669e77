namespace Zor.Desktop;

/// <summary>Shows the pages that depend on the season as they are when it has just begun.</summary>
public abstract class SummerGalleryPage(string name, int order) : CareerPage(name, Constants.CLUB_OVERVIEW_SCREEN, order)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            Of("squad", Constants.SQUAD_LIST_SCREEN),
            Of("squad statistics", Constants.SQUAD_STATS_SCREEN),
            Of("coach report", Constants.SQUAD_REPORTS_SCREEN),
            Of("next opponent", Constants.TACTICS_SQUAD_SCREEN),
            Of("calendar", Constants.SCHEDULE_GRID_SCREEN),
            Of("league table", Constants.LEAGUE_TABLE_SCREEN),
            Of("league statistics", Constants.LEAGUE_STATS_SCREEN),
            Of("finances", Constants.FINANCE_SCREEN),
            new("finances reports", () => FinanceGalleryPage.Open(FinanceGalleryPage.Reports)),
            Of("board", Constants.BOARD_SCREEN),
            Of("manager", Constants.MANAGER_SCREEN),
        ];

    private static GalleryScene Of(string name, int screen) => new(name, () => UI.GetInstance().ChangeScreen(screen));
}
