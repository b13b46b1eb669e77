using Avalonia;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Layout;

namespace Zor.Desktop.Tests;

public class ToastTests
{
    [AvaloniaFact]
    public void ASecondToastTakesThePlaceOfTheFirstAndIsHeldAnew()
    {
        using var window = new TestWindow();
        var toast = window.Stage.ToastController.toast;
        toast.ShowToast("First");
        window.Pass(.25);
        Assert.Equal(1, toast.Opacity);
        window.Pass(1.5);
        toast.ShowToast("Second");
        window.Pass(1.9);
        Assert.Equal(("Second", 1.0), (toast.Text, toast.Opacity));
        window.Pass(.25);
        Assert.InRange(toast.Opacity, .01, .99);
        // A toast that comes while the last one fades only changes the words.
        toast.ShowToast("Third");
        window.Pass(.2);
        Assert.Equal(("Third", 0.0, false), (toast.Text, toast.Opacity, toast.toastShowing));
        toast.ShowToast("Refused", ToastKind.Bad);
        window.Pass(2.35);
        Assert.InRange(toast.Opacity, .01, .99);
        // A refusal is always held long enough to be read.
        toast.ShowToast("Refused again", ToastKind.Bad);
        window.Pass(1.9);
        Assert.Equal(("Refused again", 1.0), (toast.Text, toast.Opacity));
        window.Pass(.7);
        Assert.False(toast.toastShowing);
    }

    /// <summary>A toast that is shown before its page opens moves up as well.</summary>
    [AvaloniaFact]
    public void AToastStandsAboveTheButtonsOfThePage()
    {
        using var window = new TestWindow();
        var toast = window.Stage.ToastController.toast;
        toast.ShowToast("The draw is on", ToastKind.Stop);
        window.Pass(.5);
        double foot = toast.Margin.Bottom;
        var button = new Button
        {
            Content = "Show all",
            Width = 200,
            Height = 40,
            Margin = new Thickness(0, 0, 0, 40),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
        };
        window.Stage.Page.Show(new Panel { Children = { button } });
        window.Settle();
        window.Pass(.5);
        Assert.True(toast.Margin.Bottom > foot);
        window.Settle();
        Assert.False(toast.Bounds.Intersects(button.Bounds));
    }

    // Seconds after the save, and what the indicator shows: how much of the spinner, the tick and the cross, and its opacity.
    [AvaloniaTheory]
    [InlineData(true, .9, 1, 0, 0, 1)]
    [InlineData(true, 1.15, .5, 0, 0, 1)]
    [InlineData(true, 1.5, 0, 0, 0, 1)]
    [InlineData(true, 1.85, 0, .5, 0, 1)]
    [InlineData(true, 2.2, 0, 1, 0, 1)]
    [InlineData(true, 3.9, 0, 1, 0, 1)]
    [InlineData(true, 5.1, 0, 1, 0, .5)]
    [InlineData(true, 6.3, 0, 1, 0, 0)]
    [InlineData(false, 1.85, 0, 0, .5, 1)]
    public void ASaveEndsInSteps(bool success, double after, double spinner, double tick, double cross, double opacity)
    {
        using var window = new TestWindow();
        var save = window.Stage.ToastController.saveToast;
        save.ShowSaveToast();
        window.Pass(3, .01);
        save.ShowDoneSaving(success);
        save.ShowDoneSaving(!success);
        window.Pass(after, .01);
        Assert.Equal(spinner, save.SpinnerFill, .1);
        Assert.Equal(tick, save.TickFill, .1);
        Assert.Equal(cross, save.CrossFill, .1);
        Assert.Equal(opacity, save.Opacity, .1);
        Assert.Equal(
            Translation.GetText(
                after < 1.6 ? "saving-please-wait"
                : success ? "msg-save-successful"
                : "msg-save-failed"
            ),
            save.Text
        );
    }

    [AvaloniaFact]
    public void ASlowSaveIsShownAsFailedAndPutRightLater()
    {
        using var window = new TestWindow();
        var save = window.Stage.ToastController.saveToast;
        save.ShowSaveToast();
        window.Pass(9.9);
        Assert.True(save.IsWaiting);
        window.Pass(2.5);
        Assert.Equal((false, 1.0), (save.IsWaiting, save.CrossFill));
        save.ShowDoneSaving(true);
        Assert.Equal(Translation.GetText("msg-save-successful"), window.Stage.ToastController.toast.Text);
    }

    [AvaloniaFact]
    public void ASecondSaveIsNotFadedOutWithTheFirst()
    {
        using var window = new TestWindow();
        var save = window.Stage.ToastController.saveToast;
        save.ShowSaveToast();
        save.ShowDoneSaving(true);
        window.Pass(5);
        save.ShowSaveToast();
        window.Pass(4);
        Assert.Equal((1.0, 1.0, 0.0, true), (save.Opacity, save.SpinnerFill, save.TickFill, save.IsWaiting));
    }
}
