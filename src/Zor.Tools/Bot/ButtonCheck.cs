using System.Collections;
using System.Reflection;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.VisualTree;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Checks that every visible button does something when it is pressed.</summary>
public static class ButtonCheck
{
    // The toolkit has no public way to find out whether anything listens to a control.
    private static readonly FieldInfo listeners =
        typeof(Interactive).GetField("_eventHandlers", BindingFlags.NonPublic | BindingFlags.Instance)
        ?? throw new MissingFieldException("Interactive", "_eventHandlers");

    /// <summary>All faults of the buttons in a dialog or on a page.</summary>
    public static IEnumerable<string> Faults(Window window, Control scope)
    {
        foreach (var button in Buttons(scope))
        {
            string name = NameOf(button);
            if (name == "")
                yield return $"an unlabelled button: {PathOf(button)}";
            if (!HasAction(button))
                yield return $"a dead button: {name} ({PathOf(button)})";
            if (MiddleOf(button, window) is { } middle && Obstacle(window, button, middle) is { } obstacle)
                yield return $"a covered button: {name} ({PathOf(button)}) under {obstacle}";
        }
    }

    /// <summary>The buttons that can be pressed, including those that are scrolled out of view.</summary>
    public static IEnumerable<Button> Buttons(Control scope) =>
        scope
            .GetVisualDescendants()
            .OfType<Button>()
            .Where(button =>
                button
                    is {
                        TemplatedParent: null,
                        IsEffectivelyVisible: true,
                        IsEffectivelyEnabled: true,
                        Bounds: { Width: > 1, Height: > 1 }
                    }
                && button.GetSelfAndVisualAncestors().OfType<Control>().All(part => part is { IsHitTestVisible: true, Opacity: > 0 })
            );

    /// <summary>The name of a control that a player sees, or hears from a screen reader.</summary>
    public static string NameOf(Control control) =>
        AutomationProperties.GetName(control) is { Length: > 0 } name
            ? name
            : string.Join(
                ' ',
                control
                    .GetVisualDescendants()
                    .OfType<TextBlock>()
                    .Where(text => text.IsEffectivelyVisible)
                    .Select(text => text.Inlines is { Count: > 0 } inlines ? inlines.Text : text.Text)
                    .Where(text => !string.IsNullOrWhiteSpace(text))
                    .Take(4)
            );

    /// <summary>The name of the control that a press at this place would reach.</summary>
    public static string NameAt(Window window, Point place)
    {
        var hit = (window.InputHitTest(place) as Visual)?.GetSelfAndVisualAncestors().OfType<Control>().ToList() ?? [];
        return hit.OfType<Button>().Cast<Control>().Concat(hit).FirstOrDefault() is { } control
            ? $"{NameOf(control)} ({PathOf(control)})"
            : "nothing";
    }

    /// <summary>The ids from the page down to a control; parts without one are left out.</summary>
    public static string PathOf(Control control)
    {
        string path = string.Join(
            '/',
            control.GetSelfAndVisualAncestors().OfType<Control>().Select(Node.GetId).Where(id => id != null).Take(3).Reverse()
        );
        string? owner = control
            .GetVisualAncestors()
            .Select(part => part.GetType())
            .FirstOrDefault(type => type.Namespace == "Zor.Desktop" && type.Name is not ("Stage" or "GameFrame" or "PageHost"))
            ?.Name;
        return $"{owner}:{path}";
    }

    /// <summary>The middle of a control in the window; null when it is scrolled out of view or covered by its frame.</summary>
    public static Point? MiddleOf(Control control, Window window)
    {
        if (control.TranslatePoint(new Point(control.Bounds.Width / 2, control.Bounds.Height / 2), window) is not { } middle)
            return null;
        bool isSeen = control
            .GetVisualAncestors()
            .OfType<Control>()
            .Where(part => part.ClipToBounds || part is ScrollContentPresenter or Window)
            .All(part => window.TranslatePoint(middle, part) is { } inside && new Rect(part.Bounds.Size).Contains(inside));
        return isSeen ? middle : null;
    }

    /// <summary>The control that a press at this place would reach instead of the given one; null when it reaches the right one.</summary>
    public static string? Obstacle(Window window, Control control, Point middle)
    {
        var hit = window.InputHitTest(middle) as Visual;
        if (hit == null)
            return "nothing";
        if (!hit.GetSelfAndVisualAncestors().Contains(control))
            return hit.GetType().Name + " " + (hit is Control part ? PathOf(part) : "");
        var inner = hit.GetSelfAndVisualAncestors().TakeWhile(part => part != control).OfType<Button>().FirstOrDefault();
        return inner == null ? null : $"the button {NameOf(inner)} in it";
    }

    private static bool HasAction(Button button) =>
        button is ToggleButton
        || button.Command != null
        || button.Flyout != null
        || listeners.GetValue(button) is IDictionary heard
            && (heard.Contains(Button.ClickEvent) || heard.Contains(InputElement.PointerPressedEvent));
}
