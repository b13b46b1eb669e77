using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;

namespace Zor.Desktop.Tests;

public class ModalTests
{
    private static readonly Point Beside = new(20, 1000);
    private static readonly ModalRow Grid = new("Modals/GenericGridModal"),
        Stern =
            new("Modals/GenericGridModal")
            {
                Name = "Stern",
                ClosesByPressBeside = false,
                ClosesByEscape = false,
            },
        Shop = new("Modals/GenericGridModal") { Name = "Shop", IsShop = true };

    // The open dialogs, bottom first; what the user does; the dialogs open then.
    [AvaloniaTheory]
    [InlineData("GC", "escape", "G")]
    [InlineData("GC", "beside", "G")]
    [InlineData("GC", "close", "G")]
    [InlineData("GC", "inside", "GC")]
    [InlineData("G", "beside", "")]
    [InlineData("GS", "escape", "GS")]
    [InlineData("GS", "beside", "GS")]
    [InlineData("GS", "close", "G")]
    [InlineData("SG", "beside", "S")]
    [InlineData("GG", "all", "")]
    public void OneStepClosesTheTopAlone(string open, string step, string left)
    {
        int behind = 0;
        var page = new Button
        {
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Stretch,
            Height = double.NaN,
        };
        page.Click += (_, _) => behind++;
        using var window = new TestWindow(page);
        var modals = new List<Control>();
        foreach (char kind in open)
            modals.Add(
                kind == 'C'
                    ? window.Modals.ShowConfirmModal("Sure?", "Really?", () => { })
                    : window.Modals.DisplayModal(kind == 'S' ? Stern : Grid, "Choose")
            );
        window.Pass(1);

        switch (step)
        {
            case "escape":
                window.Press(PhysicalKey.Escape);
                break;
            case "beside":
                window.Click(Beside);
                break;
            case "inside":
                window.Click(modals[^1].TranslatePoint(new Point(8, 8), window.Window)!.Value);
                break;
            case "close":
                window.Click(modals[^1].Node("TopPanel/CloseBtn"));
                break;
            case "all":
                window.Modals.CloseAllModals();
                break;
        }
        window.Pass(1);

        Assert.Equal(left.Length, window.Modals.numModals);
        Assert.Equal(left == "" ? null : modals[left.Length - 1], window.Modals.Top);
        Assert.Equal(0, behind);
        if (left == "")
        {
            window.Click(Beside + new Point(100, 0));
            Assert.Equal(1, behind);
        }
    }

    [AvaloniaFact]
    public void TabStaysInsideAndFocusComesBack()
    {
        var first = new Button { Content = "First" };
        using var window = new TestWindow(
            new StackPanel
            {
                Children =
                {
                    first,
                    new Button { Content = "Second" },
                },
            }
        );
        first.Focus(NavigationMethod.Tab);
        var modal = window.Modals.ShowConfirmModal("Sure?", "Really?", () => { });
        for (int i = 0; i < 7; i++)
        {
            window.Press(PhysicalKey.Tab);
            Assert.True(modal.IsKeyboardFocusWithin);
        }
        // What had the focus goes when a dialog draws itself anew.
        window.Window.FocusManager!.Focus(null);
        window.Press(PhysicalKey.Tab);
        Assert.True(modal.IsKeyboardFocusWithin);
        window.Press(PhysicalKey.Escape);
        Assert.True(first.IsFocused);
    }

    /// <summary>Space is meant for a button with a ring, and else for the page.</summary>
    [AvaloniaTheory]
    [InlineData(NavigationMethod.Tab, true)]
    [InlineData(NavigationMethod.Pointer, false)]
    public void TheFocusComesBackAsItWas(NavigationMethod by, bool isRinged)
    {
        var first = new Button();
        using var window = new TestWindow(first);
        first.Focus(by);
        window.Modals.ShowConfirmModal("Sure?", "Really?", () => { });
        window.Press(PhysicalKey.Escape);
        Assert.Equal((true, isRinged), (first.IsFocused, first.Classes.Contains(":focus-visible")));
    }

    [AvaloniaTheory]
    [InlineData(true, "danger")]
    [InlineData(false, "primary")]
    public void TheButtonIsRedWhereSomethingIsLost(bool isDanger, string look)
    {
        using var window = new TestWindow();
        var button = window
            .Modals.ShowConfirmModal("Release player", "", () => { }, "Release", isDanger: isDanger)
            .Node<Button>("BottomPanel/Panel/ConfirmBtn");
        Assert.Equal([look], button.Classes.Where(name => name is "danger" or "primary"));
        Assert.Equal("Release", button.Node<TextBlock>("Text").Text);
    }

    [AvaloniaFact]
    public void EscapeClosesAnOpenMenuBeforeItsDialog()
    {
        using var window = new TestWindow();
        var choice = new ComboBox { ItemsSource = new[] { "One", "Two" }, SelectedIndex = 0 };
        window.Modals.DisplayModal(Grid, null).Node<Panel>("BottomPanel/Grid").Children.Add(choice);
        window.Pass(1);
        window.Click(choice);
        Assert.True(choice.IsDropDownOpen);
        window.Press(PhysicalKey.ArrowDown);
        window.Press(PhysicalKey.Enter);
        Assert.Equal((1, false), (choice.SelectedIndex, choice.IsDropDownOpen));
        window.Click(choice);
        window.Press(PhysicalKey.Escape);
        Assert.Equal((false, 1), (choice.IsDropDownOpen, window.Modals.numModals));
        window.Press(PhysicalKey.Escape);
        Assert.False(window.Modals.IsModalDisplayed);
    }

    [AvaloniaFact]
    public void ADialogThatWaitsIsReleasedByTheReplyOrByTime()
    {
        using var window = new TestWindow();
        window.Modals.DisplayModal(Grid, null);
        window.Modals.WaitForReply(3);
        window.Pass(2.9);
        window.Press(PhysicalKey.Escape);
        Assert.True(window.Modals.IsModalDisplayed);
        window.Pass(.2);
        window.Press(PhysicalKey.Escape);
        Assert.False(window.Modals.IsModalDisplayed);

        window.Modals.DisplayModal(Grid, null);
        window.Modals.WaitForReply(3);
        window.Modals.ReplyArrived();
        window.Press(PhysicalKey.Escape);
        Assert.False(window.Modals.IsModalDisplayed);
    }

    [AvaloniaFact]
    public void ClosingEverythingBringsBackThePageAndTheLock()
    {
        var page = new Border();
        using var window = new TestWindow(page);
        window.Modals.HideWhileOpen(page);
        window.Modals.DisplayModal(Grid, null);
        Assert.False(page.IsVisible);
        window.Modals.WaitForReply(10);
        window.Modals.CloseAllModals();
        Assert.True(page.IsVisible);
        Assert.False(window.Modals.waitingForAjaxRequest);
    }

    [AvaloniaFact]
    public void AnOpenShopComesToTheFrontAndWakesUp()
    {
        using var window = new TestWindow();
        var shop = window.Modals.DisplayModal(Shop, null);
        window.Modals.DisplayModal(Grid, null);
        Assert.Same(shop, window.Modals.BringShopToFront());
        Assert.Equal(2, window.Modals.numModals);
        Assert.Same(shop, window.Modals.Top);

        window.Modals.DisplayModal(Grid, null);
        shop.IsVisible = false;
        window.Modals.CloseModal();
        Assert.True(shop.IsVisible);
    }

    [AvaloniaTheory]
    [InlineData("", "Confirm", "")]
    [InlineData("Release", "Release", "Sure?")]
    public void AQuestionWorksOnce(string button, string shown, string title)
    {
        int done = 0;
        using var window = new TestWindow();
        var modal = window.Modals.ShowConfirmModal(title, "Really?", () => done++, button, hideCloseModalButtons: true);
        window.Pass(1);
        Assert.Equal(shown, modal.Node<TextBlock>("BottomPanel/Panel/ConfirmBtn/Text").Text);
        Assert.Equal(title, modal.Node<TextBlock>("TopPanel/Text").Text);
        Assert.False(modal.Node("TopPanel/CloseBtn").IsVisible);
        window.Press(PhysicalKey.Enter);
        window.Click(modal.Node("BottomPanel/Panel/ConfirmBtn"));
        window.Press(PhysicalKey.Enter);
        Assert.Equal(1, done);
        Assert.Equal(1, window.Modals.numModals);
    }

    [AvaloniaFact]
    public void ADoubleClickNeitherClosesNorAnswersTheQuestionThatItOpens()
    {
        int done = 0;
        using var window = new TestWindow();
        window.Stage.SecondPress.LongestDoubleClick = TimeSpan.FromMinutes(1);
        var opener = new Button
        {
            HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
            VerticalAlignment = Avalonia.Layout.VerticalAlignment.Stretch,
            Height = double.NaN,
        };
        opener.Click += (_, _) => window.Modals.ShowConfirmModal("Sure?", "Really?", () => done++);
        window.Stage.Page.Show(opener);
        window.Settle();
        window.Click(Beside);
        window.Click(Beside);
        Assert.Equal(1, window.Modals.numModals);
        window.Pass(1);
        var confirm = window.Modals.Top!.Node("BottomPanel/Panel/ConfirmBtn");
        var answer = confirm.TranslatePoint(new Rect(confirm.Bounds.Size).Center, window.Window)!.Value;
        window.Modals.CloseModal();
        window.Pass(1);
        window.Click(answer);
        window.Click(answer);
        Assert.Equal((1, 0), (window.Modals.numModals, done));
        window.Click(Beside);
        Assert.Equal(0, window.Modals.numModals);
    }

    [AvaloniaFact]
    public void AClosedDialogFadesFromWhatItWas()
    {
        using var window = new TestWindow();
        var face = window.Modals.ShowConfirmModal("Sure?", "Really?", () => { }).Node("BottomPanel/Panel/ConfirmBtn");
        window.Pass(1);
        var corner = face.TranslatePoint(new Point(8, 8), window.Window)!.Value;
        using var open = window.Photograph();
        window.Modals.CloseModal();
        using var closed = window.Photograph();
        window.Pass(Motion.DialogOut * .7, Motion.DialogOut * .7);
        using var fading = window.Photograph();
        window.Pass(1);
        using var gone = window.Photograph();
        var colours = new[] { open, closed, fading, gone }.Select(frame => Pixels.At(frame, (int)corner.X, (int)corner.Y)).ToList();
        Assert.Equal(colours[0], colours[1]);
        Assert.InRange(colours[2].G, colours[3].G + 1, colours[0].G - 1);
    }
}
