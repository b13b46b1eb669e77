using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Opens a tooltip as soon as the keyboard reaches its control; the toolkit only waits for the pointer.</summary>
public static class KeyboardTips
{
    /// <summary>From now on, for all controls of the process.</summary>
    public static void Listen()
    {
        InputElement.GotFocusEvent.AddClassHandler<Control>(
            (control, focus) =>
            {
                if (
                    focus.Source == control
                    && focus.NavigationMethod is (NavigationMethod.Tab or NavigationMethod.Directional)
                    && ToolTip.GetTip(control) != null
                )
                {
                    // The pointer may be anywhere.
                    if (ToolTip.GetPlacement(control) == PlacementMode.Pointer)
                        ToolTip.SetPlacement(control, PlacementMode.Bottom);
                    ToolTip.SetIsOpen(control, true);
                }
            }
        );
        InputElement.LostFocusEvent.AddClassHandler<Control>(
            (control, focus) =>
            {
                if (focus.Source == control && ToolTip.GetIsOpen(control))
                    ToolTip.SetIsOpen(control, false);
            }
        );
        // Whoever presses it has read it, and wants to see what it has opened.
        InputElement.KeyDownEvent.AddClassHandler<Control>(
            (control, press) =>
            {
                if (press.Source == control && press.Key is Key.Enter or Key.Space && ToolTip.GetIsOpen(control))
                    ToolTip.SetIsOpen(control, false);
            },
            handledEventsToo: true
        );
    }
}
