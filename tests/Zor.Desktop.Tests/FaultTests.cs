using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

public class FaultTests
{
    [AvaloniaFact]
    public async Task ATimerTicksOnAfterAnError()
    {
        int ticks = 0;
        var timer = new GameTimer(
            TimeSpan.FromMilliseconds(5),
            () =>
            {
                if (++ticks == 2)
                    throw new InvalidOperationException("the second tick");
            }
        );
        timer.Start();
        for (int i = 0; i < 400 && ticks < 4; i++)
            await Task.Delay(5, TestContext.Current.CancellationToken);
        timer.Stop();
        Assert.InRange(ticks, 4, int.MaxValue);
    }

    [AvaloniaTheory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task AControlThatCannotBeLaidOutIsTakenOutAndTheRestStands(bool isOfToolkit)
    {
        Control broken = isOfToolkit
            ? new ItemsControl
            {
                ItemsSource = new[] { 1 },
                ItemTemplate = new FuncDataTemplate<int>((_, _) => throw new InvalidOperationException("no row")),
            }
            : new Broken();
        using var window = new TestWindow();
        var rescue = new Rescue(window.Window, new FrameDriver(window.Window, Routines.Current));
        Dispatcher.UIThread.UnhandledException += Handle;
        try
        {
            var text = new TextBlock { Text = "still here" };
            var page = new Panel { Children = { broken, text } };
            Dispatcher.UIThread.Post(() => window.Stage.Page.Show(page));
            for (int i = 0; i < 400 && text.Bounds.Height == 0; i++)
                await Task.Delay(10, TestContext.Current.CancellationToken);
            Assert.NotEqual(0, text.Bounds.Height);
            Assert.Equal(page, window.Stage.Page.Shown);
            Assert.Contains(text, page.Children);
        }
        finally
        {
            Dispatcher.UIThread.UnhandledException -= Handle;
        }

        void Handle(object? sender, DispatcherUnhandledExceptionEventArgs failure)
        {
            failure.Handled = true;
            rescue.After(failure.Exception);
        }
    }

    /// <summary>Whatever fails in a career, the user can still reach the title page and as many other pages as possible.</summary>
    [AvaloniaTheory]
    [InlineData("part", true, false)]
    [InlineData("page", true, true)]
    [InlineData("drawing", true, true)]
    [InlineData("bar", false, true)]
    public async Task ACareerOutlivesTheFaultsOfItsPages(string place, bool keepsBars, bool isSaid)
    {
        using var window = new CareerWindow();
        var hub = CareerWindow.Begin();
        window.Test.Settle();
        var rescue = new Rescue(window.Test.Window, new FrameDriver(window.Test.Window, Routines.Current));
        Dispatcher.UIThread.UnhandledException += Handle;
        try
        {
            var page = hub.Frame.GetVisualDescendants().OfType<GamePage>().Single();
            Dispatcher.UIThread.Post(() =>
            {
                if (place == "part")
                    page.Children.Add(new Broken());
                else if (place == "bar")
                    hub.Frame.GetVisualDescendants().OfType<TopBar>().Single().Child = new Broken();
                else if (place == "page")
                    ((PageHost)page.Parent!).Show(new Broken());
                else
                    hub.Frame.Show(new BrokenPage(), 0);
            });
            for (int i = 0; i < 300 && !IsRight(); i++)
                await Task.Delay(10, TestContext.Current.CancellationToken);
            Assert.True(IsRight());
        }
        finally
        {
            Dispatcher.UIThread.UnhandledException -= Handle;
        }

        bool IsRight() =>
            window.Test.Stage.GetVisualDescendants().OfType<TopBar>().Any(bar => bar.Bounds.Height > 0) == keepsBars
            && window.Test.Stage.GetVisualDescendants().OfType<FaultNote>().Any() == isSaid
            && !window.Test.Stage.GetVisualDescendants().OfType<Broken>().Any();

        void Handle(object? sender, DispatcherUnhandledExceptionEventArgs failure)
        {
            failure.Handled = true;
            rescue.After(failure.Exception);
        }
    }

    /// <summary>A graphics card that cannot share its picture with the window causes an exception in the toolkit, in every frame.</summary>
    [AvaloniaFact]
    public async Task AfterAFaultIn3DScenesAreShownFromAboveAndThePlayerIsTold()
    {
        using var window = new TestWindow();
        var rescue = new Rescue(window.Window, new FrameDriver(window.Window, Routines.Current));
        var host = window.Stage.Scene;
        host.Allow3D(null);
        host.Show(new EmptyScene());
        window.Settle();
        Assert.Null(host.WhyFlat);
        rescue.After(new InvalidOperationException("at Avalonia.OpenGL.Controls.OpenGlControlBase.Update()"));
        for (int i = 0; i < 400 && host.WhyFlat == null; i++)
            await Task.Delay(10, TestContext.Current.CancellationToken);
        Assert.NotNull(host.WhyFlat);
        Assert.DoesNotContain(host.GetVisualDescendants(), part => part is CardView or ProcessorView);
        window.Pass(3);
        Assert.Contains(host.WhyFlat, window.Stage.ToastController.toast.Text);
    }

    [AvaloniaTheory]
    [InlineData("ConfirmBtn", "Pressed Continue")]
    [InlineData("CancelBtn", "")]
    [InlineData("Escape", "")]
    [InlineData("beside", "")]
    [InlineData("the end of the game", "")]
    public void AReportGoesOutHoweverItsDialogCloses(string way, string comment)
    {
        var reports = new List<string>();
        using (var window = new TestWindow())
        {
            new WindowErrorPanel().Ask("a fault", reports.Add, () => reports.Add(""));
            window.Settle();
            var panel = window.Modals.Top!.Node("BottomPanel");
            panel.Node<TextBox>("ErrorDescription").Text = "Pressed Continue";
            if (way == "Escape")
                window.Press(PhysicalKey.Escape);
            else if (way == "beside")
                window.Modals.ModalBackgroundOnclickHandler();
            else if (panel.TryNode(way) is { } button)
                window.Click(button);
            Assert.Equal(way == "the end of the game", window.Modals.IsModalDisplayed);
        }
        Assert.Equal([comment], reports);
    }

    private sealed class EmptyScene : Scene
    {
        public override IReadOnlyList<SceneModel> Models => [];

        public override void DrawFlat(PitchCanvas canvas) { }
    }

    private sealed class BrokenPage : GamePage
    {
        protected override Control Draw(bool compact) => throw new InvalidOperationException("cannot be drawn");
    }

    private sealed class Broken : Control
    {
        protected override Size MeasureOverride(Size availableSize) => throw new InvalidOperationException("cannot be measured");
    }
}
