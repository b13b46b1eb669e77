using System.Diagnostics;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Interactivity;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>
/// Presses like somebody who double-clicks everything, and finds what the second press changes besides the first. What he has is looked at
/// when the second press arrives, since the first does its work only then if the window was slow.
/// </summary>
public sealed class DoubleClicks
{
    /// <summary>
    /// Buttons that are pressed once: Continue, and those of which a second press would lead back, past the wanted place, or close their menu.
    /// </summary>
    public static readonly string?[] Spared = ["ContinueBtn", "SwitchMode", "LeagueRightBtn", "Actions"];

    /// <summary>How long the button is held down, and for how long it is let go between the presses.</summary>
    private static readonly TimeSpan Held = TimeSpan.FromMilliseconds(50),
        Let = TimeSpan.FromMilliseconds(80);

    private readonly IDisplay display;
    private readonly BotReport report;
    private readonly StallWatch stalls;
    private Belongings? between;
    private bool hasArrived,
        isDropped;

    /// <remarks>Must be called on the window's thread.</remarks>
    public DoubleClicks(Window window, IDisplay display, BotReport report, StallWatch stalls)
    {
        (this.display, this.report, this.stalls) = (display, report, stalls);
        window.AddHandler(InputElement.PointerPressedEvent, Arrive, RoutingStrategies.Tunnel, handledEventsToo: true);
        // The stage has its own rules against double clicks. What it has dropped, it has dropped before this is called.
        Stage.Current!.AddHandler(
            InputElement.PointerPressedEvent,
            (_, press) => isDropped |= press.ClickCount > 1 && press.Handled,
            RoutingStrategies.Tunnel,
            handledEventsToo: true
        );
    }

    /// <summary>How many second presses have been judged.</summary>
    public int Count { get; private set; }

    /// <summary>Presses twice where the pointer is. Meanwhile the window's clock goes on as for a player.</summary>
    public void Press(Action<double> pass)
    {
        (between, hasArrived, isDropped) = (null, false, false);
        var hand = Task.Run(() =>
        {
            for (int press = 0; press < 2; press++)
            {
                Thread.Sleep(press == 0 ? TimeSpan.Zero : Let);
                display.Press(true);
                Thread.Sleep(Held);
                display.Press(false);
            }
        });
        const double frame = 1 / 30.0;
        while (!hand.Wait(TimeSpan.FromSeconds(frame)))
            pass(frame);
    }

    /// <summary>Compares what he has now with what he had when the second press arrived.</summary>
    public void Judge(string pressed)
    {
        if (!hasArrived || isDropped || between == null || Belongings.Read() is not { } now)
            return;
        Count++;
        var changes = now.Since(between).ToList();
        // The game gives presents by itself, a moment after the page on which it does so has opened.
        if (ModalController.Instance.Top is BonusModal)
            changes.RemoveAll(change => change.Thing is Belongings.Credits or Belongings.Boosts);
        // The drills that the first press has started end after the second, and can make a player good enough for an aim of the board.
        if (now.ReachedAims > between.ReachedAims)
            changes.RemoveAll(change => change.Thing is Belongings.Credits or Belongings.Money);
        if (changes.Count > 0)
            report.Find(
                $"a second press on {pressed} changes {string.Join(", ", changes.Select(change => change.Thing).Take(3))}",
                string.Join("; ", changes.Select(change => $"{change.Thing}: {change.Change}"))
            );
    }

    private void Arrive(object? sender, PointerPressedEventArgs press)
    {
        if (press.ClickCount != 2)
            return;
        hasArrived = true;
        var clock = Stopwatch.StartNew();
        between = Belongings.Read();
        stalls.Excuse(clock.Elapsed.TotalMilliseconds);
    }
}
