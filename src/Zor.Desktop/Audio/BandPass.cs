namespace Zor.Desktop;

/// <summary>A filter that lets through the tones around one frequency, which may change while it sounds.</summary>
struct BandPass
{
    private float low,
        band;

    /// <param name="width">From 0, a whistle, to 1, nearly everything.</param>
    public float Next(float input, double frequency, float width)
    {
        float speed = 2 * MathF.Sin(MathF.PI * (float)Math.Min(frequency, Sound.Rate / 7.0) / Sound.Rate);
        low += speed * band;
        band += speed * (input - low - width * band);
        return band * width;
    }
}
