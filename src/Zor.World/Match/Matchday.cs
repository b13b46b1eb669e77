namespace Zor.World;

/// <summary>Leads the user through a day on which matches are played that concern him.</summary>
public partial class Matchday
{
    private readonly List<int> replaced = [];

    public FlowPosition FlowPosition { get; set; }

    /// <summary>Whether matches of this hour still have to be played, or their results applied.</summary>
    public bool IsOn => FlowPosition is not (FlowPosition.Off or FlowPosition.Finish);

    /// <summary>The seed of the career's random numbers before the user's match. The match itself starts from it too.</summary>
    public int SaveSeed { get; set; }

    /// <summary>
    /// Those whom the assistant has replaced in the eleven for the match that is next, and why they cannot play. Whoever is healed before the
    /// kick-off is no longer among them.
    /// </summary>
    public IReadOnlyList<Absence> Replaced => [.. TacticsController.AbsentAmong(replaced)];

    private static Game Game => World.Game.GetInstance();

    private static GameLoopController Loop => GameLoopController.Instance;

    private static Schedule Calendar => Game.g_season.Schedule;

    private static bool IsAutomatic => App.DEBUG_TOOLS_PROCESSING;

    /// <summary>The result of a match for the user.</summary>
    public enum MatchResult
    {
        Win = 0,
        Lose = 1,
        Draw = 2,
    }

    /// <summary>
    /// Does the next step of the match day. If the user has to see a page, the calendar stops, and his next press continues from there.
    /// </summary>
    /// <returns>Whether this hour belongs to the match day, so that the calendar must wait.</returns>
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

    /// <summary>
    /// To be called when the user leaves his club or his country: today's match, if it was still to come, is no longer his, nor are the
    /// players whom he has strengthened for it.
    /// </summary>
    internal void Leave(GameMode team)
    {
        if (Game.g_matchday_nextfix is { IsPlayed: false } next && next.IsClubMode == (team == GameMode.Club))
            (Game.g_matchday_nextfix, Game.App.matchdayBoost, FlowPosition) = (null, null, FlowPosition.Off);
    }

    private bool BeginDay()
    {
        if (!Calendar.UnplayedMatchExistsForDisplay())
        {
            Calendar.EnsureUpToDate();
            return false;
        }
        replaced.Clear();
        bool isOwn = RegrabFixture();
        TurnToOwnMatch();
        Loop.PauseMatchDay(isOwn);
        return true;
    }

    /// <summary>Switches the window to clubs or countries, depending on which of the user's teams plays.</summary>
    private static void TurnToOwnMatch()
    {
        if (Game.g_matchday_nextfix is { IsUserTeamInvolved: true } own)
            Shell.Mode = own.IsInternationalMode ? GameMode.International : GameMode.Club;
    }

    /// <summary>Shows the day's matches before the user's own, or plays them when he has none.</summary>
    private void FollowMatches()
    {
        if (Game.g_matchday_nextfix == null && !RegrabFixture())
            FlowBringUptodate();
        else if (!IsAutomatic && Loop.Page != Constants.MATCHDAY_RESULTS_SCREEN)
            Loop.PauseGameLoopForMatchdayFixturesScreen();
        else
            GoToMatch();
    }

    /// <summary>Shows the user his line-up, then the preview, and starts the match at the next press.</summary>
    private void GoToMatch()
    {
        RegrabFixture();
        TurnToOwnMatch();
        if (!IsAutomatic && Loop.Page != Constants.MATCH_PREVIEW_SCREEEN)
            RefreshSide();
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
        // Saves before the kick-off, so that a crash only costs the user this match.
        if (!IsAutomatic)
            Save.SaveData(Save.CurrentSlot, showAnimation: false, firstSave: false);
        FlowPosition = FlowPosition.MatchDay;
        FlowMatchDay();
    }

    /// <summary>
    /// Has the assistant pick anew a side that is left to him, and notes whom he has replaced. For men who will be missed, the user is
    /// stopped instead.
    /// </summary>
    private void RefreshSide()
    {
        if (!TacticsController.Current.isPicked || TacticsController.IsStarterMissed)
            return;
        // The user comes here again from his tactics, when the assistant has nobody left to replace.
        replaced.AddRange(TacticsController.AbsentStarters.Select(absence => absence.Player.Id));
        TacticsController.RefreshPick();
    }

    /// <summary>Whether the user has seen his side and it can play. If not, the page opens on which he can fix it.</summary>
    private bool IsSideReady()
    {
        bool isMended = TacticsController.AutoPickIfInvalid();
        var (isReady, reason) = GetTacticsResults();
        bool isNumberMissing = reason == NoSquadNumber;
        // Whoever has left the preview for another page comes back to it.
        if (Loop.Page == Constants.TACTICS_SCREEN || FlowPosition == FlowPosition.TypeSelectA && !isMended)
        {
            if (isReady)
                return true;
            if (isNumberMissing)
            {
                Loop.PauseGameLoopForMatchdaySquadNumberModal();
                return false;
            }
        }
        if (!isNumberMissing && (isMended || !isReady))
            Helpers.ShowToast(isReady ? Translation.GetText("line-up-mended") : reason, ToastKind.Stop);
        Loop.PauseGameLoop(Constants.TACTICS_SCREEN);
        return false;
    }

    /// <summary>Offers to strengthen three starters, unless the user cannot pay for it. The offer stays the same until the match.</summary>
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
