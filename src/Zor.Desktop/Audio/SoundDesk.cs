namespace Zor.Desktop;

/// <summary>
/// Mixes the sounds that play at once: effects over each other, and one channel of music with a volume of its own. It knows nothing of
/// sound devices: a device asks it for the next samples, on any thread.
/// </summary>
public sealed class SoundDesk
{
    // How many samples before the end of a track the next one is asked for. Twenty seconds are plenty to make it.
    private const int MakingTime = 20 * 2 * Sound.Rate;

    /// <summary>Makes music louder than its volume says. Otherwise it would seem too quiet after the crowd of a match.</summary>
    public const float MusicLift = 2.5f;

    // Above this level loud moments are rounded off, so that none goes beyond full scale.
    private const float Knee = .8f;

    private const float HoldingRamp = 5f / Sound.Rate;

    private readonly Lock gate = new();
    private readonly List<(Sound Sound, int Place)> effects = [];
    private readonly List<SoundLine> lines = [],
        leaving = [];
    private Track? track,
        ringing;
    private Task<Track>? following;
    private int place,
        ringPlace,
        fadeLength,
        faded;
    private float volume = 1,
        hearing = 1;

    /// <summary>
    /// Called near the end of a track for the one that follows without a gap; null ends the music. Until the next track is made, the old
    /// one repeats.
    /// </summary>
    public Func<Task<Track>?>? Next { get; set; }

    /// <summary>Whether a device plays what is mixed. While none does, no sound is started, or they would pile up.</summary>
    public bool IsHeard { get; set; }

    /// <summary>While this is set, all sounds fade out and wait where they are.</summary>
    public bool IsHeld { get; set; }

    public bool IsMusicPlaying => track != null;

    public int EffectsPlaying
    {
        get
        {
            lock (gate)
                return effects.Count;
        }
    }

    /// <summary>From 0 to 1. A fade-out starts from this volume, and the next track has it again.</summary>
    public float MusicVolume
    {
        get => volume;
        set => volume = Math.Clamp(value, 0, 1);
    }

    public void Play(Sound sound)
    {
        if (!IsHeard || IsHeld)
            return;
        lock (gate)
            effects.Add((sound, 0));
    }

    /// <summary>Adds a line, which its owner starts and stops.</summary>
    public void Add(SoundLine line)
    {
        lock (gate)
            lines.Add(line);
    }

    /// <summary>Lets a line fade out, then removes it.</summary>
    public void Remove(SoundLine line)
    {
        line.Leave();
        lock (gate)
            if (lines.Remove(line) && IsHeard)
                leaving.Add(line);
    }

    /// <summary>Starts a track in place of the one that plays, at full volume even if that one was fading.</summary>
    public void PlayMusic(Track music)
    {
        lock (gate)
            (track, ringing, following, place, fadeLength) = (music, null, null, 0, 0);
    }

    /// <summary>
    /// Lowers the music evenly to silence, then stops it; the next track has the full volume again. A fade under way goes on.
    /// </summary>
    public void FadeMusicOut(double seconds)
    {
        lock (gate)
            if (track != null && fadeLength == 0)
                (fadeLength, faded) = (Math.Max(1, (int)(seconds * Sound.Rate)), 0);
    }

    /// <summary>Fills a buffer with the next samples, left and right in turn.</summary>
    public void Mix(Span<float> output)
    {
        output.Clear();
        lock (gate)
        {
            if (IsHeld && hearing <= 0)
                return;
            MixMusic(output);
            foreach (var line in lines)
                line.Mix(output);
            foreach (var line in leaving)
                line.Mix(output);
            leaving.RemoveAll(line => line.IsSilent);
            MixEffects(output);
            if (IsHeld || hearing < 1)
                for (int i = 0; i < output.Length; i++)
                    output[i] *= hearing = Math.Clamp(hearing + (IsHeld ? -HoldingRamp : HoldingRamp) / 2, 0, 1);
        }
        foreach (ref float sample in output)
            if (MathF.Abs(sample) > Knee)
                sample = MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((MathF.Abs(sample) - Knee) / (1 - Knee)), sample);
    }

    private void MixEffects(Span<float> output)
    {
        for (int i = effects.Count - 1; i >= 0; i--)
        {
            var (sound, at) = effects[i];
            ReadOnlySpan<float> left = sound.Samples.Span[at..],
                right = sound.Right.Span[at..];
            int frames = Math.Min(left.Length, output.Length / 2);
            for (int frame = 0; frame < frames; frame++)
            {
                output[2 * frame] += left[frame];
                output[2 * frame + 1] += right[frame];
            }
            if (frames == left.Length)
                effects.RemoveAt(i);
            else
                effects[i] = (sound, at + frames);
        }
    }

    private void TurnOver()
    {
        (ringing, ringPlace, place) = (track, track!.End, 0);
        if (following is { IsCompleted: false })
            return;
        track = following is { IsCompletedSuccessfully: true } ? following.Result : null;
        following = null;
    }

    private void MixMusic(Span<float> output)
    {
        if (track != null && following == null && track.End - place < MakingTime)
            following = Next?.Invoke();
        for (int i = 0; i < output.Length && (track ?? ringing) != null; i += 2)
        {
            float level = volume * MusicLift / short.MaxValue;
            if (fadeLength > 0)
            {
                level *= 1 - (float)faded / fadeLength;
                if (++faded > fadeLength)
                {
                    (track, ringing, fadeLength) = (null, null, 0);
                    return;
                }
            }
            if (track != null && place >= track.End)
                TurnOver();
            if (ringing != null && !MixTrack(ringing, ref ringPlace, output[i..], level))
                ringing = null;
            if (track != null)
                MixTrack(track, ref place, output[i..], level);
        }
    }

    /// <returns>False when no more of the track has been made so far.</returns>
    private static bool MixTrack(Track music, ref int at, Span<float> output, float level)
    {
        if (at >= music.Ready)
            return false;
        output[0] += music.Samples[at] * level;
        output[1] += music.Samples[at + 1] * level;
        at += 2;
        return true;
    }
}
