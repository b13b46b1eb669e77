using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// The frame around the pages of a career, which stays while they change: the top bar, the rail at the side, and Continue in its corner.
/// </summary>
public sealed class GameFrame : Panel
{
    private readonly UI hub;
    private readonly PageHost pages = new();
    private readonly Panel bars = new();
    private readonly CalendarCover cover = new();
    private readonly Swipe swipe = new();
    private readonly ContinueButton go;
    private TopBar? top;
    private SideBar? rail;
    private TopLevel? window;
    private bool keysWereOnPage;

    public GameFrame(UI hub)
    {
        this.hub = hub;
        go = new ContinueButton(hub);
        Children.AddRange([pages, bars, go, cover]);
        pages.KeyDown += KeepOnPage;
        // A press can remove the control that has the focus. The next key then still belongs to the page.
        pages.GotFocus += (_, _) => keysWereOnPage = true;
    }

    public Control? Rail => rail;

    /// <summary>The controls that lead away from a page.</summary>
    public IReadOnlyList<Control> WaysOn => rail == null ? [go] : [rail, go];

    /// <summary>
    /// Whether the user's other team has come to the front while the top bar was hidden. A page that fills the window then has to say so
    /// itself.
    /// </summary>
    public bool IsTurnUntold => top?.IsTurnUntold == true;

    /// <summary>Whether the user still reads the results of the days that have passed.</summary>
    public bool HasResults => cover.IsLeftToRead;

    private SideBarSheet? OpenSheet => bars.Children.OfType<SideBarSheet>().FirstOrDefault();

    private bool IsFullWindow => hub.Registry.IsFullWindow(hub.g_currentscreen);

    public void Show(GamePage page, int from)
    {
        LayOut();
        if (page != pages.Shown)
        {
            keysWereOnPage = pages.IsKeyboardFocusWithin;
            (pages.Shown as GamePage)?.Clear();
            if (OpenSheet != null)
                ToggleSideBar();
        }
        pages.Show(page, from);
        Refresh();
    }

    /// <summary>Brings the bars up to date.</summary>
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

    /// <summary>Brings Continue up to date after the page's next step has changed.</summary>
    public void ShowNextStep() => hub.Look(go.Refresh);

    /// <summary>Shows on the tab of a page how many things wait there.</summary>
    public void SetWaiting(int screenID, int count) => top?.SetWaiting(screenID, count);

    /// <summary>Covers the page while a worker uses the world, and frees it afterwards.</summary>
    /// <param name="reason">What the player waits for, when it is not the calendar.</param>
    public void ShowBusy(bool isBusy, string? reason = null)
    {
        go.IsBusy = isBusy;
        if (isBusy)
            cover.Begin(reason ?? Translation.GetText("default-spinner-text"));
        else
            cover.End();
    }

    /// <summary>Removes the notices about the team in front and the last results. A user who presses anything has read them.</summary>
    public void EndNotices()
    {
        cover.Dismiss();
        top?.EndTurn();
    }

    /// <inheritdoc cref="CalendarCover.AfterResults"/>
    public void AfterResults(Action action) => cover.AfterResults(action);

    /// <summary>Removes the last results before their time is over, when the user has to see something else.</summary>
    public void HideResults() => cover.Dismiss();

    /// <summary>Opens or closes the rail with words over the page, in windows that only have room for its icons.</summary>
    public void ToggleSideBar()
    {
        AudioController.Instance.PlaySideBarSwipe();
        if (OpenSheet is { } open)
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
            stage.Back = () =>
            {
                if (OpenSheet == null)
                    BackButtonAction.ButtonPressed(hub.BackButton);
                else
                    ToggleSideBar();
            };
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

    /// <summary>A sideways swipe opens the page of the next tab.</summary>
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

    /// <summary>Places the pages between the bars.</summary>
    private void PlacePages()
    {
        var sizes = FrameSizes.Of(Stage.GetCompact(this));
        pages.Margin = IsFullWindow
            ? default
            : new Thickness(sizes.Rail + sizes.Margin, sizes.Bar + sizes.Margin, sizes.Margin, sizes.Margin);
    }

    private void ShowCurrency()
    {
        hub.RedrawPage(inPlace: true);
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
                // The next key goes to the page that was opened.
                window?.FocusManager?.Focus(null);
                keysWereOnPage = true;
            }
            e.Handled = true;
            return;
        }
        // The space key means Continue, even if something still has the focus because the mouse has pressed it or because it has led to this
        // page.
        if (e.Key == Key.Space && !e.Handled && (e.IsFreeSpace() || e.Source is Button button && bars.IsVisualAncestorOf(button)))
            Continue(e);
        else if (e.Source == window && e.Key is Key.Tab or Key.Enter or Key.Left or Key.Right or Key.Up or Key.Down)
            BeginWithKeys(e);
    }

    /// <summary>
    /// While nothing has the focus, the first key moves it to the rail. If the user has come from another page by a control on that page,
    /// it moves to this page.
    /// </summary>
    private void BeginWithKeys(KeyEventArgs e)
    {
        if (e.Handled || ModalController.Instance.IsModalDisplayed || IsFullWindow)
            return;
        e.Handled = keysWereOnPage && pages.Shown is { } page && KeyPlace.Begin(page) || rail!.Home.Focus(NavigationMethod.Tab);
    }

    /// <summary>At the top or the end of a page, the up and down keys must not jump to the rail beside it.</summary>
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
