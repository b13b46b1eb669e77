namespace Zor.World;

/// <summary>Leads the user through a day on which matches are played that concern him.</summary>
public partial class Matchday
{
    public FlowPosition FlowPosition { get; set; }

    /// <summary>Whether matches of this hour still have to be played, or their results to come in.</summary>
    public bool IsOn => FlowPosition is not (FlowPosition.Off or FlowPosition.Finish);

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

    /// <summary>The day's next step. What the user has to see stops the calendar, and the next press goes on from there.</summary>
    /// <returns>Whether the match day has taken this hour.</returns>
    public bool Process()
    {
        switch (FlowPosition)
        {
            case FlowPosition.Off:
                return BeginDay();
            case FlowPosition.Fixtures:
                FollowMatches();
                return true;
            case FlowPosition.Tactics:
            case FlowPosition.TypeSelectA:
                GoToMatch();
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
        if (RegrabFixture())
            // He has not seen yet what this match asks of him, whichever page he comes from.
            Loop.Page = -1;
        else
            Loop.DelayGameLoopForMatchdayFixturesScreen();
        return true;
    }

    /// <summary>The day's matches are shown as they concern the team of the user that plays, whichever he has looked at meanwhile.</summary>
    private static void TurnToOwnMatch()
    {
        if (Game.g_matchday_nextfix is { IsUserTeamInvolved: true } own)
            Shell.Mode = own.IsInternationalMode ? GameMode.International : GameMode.Club;
    }

    /// <summary>The user's own match, or else those of all others.</summary>
    private void FollowMatches()
    {
        if (Game.g_matchday_nextfix == null && !RegrabFixture())
            FlowBringUptodate();
        else
            GoToMatch();
    }

    /// <summary>The preview comes first, and the match with the next press from there. Only a side that cannot play as it stands leads to the line-up.</summary>
    private void GoToMatch()
    {
        RegrabFixture();
        TurnToOwnMatch();
        if (!IsAutomatic && !IsSideReady())
        {
            FlowPosition = FlowPosition.Tactics;
            return;
        }
        FlowPosition = FlowPosition.TypeSelectA;
        if (Loop.Page != Constants.MATCH_PREVIEW_SCREEEN)
        {
            Game.EnsureCareerEntry();
            OfferBoosts();
            Game.g_matchday_nextfix!.PreFixture(Game.CurrentDate);
            Loop.PauseGameLoopForMatchdayPreviewScreen();
            return;
        }
        // Whatever ends the game before the whistle costs the match alone.
        if (!IsAutomatic)
            Save.SaveData(Save.CurrentSlot, showAnimation: false, firstSave: false);
        FlowPosition = FlowPosition.MatchDay;
        FlowMatchDay();
    }

    /// <summary>Whatever keeps the user's side from playing is shown to him where he can change it.</summary>
    private static bool IsSideReady()
    {
        bool isMended = TacticsController.AutoPickIfInvalid();
        var (isReady, reason) = GetTacticsResults();
        if (reason == NoSquadNumber)
        {
            TacticsController.HandOutSquadNumbers();
            (isReady, reason) = GetTacticsResults();
        }
        if (isReady && (!isMended || Loop.Page == Constants.TACTICS_SCREEN))
            return true;
        if (reason == NoSquadNumber)
        {
            Loop.PauseGameLoopForMatchdaySquadNumberModal();
            return false;
        }
        Helpers.ShowToast(isReady ? Translation.GetText("line-up-mended") : reason, ToastKind.Stop);
        Loop.PauseGameLoop(Constants.TACTICS_SCREEN);
        return false;
    }

    /// <summary>Three starters, for as long as the match is ahead. Nobody is asked to pay with what he does not have.</summary>
    private static void OfferBoosts()
    {
        if (World.Game.LastUserClub!.MatchdayType != MatchdayType.Full3D)
            return;
        if (Game.App.matchdayBoost == null && !MatchdayBoost.CanBeOffered)
            return;
        var offer = Game.App.matchdayBoost ?? new MatchdayBoost();
        Game.App.matchdayBoost = offer.FillPlayerOptions() ? offer : null;
    }
}
