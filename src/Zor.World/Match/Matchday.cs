namespace Zor.World;

/// <summary>Leads the user through a day on which matches are played that concern him.</summary>
public partial class Matchday
{
    public FlowPosition FlowPosition { get; set; }

    /// <summary>The career's chance before the user's match, and what the match itself begins with.</summary>
    public int SaveSeed { get; set; }

    private static Game Game => World.Game.GetInstance();

    private static GameLoopController Loop => GameLoopController.Instance;

    private static Schedule Calendar => Game.g_season.Schedule;

    private static bool IsAutomatic => App.DEBUG_TOOLS_PROCESSING;

    /// <summary>How a match ended for him.</summary>
    public enum MatchResult
    {
        Win = 0,
        Lose = 1,
        Draw = 2,
    }

    /// <summary>The day's next step. Each screen that the user needs stops the calendar, and the next press goes on from there.</summary>
    /// <returns>Whether the match day has taken this hour.</returns>
    public bool Process()
    {
        switch (FlowPosition)
        {
            case FlowPosition.Off:
                return BeginDay();
            case FlowPosition.Fixtures:
                ShowFixtures();
                return true;
            case FlowPosition.Tactics:
                CheckTactics();
                return true;
            case FlowPosition.TypeSelectA:
                ShowPreview();
                return true;
            case FlowPosition.MatchDay:
                FlowMatchDay();
                return true;
            case FlowPosition.Play:
                Game.g_bringUpToDate = false;
                return World.Game.LastUserClub!.MatchdayType == MatchdayType.Full3D;
            case FlowPosition.BringUptodate:
                FlowBringUptodate();
                return true;
            case FlowPosition.Finish:
                FlowFinish();
                return true;
            default:
                return true;
        }
    }

    public void UpdateAfterProcessFlowPos() =>
        FlowPosition = FlowPosition switch
        {
            FlowPosition.Off => FlowPosition.Fixtures,
            FlowPosition.Breakout => FlowPosition.Off,
            var position => position,
        };

    /// <summary>Looks for the user's match of this hour.</summary>
    public bool RegrabFixture()
    {
        if (Game.CustomerHasUnplayedMatchToday() is not { } fixture || fixture.Time != Game.CurrentDate)
            return false;
        Game.g_matchday_nextfix = fixture;
        return true;
    }

    private bool BeginDay()
    {
        if (!Calendar.UnplayedMatchExistsForDisplay())
        {
            Calendar.EnsureUpToDate();
            return false;
        }
        Loop.PauseMatchDay(fixtureNow: RegrabFixture());
        return true;
    }

    /// <summary>The day's matches are shown as they concern the team of the user that plays, whichever he has looked at meanwhile.</summary>
    private static void TurnToOwnMatch()
    {
        if (Game.g_matchday_nextfix is { IsUserTeamInvolved: true } own)
            Shell.Mode = own.IsInternationalMode ? GameMode.International : GameMode.Club;
    }

    private void ShowFixtures()
    {
        TurnToOwnMatch();
        if (Loop.Page != Constants.MATCHDAY_RESULTS_SCREEN)
        {
            Loop.PauseGameLoopForMatchdayFixturesScreen();
            return;
        }
        if (Game.g_matchday_nextfix == null && !RegrabFixture())
        {
            FlowPosition = FlowPosition.BringUptodate;
            FlowBringUptodate();
            return;
        }
        FlowPosition = FlowPosition.Tactics;
        CheckTactics();
    }

    private void CheckTactics()
    {
        RegrabFixture();
        if (Loop.Page != Constants.TACTICS_SCREEN)
        {
            Loop.PauseGameLoop(Constants.TACTICS_SCREEN);
            return;
        }
        if (!IsAutomatic && GetTacticsResults() is { success: false } fault)
        {
            if (fault.reason == NoSquadNumber)
            {
                Loop.PauseGameLoopForMatchdaySquadNumberModal();
                return;
            }
            Helpers.ShowToast(fault.reason, ToastKind.Bad);
            Loop.PauseGameLoop(Constants.TACTICS_SCREEN);
            return;
        }
        FlowPosition = FlowPosition.MatchDay;
        if (World.Game.LastUserClub!.MatchdayType == MatchdayType.Full3D)
        {
            if (MatchdayBoost.CanBeOffered && Game.App.matchdayBoost?.ReshowBoost != false)
            {
                FlowPosition = ProcessBoost();
                return;
            }
            FlowPosition = FlowPosition.TypeSelectA;
        }
        ShowPreview();
    }

    /// <summary>After the offer the user passes his tactics once more.</summary>
    private static FlowPosition ProcessBoost()
    {
        var offer = Game.App.matchdayBoost ??= new MatchdayBoost();
        if (!offer.FillPlayerOptions())
            return FlowPosition.TypeSelectA;
        Loop.PauseGameLoopForPreMatchBoostModal(offer);
        return FlowPosition.Tactics;
    }

    private void ShowPreview()
    {
        RegrabFixture();
        if (!IsAutomatic && !GetTacticsResults().success)
        {
            FlowPosition = FlowPosition.Tactics;
            CheckTactics();
            return;
        }
        if (Loop.Page != Constants.MATCH_PREVIEW_SCREEEN)
        {
            Game.EnsureCareerEntry();
            Game.g_matchday_nextfix!.PreFixture(Game.CurrentDate);
            Loop.PauseGameLoopForMatchdayPreviewScreen();
            return;
        }
        SaveSeed = Game.Random.GetSeed();
        Game.g_fixtureTime = Game.CurrentDate;
        FlowPosition = FlowPosition.MatchDay;
        FlowMatchDay();
    }
}
