using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Draws how loud a sound is over time, so that a crack at its beginning or end stands out.</summary>
public sealed class SoundCurve(Sound sound) : Control
{
    // Clips are at most half as loud as possible, so half of the range fills the height.
    private const double Step = 4,
        Bar = 2,
        Loudest = .5;

    public override void Render(DrawingContext context)
    {
        var samples = sound.Samples.Span;
        int bars = Math.Max(1, (int)(Bounds.Width / Step));
        for (int i = 0; i < bars; i++)
        {
            float loud = 0;
            foreach (float sample in samples[(int)((long)samples.Length * i / bars)..(int)((long)samples.Length * (i + 1) / bars)])
                loud = Math.Max(loud, Math.Abs(sample));
            double height = Math.Clamp(loud / Loudest * Bounds.Height, Bar, Bounds.Height);
            context.DrawRectangle(Paint.ClubText, null, new Rect(i * Step, (Bounds.Height - height) / 2, Bar, height), 1, 1);
        }
    }
}
