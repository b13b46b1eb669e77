using Avalonia.Controls;
using Avalonia.Input;

namespace Zor.Desktop;

/// <summary>Opens a tooltip as soon as the keyboard reaches its control; the toolkit only waits for the pointer.</summary>
public static class KeyboardTips
{
    /// <summary>Starts this for all controls of the game.</summary>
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
                    // Not at the pointer, which may be anywhere.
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
        // A user who presses the control has read the tooltip, and wants to see what he has opened.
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
