namespace Zor.Desktop;

/// <summary>
/// Mixes the sounds that play at once: effects over each other, and one channel of music with a volume of its own. It knows
/// nothing of devices; whoever has one asks it for the next samples, on any thread.
/// </summary>
public sealed class SoundDesk
{
    // Samples before the end at which the next track is asked for: twenty seconds are plenty to make one.
    private const int MakingTime = 20 * 2 * Sound.Rate;

    private readonly Lock gate = new();
    private readonly List<(Sound Sound, int Place)> effects = [];
    private readonly List<SoundLine> lines = [];
    private Track? track;
    private Task<Track>? following;
    private int place,
        fadeLength,
        faded;
    private float volume = 1;

    /// <summary>Asked near the end of a track for the one that follows without a gap; nothing ends the music. Until it is made, the old one goes round again.</summary>
    public Func<Task<Track>?>? Next { get; set; }

    /// <summary>Somebody takes what is mixed. Until then nothing is played, or it would pile up.</summary>
    public bool IsHeard { get; set; }

    public bool IsMusicPlaying => track != null;

    public int EffectsPlaying
    {
        get
        {
            lock (gate)
                return effects.Count;
        }
    }

    /// <summary>From 0 to 1. A fade under way starts from here and comes back to it.</summary>
    public float MusicVolume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    public void Play(Sound sound)
    {
        if (!IsHeard)
            return;
        lock (gate)
            effects.Add((sound, 0));
    }

    /// <summary>Takes a line that its owner plays as he likes.</summary>
    public void Add(SoundLine line)
    {
        lock (gate)
            lines.Add(line);
    }

    public void Remove(SoundLine line)
    {
        lock (gate)
            lines.Remove(line);
    }

    /// <summary>Starts a track in place of the one that plays, and ends its fade.</summary>
    public void PlayMusic(Track music)
    {
        lock (gate)
            (track, following, place, fadeLength) = (music, null, 0, 0);
    }

    public void StopMusic()
    {
        lock (gate)
            (track, fadeLength) = (null, 0);
    }

    /// <summary>Lowers the music evenly to silence, then stops it; the next track has the full volume again.</summary>
    public void FadeMusicOut(double seconds)
    {
        lock (gate)
            (fadeLength, faded) = (Math.Max(1, (int)(seconds * Sound.Rate)), 0);
    }

    /// <summary>Fills a buffer with the next samples, left and right in turn.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (gate)
        {
            MixMusic(output);
            foreach (var line in lines)
                line.Mix(output);
            for (int i = effects.Count - 1; i >= 0; i--)
            {
                var (sound, at) = effects[i];
                var rest = sound.Samples.Span[at..];
                int frames = Math.Min(rest.Length, output.Length / 2);
                for (int frame = 0; frame < frames; frame++)
                {
                    output[2 * frame] += rest[frame];
                    output[2 * frame + 1] += rest[frame];
                }
                if (frames == rest.Length)
                    effects.RemoveAt(i);
                else
                    effects[i] = (sound, at + frames);
            }
        }
        foreach (ref float sample in output)
            sample = Math.Clamp(sample, -1, 1);
    }

    private void TurnOver()
    {
        place = 0;
        if (following is { IsCompleted: false })
            return;
        track = following is { IsCompletedSuccessfully: true } ? following.Result : null;
        following = null;
    }

    private void MixMusic(Span<float> output)
    {
        if (track != null && following == null && track.Samples.Length - place < MakingTime)
            following = Next?.Invoke();
        for (int i = 0; i < output.Length && track != null; i += 2)
        {
            if (place >= track.Samples.Length)
                TurnOver();
            if (track == null)
                return;
            float level = volume / short.MaxValue;
            if (fadeLength > 0)
            {
                level *= 1 - (float)faded / fadeLength;
                if (++faded > fadeLength)
                {
                    (track, fadeLength) = (null, 0);
                    return;
                }
            }
            output[i] += track.Samples[place] * level;
            output[i + 1] += track.Samples[place + 1] * level;
            place += 2;
        }
    }
}
