namespace Zor.Desktop;

/// <summary>
/// A piece of music: two channels side by side, 16 bits a sample. It can be heard while its end is still being calculated.
/// </summary>
/// <param name="ring">Samples at its end in which the last notes die away, while the next piece may begin.</param>
public sealed class Track(short[] samples, int ring = 0)
{
    private int ready = samples.Length;

    public ReadOnlySpan<short> Samples => samples;

    /// <summary>The first sample of the ring.</summary>
    public int End => samples.Length - ring;

    /// <summary>How many samples have been calculated so far.</summary>
    public int Ready
    {
        get => Volatile.Read(ref ready);
        set => Volatile.Write(ref ready, value);
    }

    public double Seconds => (double)End / 2 / Sound.Rate;
}
