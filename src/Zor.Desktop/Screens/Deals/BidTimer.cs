using Avalonia.Controls;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// Counts down how long the clubs still wait for the user to ask for more. Each round leaves less time, and none passes behind another
/// dialog.
/// </summary>
public sealed class BidTimer : StackPanel
{
    private const double startingTime = 15;
    private const int Rounds = 3;

    private readonly FillBar bar = new() { Height = 8 };
    private readonly TextBlock seconds = new TextBlock { Classes = { "heading" } }.Id("Seconds");
    private double roundTime;
    private double timeRemaining;
    private Routine? running;

    public BidTimer()
    {
        Spacing = 6;
        Children.AddRange([seconds, bar]);
    }

    public event Action? TimeIsUp;

    /// <summary>How many seconds the clubs wait. Their first bids count as round 0, because nobody has asked them for more yet.</summary>
    public static double SecondsOf(int round) => startingTime - round * (int)(startingTime / Rounds);

    public void ResetTimer(int round)
    {
        roundTime = timeRemaining = SecondsOf(round);
        Show();
        ResumeTimer();
    }

    public void StopTimerUpdating() => running?.Stop();

    public void ResumeTimer()
    {
        running?.Stop();
        if (timeRemaining > 0)
            running = Routines.Current.Start(Steps(), this);
    }

    private IEnumerable<Wait> Steps()
    {
        while (timeRemaining > 0)
        {
            yield return Wait.NextFrame;
            // The handbook, or the question whether to quit, may lie over the bids.
            if (ModalController.Instance.Top is not { } top || !top.IsVisualAncestorOf(this))
                continue;
            timeRemaining -= Routines.Current.RealFrameTime;
            Show();
        }
        TimeIsUp?.Invoke();
    }

    private void Show()
    {
        double left = Math.Max(timeRemaining, 0);
        seconds.Text = Translation.GetText("seconds-left", ("Number", Math.Ceiling(left).ToString(AppState.Culture)));
        bar.FillAmount = roundTime > 0 ? left / roundTime : 0;
        bar.Fill =
            left < roundTime / 3 ? Paint.Neg
            : left < roundTime / 1.5 ? Paint.Warn
            : Paint.Pos;
    }
}
