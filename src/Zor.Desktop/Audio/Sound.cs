namespace Zor.Desktop;

/// <summary>A short sound, made of calculated samples: one channel, <see cref="Rate"/> a second.</summary>
public sealed class Sound(float[] samples)
{
    public const int Rate = 44100;

    public ReadOnlyMemory<float> Samples => samples;

    public double Seconds => (double)samples.Length / Rate;
}
