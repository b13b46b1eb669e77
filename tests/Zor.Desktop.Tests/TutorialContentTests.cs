using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.LogicalTree;

namespace Zor.Desktop.Tests;

/// <summary>Tutorials and the pages that they explain.</summary>
public sealed class TutorialContentTests : IDisposable
{
    private readonly CareerWindow career = new();

    public TutorialContentTests()
    {
        TutorialController.AreOn = true;
        TutorialController.ClearTutorialHistory();
        Settings.DeleteKey(Constants.PREFS_GAMES_PLAYED);
    }

    public void Dispose()
    {
        TutorialController.AreOn = TutorialController.DevelopmentTesting = false;
        career.Dispose();
    }

    /// <summary>The smallest window leaves the least room beside a tutorial.</summary>
    [AvaloniaFact]
    public void TutorialsComeOnceAndPointAtWhatCanBeSeen()
    {
        (career.Test.Window.Width, career.Test.Window.Height) = (1280, 720);
        var hub = CareerWindow.Begin();
        career.Test.Settle();
        Assert.IsType<TutorialHolderPanel>(ModalController.Instance.Top);
        ModalController.Instance.OnEscape();
        Assert.False(ModalController.Instance.IsModalDisplayed);
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN, forceRedraw: true);
        career.Test.Settle();
        Assert.False(ModalController.Instance.IsModalDisplayed);

        TutorialController.AreOn = false;
        List<string> lost = [];
        foreach (int screen in Enumerable.Range(1, 210).Where(screen => screen != Constants.MATCH_SCREEN && Tutorials.Of(screen) != null))
        {
            if (!hub.Registry.Has(screen) || hub.Registry.PageFor(screen) != screen || hub.Registry.IsAboutOne(screen))
                continue;
            hub.ChangeScreen(screen, forceRedraw: true);
            career.Test.Settle();
            TutorialController.ShowTutorial(screen);
            // A tutorial grows while it opens.
            career.Test.Pass(Motion.DialogIn);
            var tutorial = (TutorialHolderPanel)ModalController.Instance.Top!;
            foreach (var (step, page) in Tutorials.Of(screen)!.Pages.Index())
            {
                tutorial.ShowStep(step);
                career.Test.Settle();
                lost.AddRange(page.Paths.Where(path => !IsSeenBeside(tutorial.Children[0], path)).Select(path => $"{screen}: {path}"));
            }
            ModalController.Instance.CloseAllModals();
        }
        Assert.Equal([], lost.Distinct());
    }

    [AvaloniaFact]
    public void APageExplainsItselfWhenItIsFirstSeen()
    {
        var hub = CareerWindow.Begin();
        Assert.Equal("1/7", Visit(Constants.CLUB_OVERVIEW_SCREEN));
        Assert.Equal("1/3", Visit(Constants.SCOUT_ASSIGNMENTS_SCREEN));
        Assert.Equal("1/5", Visit(Constants.SCOUT_UPGRADES_SCREEN));
        Assert.Null(Visit(Constants.SCOUT_ASSIGNMENTS_SCREEN));

        // Some pages wait until somebody asks, unless he is a developer.
        Assert.Null(Visit(Constants.INBOX_SCREEN));
        ((Button)Node.Find("TopBar/ToolTip")!).Press();
        Assert.Equal("1/2", Shown());
        TutorialController.DevelopmentTesting = true;
        Assert.Equal("1/5", Visit(Constants.SCOUT_UPGRADES_SCREEN));
        Assert.Equal("1/2", Visit(Constants.INBOX_SCREEN));

        string? Visit(int screen)
        {
            hub.ChangeScreen(screen);
            return Shown();
        }

        string? Shown()
        {
            career.Test.Settle();
            string? number = (ModalController.Instance.Top as TutorialHolderPanel)
                ?.Children[0]
                .Node<TextBlock>("TopPanel/ScreenNumber")
                .Text;
            ModalController.Instance.CloseAllModals();
            return number;
        }
    }

    /// <summary>Whether the tutorial leaves the part visible; it may cover a narrow strip at the edge.</summary>
    private bool IsSeenBeside(Control words, string path)
    {
        if (Node.Find(path) is not { } part)
            return false;
        var (covered, whole) = (PlaceOf(part).Intersect(PlaceOf(words)), part.Bounds);
        return covered.Width * covered.Height < .02 * whole.Width * whole.Height;

        Rect PlaceOf(Control control) => new(control.TranslatePoint(default, career.Test.Window)!.Value, control.Bounds.Size);
    }

    [AvaloniaFact]
    public void WhoContinuesHasSeenEnoughOfATutorial()
    {
        var hub = CareerWindow.Begin();
        career.Test.Settle();
        Assert.True(TutorialHolderPanel.TutorialPanelActive);
        var before = (Game.GetInstance().CurrentDate, hub.g_currentscreen);
        career.Test.Click((Control)Node.Find("ContinueBtn")!);
        while (hub.IsBusy)
            career.Test.Settle();
        Assert.False(TutorialHolderPanel.TutorialPanelActive);
        Assert.NotEqual(before, (Game.GetInstance().CurrentDate, hub.g_currentscreen));
    }

    [AvaloniaFact]
    public void TheHandbookOpensAtThePageAndFindsWords()
    {
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.TACTICS_SCREEN);
        career.Test.Press(Avalonia.Input.PhysicalKey.F1);
        var book = ModalController.Instance.Top!;
        Assert.Equal("tactics", Lit(book));
        var page = book.Node<StackPanel>("BottomPanel/QuestionsView");
        // The text has the curved apostrophe, which keyboards lack.
        book.Node<TextBox>("BottomPanel/InputField").Text = "signature can't";
        career.Test.Settle();
        Assert.Single(page.Children);
        Assert.Equal("club-zone", Lit(book));
        ((StackPanel)page.Children[0]).GetLogicalDescendants().OfType<Button>().Single().Press();
        Assert.Equal(("club-zone", ""), (Lit(book), book.Node<TextBox>("BottomPanel/InputField").Text));
        // People write this word in both ways.
        foreach (string word in new[] { "conference", "play-off", "playoff" })
        {
            book.Node<TextBox>("BottomPanel/InputField").Text = word;
            career.Test.Settle();
            Assert.Equal("competitions", Lit(book));
        }
        Assert.All(
            Tutorials.All.SelectMany(tutorial => tutorial.Pages),
            text => Assert.DoesNotContain("###", TutorialController.Say(text.Text))
        );
    }

    [AvaloniaFact]
    public void TheHandbookDoesNotThreatenAFounderWithDismissal()
    {
        CareerWindow.Begin();
        foreach (bool isFounder in new[] { false, true })
        {
            Game.GetInstance().IsCreateClubSave = isFounder;
            string manager = string.Concat(Handbook.Of(Constants.BOARD_SCREEN).Questions.Select(question => question.sectionText));
            Assert.Equal(isFounder, manager.Contains(Translation.GetText("tut-own-club"), StringComparison.Ordinal));
            Assert.Equal(!isFounder, manager.Contains(Translation.GetText("tut-definition-C2-b"), StringComparison.Ordinal));
            Assert.Equal(!isFounder, manager.Contains(Translation.GetText("tut-definition-C2-d"), StringComparison.Ordinal));
        }
    }

    private static string? Lit(Control book) =>
        Node.GetId(book.Node<StackPanel>("BottomPanel/InfoPanel").Children.Single(topic => topic.Classes.Contains("lit")));

    [AvaloniaFact]
    public void EveryPageHasItsTopicInTheHandbook() =>
        Assert.All(
            Enumerable.Range(0, byte.MaxValue).Where(ScreenRegistry.All.Has),
            screen => Assert.Single(Handbook.Topics, topic => topic.Screens.Contains(screen))
        );

    [AvaloniaFact]
    public void AnotherCurrencyIsOnThePageAtOnce()
    {
        TutorialController.AreOn = false;
        var hub = CareerWindow.Begin();
        hub.ChangeScreen(Constants.FINANCE_SCREEN);
        career.Test.Settle();
        string before = AppState.CurrencySymbol;
        SettingsModal.Show();
        var choices = ModalController.Instance.Top!.Node<Tabs>("BottomPanel/Currency/Choices");
        choices.SelectedIndex = before == "€" ? 2 : 1;
        career.Test.Settle();
        string[] texts = [.. hub.Frame.GetLogicalDescendants().OfType<TextBlock>().Select(text => text.Text ?? "")];
        Assert.Contains(texts, text => text.Contains(AppState.CurrencySymbol, StringComparison.Ordinal));
        Assert.DoesNotContain(texts, text => text.Contains(before, StringComparison.Ordinal));
        MonetaryHelpers.SetCurrency(Constants.CONST_CURRENCY_GBP);
    }
}
