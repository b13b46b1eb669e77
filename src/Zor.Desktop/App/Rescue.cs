using System.Diagnostics;
using System.Reflection;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// Gets the window going again after an error. One in layout or drawing would otherwise freeze the picture for good: the
/// toolkit drops the frame, and with it the orders for the next.
/// </summary>
public sealed class Rescue(Window window, FrameDriver frames)
{
    private static readonly string[] steps = ["Render", "MeasureOverride", "ArrangeOverride"];

    // After an error in drawing, the compositor believes that a frame is on its way and never orders another. It has no
    // public way out of this.
    private static readonly FieldInfo? orderFrame = typeof(Compositor).GetField(
        "_triggerCommitRequested",
        BindingFlags.NonPublic | BindingFlags.Instance
    );

    private string lastFault = "";
    private bool isComing;

    public void After(Exception fault)
    {
        if (isComing)
            return;
        isComing = true;
        // Not at once: what fails in every frame must leave time for the player to go elsewhere. And in a posted action,
        // because the toolkit's timers keep errors to themselves.
        DispatcherTimer.RunOnce(() => Dispatcher.UIThread.Post(() => Recover(fault)), TimeSpan.FromMilliseconds(200));
    }

    private void Recover(Exception fault)
    {
        isComing = false;
        if (fault.ToString() is var text && text == lastFault)
            Remove(fault);
        lastFault = text;
        frames.Restart();
        foreach (var part in window.GetSelfAndVisualDescendants().OfType<Layoutable>())
        {
            part.InvalidateMeasure();
            part.InvalidateVisual();
        }
        window.UpdateLayout();
        window.RequestAnimationFrame(_ => { });
        if (ElementComposition.GetElementVisual(window)?.Compositor is { } compositor)
            (orderFrame?.GetValue(compositor) as Action)?.Invoke();
    }

    /// <summary>A control that fails again and again goes out of the picture, so that the rest of it can be drawn.</summary>
    private void Remove(Exception fault)
    {
        // The toolkit's own controls are too many to go by their kind.
        var culprit = new StackTrace(fault)
            .GetFrames()
            .Select(frame => frame.GetMethod())
            .Where(method => steps.Contains(method?.Name))
            .Select(method => method!.DeclaringType!)
            .FirstOrDefault(type => type.Assembly.GetName().Name?.StartsWith("Avalonia", StringComparison.Ordinal) == false);
        if (culprit == null)
            return;
        Debug.LogWarning($"{culprit.Name} is taken out, since it cannot be drawn");
        foreach (var part in window.GetVisualDescendants().OfType<Control>().Where(culprit.IsInstanceOfType).ToList())
        {
            // Hiding is not enough: the toolkit draws what it has on its list, seen or unseen.
            if (part.Parent is Panel panel)
                panel.Children.Remove(part);
            else if (part.Parent is Decorator frame)
                frame.Child = null;
            else if (part.Parent is ContentControl holder)
                holder.Content = null;
            else
                part.IsVisible = false;
        }
    }
}
