using Avalonia;
using Avalonia.Input;
using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// Presses at random, like a child at the keyboard. The same seed gives the same presses, as long as the game reacts in the same way.
/// </summary>
public sealed class BotWild(Driver driver, int seed)
{
    private const int Letters = 26,
        LongestWord = 12,
        LongestHeld = 20,
        MostNotches = 6,
        LeastWidth = 640,
        LeastHeight = 360;

    private const string Signs = "abcdefghijklmnopqrstuvwxyzABCDEFGH 0123456789";

    private static readonly Key[] keys =
    [
        Key.Escape,
        Key.Enter,
        Key.Tab,
        Key.Space,
        Key.Back,
        Key.Delete,
        Key.Left,
        Key.Right,
        Key.Up,
        Key.Down,
        Key.PageUp,
        Key.PageDown,
        Key.F1,
    ];

    private readonly Rand chance = new(seed);
    private readonly Size whole = driver.Size;

    /// <summary>Does one random thing. Mostly it presses a button, as a player would, and not seldom twice.</summary>
    public void Do()
    {
        switch (chance.Int(30))
        {
            case < 10:
                driver.PressAt(Button());
                break;
            case < 13:
                driver.PressAt(Button(), times: 2);
                break;
            case < 15:
                driver.PressAt(Place());
                break;
            case 15:
                driver.PressAt(chance.Int(2) == 0 ? Button() : Place(), 1 + chance.Int(2), MouseButton.Right);
                break;
            case < 20:
                driver.Strike(keys[chance.Int(keys.Length)]);
                break;
            case < 22:
                driver.Strike(keys[chance.Int(keys.Length)], LongestHeld);
                break;
            case 22:
                driver.Strike(Key.A + chance.Int(Letters));
                break;
            case 23:
                driver.Type(new([.. Enumerable.Range(0, 1 + chance.Int(LongestWord)).Select(_ => Signs[chance.Int(Signs.Length)])]));
                break;
            case < 26:
                driver.Turn(Place(), chance.Int(2 * MostNotches + 1) - MostNotches);
                break;
            case < 28:
                driver.Drag(
                    chance.Int(2) == 0 ? Button() : Place(),
                    Place(),
                    chance.Int(3) == 0 ? keys[chance.Int(keys.Length)] : Key.None
                );
                break;
            default:
                driver.Resize(new Size(Between(LeastWidth, whole.Width), Between(LeastHeight, whole.Height)));
                break;
        }
    }

    /// <summary>Gives the window its old size.</summary>
    public void Restore() => driver.Resize(whole);

    /// <summary>The middle of a button, or any place if there is none.</summary>
    private Point Button()
    {
        var buttons = driver.Places();
        return buttons.Count == 0 ? Place() : buttons[chance.Int(buttons.Count)];
    }

    private Point Place() => new(Between(0, driver.Size.Width - 1), Between(0, driver.Size.Height - 1));

    private double Between(double least, double most) => Math.Round(chance.minMax((float)least, (float)Math.Max(least, most)));
}
