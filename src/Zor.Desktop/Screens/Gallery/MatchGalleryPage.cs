using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The user's next match of the league, held in its first half, with all that can be opened over it.</summary>
public sealed class MatchGalleryPage() : CareerPage("Match", Constants.MATCH_SCREEN, 212)
{
    private const float Minute = 25;

    private SeController? match;

    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("story", () => Press("Tab0")),
            new("figures", () => Press("Tab2")),
            new("table", () => Press("Tab3")),
            new("other matches", ShowOthers),
            new("controls", () => Press("Tab4")),
            .. Enum.GetValues<OverviewMenuOptions>()
                .Select(page => new GalleryScene($"analysis {page}".ToLowerInvariant(), () => Analyse((int)page))),
            new("on the pitch", () => Press("Tab2", "Analysis", "EventChevronRight")),
            new("told so far", () => Press("Tab2", "Commentary")),
            new("own side", () => Press("TacticsBtn")),
            new("opponent", () => Press("TacticsBtn", "ShowOpponent")),
            new("a problem", ShowProblem),
        ];

    protected override object Subject => match ??= Begin(Minute);

    private static void ShowOthers()
    {
        Press("Tab3");
        UI.GetInstance().Frame.GetVisualDescendants().OfType<Tabs>().Last(tabs => tabs.Classes.Contains("segments")).SelectedIndex = 1;
    }

    private static void Analyse(int page)
    {
        Press("Tab2", "Analysis");
        ((Tabs)UI.GetInstance().Frame.FindShown("AnalysisPages")!).SelectedIndex = page;
    }

    private static void Press(params string[] ids)
    {
        foreach (string id in ids)
            ((Button)UI.GetInstance().Frame.FindShown(id)!).Press();
    }

    /// <summary>Shows the matches of the last round as if they were being played at the same time.</summary>
    private static void TellOfOthers(Fixture own)
    {
        const int others = 9;
        var game = Game.GetInstance();
        var next = game.g_matchday_nextfix;
        game.g_matchday_nextfix = own;
        Matchday.InitLiveScores();
        foreach (
            var other in game
                .g_season.Schedule.Index.OfCompetition((CompetitionType)own.competitiontype, own.CompetitionID)
                .Where(match => match.IsPlayed && !match.IsUserTeamInvolved)
                .TakeLast(others)
        )
            Matchday.SetTodaysFixturesLiveScores(other, own);
        game.App.g_LiveScores = [.. game.App.g_LiveScores.OrderBy(entry => entry.eventTime)];
        game.g_matchday_nextfix = next;
    }

    private void ShowProblem() => match!.Assistant.Window!.ShowIssue(new PitchIssue([], Third: 1, Share: 42));

    /// <summary>Plays the user's next league match up to a minute. League matches have the most to show.</summary>
    public static SeController Begin(float minute)
    {
        const int ahead = 12;
        var game = Game.GetInstance();
        var coming = FixtureListHelpers
            .GetNextClubFixtureMultiple(ahead, Game.GetCurrentUserClubID())
            .Select(next => next.fixture)
            .ToList();
        var fixture = coming.Find(next => next.competitiontype == (int)CompetitionType.League) ?? coming[0];
        TellOfOthers(fixture);
        fixture.PreFixture(fixture.Time);
        TacticsController.HandOutSquadNumbers();
        var match = new SeController(new MatchDayLoaderZorSP().LoadMatchdayData(fixture, fixture.Time, 7, game.g_tm[0], game.g_tm[1]));
        PlayWhile(() => match.Clock < minute * 60);
        // The picture should show a line of the commentary, which skips lines while the match runs fast.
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
