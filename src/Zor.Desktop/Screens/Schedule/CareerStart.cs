using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Builds a career while its bar fills, lets the days run, and then gives way to the calendar.</summary>
public sealed class CareerStart : Panel
{
    private readonly CareerPlan plan;
    private readonly FillBar bar = new() { Fill = Paint.Bib, Height = 8 };
    private readonly TextBlock step = new TextBlock { Classes = { "xl" }, HorizontalAlignment = HorizontalAlignment.Center }.Id("DefaultText");
    private readonly TextBlock tip = new TextBlock { Classes = { "reading", "t2" }, TextAlignment = Avalonia.Media.TextAlignment.Center, Height = 48 }.Id("ContentTextGray");
    private readonly WindowShell? shell = Shell.Current as WindowShell;
    private DateTime from;

    public CareerStart(CareerPlan plan)
    {
        this.plan = plan;
        Children.Add(new StackPanel
        {
            Width = 640,
            Spacing = 20,
            VerticalAlignment = VerticalAlignment.Center,
            Children = { new PitchLines { Width = 240, Height = 134, LineStrength = .35, Circle = 26, Arcs = true }, step, bar, tip },
        });
        step.Text = Translation.GetText("loading-please-wait");
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        if (shell == null)
            return;
        shell.LoadingChanged += ShowStep;
        shell.DateChanged += ShowDate;
        shell.TipChanged += ShowTip;
        // From here on the worker owns the world, until it hands it back with the last line.
        _ = Core.Background.Run(Build);
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        if (shell != null)
        {
            shell.LoadingChanged -= ShowStep;
            shell.DateChanged -= ShowDate;
            shell.TipChanged -= ShowTip;
        }
        base.OnDetachedFromVisualTree(e);
    }

    private void Build()
    {
        string? fault;
        try
        {
            var game = WorldLoader.Load();
            fault = plan.FindFault();
            if (fault == null)
            {
                using var run = new CareerRun(game, plan);
                from = game.CurrentDate;
                run.To(plan.End);
                if (run.Findings.Count > 0)
                    Helpers.ShowToast($"{run.Findings.Count} findings, the first: {run.Findings[0]}", ToastKind.Bad);
            }
        }
        catch (WorldDataException damage)
        {
            fault = damage.Message;
        }
        Shell.Current.Post(() => Finish(fault));
    }

    private void Finish(string? fault)
    {
        if (fault != null)
        {
            Children.Clear();
            Children.Add(new EmptyNote { Title = "This career cannot be opened", Advice = fault });
            return;
        }
        var hub = new UI();
        Stage.Current?.Page.Show(hub.Frame, from: 1);
        hub.ChangeScreen(Constants.CLUB_OVERVIEW_SCREEN);
        hub.ChangeScreen(Constants.SCHEDULE_DEBUG_SCREEN);
    }

    private void ShowStep(string text, float progress) => (step.Text, bar.FillAmount) = (text, progress);

    private void ShowDate(DateTime date)
    {
        if (from == DateTime.MinValue)
            return;
        step.Text = $"{TimeDateHelpers.FormatDayAndMonth(date)} {date.Year}";
        bar.FillAmount = (date - from) / (plan.End - from);
    }

    private void ShowTip(string text) => tip.Text = text;
}
