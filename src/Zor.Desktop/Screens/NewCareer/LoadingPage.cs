/*
 * Shows the progress that the shell reports through events. The page subscribes when it enters the
 * visual tree and unsubscribes when it leaves, so the shell does not keep a removed page alive
 * through its handlers. A subclass can also call ShowStep directly, override ShowDate, or call
 * Refuse to swap the progress view for an explanation and a way out.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Shown while a worker thread prepares a career: the current step, a progress bar, and a tip to read.</summary>
public class LoadingPage : Panel
{
    private readonly FillBar bar = new() { Fill = Paint.Bib, Height = 8 };
    private readonly TextBlock step = new TextBlock { Classes = { "xl" }, HorizontalAlignment = HorizontalAlignment.Center }.Id("Text");
    private readonly TextBlock tip = new TextBlock
    {
        Classes = { "reading", "t2" },
        TextAlignment = Avalonia.Media.TextAlignment.Center,
        Height = 48,
    }.Id("ContentTextGray");
    /// <summary>
    /// Read once, so that unsubscribing reaches the same shell that was subscribed to. It is null
    /// when the current shell is not a WindowShell; the page then gets no events and keeps the
    /// waiting text unless a subclass calls ShowStep.
    /// </summary>
    private readonly WindowShell? shell = Shell.Current as WindowShell;

    public LoadingPage()
    {
        Node.SetId(this, "LoadingPanel");
        Children.Add(
            new StackPanel
            {
                Width = 640,
                Spacing = 20,
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new PitchLines
                    {
                        Width = 240,
                        Height = 134,
                        LineStrength = .35,
                        Circle = 26,
                        Arcs = true,
                    },
                    step,
                    bar,
                    tip,
                },
            }
        );
        step.Text = Translation.GetText("loading-please-wait");
    }

    protected void ShowStep(string text, float progress)
    {
        // An empty text moves the bar alone and leaves the wording of the last step in place.
        if (text != "")
            step.Text = text;
        bar.FillAmount = progress;
    }

    /// <summary>
    /// Does nothing here. Since it is virtual, the subscription below reaches a subclass's override
    /// without further wiring.
    /// </summary>
    protected virtual void ShowDate(DateTime date) { }

    /// <summary>Replaces everything on the page with the reason why the career cannot open.</summary>
    protected void Refuse(string fault)
    {
        // The step, bar and tip leave the page, but their fields stay valid, so an event that
        // arrives later still writes to them without being seen.
        Children.Clear();
        var back = new Button
        {
            Content = Translation.GetText("back"),
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Bottom,
            Margin = new Thickness(0, 0, 0, 96),
        };
        back.OnPress(LeaveCareer.ExitGame);
        Children.AddRange([new EmptyNote { Title = Translation.GetText("career-refused"), Advice = fault }, back]);
    }

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        if (shell == null)
            return;
        shell.LoadingChanged += ShowStep;
        shell.DateChanged += ShowDate;
        shell.TipChanged += ShowTip;
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        // Mirrors the subscriptions made on attachment. An event added there needs its counterpart
        // here, or a page attached twice would handle it twice.
        if (shell != null)
        {
            shell.LoadingChanged -= ShowStep;
            shell.DateChanged -= ShowDate;
            shell.TipChanged -= ShowTip;
        }
        base.OnDetachedFromVisualTree(e);
    }

    private void ShowTip(string text) => tip.Text = text;
}
