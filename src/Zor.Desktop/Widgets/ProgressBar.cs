namespace Zor.Desktop;

/// <summary>A bar that moves smoothly to each new amount, also when its page opens.</summary>
public sealed class ProgressBar : FillBar
{
    /// <summary>The smallest step of the bar in one frame, and the shortest frame that counts. Together, they decide its speed.</summary>
    private const float LeastStep = .032f,
        LeastFrame = 1 / 60f;

    private float wanted;
    private Routine? filling;

    public float maxAmount { get; set; } = 1;

    /// <summary>The amount to show. If it changes while the bar is moving, the bar turns to the new one at once.</summary>
    public float targetAmount
    {
        get => wanted;
        set
        {
            if (Motion.Less)
            {
                ShowAtOnce(value);
                return;
            }
            wanted = value;
            if (wanted != previousAmount && filling is not { IsRunning: true })
                filling = Routines.Current.Start(Ease());
        }
    }

    public float previousAmount { get; private set; }

    /// <summary>How full the bar is drawn now, from 0 to 1.</summary>
    public float currentAmount
    {
        get;
        private set => FillAmount = field = value;
    }

    public float progress { get; private set; }

    public float timeToComplete { get; set; } = 1.5f;

    /// <summary>Empties the bar at once.</summary>
    public void InstantUnfill() => ShowAtOnce(0);

    /// <summary>Shows an amount without the movement.</summary>
    public void ShowAtOnce(float amount)
    {
        filling?.Stop();
        progress = 0;
        wanted = previousAmount = amount;
        currentAmount = amount / maxAmount;
    }

    private IEnumerable<Wait> Ease()
    {
        progress = 0;
        yield return Wait.NextFrame;
        float past = 0;
        while (true)
        {
            yield return Wait.NextFrame;
            past += Routines.Current.FrameTime;
            if (past < LeastFrame - Routines.Grain)
                continue;
            progress = timeToComplete == 0 ? 1 : progress + Math.Max(past, LeastStep) / timeToComplete;
            past = 0;
            if (progress >= 1)
                break;
            float part = Math.Clamp((1 - MathF.Cos(3.14f * progress)) / 2, 0, 1);
            currentAmount = previousAmount / maxAmount + (wanted / maxAmount - previousAmount / maxAmount) * part;
        }
        previousAmount = wanted;
        progress = 1;
        currentAmount = wanted / maxAmount;
    }
}
