namespace Zor.Desktop;

/// <summary>A sound that somebody keeps a hand on while it plays: it can be held, made louder, and go round.</summary>
public sealed class SoundLine(Sound sound)
{
    private int place;

    public float Volume { get; set; } = 1;

    public bool Loops { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>Goes on where it was held, or begins.</summary>
    public void Play() => IsPlaying = true;

    public void Pause() => IsPlaying = false;

    public void Stop() => (IsPlaying, place) = (false, 0);

    /// <summary>Begins anew.</summary>
    public void Restart() => (place, IsPlaying) = (0, true);

    /// <summary>Adds its next samples to both channels.</summary>
    internal void Mix(Span<float> output)
    {
        var samples = sound.Samples.Span;
        for (int i = 0; i < output.Length && IsPlaying; i += 2)
        {
            float sample = samples[place] * Volume;
            output[i] += sample;
            output[i + 1] += sample;
            if (++place < samples.Length)
                continue;
            place = 0;
            IsPlaying = Loops;
        }
    }
}
