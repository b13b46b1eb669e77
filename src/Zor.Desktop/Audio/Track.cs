namespace Zor.Desktop;

/// <summary>A piece of music: two channels side by side, 16 bits a sample. Its end runs into its beginning without a seam.</summary>
public sealed class Track(short[] samples)
{
    public ReadOnlySpan<short> Samples => samples;

    public double Seconds => (double)samples.Length / 2 / Sound.Rate;
}
