using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>How far board and fans trust the user, and what the board asks of him; and the clubs where he could work instead.</summary>
[Screen(Constants.BOARD_SCREEN)]
public sealed class BoardPage : GamePage
{
    /// <summary>Opens the page at the jobs when it is passed as the page's subject.</summary>
    public const int JobOffers = 1;

    private int tab;

    protected override void OnOpened() => tab = Subject as int? ?? 0;

    protected override Control Draw(bool compact)
    {
        if (Game.CurrentUserClub == null)
            return new JobVacanciesScreen(compact);
        if (Game.GetInstance().IsCreateClubSave)
            return Board(compact);
        var body = new Decorator();
        var tabs = Pose.Views(
            body,
            [Translation.GetText("board"), Translation.GetText("job-vacancies")],
            tab,
            chosen => (tab = chosen) == JobOffers ? new JobVacanciesScreen(compact) : Board(compact)
        );
        DockPanel.SetDock(tabs.Id("BoardTabs"), Dock.Top);
        return new DockPanel { VerticalSpacing = compact ? 4 : 8, Children = { tabs, body } };
    }

    private static Control Board(bool compact)
    {
        if (ManagedClubProfile.CanCreateObjectives())
            return new BoardView(ClubBooks.Now(), compact);
        var profile = Game.GetInstance().ManagedClubProfile;
        profile.UpdateCurrentObjectiveProgress();
        AnalyticsController.LogEvent("visitBoardConfidence");
        return new InvestorView(profile.CurInvestorObjective, profile.CurrentClubConfidence, compact);
    }
}
