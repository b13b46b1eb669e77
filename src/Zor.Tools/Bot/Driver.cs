using System.Diagnostics;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Presenters;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;
using Avalonia.Rendering.Composition;
using Avalonia.Threading;
using Avalonia.VisualTree;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>
/// Operates the window for the bot: finds visible controls and presses them with the pointer. It runs on its own thread and controls the
/// window's clock, so that nobody has to wait for animations.
/// </summary>
public sealed class Driver
{
    /// <summary>The longest that a wait lasts, in seconds.</summary>
    public const double ActionTimeout = 60;

    private const double Frame = 1 / 30.0;

    /// <summary>The length of a frame while the window comes to rest. It is long, since nobody looks at these frames.</summary>
    private const double Calm = .1;

    private const int MostFrames = 12,
        MostNotches = 200;

    /// <summary>Two presses in one place are a double click if no more time than this lies between them.</summary>
    private static readonly TimeSpan DoubleClick = TimeSpan.FromSeconds(.5);

    private readonly GameWindow window;
    private readonly IDisplay display;
    private readonly BotReport report;
    private readonly StallWatch stalls;
    private readonly Stopwatch sincePress = new();
    private Point lastPress;
    private volatile int held,
        pressed,
        struck;

    public Driver(GameWindow window, IDisplay display, BotReport report, StallWatch stalls)
    {
        (this.window, this.display, this.report, this.stalls) = (window, display, report, stalls);
        Do(() =>
        {
            window.AddHandler(InputElement.PointerPressedEvent, (_, _) => held++, Heard, handledEventsToo: true);
            window.AddHandler(InputElement.PointerReleasedEvent, (_, _) => pressed++, Heard, handledEventsToo: true);
            window.AddHandler(InputElement.KeyUpEvent, (_, _) => struck++, Heard, handledEventsToo: true);
        });
    }

    /// <summary>Presses every button but Continue a second time, as in a double click; null for a hand that presses once.</summary>
    public DoubleClicks? Twice { get; init; }

    /// <summary>Events are received on their way down to the control, so that no control can hide them.</summary>
    private static RoutingStrategies Heard => RoutingStrategies.Tunnel;

    /// <summary>Where controls are searched for: in the open menu, in the dialog on top, or else on the whole page with its bars.</summary>
    public static Control Scope => Menu ?? ModalController.Instance.Top ?? (Control)Stage.Current!.Page;

    /// <summary>
    /// The open menu or list; null when there is none. Tooltips are in the same layer, but only menus have an invisible cover below them.
    /// </summary>
    public static Control? Menu =>
        TopLevel.GetTopLevel(Stage.Current)?.FindDescendantOfType<VisualLayerManager>() is { } layers
        && layers.GetVisualChildren().Any(layer => layer is { IsVisible: true } && layer.GetType().Name == "LightDismissOverlayLayer")
            ? layers
                .GetVisualChildren()
                .Reverse()
                .Select(layer => layer.FindDescendantOfType<OverlayPopupHost>())
                .FirstOrDefault(menu => menu != null)
            : null;

    /// <summary>Reads something on the window's thread. The time for it does not count as a delay that a player would notice.</summary>
    public T Look<T>(Func<T> read) =>
        Dispatcher.UIThread.Invoke(
            () =>
            {
                var clock = Stopwatch.StartNew();
                var seen = read();
                stalls.Excuse(clock.Elapsed.TotalMilliseconds);
                return seen;
            },
            DispatcherPriority.Background
        );

    /// <summary>Does something on the window's thread that no player does. The time for it does not count either.</summary>
    public void Do(Action work) =>
        Look(() =>
        {
            work();
            return true;
        });

    /// <summary>Lets so many seconds pass on the window's clock, in frames of normal length.</summary>
    public void Pass(double seconds, double frame = Frame)
    {
        for (double past = 0; past < seconds; past += frame)
            Dispatcher.UIThread.Invoke(() => Routines.Current.Frame(frame), DispatcherPriority.Background);
    }

    /// <summary>Waits until the window is not busy, all animations have ended and the result has been drawn.</summary>
    public void Settle()
    {
        WaitFor(() => !StallWatch.IsSignShown);
        for (int frame = 0; frame < MostFrames && Look(() => Routines.Current.IsBusy); frame++)
            Rest(Calm);
        Drawn();
    }

    /// <summary>Waits in real time until a condition is true, while the window's clock goes on.</summary>
    /// <returns>Whether the condition has come true.</returns>
    public bool WaitFor(Func<bool> condition, double seconds = ActionTimeout)
    {
        var clock = Stopwatch.StartNew();
        while (!Look(condition))
        {
            if (clock.Elapsed.TotalSeconds >= seconds)
                return false;
            Thread.Sleep(10);
            Rest(Frame);
        }
        return true;
    }

    /// <summary>
    /// Draws one frame for everything but a running match. The match must only go on while the bot watches it. Otherwise the speed of the
    /// machine would decide at which moment of the match the bot does something.
    /// </summary>
    private static void Rest(double frame) =>
        Dispatcher.UIThread.Invoke(
            () =>
            {
                if (!IsMatchRunning)
                    Routines.Current.Frame(frame);
            },
            DispatcherPriority.Background
        );

    private static bool IsMatchRunning =>
        UI.Current is { g_currentscreen: Constants.MATCH_SCREEN, IsBusy: false }
        && Stage.Current?.FindDescendantOfType<MatchPage>()?.Controller is { IsMatchPaused: false, HasFinishedMatch: false };

    public bool IsActiveInHierarchy(string path) => Look(() => Scope.FindShown(path) != null);

    public bool IsInteractable(string path) => Look(() => Scope.FindShown(path) is { IsEffectivelyEnabled: true });

    /// <summary>The first visible button in the dialog on top, or else on the page, that meets a condition.</summary>
    public Button? Find(Func<Button, bool> fits) => Look(() => ButtonCheck.Buttons(Scope).FirstOrDefault(fits));

    /// <summary>Waits for a control and presses it.</summary>
    /// <returns>False when there is none; that is a finding.</returns>
    public bool Click(string path)
    {
        if (WaitFor(() => Scope.FindShown(path) is { IsEffectivelyEnabled: true }, 10) && Look(() => Scope.FindShown(path)) is { } control)
            return Click(control);
        report.Find($"there is nothing to press at {path}");
        return false;
    }

    /// <summary>Presses a control if it is there now.</summary>
    public bool TryClick(string path) => Look(() => Scope.FindShown(path)) is { IsEffectivelyEnabled: true } control && Click(control);

    /// <summary>Scrolls to a control, and presses it in its middle.</summary>
    public bool Click(Control control, int times = 1)
    {
        string name = Look(() => $"{ButtonCheck.NameOf(control)} ({ButtonCheck.PathOf(control)})");
        // Controls can move during a match, and a press reaches what was in that place in the last frame that was drawn.
        Drawn();
        if (!ScrollTo(control) || Look(() => ButtonCheck.MiddleOf(control, window)) is not { } middle)
        {
            report.Find($"out of reach: {name}");
            return false;
        }
        if (Obstacle(control, middle) is { } obstacle)
        {
            report.Find($"a covered button: {name} under {obstacle}");
            return false;
        }
        report.Step($"press {name}");
        TakeTime(middle);
        if (Twice != null && !DoubleClicks.Spared.Contains(Look(() => Node.GetId(control))))
        {
            PressTwice(Twice, middle);
            Settle();
            Do(() => Twice.Judge(name));
            return true;
        }
        for (int time = 0; time < times; time++)
            Press(middle);
        Settle();
        return true;
    }

    /// <summary>Presses in an empty corner of the window.</summary>
    public void PressBeside()
    {
        report.Step("press beside it");
        var place = new Point(2, Look(() => window.Bounds.Height) - 2);
        TakeTime(place);
        Press(place);
        Settle();
    }

    public Size Size => Look(() => window.ClientSize);

    /// <summary>The places of all buttons that are in view.</summary>
    public List<Point> Places() =>
        Look(() => ButtonCheck.Buttons(Scope).Select(button => ButtonCheck.MiddleOf(button, window)).OfType<Point>().ToList());

    /// <summary>Presses at a place, whatever is there.</summary>
    public void PressAt(Point place, int times = 1, MouseButton button = MouseButton.Left)
    {
        report.Step($"press {times}× {button} at {place.X:0}, {place.Y:0}: {Look(() => ButtonCheck.NameAt(window, place))}");
        for (int time = 0; time < times; time++)
            Press(place, button);
        Settle();
    }

    /// <summary>Turns the mouse wheel at a place.</summary>
    public void Turn(Point place, int notches)
    {
        report.Step($"turn the wheel at {place.X:0}, {place.Y:0} by {notches}");
        display.MoveTo(place);
        display.Wheel(notches);
        Settle();
    }

    public void Resize(Size size)
    {
        report.Step($"make the window {size}");
        Look(() =>
        {
            window.WindowState = WindowState.Normal;
            return (window.Width, window.Height) = (size.Width, size.Height);
        });
        Settle();
    }

    /// <summary>Drags a control to another one.</summary>
    public void Drag(Control from, Control to)
    {
        if (Look(() => (ButtonCheck.MiddleOf(from, window), ButtonCheck.MiddleOf(to, window))) is ({ } start, { } end))
            Drag(start, end);
    }

    /// <param name="meanwhile">A key that is struck half way.</param>
    public void Drag(Point start, Point end, Key meanwhile = Key.None)
    {
        report.Step($"drag {Look(() => ButtonCheck.NameAt(window, start))} from {start.X:0}, {start.Y:0} to {end.X:0}, {end.Y:0}");
        const int steps = 8;
        int before = pressed;
        display.MoveTo(start);
        display.Press(true);
        for (int step = 1; step <= steps; step++)
        {
            display.MoveTo(start + (end - start) * step / steps);
            Pass(Frame);
            Drawn();
            if (step == steps / 2 && meanwhile != Key.None)
                Strike(meanwhile);
        }
        display.Press(false);
        Await(() => pressed > before);
        Settle();
    }

    /// <summary>Scrolls the list that contains a control until its middle is in view.</summary>
    public bool ScrollTo(Control control)
    {
        for (int notch = 0; notch < MostNotches; notch++)
        {
            var (isSeen, list, down) = Look(() => Way(control));
            if (isSeen)
                return true;
            if (list == null)
                return false;
            display.MoveTo(list.Value);
            double before = Look(() => control.TranslatePoint(default, window)?.Y ?? 0);
            display.Wheel(down ? -1 : 1);
            Settle();
            if (Look(() => control.TranslatePoint(default, window)?.Y ?? 0) == before && notch > 3)
                return false;
        }
        return false;
    }

    /// <param name="repeats">How often the key repeats itself, when it is held down.</param>
    public void Strike(Key key, int repeats = 0)
    {
        report.Step(repeats == 0 ? $"strike {key}" : $"hold {key} for {repeats} repeats");
        int before = struck;
        display.Strike(key, repeats);
        Await(() => struck > before);
        Settle();
    }

    public void Type(string text)
    {
        report.Step($"type {text}");
        int before = struck;
        display.Type(text);
        Await(() => struck >= before + text.Length, 2);
        Settle();
    }

    /// <summary>Checks all buttons that are shown.</summary>
    public void Check()
    {
        var faults = Look(() => ButtonCheck.Faults(window, Scope).ToList());
        if (faults.Count == 0)
            return;
        // Controls that are still moving may cover a button for a moment, so the check is repeated.
        for (double past = 0; past < .5; past += Calm)
            Rest(Calm);
        Settle();
        foreach (string fault in Look(() => ButtonCheck.Faults(window, Scope).Intersect(faults).ToList()))
            report.Find(fault);
    }

    public void TakePicture(string file) => stalls.Excuse(display.TakePicture(file));

    /// <summary>The control that a press would reach instead, if it is still there after a moment.</summary>
    private string? Obstacle(Control control, Point middle)
    {
        if (Look(() => ButtonCheck.Obstacle(window, control, middle)) == null)
            return null;
        // The toolkit's answer refers to the last frame that was drawn.
        Settle();
        return Look(() => ButtonCheck.Obstacle(window, control, middle));
    }

    /// <summary>Whether a control is in view, and otherwise where to turn the wheel, and in which direction.</summary>
    private (bool IsSeen, Point? List, bool Down) Way(Control control)
    {
        if (ButtonCheck.MiddleOf(control, window) != null)
            return (true, null, false);
        foreach (var view in control.GetVisualAncestors().OfType<ScrollContentPresenter>())
        {
            double at = control.TranslatePoint(new Point(0, control.Bounds.Height / 2), view)?.Y ?? 0;
            if (at >= 0 && at <= view.Bounds.Height)
                continue;
            return (false, view.TranslatePoint(new Point(view.Bounds.Width / 2, view.Bounds.Height / 2), window), at > 0);
        }
        return (false, null, false);
    }

    /// <summary>Waits like somebody who reads a new page before he presses anything.</summary>
    public static void Read() => Thread.Sleep(DoubleClick);

    /// <summary>Waits like somebody who has read what the last press in this place has brought there.</summary>
    private void TakeTime(Point place)
    {
        const double near = 20;
        if (sincePress.IsRunning && Point.Distance(place, lastPress) < near && DoubleClick - sincePress.Elapsed is { Ticks: > 0 } left)
            Thread.Sleep(left);
        lastPress = place;
    }

    /// <summary>Presses and releases the button. In between, a frame is drawn, as it would be for a player.</summary>
    private void Press(Point place, MouseButton button = MouseButton.Left)
    {
        int before = held;
        display.MoveTo(place);
        display.Press(true, button);
        Await(() => held > before);
        Drawn();
        before = pressed;
        display.Press(false, button);
        Await(() => pressed > before);
        sincePress.Restart();
    }

    private void PressTwice(DoubleClicks twice, Point place)
    {
        int before = pressed;
        display.MoveTo(place);
        twice.Press(Rest);
        Await(() => pressed >= before + 2);
        sincePress.Restart();
    }

    /// <summary>Waits until the window has received a press or a key. The X server passes them on with a delay.</summary>
    private void Await(Func<bool> arrived, double seconds = 5)
    {
        var clock = Stopwatch.StartNew();
        while (!arrived() && clock.Elapsed.TotalSeconds < seconds)
            Thread.Sleep(1);
        // The control does its work after the event has been received.
        Dispatcher.UIThread.Invoke(() => { }, DispatcherPriority.Background);
    }

    /// <summary>Waits until a frame is drawn. Only then does the pointer reach controls at their new places.</summary>
    private void Drawn()
    {
        var drawn = Look(() =>
        {
            window.UpdateLayout();
            return ElementComposition.GetElementVisual(window)!.Compositor.RequestCompositionBatchCommitAsync().Rendered;
        });
        drawn.Wait(TimeSpan.FromSeconds(30));
    }
}
