using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Templates;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Layout;

namespace Zor.Desktop.Tests;

public class SecondPressTests
{
    private static readonly Point Middle = new(960, 540),
        Edge = new(40, 40);

    /// <summary>For machines that are busy with other things between the two presses.</summary>
    private static readonly TimeSpan Slow = TimeSpan.FromMinutes(1);

    private int presses;

    /// <summary>What a double click presses, and how many dialogs it leaves, if its first press changes what is there.</summary>
    [AvaloniaTheory]
    [InlineData("nothing", 2, 0)]
    [InlineData("the button is drawn anew", 2, 0)]
    [InlineData("the button stands for the next man", 1, 0)]
    [InlineData("another button comes", 1, 0)]
    [InlineData("a button without a name comes", 1, 0)]
    [InlineData("a row comes", 1, 0)]
    [InlineData("a question comes", 1, 1)]
    [InlineData("a question comes elsewhere", 1, 1)]
    [InlineData("a question comes that is not drawn yet", 1, 1)]
    [InlineData("the game is busy", 1, 0)]
    [InlineData("a question goes", 0, 0)]
    [InlineData("one of two questions goes", 0, 1)]
    public void ADoubleClickPressesNothingThatHasJustCome(string change, int pressed, int left)
    {
        using var window = new TestWindow();
        window.Stage.SecondPress.LongestDoubleClick = Slow;
        Button? page = null;
        page = Large(Change, "Plus");
        window.Stage.Page.Show(page);
        var place = change is "a question comes" ? Ask() : Middle;
        window.Modals.CloseAllModals();
        for (
            int questions =
                change is "a question goes" ? 1
                : change is "one of two questions goes" ? 2
                : 0;
            questions > 0;
            questions--
        )
            Ask();
        if (change is "a question comes elsewhere" || window.Modals.IsModalDisplayed)
            place = Edge;
        window.Settle();
        window.Click(place);
        window.Click(place + new Point(-4, 3));
        Assert.Equal((pressed, left), (presses, window.Modals.numModals));

        void Change()
        {
            Control? next = change switch
            {
                "the button is drawn anew" => Large(() => { }, "Plus"),
                "another button comes" => Large(() => { }, "Profile"),
                "a button without a name comes" => Large(() => { }),
                "a row comes" => Row(),
                _ => null,
            };
            if (next != null)
                window.Stage.Page.Show(next);
            if (change == "the button stands for the next man")
                page!.Tag = "the next man";
            if (change.StartsWith("a question comes", StringComparison.Ordinal))
                Ask();
            if (change is "the game is busy")
                window.Stage.Busy.Children.Add(new Panel());
            window.Stage.Modals.IsHitTestVisible = change is not "a question comes that is not drawn yet";
        }

        Point Ask()
        {
            window.Modals.ShowConfirmModal("Sure?", "Really?", () => presses++);
            window.Pass(1);
            var confirm = window.Modals.Top!.Node("BottomPanel/Panel/ConfirmBtn");
            return confirm.TranslatePoint(new Rect(confirm.Bounds.Size).Center, window.Window)!.Value;
        }

        ListBox Row()
        {
            var list = new ListBox
            {
                ItemsSource = new[] { "a man" },
                ItemTemplate = new FuncDataTemplate<string>((_, _) => new Border { Height = 1000, Background = Paint.Dim }),
            };
            list.OnRowPress<string>(_ => presses++);
            return list;
        }
    }

    /// <summary>What has been there for a while, or lies elsewhere, can be pressed.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheNextPressCounts(bool isElsewhere)
    {
        using var window = new TestWindow();
        window.Stage.Page.Show(Large(() => window.Stage.Page.Show(Large(() => { }))));
        window.Settle();
        window.Click(Middle);
        if (!isElsewhere)
            Thread.Sleep(Application.Current!.PlatformSettings!.GetDoubleTapTime(PointerType.Mouse));
        window.Click(isElsewhere ? Edge : Middle);
        Assert.Equal(2, presses);
    }

    [AvaloniaFact]
    public void AHeldKeyPressesOnceButMovesAndWritesOn()
    {
        var notes = new TextBox { AcceptsReturn = true };
        var buttons = Enumerable.Range(0, 6).Select(_ => new Button { Height = 20 }).ToList();
        using var window = new TestWindow(Pose.Column(0, [.. buttons, notes]));
        // Each button leads to the next, as the questions before a purchase do.
        foreach (var (place, button) in buttons.Index())
            button.OnPress(() => buttons[++presses].Focus());
        buttons[0].Focus();
        window.Press(PhysicalKey.Enter);
        Assert.Equal(1, presses);
        Hold(PhysicalKey.Enter);
        Assert.Equal(2, presses);
        Hold(PhysicalKey.ArrowUp);
        Assert.True(buttons[0].IsFocused);

        // Nobody has told this window that the key was let go.
        window.Window.KeyPressQwerty(PhysicalKey.Enter, RawInputModifiers.None);
        window.Window.Hide();
        window.Window.Show();
        buttons[presses].Focus();
        window.Press(PhysicalKey.Enter);
        Assert.Equal(4, presses);

        notes.Focus();
        Hold(PhysicalKey.Enter);
        Assert.Equal(4, notes.Text?.Split('\n').Length);

        window.Modals.ShowConfirmModal("", "", () => { });
        window.Modals.ShowConfirmModal("", "", () => { });
        Hold(PhysicalKey.Escape);
        Assert.Equal(1, window.Modals.numModals);

        void Hold(PhysicalKey key)
        {
            for (int times = 0; times < 3; times++)
                window.Window.KeyPressQwerty(key, RawInputModifiers.None);
            window.Window.KeyReleaseQwerty(key, RawInputModifiers.None);
            window.Settle();
        }
    }

    /// <summary>What Enter or Space presses, twice in one go, if its first press changes what is there; and what it presses after a Tab.</summary>
    [AvaloniaTheory]
    [InlineData("nothing", 2, 3)]
    [InlineData("the button is drawn anew", 2, 3)]
    [InlineData("the button beside it gets the focus", 2, 3)]
    [InlineData("the button stands for the next man", 1, 2)]
    [InlineData("the button is used up and a bright one is left", 1, 2)]
    [InlineData("a menu opens", 1, 2)]
    [InlineData("another page comes", 1, 2)]
    [InlineData("a question comes", 1, 2)]
    [InlineData("a question gives way to another", 1, 2)]
    [InlineData("one of two questions goes", 1, 2)]
    [InlineData("a question goes", 1, 2)]
    public void AKeyPressedTwiceInOneGoAnswersOnlyWhatWasInFront(string change, int twice, int afterTab)
    {
        foreach (var key in new[] { PhysicalKey.Enter, PhysicalKey.Space })
        {
            using var window = new TestWindow();
            window.Stage.SecondPress.LongestDoubleClick = Slow;
            presses = 0;
            var beside = Large(() => { }, "Minus");
            var menu = new Popup { Child = Large(() => { }, "Sell") };
            Button? first = null;
            first = Large(Change, "Plus");
            window.Stage.Page.Show(new Panel { Children = { beside, first, menu } });
            first.Focus(NavigationMethod.Tab);
            if (change is "one of two questions goes")
                Ask(() => { });
            if (change is "one of two questions goes" or "a question goes" or "a question gives way to another")
                Ask(Change);
            window.Press(key);
            window.Press(key);
            Assert.Equal((key, twice), (key, presses));
            // Whoever presses another key first has seen what is in front.
            window.Press(PhysicalKey.Tab);
            window.Press(PhysicalKey.Tab, RawInputModifiers.Shift);
            window.Press(key);
            Assert.Equal((key, afterTab), (key, presses));

            void Change()
            {
                if (presses > 1)
                    return;
                window.Modals.CloseModal();
                if (change is "a question comes" or "a question gives way to another")
                    Ask(() => { });
                if (change is "the button beside it gets the focus")
                    beside.Focus(NavigationMethod.Tab);
                if (change is "the button stands for the next man")
                    first!.Tag = "the next man";
                if (change is "the button is used up and a bright one is left")
                {
                    first!.IsEnabled = false;
                    beside.Classes.Add("primary");
                }
                if (change is "a menu opens")
                {
                    menu.IsOpen = true;
                    menu.Child!.Focus(NavigationMethod.Tab);
                }
                if (change is "the button is drawn anew" or "another page comes")
                {
                    var next = Large(() => { }, change == "another page comes" ? "Choose" : "Plus");
                    next.Classes.Add("primary");
                    window.Stage.Page.Show(next);
                    // Otherwise Enter presses it as the bright button of the page.
                    if (key == PhysicalKey.Space || change == "the button is drawn anew")
                        next.Focus(NavigationMethod.Tab);
                }
            }

            void Ask(Action answered)
            {
                var question = window.Modals.ShowConfirmModal(
                    "",
                    "",
                    () =>
                    {
                        presses++;
                        answered();
                    }
                );
                question.Node("BottomPanel/Panel/ConfirmBtn").Focus(NavigationMethod.Tab);
            }
        }
    }

    /// <summary>Whoever hammers on a key has not seen the dialog that opens by itself meanwhile. Whoever stops for a moment has.</summary>
    [AvaloniaFact]
    public void ADialogThatOpensByItselfIsAnsweredOnlyByWhoeverCanHaveSeenIt()
    {
        using var window = new TestWindow();
        var pause = TimeSpan.FromSeconds(1);
        window.Stage.SecondPress.LongestDoubleClick = pause;
        window.Press(PhysicalKey.Space);
        Thread.Sleep(pause);
        window.Modals.ShowConfirmModal("", "", () => presses++).Node("BottomPanel/Panel/ConfirmBtn").Focus();
        for (int times = 0; times < 12; times++)
        {
            window.Press(PhysicalKey.Space);
            Thread.Sleep(pause / 10);
        }
        Assert.Equal(0, presses);
        Thread.Sleep(pause / 2);
        window.Press(PhysicalKey.Space);
        Assert.Equal(1, presses);
    }

    /// <summary>The first press may take longer to deal with than a double click. Space only presses when it is let go.</summary>
    [AvaloniaTheory]
    [InlineData(PhysicalKey.Enter)]
    [InlineData(PhysicalKey.Space)]
    public void WhatASlowMachineHasOnlyJustShownIsNotAnswered(PhysicalKey key)
    {
        using var window = new TestWindow();
        var pause = TimeSpan.FromSeconds(1);
        window.Stage.SecondPress.LongestDoubleClick = pause;
        var first = Large(() =>
        {
            Thread.Sleep(pause);
            var next = Large(() => { }, "Confirm");
            window.Stage.Page.Show(next);
            next.Focus(NavigationMethod.Tab);
        });
        window.Stage.Page.Show(first);
        first.Focus(NavigationMethod.Tab);
        window.Press(key);
        window.Press(key);
        Assert.Equal(1, presses);
    }

    /// <summary>Enter confirms what was typed on the number pad. Each offer costs patience.</summary>
    [AvaloniaFact]
    public void EnterTwiceInOneGoMakesOneOffer()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        window.Test.Stage.SecondPress.LongestDoubleClick = Slow;
        var player = Game.CurrentUserClubData!.squad.playerData.First(player => ContractTalks.Open(player) != null);
        var talks = ContractTalks.Open(player)!;
        OfferContractModal.Open(player, talks);
        foreach (char digit in $"{talks.WantedWage * .8:0}")
            window.Test.Press(PhysicalKey.Digit0 + (digit - '0'));
        double before = talks.Patience.CurrentPatience;
        window.Test.Press(PhysicalKey.Enter);
        double after = talks.Patience.CurrentPatience;
        Assert.InRange(after, 1, before - 1);
        window.Test.Press(PhysicalKey.Enter);
        Assert.Equal(after, talks.Patience.CurrentPatience);
    }

    /// <summary>On the second page, the arrow back comes to stand before the one that was pressed.</summary>
    [AvaloniaFact]
    public void WhoeverTurnsPagesByKeyStaysOnTheSameArrow()
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.TRANSFERS_WORLD_SCREEN);
        window.Test.Pass(1);
        hub.Frame.FindShown("ChevronRight")!.Focus(NavigationMethod.Tab);
        window.Test.Press(PhysicalKey.Enter);
        Assert.True(hub.Frame.FindShown("ChevronLeft")!.IsEffectivelyEnabled);
        Assert.True(hub.Frame.FindShown("ChevronRight")!.IsFocused);
    }

    /// <summary>The button gives way to a question on the same page. Enter confirms it as in a dialog, but not in one go with the first press.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void EnterConfirmsWhatThePageAsks(bool byKey)
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        var user = Game.CurrentUserClub!;
        hub.ChangeScreen(Constants.CLUBZONE_REPORTS_SCREEN);
        window.Test.Pass(1);
        window.Test.Stage.SecondPress.LongestDoubleClick = Slow;
        var offer = user.AvailableSponsors[1];
        var sign = hub.Frame.FindShown($"Sign{offer.ID}")!;
        if (byKey)
        {
            sign.Focus(NavigationMethod.Tab);
            window.Test.Press(PhysicalKey.Enter);
            window.Test.Press(PhysicalKey.Enter);
            Assert.Equal(0, user.CurrentSponsor.ID);
            window.Test.Stage.SecondPress.LongestDoubleClick = TimeSpan.Zero;
        }
        else
        {
            window.Test.Click(sign);
        }
        window.Test.Press(PhysicalKey.Enter);
        Assert.Equal(offer.ID, user.CurrentSponsor.ID);
    }

    /// <summary>When a man has left the list, the next one is chosen, and the same buttons are meant for him.</summary>
    [AvaloniaFact]
    public void ADoubleClickMovesOneManToTheReserves()
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        window.Test.Stage.SecondPress.LongestDoubleClick = Slow;
        // Nobody who plays in the next match can be moved.
        Array.Clear(Game.CurrentUserClub!.currentTactics.lineUp);
        hub.ChangeScreen(Constants.SQUAD_LIST_SCREEN);
        window.Test.Pass(1);
        int before = Count();
        var place = hub.Frame.Node("MoveTeam").TranslatePoint(new Point(10, 10), window.Test.Window)!.Value;
        window.Test.Click(place);
        window.Test.Click(place);
        Assert.Equal(before - 1, Count());

        static int Count() => Game.CurrentUserClubData!.squad.playerData.Count(player => player.IsFirstTeam);
    }

    /// <summary>Whoever presses on and on to let time pass stops at the preview.</summary>
    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public void PressesOnContinueInOneGoBeginNoMatch(bool byKey)
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        window.Test.Stage.SecondPress.LongestDoubleClick = Slow;
        for (int presses = 0; presses < 20 && hub.g_currentscreen != Constants.MATCH_PREVIEW_SCREEEN; presses++)
            Continue();
        Assert.Equal(Constants.MATCH_PREVIEW_SCREEEN, hub.g_currentscreen);
        Continue();
        Assert.Equal(Constants.MATCH_PREVIEW_SCREEEN, hub.g_currentscreen);
        window.Test.Stage.SecondPress.LongestDoubleClick = TimeSpan.Zero;
        // This is still one of them. After it comes a pause.
        Continue();
        Assert.Equal(Constants.MATCH_PREVIEW_SCREEEN, hub.g_currentscreen);
        Continue();
        Assert.Equal(Constants.MATCH_SCREEN, hub.g_currentscreen);

        void Continue()
        {
            // Somebody may be unable to play, and the match waits for another man.
            (hub.Frame.FindShown("ReplaceAbsent") as Button)?.Press();
            // Presses in one go would stop at a player's question, too.
            Game.LastUserClub!.messages.ForEach(letter => letter.HasResponses = false);
            if (byKey)
                window.Test.Press(PhysicalKey.Space);
            else
                window.Test.Click(hub.Frame.Node("ContinueBtn"));
            while (hub.IsBusy)
                window.Test.Settle();
            window.Test.Settle();
        }
    }

    private Button Large(Action press, string? id = null)
    {
        var button = Pose.Button(
            "",
            () =>
            {
                presses++;
                press();
            }
        );
        (button.Width, button.Height) = (1900, 1060);
        (button.HorizontalAlignment, button.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        Node.SetId(button, id);
        return button;
    }
}
