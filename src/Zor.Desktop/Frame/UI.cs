namespace Zor.Desktop;

/// <summary>
/// The hub of a career's pages: opens them by number, remembers the way back, and lets nobody else use the world while the calendar runs.
/// </summary>
public sealed partial class UI
{
    private static UI? current;

    private readonly Dictionary<int, GamePage> screens = [];
    private readonly Queue<Action> waiting = [];

    /// <summary>How the user has left each page of the way back, by the page's place in the stack.</summary>
    private readonly Dictionary<int, PagePlace> places = [];
    private OpenModal? dialogLeft;

    /// <summary>The number of the page that was last asked for; null if there was none since the last press of Continue.</summary>
    private int? opened;

    /// <summary>Whether an action that has waited for the calendar has already drawn the page.</summary>
    private bool isPageNew;

    public UI(ScreenRegistry? registry = null)
    {
        Registry = registry ?? ScreenRegistry.All;
        current = this;
        Frame = new GameFrame(this);
        Links.Player = id =>
        {
            dialogLeft = ModalController.Instance.LeaveForPage();
            ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, id, forceRedraw: true);
        };
        Links.Club = id =>
        {
            dialogLeft = ModalController.Instance.LeaveForPage();
            OpenClub(id);
        };
    }

    /// <summary>Raised with the number of each page, once it is shown.</summary>
    public event Action<int>? OnScreenChanged;

    /// <summary>Null while no career is open.</summary>
    public static UI? Current => current;

    public ScreenRegistry Registry { get; }

    /// <summary>The frame around the pages, with the bars.</summary>
    public GameFrame Frame { get; }

    public GroupChoices Choices { get; } = new();

    /// <summary>The page on screen.</summary>
    public int g_currentscreen { get; private set; }

    /// <summary>Whether a worker uses the world, as while the calendar runs.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>The match that the user has watched last, whose report can still show where everything happened.</summary>
    public WatchedMatch? LastMatch { get; set; }

    /// <summary>The list that the user has last seen of his own squad, with which those of other clubs begin.</summary>
    public SquadTab SquadTab { get; set; }

    /// <summary>
    /// Whether there is a career that can be saved as soon as the calendar stands still. In the middle of a match there is nothing that
    /// could be kept.
    /// </summary>
    public static bool CanKeepCareer => current != null && Save.SaveSlotLoaded && !App.ReturningFromMatchday && !SavedCareer.IsInQuestion;

    /// <summary>Whether the career was saved at kick-off, and only the match since then would be lost.</summary>
    public static bool IsInMatch => current != null && Save.SaveSlotLoaded && App.ReturningFromMatchday && !Save.HasFailed;

    private static App App => Game.GetInstance().App;

    private static int HomeScreen =>
        Shell.Mode == GameMode.International ? Constants.INTERNATIONAL_OVERVIEW_SCREEN : Constants.CLUB_OVERVIEW_SCREEN;

    public static UI GetInstance() => current ?? throw new InvalidOperationException("No career is open");

    /// <summary>Closes the pages together with the career that they showed.</summary>
    public static void Close()
    {
        current = null;
        Links.Forget();
        Looks.Close();
        BackButtonAction.ResetBackBtnFunction();
        Shell.Mode = GameMode.Club;
    }

    /// <summary>Does something that needs the world: at once, or when the calendar stands still.</summary>
    public void WhenFree(Action action)
    {
        if (IsBusy)
            waiting.Enqueue(action);
        else
            action();
    }

    /// <summary>
    /// Reads the world in order to show something, as soon as no worker uses it. If that takes random numbers, the career still goes on
    /// with the same ones as before.
    /// </summary>
    public void Look(Action show) => WhenFree(() => Undisturbed(show));

    /// <summary>Does something that leaves the career as it was, including its random numbers.</summary>
    public static void Undisturbed(Action show)
    {
        if (Game.instance is { } game)
            game.Undisturbed(show);
        else
            show();
    }

    /// <summary>Opens a page.</summary>
    /// <param name="opts">What the page is to show; each page expects its own kind.</param>
    public void ChangeScreen(int screenID, object? opts = null, bool forceRedraw = false) =>
        WhenFree(() =>
        {
            screenID = Registry.PageFor(screenID);
            if (!forceRedraw && screenID == g_currentscreen && opts == null)
                return;
            if (screens.TryGetValue(g_currentscreen, out var left))
                places[App.screenStack.Count] = new PagePlace(left, dialogLeft);
            dialogLeft = null;
            Show(screenID, opts);
            // The user can't come back to a page that does not exist.
            if (!Registry.Has(screenID))
                return;
            if (screenID == HomeScreen)
                ClearStack();
            AddToStack(screenID, opts);
        });

    /// <summary>Draws the page anew after a dialog has changed the world.</summary>
    /// <param name="inPlace">Whether the world is still the same, so that the user stays where he was on the page.</param>
    public void RedrawPage(bool inPlace = false)
    {
        var page = screens.GetValueOrDefault(g_currentscreen);
        if (inPlace)
            page?.RedrawInPlace();
        else
            page?.Redraw();
    }

    /// <summary>One page back, or out of the career from the first.</summary>
    public void BackButton()
    {
        if (IsBusy || App.ReturningFromMatchday)
            return;
        var stack = App.screenStack;
        if (stack.Count < 2)
        {
            LeaveCareer.Confirm();
            return;
        }
        var (screenID, opts) = stack[^2];
        stack.RemoveAt(stack.Count - 1);
        Show(screenID, opts, places.GetValueOrDefault(stack.Count));
    }

    /// <summary>
    /// Adds a page to the way back. If it is already on top, its entry stays as it is, unless the page is now about another club, player or
    /// match.
    /// </summary>
    public void AddToStack(int screenID, object? opts)
    {
        if (App.screenStack is not [.., var top] || top.ScreenID != screenID || Registry.IsAboutOne(screenID) && !Equals(top.Options, opts))
            App.screenStack.Add((screenID, opts));
    }

    public void ClearStack() => App.screenStack.Clear();

    /// <summary>Takes a page out of the way back.</summary>
    public void RemoveScreenFromStack(int screenID)
    {
        int at = App.screenStack.FindIndex(entry => entry.ScreenID == screenID);
        if (at >= 0)
            App.screenStack.RemoveAt(at);
    }

    private void Show(int screenID, object? opts, PagePlace? place = null)
    {
        BackButtonAction.ResetBackBtnFunction();
        // If the page does not exist, the user sees his home page, but Continue still goes on from the page that was asked for.
        opened = screenID;
        if (!Registry.Has(screenID))
            (screenID, opts) = (HomeScreen, null);
        if (!Registry.Has(screenID))
            return;
        if (!screens.TryGetValue(screenID, out var page))
            screens[screenID] = page = Registry.Create(screenID);
        FollowMode(screenID);
        int before = g_currentscreen;
        g_currentscreen = screenID;
        if (place?.IsOf(page) != true)
            place = null;
        page.Open(screenID, opts, place);
        int side = SideOf(before, screenID);
        if (page is SitePage site && screens.GetValueOrDefault(before) is SitePage last)
        {
            site.ComeFrom(last);
            side = 0;
        }
        Frame.Show(page, side);
        place?.Restore();
        isPageNew = true;
        Choices.Follow(screenID);
        AnalyticsController.LogScreenChange(screenID);
        OnScreenChanged?.Invoke(screenID);
    }

    /// <summary>The side from which a page comes in, which is that of its tab.</summary>
    private int SideOf(int before, int now)
    {
        var tabs = Registry.TabsOf(now).ToList();
        int from = tabs.IndexOf(before),
            to = tabs.IndexOf(now);
        return from < 0 || from == to ? 1 : Math.Sign(to - from);
    }
}
