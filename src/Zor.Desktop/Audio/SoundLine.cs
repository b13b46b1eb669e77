namespace Zor.Desktop;

/// <summary>A sound that somebody keeps a hand on while it plays: it can be held, made louder, and go round. Nothing cuts it off, which would click: it fades.</summary>
public sealed class SoundLine(Sound sound)
{
    // From full to silence, in seconds: for a change within a match, and when the listener leaves.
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

    /// <summary>Lets the next beginning be somewhere else in it.</summary>
    /// <param name="part">From 0, its start, to 1.</param>
    public void BeginAt(double part)
    {
        lock (gate)
            place = (int)(part * (sound.Samples.Length - 1));
    }

    /// <summary>Goes on where it was held, or begins.</summary>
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

    /// <summary>Dies away as behind somebody who walks out.</summary>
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

    // What still sounds fades while the next begins.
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
