using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>
/// The toolkit's panel, but with the order of reading for the Tab key and screen readers. Controls that are docked at the right or the
/// bottom come last, although they must stand before the rest among the children.
/// </summary>
public class DockPanel : Avalonia.Controls.DockPanel
{
    protected override Size MeasureOverride(Size availableSize)
    {
        if (HasLateParts)
            NumberParts();
        return base.MeasureOverride(availableSize);
    }

    protected override AutomationPeer OnCreateAutomationPeer() => new Peer(this);

    private bool HasLateParts
    {
        get
        {
            for (int i = 0; i < Children.Count - 1; i++)
                if (IsLate(Children[i]))
                    return true;
            return false;
        }
    }

    private static bool IsLate(Control part) => GetDock(part) is Dock.Right or Dock.Bottom;

    public IReadOnlyList<Control> InReadingOrder()
    {
        // The last child fills the room that the others leave, so it is never late.
        var late = Children.SkipLast(1).Where(IsLate).Reverse().ToList();
        return [.. Children.Except(late), .. late];
    }

    private void NumberParts()
    {
        Close(this);
        foreach (var (place, part) in InReadingOrder().Index())
        {
            KeyboardNavigation.SetTabIndex(part, place);
            if (!part.Focusable)
                Close(part);
        }

        // Numbers the parts of a control only among themselves, not together with those of its neighbours.
        static void Close(Control part)
        {
            if (KeyboardNavigation.GetTabNavigation(part) == KeyboardNavigationMode.Continue)
                KeyboardNavigation.SetTabNavigation(part, KeyboardNavigationMode.Local);
        }
    }

    private sealed class Peer(DockPanel panel) : NoneAutomationPeer(panel)
    {
        protected override IReadOnlyList<AutomationPeer>? GetChildrenCore()
        {
            var order = panel.InReadingOrder().ToList();
            return base.GetChildrenCore()?.OrderBy(part => order.IndexOf(((ControlAutomationPeer)part).Owner)).ToList();
        }
    }
}
