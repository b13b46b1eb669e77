using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.LogicalTree;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// Keeps the second press of a double click, and what a held key repeats, from landing on something that has only appeared since the first.
/// Enter or Space, pressed twice in one go, answers no dialog that has only come to the front since, nor what has taken the place of the
/// button that was pressed first. Nobody has read it yet, and it may pay, sign or delete, or let the days pass.
/// </summary>
/// <remarks>
/// A button that was drawn anew is still the same if it has its <see cref="Node.IdProperty"/> again, so one can page and count as fast as
/// one likes. A button that then stands for something else, such as the next man of a list, says so by its <see cref="Control.Tag"/>.
/// </remarks>
public sealed class SecondPress
{
    /// <summary>How far the pointer may slip between the two presses of a double click.</summary>
    private const double Slip = 12;

    /// <summary>
    /// Milliseconds, more than any system waits before a key repeats. A key that was silent for so long was let go while another program
    /// was listening.
    /// </summary>
    private const long LongestWait = 2000;

    private readonly Stage stage;
    private readonly Dictionary<Key, long> held = [];
    private (ulong Time, Point Place, Thing Met)? landed;
    private bool isDropped;
    private (Key Key, Thing Met)? struck;

    /// <summary>When the window had dealt with the last key and the last change of dialogs. Lies ahead until then.</summary>
    private long rested = long.MaxValue;

    static SecondPress()
    {
        // The toolkit makes taps of all presses, even of those that were dropped.
        InputElement.TappedEvent.AddClassHandler<Control>(DropTap);
        InputElement.DoubleTappedEvent.AddClassHandler<Control>(DropTap);
        // Keys also come to the window while nothing has the focus. This way they come here before the window's own listeners, such as the
        // page that lets time pass.
        InputElement.KeyDownEvent.AddClassHandler<TopLevel>(OnKey, RoutingStrategies.Tunnel, handledEventsToo: true);
        InputElement.KeyUpEvent.AddClassHandler<TopLevel>(OnKey, RoutingStrategies.Tunnel, handledEventsToo: true);
    }

    public SecondPress(Stage stage)
    {
        this.stage = stage;
        stage.AddHandler(InputElement.PointerPressedEvent, OnPointer, RoutingStrategies.Tunnel);
    }

    /// <summary>How long a double click may take. Null for as long as the system allows.</summary>
    public TimeSpan? LongestDoubleClick { get; set; }

    public TimeSpan DoubleClickOf(PointerType pointer) =>
        LongestDoubleClick ?? Application.Current!.PlatformSettings!.GetDoubleTapTime(pointer);

    /// <summary>
    /// From now on, for as long as a double click may take, a key that is pressed again answers nothing new. On a slow machine the time only
    /// runs once the user can see what is new, and the presses that have come meanwhile are dealt with.
    /// </summary>
    public void BeginPause()
    {
        rested = long.MaxValue;
        Dispatcher.UIThread.Post(() => rested = Math.Min(rested, Environment.TickCount64), DispatcherPriority.Background);
    }

    /// <summary>Keys that are let go while another window is in front are not heard.</summary>
    public void Forget(object? sender, EventArgs e) => held.Clear();

    private static void DropTap(object? sender, RoutedEventArgs e) => e.Handled |= Stage.Current?.SecondPress.isDropped == true;

    private void OnPointer(object? sender, PointerPressedEventArgs e)
    {
        struck = null;
        if (e.Source is not Visual source)
            return;
        var met = ThingAt(source);
        // By way of the screen, since an open list is a window of its own.
        var place = stage.PointToClient(source.PointToScreen(e.GetPosition(source)));
        isDropped =
            landed is { } first
            && e.Timestamp - first.Time < DoubleClickOf(e.Pointer.Type).TotalMilliseconds
            && Point.Distance(place, first.Place) <= Slip
            && !met.IsSameAs(first.Met);
        e.Handled |= isDropped;
        if (!isDropped)
            landed = (e.Timestamp, place, met);
    }

    private Thing ThingAt(Visual source)
    {
        var control = source
            .GetSelfAndVisualAncestors()
            .OfType<Control>()
            .FirstOrDefault(part => part is Button or Dimming || part.Focusable);
        var dialog = stage.ModalController.Top;
        // A press beside a dialog is meant for that dialog.
        return new Thing(control is Dimming ? dialog : control, dialog ?? stage.Busy.Children.LastOrDefault());
    }

    private static void OnKey(TopLevel window, KeyEventArgs e)
    {
        if (Stage.Current is { } stage && TopLevel.GetTopLevel(stage) == window)
            stage.SecondPress.OnKey(e);
    }

    private void OnKey(KeyEventArgs e)
    {
        if (e.RoutedEvent == InputElement.KeyUpEvent)
        {
            held.Remove(e.Key);
            // Space only presses a button now.
            if (e.Source is Button { IsPressed: true })
                BeginPause();
            return;
        }
        long now = Environment.TickCount64;
        e.Handled |= held.TryGetValue(e.Key, out long last) && now - last < LongestWait && !MayRepeat(e);
        held[e.Key] = now;
        var menu = (e.Source as ILogical)?.FindLogicalAncestorOfType<Popup>();
        var met = new Thing(TargetOf(e), menu ?? stage.ModalController.Top);
        long pause = (long)DoubleClickOf(PointerType.Mouse).TotalMilliseconds;
        // Whoever has pressed another key meanwhile, such as Tab or a letter, has seen what is in front.
        bool isTooSoon =
            now - rested < pause
            && e.Key is Key.Enter or Key.Space
            && struck is { } first
            && e.Key == first.Key
            && !met.MayFollow(first.Met);
        e.Handled |= isTooSoon;
        if (isTooSoon)
        {
            // Whoever hammers on a key gets no further before he stops to look.
            rested = Math.Max(rested, now - pause / 2);
            return;
        }
        struck = (e.Key, met);
        BeginPause();
    }

    /// <summary>
    /// What a key presses. While nothing has the focus, or only a dialog or its number pad, it is the bright button for Enter. For Space it
    /// is then the stage, since the page hears it. So it is for Space if only the mouse has pressed what has the focus.
    /// </summary>
    private Control? TargetOf(KeyEventArgs e) =>
        e.Source switch
        {
            var source
                when e.Key == Key.Enter
                    && (source is TopLevel or NumPad || source == stage.ModalController.Top)
                    && stage.OnlyNextStep is { } next => next,
            TopLevel => stage,
            _ when e.IsFreeSpace() => stage,
            _ => e.Source as Control,
        };

    /// <summary>Whether the key is held to write or to move about, and not to press something.</summary>
    private static bool MayRepeat(KeyEventArgs e) =>
        e.Key switch
        {
            Key.Enter => e.Source is TextBox { AcceptsReturn: true },
            Key.Space or (>= Key.A and <= Key.Z) => e.IsTyping(),
            Key.Escape or Key.F1 => false,
            _ => true,
        };

    /// <summary>What a press has met. It does not keep a page in memory that the user has left.</summary>
    /// <param name="cover">What lies over the page: a dialog, an open menu, or the sign that the game is busy.</param>
    private sealed class Thing(Control? control, Control? cover)
    {
        private readonly WeakReference control = new(control),
            cover = new(cover);
        private readonly string? id = control == null ? null : Node.GetId(control);
        private readonly object? matter = control?.Tag;

        /// <remarks>Until a new cover has been drawn, presses still reach the button that has brought it.</remarks>
        public bool IsSameAs(Thing other) =>
            Equals(matter, other.matter)
            && cover.Target == other.cover.Target
            && (control.Target == other.control.Target || id != null && id == other.id);

        /// <summary>Whether a key may press this right after the first: it is the same, or was there beside it and has the focus now.</summary>
        public bool MayFollow(Thing first) =>
            IsSameAs(first)
            || cover.Target == first.cover.Target
                && control.Target != first.control.Target
                && first.control.Target is Control { IsEffectivelyVisible: true, IsEffectivelyEnabled: true } there
                && there.IsAttachedToVisualTree();
    }
}
