namespace Zor.Desktop;

/// <summary>
/// A sound that its owner controls while it plays: he can pause it, change its volume and let it repeat. It always fades out, since a
/// sudden end would click.
/// </summary>
public sealed class SoundLine(Sound sound)
{
    // Seconds from full volume to silence: for changes during a match, and for its end.
    private const float Short = .2f,
        Long = 2f;

    private readonly Lock gate = new();
    private int place,
        oldPlace;
    private float level,
        oldLevel,
        ramp = 1 / (Short * Sound.Rate);

    public float Volume { get; set; } = 1;

    public bool Loops { get; set; }

    public bool IsPlaying { get; private set; }

    internal bool IsSilent => !IsPlaying && level <= 0 && oldLevel <= 0;

    /// <summary>Sets the point at which the sound begins next time.</summary>
    /// <param name="part">From 0, its start, to 1.</param>
    public void BeginAt(double part)
    {
        lock (gate)
            place = (int)(part * (sound.Samples.Length - 1));
    }

    /// <summary>Continues where the sound was paused, or begins it.</summary>
    public void Play()
    {
        lock (gate)
            IsPlaying = true;
    }

    public void Pause()
    {
        lock (gate)
            IsPlaying = false;
    }

    public void Stop()
    {
        lock (gate)
        {
            LeaveOff();
            IsPlaying = false;
        }
    }

    /// <summary>Begins anew, at once.</summary>
    public void Restart()
    {
        lock (gate)
        {
            LeaveOff();
            (IsPlaying, level) = (true, Volume);
        }
    }

    /// <summary>Fades out slowly, as for somebody who walks out of the stadium.</summary>
    internal void Leave()
    {
        lock (gate)
            (IsPlaying, ramp) = (false, 1 / (Long * Sound.Rate));
    }

    /// <summary>Adds its next samples to both channels.</summary>
    internal void Mix(Span<float> output)
    {
        lock (gate)
        {
            ReadOnlySpan<float> left = sound.Samples.Span,
                right = sound.Right.Span;
            for (int i = 0; i < output.Length && !IsSilent; i += 2)
            {
                if (oldLevel > 0)
                {
                    output[i] += left[oldPlace] * oldLevel;
                    output[i + 1] += right[oldPlace] * oldLevel;
                    oldLevel -= ramp;
                    if (GoOn(ref oldPlace))
                        oldLevel = 0;
                }
                level += Math.Clamp((IsPlaying ? Volume : 0) - level, -ramp, ramp);
                if (level <= 0)
                    continue;
                output[i] += left[place] * level;
                output[i + 1] += right[place] * level;
                if (GoOn(ref place))
                    (IsPlaying, level) = (false, 0);
            }
        }
    }

    // Lets what still sounds fade out while the sound begins anew.
    private void LeaveOff()
    {
        if (level > 0)
            (oldPlace, oldLevel) = (place, level);
        (place, level) = (0, 0);
    }

    /// <returns>Whether it is over.</returns>
    private bool GoOn(ref int at)
    {
        if (++at < sound.Samples.Length)
            return false;
        at = 0;
        return !Loops;
    }
}
