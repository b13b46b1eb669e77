using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>What stands still while the pages of a career change: top bar, rail, and Continue in its corner.</summary>
public sealed class GameFrame : Panel
{
    private readonly UI hub;
    private readonly PageHost pages = new();
    private readonly Panel bars = new();
    private readonly CalendarCover cover = new();
    private readonly Swipe swipe = new();
    private readonly ContinueButton go;
    private readonly GuidedPath guide;
    private TopBar? top;
    private SideBar? rail;
    private TopLevel? window;
    private bool keysWereOnPage;

    public GameFrame(UI hub)
    {
        this.hub = hub;
        go = new ContinueButton(hub);
        guide = new GuidedPath(PlacePages);
        Children.AddRange([pages, bars, go, guide, new GuideArrow(guide), cover]);
        foreach (var part in Children.Where(part => part != pages))
            Motion.FadeWhole(part);
        pages.KeyDown += KeepOnPage;
        // What a press takes away takes the focus with it; the next key goes on in the page.
        pages.GotFocus += (_, _) => keysWereOnPage = true;
    }

    /// <summary>What a newcomer is to press now.</summary>
    public GuidedPath Guide => guide;

    public Control? Rail => rail;

    /// <summary>What leads away from a page.</summary>
    public IReadOnlyList<Control> WaysOn => rail == null ? [go] : [rail, go];

    /// <summary>Whether a page that fills the window has to say itself which team is in front now.</summary>
    public bool IsTurnUntold => top?.IsTurnUntold == true;

    private bool IsFullWindow => hub.Registry.IsFullWindow(hub.g_currentscreen);

    public void Show(GamePage page, int from)
    {
        LayOut();
        if (page != pages.Shown)
        {
            keysWereOnPage = pages.IsKeyboardFocusWithin;
            (pages.Shown as GamePage)?.Clear();
        }
        pages.Show(page, from);
        Refresh();
    }

    /// <summary>Reads the world anew for the bars.</summary>
    public void Refresh() =>
        hub.Look(() =>
        {
            if (Game.CurrentUserClub == null && UI.IsClubMode)
                ZorTheme.Current.ForgetClub();
            else if (Looks.Own() is { Id: not 0 } own && ClubTheme.Of(own) is var colours && ZorTheme.Current.Club != colours)
                ZorTheme.Current.Club = colours;
            top?.Refresh();
            rail?.Refresh();
            go.Refresh();
            PlacePages();
        });

    /// <summary>The page has something else to do next.</summary>
    public void ShowNextStep() => hub.Look(go.Refresh);

    /// <summary>Puts a count on the tab of a page, for what waits there.</summary>
    public void SetWaiting(int screenID, int count) => top?.SetWaiting(screenID, count);

    /// <summary>While the calendar runs, the date is all that moves.</summary>
    /// <param name="reason">What the player waits for, when it is not the calendar.</param>
    public void ShowBusy(bool isBusy, string? reason = null)
    {
        go.IsBusy = isBusy;
        if (isBusy)
            cover.Begin(reason ?? Translation.GetText("default-spinner-text"));
        else
            cover.End();
    }

    /// <summary>Whoever does something has seen which team is in front, and why the days stand still.</summary>
    public void EndNotices()
    {
        cover.Dismiss();
        top?.EndTurn();
        Stage.Current?.ToastController.toast.EndStop();
    }

    /// <summary>Takes the last results away before their time, for something that the user has to see.</summary>
    public void HideResults() => cover.Dismiss();

    /// <summary>Opens the rail with its words over the page, in windows that have no room for them, or closes it.</summary>
    public void ToggleSideBar()
    {
        AudioController.Instance.PlaySideBarSwipe();
        if (bars.Children.OfType<SideBarSheet>().FirstOrDefault() is { } open)
            bars.Children.Remove(open);
        else
            bars.Children.Add(new SideBarSheet(hub, this));
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        window = TopLevel.GetTopLevel(this);
        window?.AddHandler(KeyDownEvent, OnAnyKey, Avalonia.Interactivity.RoutingStrategies.Tunnel);
        if (window != null)
            window.KeyDown += OnFreeKey;
        window?.AddHandler(PointerPressedEvent, OnAnyPress, Avalonia.Interactivity.RoutingStrategies.Tunnel);
        MonetaryHelpers.CurrencyChosen += ShowCurrency;
        if (Shell.Current is WindowShell shell)
        {
            shell.DateChanged += ShowDate;
            shell.TipChanged += cover.ShowTip;
            shell.MatchdayPassed += cover.ShowMatches;
        }
        if (Stage.Current is { } stage)
            stage.Back = () => BackButtonAction.ButtonPressed(hub.BackButton);
        LayOut();
        Refresh();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        window?.RemoveHandler(KeyDownEvent, OnAnyKey);
        if (window != null)
            window.KeyDown -= OnFreeKey;
        window?.RemoveHandler(PointerPressedEvent, OnAnyPress);
        MonetaryHelpers.CurrencyChosen -= ShowCurrency;
        if (Shell.Current is WindowShell shell)
        {
            shell.DateChanged -= ShowDate;
            shell.TipChanged -= cover.ShowTip;
            shell.MatchdayPassed -= cover.ShowMatches;
        }
        if (Stage.Current is { } stage)
            stage.Back = null;
        base.OnDetachedFromVisualTree(e);
    }

    /// <summary>A sideways move leads to the page of the next tab.</summary>
    protected override void OnPointerWheelChanged(PointerWheelEventArgs e)
    {
        base.OnPointerWheelChanged(e);
        int side = swipe.Move(e, Bounds.Width);
        if (side != 0 && !hub.IsBusy)
            OpenBeside(side);
    }

    private void OpenBeside(int side)
    {
        var tabs = hub.Registry.TabsOf(hub.g_currentscreen).ToList();
        int at = tabs.IndexOf(hub.g_currentscreen);
        if (at < 0 || tabs.ElementAtOrDefault(at + side) is not (> 0 and var next))
            return;
        AudioController.Instance.PlayScreenSwipe();
        hub.ChangeScreen(next);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property == Stage.CompactProperty && top != null)
            Stage.FollowCompact(
                this,
                () => top is { IsCompact: true },
                () =>
                    hub.WhenFree(() =>
                    {
                        top = null;
                        LayOut();
                        Refresh();
                    })
            );
    }

    private void LayOut()
    {
        bool compact = Stage.GetCompact(this);
        var sizes = FrameSizes.Of(compact);
        if (top == null || top.IsCompact != compact)
        {
            top = new TopBar(hub, compact) { Height = sizes.Bar, VerticalAlignment = VerticalAlignment.Top };
            rail = new SideBar(hub, compact)
            {
                Width = sizes.Rail,
                Margin = new Thickness(0, sizes.Bar, 0, 0),
                HorizontalAlignment = HorizontalAlignment.Left,
            };
            bars.Children.Clear();
            bars.Children.AddRange([top, rail]);
        }
        go.IsOnPicture = IsFullWindow;
        bars.IsVisible = !IsFullWindow;
        go.IsVisible = hub.Registry.HasContinue(hub.g_currentscreen);
        PlacePages();
    }

    /// <summary>Between the bars, and over the guide as long as there is one.</summary>
    private void PlacePages()
    {
        var sizes = FrameSizes.Of(Stage.GetCompact(this));
        guide.Reach(hub.g_currentscreen);
        guide.Height = sizes.Guide;
        double foot = guide.IsVisible ? sizes.Guide : 0;
        guide.Margin = IsFullWindow ? default : new Thickness(sizes.Rail, 0, 0, 0);
        pages.Margin = IsFullWindow
            ? new Thickness(0, 0, 0, foot)
            : new Thickness(sizes.Rail + sizes.Margin, sizes.Bar + sizes.Margin, sizes.Margin, sizes.Margin + foot);
    }

    private void ShowCurrency()
    {
        hub.RedrawPage();
        Refresh();
    }

    private void ShowDate(DateTime date)
    {
        top?.ShowDate(date);
        cover.ShowDate(date);
    }

    private void OnAnyPress(object? sender, PointerPressedEventArgs e) => EndNotices();

    private void OnAnyKey(object? sender, KeyEventArgs e)
    {
        EndNotices();
        e.Handled |= hub.IsBusy;
        if (e.Key == Key.Tab && e.KeyModifiers.HasFlag(KeyModifiers.Control))
        {
            if (!e.Handled && !ModalController.Instance.IsModalDisplayed)
            {
                OpenBeside(e.KeyModifiers.HasFlag(KeyModifiers.Shift) ? -1 : 1);
                // The next key begins on that page.
                window?.FocusManager?.Focus(null);
                keysWereOnPage = true;
            }
            e.Handled = true;
            return;
        }
        // A button that the mouse has pressed keeps the focus, and so does the row that led to a page, but the player means Continue.
        if (
            e.Key == Key.Space
            && !e.Handled
            && e.Source is Button button
            && (!button.Classes.Contains(":focus-visible") || bars.IsVisualAncestorOf(button))
        )
            Continue(e);
        else if (e.Source == window && e.Key is Key.Tab or Key.Enter or Key.Left or Key.Right or Key.Up or Key.Down)
            BeginWithKeys(e);
    }

    /// <summary>While nothing has the focus, the first key goes to what the guide points at, or else to the rail. Who has come from another page by something on it goes on in this one.</summary>
    private void BeginWithKeys(KeyEventArgs e)
    {
        if (e.Handled || ModalController.Instance.IsModalDisplayed || IsFullWindow)
            return;
        // Enter is soon pressed twice, and nobody wants to let the days pass by that.
        var first =
            e.Key == Key.Enter
                ? null
                : guide.Targets.Select(this.FindShown).OfType<Button>().LastOrDefault(target => target.IsEffectivelyEnabled);
        e.Handled =
            first == null && keysWereOnPage && pages.Shown is { } page && KeyPlace.Begin(page)
            || (first ?? rail!.Home).Focus(NavigationMethod.Tab);
    }

    /// <summary>Where a page ends below or above, the rail beside it is not what comes next.</summary>
    private void KeepOnPage(object? sender, KeyEventArgs e)
    {
        if (e.Handled || rail == null || e.Key is not (Key.Up or Key.Down))
            return;
        var next = TopLevel
            .GetTopLevel(this)
            ?.FocusManager?.FindNextElement(e.Key == Key.Up ? NavigationDirection.Up : NavigationDirection.Down);
        e.Handled = next is Visual beside && rail.IsVisualAncestorOf(beside);
    }

    private void OnFreeKey(object? sender, KeyEventArgs e)
    {
        if (e.Key == Key.Space && !e.Handled && e.Source == window)
            Continue(e);
    }

    private void Continue(KeyEventArgs e)
    {
        if (ModalController.Instance.IsModalDisplayed || !go.IsVisible)
            return;
        e.Handled = true;
        go.Press();
    }
}
