namespace Zor.Desktop;

/// <summary>The hub of a career's pages: opens them by number, remembers the way back, and keeps hands off the world while the calendar runs.</summary>
public sealed partial class UI
{
    private static UI? current;

    private readonly Dictionary<int, GamePage> screens = [];
    private readonly Queue<Action> waiting = [];

    /// <summary>How each page of the way back was left, by its number in the stack.</summary>
    private readonly Dictionary<int, PagePlace> places = [];
    private OpenModal? dialogLeft;

    /// <summary>By the number that was asked for; null until somebody has opened a page since the last press of Continue.</summary>
    private int? opened;

    /// <summary>The page has been shown by the last thing that waited for the days, and need not be drawn once more.</summary>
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

    /// <summary>The page with its bars.</summary>
    public GameFrame Frame { get; }

    public GroupChoices Choices { get; } = new();

    /// <summary>The page on screen.</summary>
    public int g_currentscreen { get; private set; }

    /// <summary>Whether the calendar runs, and the world belongs to its worker.</summary>
    public bool IsBusy { get; private set; }

    /// <summary>The match that the user has watched last, whose report can still show where everything happened.</summary>
    public WatchedMatch? LastMatch { get; set; }

    /// <summary>Whether there is a career that can be saved as soon as the calendar stands still. In the middle of a match there is nothing that could be kept.</summary>
    public static bool CanKeepCareer => current != null && Save.SaveSlotLoaded && !App.ReturningFromMatchday;

    /// <summary>Whether the career was saved at kick-off, and only the match since then would be lost.</summary>
    public static bool IsInMatch => current != null && Save.SaveSlotLoaded && App.ReturningFromMatchday;

    private static App App => Game.GetInstance().App;

    private static int HomeScreen =>
        Shell.Mode == GameMode.International ? Constants.INTERNATIONAL_OVERVIEW_SCREEN : Constants.CLUB_OVERVIEW_SCREEN;

    public static UI GetInstance() => current ?? throw new InvalidOperationException("No career is open");

    /// <summary>Forgets the pages with the career that they showed.</summary>
    public static void Close()
    {
        current = null;
        Links.Forget();
        Looks.Close();
        BackButtonAction.ResetBackBtnFunction();
        Shell.Mode = GameMode.Club;
    }

    /// <summary>Does something with the world: at once, or when the calendar stands still.</summary>
    public void WhenFree(Action action)
    {
        if (IsBusy)
            waiting.Enqueue(action);
        else
            action();
    }

    /// <summary>Reads the world for something to show, as soon as it is free. Some figures are drawn by chance; the career does not miss those draws.</summary>
    public void Look(Action show) => WhenFree(() => Undisturbed(show));

    /// <summary>Leaves the career as it was, its chance included.</summary>
    public static void Undisturbed(Action show)
    {
        if (Game.instance is { } game)
            game.Undisturbed(show);
        else
            show();
    }

    /// <summary>Opens a page.</summary>
    /// <param name="opts">What it is to show; each page knows its kind.</param>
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
            // Without a page for it there is nothing to come back to.
            if (!Registry.Has(screenID))
                return;
            if (screenID == HomeScreen)
                ClearStack();
            AddToStack(screenID, opts);
        });

    /// <summary>Shows the world anew after a dialog has changed it.</summary>
    public void RedrawPage() => screens.GetValueOrDefault(g_currentscreen)?.Redraw();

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

    /// <summary>The page on top keeps what it was first opened for, unless it is about somebody else now.</summary>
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
        // Where there is no such page, the user sees his home, and goes on from what was asked for all the same.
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

    /// <summary>Pages come in from the side of their tab.</summary>
    private int SideOf(int before, int now)
    {
        var tabs = Registry.TabsOf(now).ToList();
        int from = tabs.IndexOf(before),
            to = tabs.IndexOf(now);
        return from < 0 || from == to ? 1 : Math.Sign(to - from);
    }
}
