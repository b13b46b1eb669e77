using Avalonia.Controls;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public class TutorialTests
{
    [AvaloniaFact]
    public void PagesPointAtThePageBehindWhichCanBePressed()
    {
        int planned = 0,
            other = 0;
        var plan = Part("Plan", () => planned++);
        var rest = Part("Rest", () => other++);
        using var window = new TestWindow(new StackPanel { Children = { plan, rest } });
        var steps = new TutorialStep[]
        {
            new("One", TutorialPosition.BottomRight, ["Plan", "Nowhere"]),
            new("Two", TutorialPosition.BottomLeft),
            new("Three", TutorialPosition.BottomCentre, ["Rest"]),
        };
        var tutorial = window.Modals.ShowTutorialModal(steps, "First week", overAnotherModal: false);
        window.Pass(1);

        Assert.Equal(("1/3", "Next", false), Buttons(tutorial));
        window.Click(plan);
        window.Click(rest);
        Assert.Equal((1, 0), (planned, other));

        // A dialog that opens over the tutorial covers this too.
        tutorial.Node("BottomRight/BottomPanel/Panel/SkipButton").Focus();
        window.Modals.ShowConfirmModal("", "", () => { });
        window.Click(plan);
        Assert.Equal((1, 1), (planned, window.Modals.numModals));

        plan.Focus();
        window.Press(Avalonia.Input.PhysicalKey.Space);
        Assert.Equal(("2/3", "Next", true), Buttons(tutorial));
        window.Click(tutorial.Node("BottomLeft/BottomPanel/Panel/SkipButton"));
        Assert.Equal(("3/3", "Finish", true), Buttons(tutorial));
        window.Click(plan);
        window.Click(rest);
        Assert.Equal((1, 1), (planned, other));
        window.Click(tutorial.Node("BottomCentre/BottomPanel/Panel/SkipButton"));
        Assert.False(TutorialHolderPanel.TutorialPanelActive);
        window.Pass(1);
        window.Click(plan);
        Assert.Equal(2, planned);
    }

    [AvaloniaFact]
    public void EnterLeadsThroughAllPages()
    {
        using var window = new TestWindow(Part("Page", () => { }));
        window.Modals.ShowTutorialModal(
            [new("One", TutorialPosition.TopLeft), new("Two", TutorialPosition.BottomRight)],
            "Keys",
            overAnotherModal: false
        );
        window.Pass(1);
        window.Press(Avalonia.Input.PhysicalKey.Enter);
        Assert.True(window.Modals.IsModalDisplayed);
        window.Press(Avalonia.Input.PhysicalKey.Enter);
        Assert.False(window.Modals.IsModalDisplayed);
    }

    [AvaloniaFact]
    public void APartStaysLitThoughAPressDrawsItAnew()
    {
        int planned = 0;
        var page = new StackPanel();
        Draw();
        using var window = new TestWindow(page);
        window.Modals.ShowTutorialModal([new("One", TutorialPosition.BottomRight, ["Plan"])], "Plans", overAnotherModal: false);
        window.Pass(1);
        window.Click(page.Children[0]);
        window.Click(page.Children[0]);
        Assert.Equal(2, planned);

        void Draw()
        {
            page.Children.Clear();
            page.Children.Add(
                Part(
                    "Plan",
                    () =>
                    {
                        planned++;
                        Draw();
                    }
                )
            );
        }
    }

    [AvaloniaFact]
    public void SomePartsArePressedByThemselves()
    {
        int opened = 0;
        var part = Part("Menu", () => opened++);
        TutorialHolderPanel.SetPressedByItself(part, true);
        using var window = new TestWindow(part);
        var tutorial = window.Modals.ShowTutorialModal(
            [new("Here", TutorialPosition.BottomRight, ["Menu(Clone)"])],
            "Menu",
            overAnotherModal: false
        );
        Assert.Equal(1, opened);
        tutorial.ShowStep(-1);
        Assert.Equal(2, opened);
        tutorial.ShowStep(1);
        Assert.False(window.Modals.IsModalDisplayed);
    }

    private static Button Part(string id, Action press)
    {
        var button = new Button { Content = id };
        Node.SetId(button, id);
        button.OnPress(press);
        return button;
    }

    private static (string? Number, string? Next, bool CanGoBack) Buttons(TutorialHolderPanel tutorial)
    {
        var page = tutorial.Children[0];
        return (
            page.Node<TextBlock>("TopPanel/ScreenNumber").Text,
            page.Node<TextBlock>("BottomPanel/Panel/SkipButton/Text").Text,
            page.Node("BottomPanel/Panel/PreviousButton").IsEnabled
        );
    }
}
