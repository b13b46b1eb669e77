namespace Zor.Desktop;

/// <summary>A short sound, made of calculated samples, <see cref="Rate"/> a second: one channel for both ears, or one for each.</summary>
public sealed class Sound(float[] samples, float[]? right = null)
{
    public const int Rate = 44100;

    public ReadOnlyMemory<float> Samples => samples;

    /// <summary>What the right ear hears.</summary>
    public ReadOnlyMemory<float> Right => right ?? samples;

    public double Seconds => (double)samples.Length / Rate;
}
