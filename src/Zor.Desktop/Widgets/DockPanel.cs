using Avalonia;
using Avalonia.Automation.Peers;
using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>
/// The toolkit's, but the Tab key and screen readers come to its parts in the order in which one reads them: what is docked at the right
/// or below comes last there, though it has to stand before the rest among the children.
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
        // The last one fills what the others leave.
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

        // Its parts count among themselves, and not with those of its neighbours.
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
