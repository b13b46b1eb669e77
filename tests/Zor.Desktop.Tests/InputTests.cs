using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Input.Platform;

namespace Zor.Desktop.Tests;

public class InputTests
{
    // Keys: digits, "<" for delete, "c" for clear.
    [AvaloniaTheory]
    [InlineData(12_345, "13001", 13_000, 5)]
    [InlineData(12_345, "130015", 13_000, 6)]
    [InlineData(12_345, "13001<", 1_300, 6)]
    [InlineData(0, "<", 0, 0)]
    [InlineData(0, "12345678901", 1_234_567_890, 10)]
    [InlineData(0, "007", 7, 3)]
    [InlineData(0, "0000009000000", 9_000_000, 13)]
    [InlineData(0, "42c", 0, 3)]
    [InlineData(0, "4<<", 0, 2)]
    public void TheKeypadBuildsACappedNumber(double limit, string keys, double value, int told)
    {
        var pad = new NumPad();
        if (limit > 0)
            pad.SetMaximumValue(limit);
        int heard = 0;
        pad.OnValueChanged += _ => heard++;
        foreach (char key in keys)
            pad.Node<Button>(
                    key == '<' ? "Delete"
                    : key == 'c' ? "Clear"
                    : "Num" + key
                )
                .Press();
        Assert.Equal((value, told), (pad.enteredValue, heard));
    }

    [AvaloniaFact]
    public void AClickOnTheKeypadLeavesEnterToTheForm()
    {
        var pad = new NumPad { Width = 200 };
        using var window = new TestWindow(pad);
        bool confirmed = false;
        window.Window.KeyDown += (_, e) => confirmed |= e.Key == Key.Enter;
        window.Click(pad.Node<Button>("Clear"));
        window.Press(PhysicalKey.Digit4);
        window.Press(PhysicalKey.Enter);
        Assert.Equal((4, true), (pad.enteredValue, confirmed));
    }

    [AvaloniaFact]
    public void DigitsReachTheKeypadFromWhereverTheLastPressWas()
    {
        var pad = new NumPad { Width = 200 };
        var (button, field) = (new Button { Content = "Send" }, new TextBox());
        int sent = 0;
        button.Click += (_, _) => sent++;
        using var window = new TestWindow(new StackPanel { Children = { pad, button, field } });
        window.Click(button);
        window.Press(PhysicalKey.Digit4);
        window.Press(PhysicalKey.Enter);
        Assert.Equal((4, 1), (pad.enteredValue, sent));
        button.Focus();
        button.IsEnabled = false;
        window.Press(PhysicalKey.Digit2);
        window.Press(PhysicalKey.Digit3);
        Assert.Equal(23, pad.enteredValue);
        window.Window.KeyPress(Key.D5, RawInputModifiers.Shift, PhysicalKey.Digit5, "5");
        window.Window.KeyPress(Key.D1, RawInputModifiers.Shift, PhysicalKey.Digit1, "!");
        Assert.Equal(235, pad.enteredValue);
        field.Focus();
        window.Press(PhysicalKey.Digit7);
        Assert.Equal(235, pad.enteredValue);
    }

    // Steps: "+3" and "-3" turn wheel 3, "M+" and "M-" the millions, "M=12", "T=5" and "H=5" type into an input.
    [AvaloniaTheory]
    [InlineData(1_234_567, "", ",,1,2,3,4,5,6,7", null)]
    [InlineData(500, "", ",,0,0,0,0,5,0,0", null)]
    [InlineData(9, "+5", ",,0,0,0,0,0,0,9", null)]
    [InlineData(8, "+5", ",,0,0,0,0,0,0,9", 9.0)]
    [InlineData(0, "-0", ",,0,0,0,0,0,0,0", null)]
    [InlineData(10_000_000, "M-", ",,9,0,0,0,0,0,0", 9_000_000.0)]
    [InlineData(999_000_000, "M+", "9,9,9,0,0,0,0,0,0", null)]
    [InlineData(99_000_000, "M+", "1,0,0,0,0,0,0,0,0", 100_000_000.0)]
    [InlineData(123_456, "T=5", ",,0,0,0,5,4,5,6", 5_456.0)]
    [InlineData(123_456, "H=12345", ",,0,1,2,3,3,4,5", 123_345.0)]
    [InlineData(456, "M=12", ",1,2,0,0,0,4,5,6", 12_000_456.0)]
    [InlineData(456, "M=", ",,0,0,0,0,4,5,6", null)]
    public void TheMoneyEditorStepsAndTypes(double amount, string step, string places, double? told)
    {
        var editor = new MoneyValueEditor();
        double? heard = null;
        editor.SetValue(amount, 2_000_000);
        editor.Callback = value => heard = value;
        var typed = new TextBox { Text = step.Length > 2 ? step[2..] : "" };
        Action act = step switch
        {
            "" => () => { },
            "M+" => editor.IncMillions,
            "M-" => editor.DecMillions,
            ['+', var wheel] => () => editor.IncWheel(wheel - '0'),
            ['-', var wheel] => () => editor.DecWheel(wheel - '0'),
            ['M', ..] => () => editor.SetMillions(typed),
            ['T', ..] => () => editor.SetThousands(typed),
            _ => () => editor.SetHundreds(typed),
        };
        act();
        Assert.Equal(places, string.Join(',', editor.Places));
        Assert.Equal(told, heard);
        Assert.Equal(editor.GetNewValue() > 2_000_000, editor.IsOverLimit);
    }

    [AvaloniaFact]
    public async Task NumberFieldsTakeDigitsAlone()
    {
        var field = new NumberField { MaxLength = 3 };
        using var window = new TestWindow(field);
        field.Focus();
        window.Window.KeyTextInput("7");
        foreach (string wrong in (ReadOnlySpan<string>)["x", "⚽", "12a4", "-", "٣", "1234"])
        {
            window.Window.KeyTextInput(wrong);
            Assert.Equal("7", field.Text);
        }
        foreach (var (pasted, text) in new[] { ("12a4", "7"), ("4567", "7"), ("45", "745") })
        {
            await window.Window.Clipboard!.SetTextAsync(pasted);
            field.Paste();
            window.Settle();
            Assert.Equal(text, field.Text);
        }
    }

    [AvaloniaFact]
    public void TheProgressBarEasesToItsTarget()
    {
        using var window = new TestWindow();
        var bar = new ProgressBar { maxAmount = 100, targetAmount = 50 };
        int frames = 0;
        float half = 0;
        while (bar.previousAmount != 50)
        {
            Routines.Current.Frame(1 / 60.0);
            frames++;
            if (half == 0 && bar.progress >= .5f)
                half = bar.currentAmount;
        }
        // One frame to notice the change, one to begin, then the smallest step in each frame.
        Assert.Equal(48, frames);
        Assert.Equal(.25, half, .02);
        Assert.Equal(.5f, bar.currentAmount);

        // The bar does not fill faster on a fast display.
        bar.targetAmount = 100;
        for (frames = 0; bar.previousAmount != 100; frames++)
            Routines.Current.Frame(1 / 240.0);
        Assert.InRange(frames, 180, 200);
    }

    // The page at the start (of three, each 1000 wide), how far it is dragged, and the page that follows.
    [AvaloniaTheory]
    [InlineData(1, -100, 1)]
    [InlineData(1, -101, 2)]
    [InlineData(1, 101, 0)]
    [InlineData(0, 400, 0)]
    [InlineData(2, -400, 2)]
    public void PagesAreDragged(int from, double by, int to)
    {
        var pages = Pages(out int[] pressed);
        using var window = new TestWindow(pages);
        pages.LerpToPage(from);
        window.Pass(2);
        var start = pages.TranslatePoint(new Point(500, 100), window.Window)!.Value;
        window.Window.MouseDown(start, MouseButton.Left);
        window.Window.MouseMove(start + new Point(by / 2, 0));
        window.Window.MouseMove(start + new Point(by, 0));
        window.Window.MouseUp(start + new Point(by, 0), MouseButton.Left);
        window.Pass(2);
        Assert.Equal((to, 0), (pages.CurrentPage, pressed.Sum()));
        window.Click(start + new Point(0, 50));
        Assert.Equal(1, pressed[to]);
    }

    [AvaloniaFact]
    public void PagesMoveOnWhileNobodyIsThere()
    {
        var pages = Pages(out _);
        using var window = new TestWindow(pages);
        List<int> seen = [];
        void Tick()
        {
            pages.NextScreenAutomatic();
            window.Pass(2);
            seen.Add(pages.CurrentPage);
        }
        for (int i = 0; i < 3; i++)
            Tick();
        window.Window.MouseMove(pages.TranslatePoint(new Point(500, 100), window.Window)!.Value);
        Tick();
        window.Window.MouseMove(new Point(1900, 1000));
        Motion.Less = true;
        Tick();
        Motion.Less = false;
        Tick();
        window.Modals.ShowConfirmModal("Sign him?", "", () => { });
        Tick();
        Assert.Equal([1, 2, 0, 0, 0, 1, 1], seen);
    }

    private static ScrollSnapRect Pages(out int[] pressed)
    {
        int[] presses = pressed = new int[3];
        return new ScrollSnapRect(
            Enumerable
                .Range(0, 3)
                .Select(page => Pose.Button($"{page}", () => presses[page]++))
                .Select(button =>
                {
                    (button.Width, button.Height) = (1000, 200);
                    return button;
                })
        )
        {
            Width = 1000,
            Height = 240,
        };
    }

    /// <summary>Parts docked below or at the right have to be added first, but are read last.</summary>
    [AvaloniaFact]
    public void TabGoesOverAPageInTheOrderInWhichItIsRead()
    {
        var page = new DockPanel
        {
            Children =
            {
                Part("foot", Dock.Bottom),
                new DockPanel
                {
                    Children = { Part("last of the side", Dock.Bottom), Part("side", Dock.Top) },
                    [DockPanel.DockProperty] = Dock.Right,
                },
                Part("head", Dock.Top),
                Part("middle", Dock.Left),
            },
        };
        using var window = new TestWindow(page);
        List<object?> visited = [];
        for (int i = 0; i < 5; i++)
        {
            window.Press(PhysicalKey.Tab);
            visited.Add((window.Window.FocusManager!.GetFocusedElement() as Button)?.Content);
        }
        Assert.Equal(["head", "middle", "side", "last of the side", "foot"], visited);

        static Button Part(string name, Dock dock) => new() { Content = name, [DockPanel.DockProperty] = dock };
    }
}
