using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Metadata;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// Screens side by side, of which one is shown. Tabs, or a sideways swipe on the wheel or the trackpad, lead to the others.
/// </summary>
public class ScreenGroupHorizontal : PageHost
{
    private readonly Swipe swipe = new();
    private Tabs? tabs;

    /// <summary>The screens from left to right. Only the one that is shown is attached to the window.</summary>
    [Content]
    public List<Control> Screens { get; } = [];

    public int CurrentScreen { get; private set; } = -1;

    /// <summary>Called when a tab or a swipe asks for another screen. If it is not set, the group goes there by itself.</summary>
    public Action<int>? ScreenWanted { get; set; }

    /// <summary>The tabs with the names of the screens. They follow the screen that is shown.</summary>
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

    /// <summary>Shows a screen, which slides in from its side. With <paramref name="snapTo"/> it is there at once.</summary>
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

    /// <summary>Scrolls the screen that is shown back to its top.</summary>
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
