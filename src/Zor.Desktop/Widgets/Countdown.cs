using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Shows how much time is left, second by second, and does something once it is over.</summary>
public sealed class Countdown : TextBlock
{
    private readonly TextKey text;
    private readonly TextKey? days;
    private readonly DateTime end;
    private readonly Action over;
    private readonly GameTimer clock;

    /// <param name="text">A text with a place for the {Time}.</param>
    /// <param name="end">The end, by the clock of the account.</param>
    /// <param name="days">A text with a place for the {Days}, which is shown while at least two are left.</param>
    public Countdown(TextKey text, DateTime end, Action over, TextKey? days = null)
    {
        (this.text, this.end, this.over, this.days) = (text, end, over, days);
        clock = new GameTimer(TimeSpan.FromSeconds(1), Tick);
        Show(end - CustomerDataController.ServerTime);
    }

    protected override Type StyleKeyOverride => typeof(TextBlock);

    /// <summary>A text with the {Time} that is left.</summary>
    public static string Say(TextKey text, TimeSpan left) =>
        Translation.GetText(
            text,
            ("Time", (left.TotalHours < 1 ? "" : $"{(int)left.TotalHours}:") + left.ToString(@"mm\:ss", AppState.Culture))
        );

    protected override void OnAttachedToVisualTree(VisualTreeAttachmentEventArgs e)
    {
        base.OnAttachedToVisualTree(e);
        clock.Start();
    }

    protected override void OnDetachedFromVisualTree(VisualTreeAttachmentEventArgs e)
    {
        clock.Stop();
        base.OnDetachedFromVisualTree(e);
    }

    private void Tick()
    {
        var left = end - CustomerDataController.ServerTime;
        if (left > TimeSpan.Zero)
        {
            Show(left);
            return;
        }
        clock.Stop();
        over();
    }

    private void Show(TimeSpan left) =>
        Text =
            days is { } inDays && left.Days > 1
                ? Translation.GetText(inDays, ("Days", left.Days.ToString(AppState.Culture)))
                : Say(text, left);
}
