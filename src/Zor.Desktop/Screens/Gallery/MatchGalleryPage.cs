using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The user's next match, held in its first half.</summary>
public sealed class MatchGalleryPage() : CareerPage("Match", Constants.MATCH_SCREEN, 212)
{
    private const float Minute = 25;

    private SeController? match;

    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("on the pitch", () => Press("Tab2", "Analysis", "EventChevronRight")),
            new("told so far", () => Press("Tab2", "Commentary")),
            new("own side", () => Press("TacticsBtn")),
            new("opponent", () => Press("TacticsBtn", "ShowOpponent")),
            new("a problem", ShowProblem),
        ];

    protected override object Subject => match ??= Begin();

    private static void Press(params string[] ids)
    {
        foreach (string id in ids)
            ((Button)UI.GetInstance().Frame.FindShown(id)!).Press();
    }

    private void ShowProblem() => match!.Assistant.Window!.ShowIssue(new PitchIssue([], Third: 1, Share: 42));

    private static SeController Begin()
    {
        var game = Game.GetInstance();
        var fixture = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)!.fixture;
        fixture.PreFixture(fixture.Time);
        TacticsController.HandOutSquadNumbers();
        var match = new SeController(new MatchDayLoaderZorSP().LoadMatchdayData(fixture, fixture.Time, 7, game.g_tm[0], game.g_tm[1]));
        PlayWhile(() => match.Clock < Minute * 60);
        // The picture is to have a line of the commentary, which leaves out what goes by fast.
        match.SetSpeed(0);
        var commentary = new cCommentary(match.match);
        PlayWhile(() => match.timeScale > 1 || commentary.updateCommentary() is not { text: not "" } || !match.AreTacticsOpen);
        match.PauseGame();
        return match;

        void PlayWhile(Func<bool> isEarly)
        {
            while (isEarly())
            {
                match.Update(.25);
                match.EndBreak();
            }
        }
    }
}
