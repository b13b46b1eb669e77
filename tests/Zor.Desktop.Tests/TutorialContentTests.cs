using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.LogicalTree;

namespace Zor.Desktop.Tests;

/// <summary>The tutorials beside the pages that they speak of.</summary>
public sealed class TutorialContentTests : IDisposable
{
    private readonly CareerWindow career = new();

    public TutorialContentTests()
    {
        TutorialController.AreOn = true;
        TutorialController.ClearTutorialHistory();
        Settings.DeleteKey("GuidedPath");
        Settings.DeleteKey(Constants.PREFS_GAMES_PLAYED);
    }

    public void Dispose()
    {
        TutorialController.AreOn = false;
        career.Dispose();
    }

    [AvaloniaFact]
    public void TutorialsComeOnceAndPointAtWhatIsThere()
    {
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
            lost.AddRange(
                Tutorials
                    .Of(screen)!
                    .Pages.SelectMany(page => page.Paths)
                    .Where(path => Node.Find(path) == null)
                    .Select(path => $"{screen}: {path}")
            );
        }
        Assert.Equal([], lost.Distinct());
    }

    [AvaloniaFact]
    public void TheGuideLeadsFromTheSquadToTheFirstMatch()
    {
        TutorialController.ClearTutorialHistory();
        foreach (int screen in TutorialController.forcedScreenTutorials)
            TutorialController.ShowRequiredForAutomaticExecute(screen);
        var hub = CareerWindow.Begin();
        career.Test.Settle();
        foreach (string step in new[] { "SideBar/squad", "SideBar/tactics" })
        {
            Assert.Equal([step], hub.Frame.Guide.Targets);
            ((Button)Node.Find(step)!).Press();
            career.Test.Settle();
        }
        Assert.Equal(["ContinueBtn"], hub.Frame.Guide.Targets);
        Assert.NotNull(Node.Find("ContinueBtn"));
        ((Button)Node.Find("StopGuide")!).Press();
        career.Test.Settle();
        Assert.Empty(hub.Frame.Guide.Targets);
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
        book.Node<TextBox>("BottomPanel/InputField").Text = "hospitality";
        career.Test.Settle();
        Assert.Single(page.Children);
        Assert.Equal("club-zone", Lit(book));
        ((StackPanel)page.Children[0]).GetLogicalDescendants().OfType<Button>().Single().Press();
        Assert.Equal(("club-zone", ""), (Lit(book), book.Node<TextBox>("BottomPanel/InputField").Text));
        Assert.All(
            Tutorials.All.SelectMany(tutorial => tutorial.Pages),
            text => Assert.DoesNotContain("###", TutorialController.Say(text.Text))
        );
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
