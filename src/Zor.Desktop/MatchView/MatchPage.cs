using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>The page of the user's match: the pitch fills the window, and panels at its edges show what he wants to know and do.</summary>
[Screen(Constants.MATCH_SCREEN, IsFullWindow = true, HasContinue = false)]
public sealed partial class MatchPage : GamePage
{
    /// <summary>Seconds between two updates of the figures. If they changed with every frame, nobody could read them.</summary>
    private const double FiguresEvery = .5;

    /// <summary>Seconds until the last steps and the camera come to rest after a pause.</summary>
    private const double Settling = 1.5;

    /// <summary>The room that a large button above the commentary takes.</summary>
    private const double ButtonRow = 72;

    private const int StatisticsPanel = 2,
        DeveloperPanel = 5;

    private static readonly (TextKey, string)[] Panels =
    [
        ("overview", "ViewGridOutline"),
        ("ratings", "StarOutline"),
        ("stats", "ChartBar"),
        ("scores", "Podium"),
        ("controls", "VideoOutline"),
        .. DevTools.AreOn ? [("match-developer", "BugOutline"), ("match-decisions", "Brain")] : Array.Empty<(string, string)>(),
    ];

    private readonly Decorator left = new() { HorizontalAlignment = HorizontalAlignment.Left, VerticalAlignment = VerticalAlignment.Top };
    private readonly Decorator notice = new();
    private readonly Panel tactics = new();
    private readonly Panel ground = new();
    private Panel panels = new();
    private readonly GameIcon pending = new() { Icon = "ClockOutline", Size = 16 };
    private WatchedMatch? match;
    private MatchScenes? scenes;
    private IMatchScene? scene;
    private MatchViewType view;
    private MatchAudio? sound;
    private ScoreBar? score;
    private SpeedBar? speeds;
    private CommentaryBar? commentary;
    private GoalCaption? caption;
    private MiniMap? map;
    private MatchTabs? tabs;
    private MatchIntro? intro;
    private AdvicePanel? advice;
    private Button? skip,
        resume,
        end,
        change;
    private TopLevel? window;
    private SceneHost? host;
    private int tab = 1;
    private double sinceFigures,
        overCommentary;
    private (MatchBreak, string, bool)? noticed;
    private (MatchBreak, string) opened;
    private bool hasEnded;

    /// <summary>The match that is watched; null once it is over.</summary>
    public SeController? Controller => match?.Controller;

    public void TurnDeveloperPanel() => tabs?.Choose(DeveloperPanel);

    protected override void OnOpened()
    {
        var opened = Subject as WatchedMatch ?? (Subject is SeController controller ? new WatchedMatch(controller) : null);
        if (opened == null || opened.Controller == match?.Controller)
            return;
        match = opened;
        // A user who lets a match run by wants to know what has happened in it, so the story is open.
        if (opened.Controller.IsQuickPlay)
            tab = 0;
        hasEnded = false;
        scenes?.Close();
        scenes = new MatchScenes(match);
        noticed = null;
        CloseTactics();
    }

    protected override Control Draw(bool compact)
    {
        // The match is over, and its report opens in a moment.
        if (hasEnded)
            return new Panel();
        if (match == null)
            return new EmptyNote { Title = Translation.GetText("no-match-today") }.With(Translation.GetText("back"), Hub.BackButton);
        double margin = compact ? 16 : 24,
            top = compact ? 100 : 152,
            bar = compact ? 60 : 68;
        overCommentary = margin + bar + 16;
        foreach (var part in new Control[] { left, notice, tactics, ground, issue, pending, editor })
            (part.Parent as Panel)?.Children.Remove(part);
        score = new ScoreBar(match, compact);
        change = TacticsButton(compact);
        speeds = new SpeedBar(match.Controller, compact, change) { Margin = new Thickness(margin) };
        commentary = new CommentaryBar(match, compact) { Margin = new Thickness(compact ? 292 : 400, 0, 0, margin) };
        caption = new GoalCaption(match, compact) { Margin = new Thickness(commentary.Margin.Left, 0, 0, overCommentary) };
        map = new MiniMap(match, compact) { Margin = new Thickness(margin) };
        tabs = new MatchTabs(Panels, tab, compact, Choose) { Margin = new Thickness(0, top, margin, 0) };
        // Far from the corner in which "Continue" has led here. Who presses that once too often must not lose the match.
        end = new Button
        {
            Height = compact ? 36 : 44,
            Margin = new Thickness(margin, margin, 0, 0),
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Top,
            Content = Translation.GetText("match-skip-to-end"),
        }.Id("SkipToEnd");
        end.OnPress(End);
        skip = OverCommentary("match-skip-key").Id("Skip");
        skip.HorizontalAlignment = HorizontalAlignment.Right;
        skip.OnPress(match.Controller.Skip);
        resume = OverCommentary("match-resume-key").Id("Resume");
        resume.OnPress(speeds.TogglePause);
        advice = Advice(compact, margin, overCommentary);
        intro = new MatchIntro(match, compact);
        left.Margin = new Thickness(margin, top, 0, 0);
        panels = new Panel
        {
            Children = { left, map, tabs, speeds, commentary, caption, advice, issue, intro, skip, resume, notice, tactics, score, end },
        };
        var page = new Panel { Children = { ground, panels, editor } };
        ChooseScene();
        ShowPanel(tab);
        fitTactics?.Invoke(compact);
        noticed = null;
        Refresh(0);
        return page;

        Button OverCommentary(TextKey text) =>
            new()
            {
                Classes = { "large" },
                Margin = new Thickness(0, 0, 0, overCommentary),
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Bottom,
                Content = Translation.GetText(text),
            };
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this);
        window?.AddHandler(KeyDownEvent, OnKey, RoutingStrategies.Tunnel | RoutingStrategies.Bubble);
        window?.PropertyChanged += FollowWindow;
        host = Stage.Current!.Scene;
        host.Changed += FollowHost;
        Routines.Current.Start(Play(), this);
        _ = AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MATCH_BACKGROUND);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        window?.RemoveHandler(KeyDownEvent, OnKey);
        window?.PropertyChanged -= FollowWindow;
        host!.Changed -= FollowHost;
        CloseScenes();
        sound?.Dispose();
        sound = null;
        CloseTactics();
        Stage.Current?.ToastController.toast.Foot = Toast.UsualFoot;
        _ = AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
        base.OnDetachedFromVisualTree(e);
    }

    /// <summary>The match stands still under a dialog, so that the user misses nothing while he reads.</summary>
    private bool IsHeld => ModalController.Instance.IsModalDisplayed || match?.Controller.IsMatchPaused != false;

    private IEnumerable<Wait> Play()
    {
        double held = 0;
        while (true)
        {
            bool rests = held > Settling;
            host!.IsPlaying = !rests;
            yield return rests ? Wait.Rest : Wait.NextFrame;
            held = IsHeld && !rests ? held + Routines.Current.RealFrameTime : 0;
            if (ModalController.Instance.IsModalDisplayed)
                sound?.SoundPause();
            else
                Refresh(Routines.Current.RealFrameTime);
        }
    }

    private void Refresh(double seconds)
    {
        if (match == null || scene == null || Hub.IsBusy)
            return;
        try
        {
            match.Advance(seconds);
        }
        catch (Exception fault)
        {
            // After an error, the career goes on without the rest of this match.
            Debug.LogException(fault);
            Helpers.ShowToast(Translation.GetText("match-broken"), ToastKind.Bad);
            End();
            return;
        }
        if (view != WantedView)
            ChooseScene();
        match.Sketch(seconds);
        if (scene is FlatMatchScene flat)
            flat.Clear = left is { IsVisible: true, Child: not null } ? (left.Bounds.Right, tabs!.Bounds.X) : default;
        scene.Draw(match, seconds);
        sound ??= new MatchAudio(match.Controller.match, AudioController.Instance, match.Nations);
        sound.UpdateSound(
            match.Controller.ShownTime,
            match.Controller.IsMatchPaused,
            match.Controller.timeScale,
            match.Controller.CutScene,
            match.Controller.IsInReplay
        );
        map!.Refresh();
        speeds!.Refresh();
        var controller = match.Controller;
        intro!.Refresh();
        // During a scene, no panel covers the people whom it shows.
        bool isScene = intro.IsVisible || controller is { CutScene: not eCutScene.None, IsResultShown: false };
        left.IsVisible = tabs!.IsVisible = !isScene;
        tabs.Offer(StatisticsPanel, !MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_STATS));
        // During a replay the map is hidden, since it would show what comes after the goal.
        map!.IsVisible = !isScene && scene is not FlatMatchScene && controller is { IsInReplay: false, HasFinishedMatch: false };
        skip!.IsVisible = controller.CurrentSkip != SkipReason.NONE;
        Notice();
        if (controller.DropLateChanges())
            Helpers.ShowToast(Translation.GetText("match-tactics-dropped"));
        pending.IsVisible = controller.match.squads[(int)controller.homeAway].hasPendingInstructions();
        bool isWaiting = notice.Child != null || tactics.Children.Count > 0 || controller.HasFinishedMatch;
        speeds.IsVisible = !isWaiting;
        change!.IsEnabled = controller.AreTacticsOpen;
        end!.IsVisible = !controller.HasFinishedMatch && !controller.match.IsCutsceneState() && tactics.Children.Count == 0;
        // While the tactics cover the match, the keyboard must not reach the panels behind them.
        foreach (var part in panels.Children.Where(part => part != tactics && part != score))
            part.IsEnabled = tactics.Children.Count == 0;
        bool isCovered = isWaiting || skip.IsVisible || issue.Child != null || commentary!.IsListOpen;
        resume!.IsVisible = controller.IsMatchPaused && !isCovered;
        // The button takes the place of the caption. A user who has paused the match has read that.
        caption!.IsVisible = !resume.IsVisible;
        // In a shoot-out, his remarks are out of date, and their buttons would lead nowhere.
        advice!.Refresh(hasRoom: !isWaiting && !isScene && !controller.AreTacticsOver, areTacticsOpen: controller.AreTacticsOpen);
        if (!controller.IsMatchPaused || isWaiting)
            CloseIssue();
        sinceFigures += seconds;
        if (sinceFigures >= FiguresEvery || seconds == 0)
        {
            sinceFigures = 0;
            (left.Child as MatchPanel)?.Refresh();
        }
        offerTactics?.Invoke();
        score!.Refresh(hasRoom: tactics.Children.Count == 0);
        ToastController.Instance.toast.Foot = tactics.Children.Count == 0 ? overCommentary + ButtonRow : Toast.UsualFoot;
        if (controller.HasFinishedMatch)
        {
            commentary!.IsVisible = false;
        }
        else
        {
            // The commentary reaches up to the speed buttons, or to the edge of the window when they are hidden.
            commentary!.Refresh(seconds, (speeds is { IsVisible: true, Bounds.Width: > 0 } ? speeds.Bounds.X : Bounds.Width) - 16);
            PlaceSkip();
        }
        caption!.Refresh(seconds);
    }

    /// <summary>
    /// Places the button that skips a scene, so that it does not cover the middle. That belongs to the scorer who celebrates, or in a
    /// replay to the goal.
    /// </summary>
    private void PlaceSkip()
    {
        double right = Bounds.Width - commentary!.Margin.Left - commentary.Width,
            foot = match!.Controller.IsInReplay && !commentary.IsVisible ? commentary.Margin.Bottom : overCommentary;
        skip!.Margin = new Thickness(0, 0, Math.Max(0, right), foot);
    }

    /// <summary>Highlights, which are shown at their own pace, may have another view than the rest of the match.</summary>
    private MatchViewType WantedView =>
        match!.Controller is { IsInHighlight: true, AreTeamsComingOut: false } ? MatchSettings.HighlightView : MatchSettings.View;

    private void CloseScenes()
    {
        scenes?.Close();
        scene = null;
    }

    private void ChooseScene()
    {
        view = WantedView;
        scene = scenes!.Show(view);
        var picture = match!.Controller.picture;
        picture.In3D = scene is not FlatMatchScene;
        picture.HighlightsIn2D = MatchSettings.HighlightView == MatchViewType.View_2D;
        ground.Children.Clear();
        // A press on the picture skips the scene. If there is none to skip, it pauses the match or lets it go on.
        var press = new Border { Background = Paint.None };
        press.PointerPressed += (_, _) =>
        {
            if (skip is { IsVisible: true })
                match?.Controller.Skip();
            else
                speeds?.TogglePause();
        };
        ground.Children.AddRange([scene.View, press]);
    }

    // Called when it turns out whether the machine can draw in 3D, which only shows when it has to.
    private void FollowHost()
    {
        if (match == null || scene == null)
            return;
        ChooseScene();
        ShowPanel(tab);
        // Only if there is no 3D after all: a slow machine may just have taken its time.
        if (host?.WhyFlat is { } reason)
            Helpers.ShowToast(Translation.GetText("matches-from-above", ("Reason", reason)), ToastKind.Bad);
    }

    private void Choose(int panel)
    {
        // The story of the match takes the place of the assistant's drawing.
        if (panel == 0)
            CloseIssue();
        ShowPanel(tab = panel);
    }

    private void ShowPanel(int index)
    {
        bool compact = Stage.GetCompact(this);
        left.Child = index switch
        {
            0 => new StoryPanel(match!, compact),
            1 => new RatingsPanel(match!, compact),
            2 => new FiguresPanel(match!, compact, OpenAnalysis),
            3 => new ScoresPanel(match!, compact),
            4 => new ControlsPanel(match!, compact, ChooseScene),
            DeveloperPanel => new DebugPanel(match!, compact, OpenMatchEditor),
            6 => new DecisionPanel(match!, compact),
            _ => null,
        };
        left.MaxHeight = scene is not FlatMatchScene
            ? compact
                ? 420
                : 660
            : compact
                ? 520
                : 880;
    }

    /// <summary>Plays the match to its end without showing it, and then opens the report.</summary>
    private void End()
    {
        if (match?.Controller is not { } controller)
            return;
        Hub.LastMatch = match;
        (match, hasEnded) = (null, true);
        sound?.EndMatch();
        // The scenes read the match in every frame, but it belongs to the worker now.
        CloseScenes();
        scenes = null;
        Hub.LastMatch.LeaveStadium();
        _ = Core.Background.Watch(Hub.Work(controller.Finish, Translation.GetText("match-runs-out")));
    }

    /// <summary>
    /// Pauses the match when the user turns to another window, until he says himself that he is back. If the desktop never makes any window
    /// the active one, the match plays on.
    /// </summary>
    private void FollowWindow(object? sender, AvaloniaPropertyChangedEventArgs e)
    {
        if (e.Property == Window.WindowStateProperty && e.NewValue is WindowState.Minimized)
            sound?.SoundPause();
        if (e.Property == WindowBase.IsActiveProperty && e.NewValue is false && MatchSettings.WaitsForUser)
            match?.Controller.PauseGame();
    }

    private static bool IsMain(Button button) => button.Classes.Contains("primary");

    private void OnKey(object? sender, KeyEventArgs e)
    {
        if (e.Handled || e.IsTyping() || match == null || tactics.Children.Count > 0 || ModalController.Instance.IsModalDisplayed)
            return;
        // The space bar stops the match and lets it go on, whichever button has the focus. Only where the match asks something does it press
        // the button that the user has gone to. Enter presses all of them.
        bool isForButton = e.Source is not Button button || button.IsRinged() && notice.IsVisualAncestorOf(button);
        if (e.Route == RoutingStrategies.Tunnel && (e.Key != Key.Space || isForButton))
            return;
        if (e.Key == Key.Space && notice.Child?.GetVisualDescendants().OfType<Button>().FirstOrDefault(IsMain) is { } next)
            next.Press();
        else if (e.Key == Key.Space)
            speeds?.TogglePause();
        else if (e.Key == Key.S && skip is { IsVisible: true })
            match.Controller.Skip();
        else if (e.Key is >= Key.D1 and <= Key.D5)
            speeds?.SetSpeed(e.Key - Key.D1);
        else
            return;
        e.Handled = true;
    }
}
