using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Metadata;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>Screens side by side, one of them shown. Tabs, or a sideways move of the wheel or the trackpad, go to the neighbours.</summary>
public class ScreenGroupHorizontal : PageHost
{
    private readonly Swipe swipe = new();
    private Tabs? tabs;

    /// <summary>The member screens from left to right. Only the one shown is attached.</summary>
    [Content]
    public List<Control> Screens { get; } = [];

    public int CurrentScreen { get; private set; } = -1;

    /// <summary>Asked when a tab or a swipe wants another screen. Whoever navigates sets it; by itself the group just goes there.</summary>
    public Action<int>? ScreenWanted { get; set; }

    /// <summary>The strip that names the screens and follows them.</summary>
    public Tabs? Tabs
    {
        get => tabs;
        set
        {
            if (tabs != null)
                tabs.SelectionChanged -= OnTab;
            tabs = value;
            if (tabs != null)
                tabs.SelectionChanged += OnTab;
        }
    }

    /// <summary>Shows the group with a first screen.</summary>
    public void SetupScreens(int startingIndex) => MoveToScreen(startingIndex, snapTo: true);

    /// <summary>Shows a member: it slides in from its side, or with <paramref name="snapTo"/> just stands there.</summary>
    public void MoveToScreen(int screenVal, bool snapTo)
    {
        if (screenVal < 0 || screenVal >= Screens.Count)
            return;
        int from = snapTo || CurrentScreen < 0 ? 0 : Math.Sign(screenVal - CurrentScreen);
        CurrentScreen = screenVal;
        if (from != 0)
            AudioController.Instance.PlayScreenSwipe();
        Show(Screens[screenVal], from);
        ResetScreenPositons();
        if (tabs != null)
            tabs.SelectedIndex = screenVal;
    }

    /// <summary>Puts the screen on display back to its top.</summary>
    public void ResetScreenPositons()
    {
        foreach (var scroll in this.GetVisualDescendants().OfType<ScrollViewer>())
            scroll.ScrollToTop();
    }

    protected override void OnPointerWheelChanged(PointerWheelEventArgs e)
    {
        base.OnPointerWheelChanged(e);
        int side = swipe.Move(e, Bounds.Width),
            wanted = CurrentScreen + side;
        if (side != 0 && wanted >= 0 && wanted < Screens.Count)
            Want(wanted);
    }

    private void OnTab(object? sender, SelectionChangedEventArgs e)
    {
        if (tabs!.SelectedIndex >= 0 && tabs.SelectedIndex != CurrentScreen)
            Want(tabs.SelectedIndex);
    }

    private void Want(int screen)
    {
        if (ScreenWanted is { } ask)
            ask(screen);
        else
            MoveToScreen(screen, snapTo: false);
    }
}
