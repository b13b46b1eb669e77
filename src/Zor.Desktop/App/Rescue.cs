using System.Diagnostics;
using System.Reflection;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;
using Avalonia.Media.Imaging;
using Avalonia.OpenGL.Controls;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// Gets the window going again after an error. An error in layout or drawing would otherwise freeze the picture for good: the toolkit drops
/// the frame and no longer asks for the next.
/// </summary>
public sealed class Rescue(Window window, FrameDriver frames)
{
    private static readonly string[] steps = ["Render", "MeasureOverride", "ArrangeOverride"];
    private static readonly string placeOf3D = typeof(OpenGlControlBase).Namespace!;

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
        // After a pause, so that the player has time to go elsewhere if every frame fails. And in a posted action, because the toolkit's
        // timers keep errors to themselves.
        DispatcherTimer.RunOnce(() => Dispatcher.UIThread.Post(() => Recover(fault)), TimeSpan.FromMilliseconds(200));
    }

    private void Recover(Exception fault)
    {
        isComing = false;
        string text = fault.ToString();
        if (text.Contains(placeOf3D, StringComparison.Ordinal))
            Stage.Current?.Scene.Abandon3D();
        else if (text == lastFault && IsOfPicture(fault))
            TakeOutWhatFails();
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

    private static bool IsOfPicture(Exception fault) =>
        new StackTrace(fault).GetFrames().Any(frame => steps.Contains(frame.GetMethod()?.Name));

    /// <summary>Removes the controls that fail again and again, and only those, so that the player can go on with the rest.</summary>
    private void TakeOutWhatFails()
    {
        if (Stage.Current is not { } stage)
            return;
        bool isPartOut = false;
        foreach (var layer in new Panel[] { stage.Page, stage.Busy, stage.Modals, stage.Toasts })
        {
            // Inner controls come first, since an error in one of them also shows in all controls around it.
            foreach (var part in layer.GetVisualDescendants().OfType<Control>().Reverse().ToList())
            {
                if (!part.IsAttachedToVisualTree() || !Fails(part))
                    continue;
                Debug.LogWarning($"{part.GetType().Name} is taken out, since it cannot be drawn");
                isPartOut |= TakeOut(part, stage);
            }
        }
        if (isPartOut)
            Helpers.ShowToast(Translation.GetText("part-taken-out"), ToastKind.Bad);
    }

    private bool Fails(Control part)
    {
        var room = part.GetVisualParent() is { Bounds: { Width: > 0, Height: > 0 } around } ? around.Size : window.ClientSize;
        // Each control is drawn on a sheet of its own, since a failed drawing leaves the sheet in disorder.
        using var sheet = new RenderTargetBitmap(new PixelSize(1, 1));
        try
        {
            part.InvalidateMeasure();
            part.Measure(room);
            part.Arrange(new Rect(room));
            using var drawing = sheet.CreateDrawingContext();
            part.Render(drawing);
            return false;
        }
        catch (Exception fault)
        {
            Debug.Log($"{part.GetType().Name}: {fault.Message}");
            return true;
        }
    }

    /// <summary>
    /// Takes a control out of the window. Hiding it is not enough, since the toolkit also draws the hidden controls on its list.
    /// </summary>
    /// <returns>
    /// True when only a part is gone, which the player must be told. False when a note has taken the place of the whole page.
    /// </returns>
    private static bool TakeOut(Control part, Stage stage)
    {
        // If a bar of the career fails, the whole page goes: without its bars the player could not leave it.
        bool isBar = part is TopBar or SideBar || part.Parent is TopBar or SideBar;
        if ((isBar ? stage.Page : part.Parent) is PageHost pages)
        {
            pages.Show(new FaultNote());
            return false;
        }
        if (part.Parent == stage.Modals)
            stage.ModalController.CloseAllModals();
        else if (part.Parent is Panel panel)
            panel.Children.Remove(part);
        else if (part.Parent is Decorator frame)
            frame.Child = null;
        else if (part.Parent is ContentControl holder)
            holder.Content = null;
        else
            return part.GetVisualParent() is Control around && TakeOut(around, stage);
        return true;
    }
}
