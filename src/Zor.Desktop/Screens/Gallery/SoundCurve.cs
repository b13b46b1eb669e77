using Avalonia;
using Avalonia.Controls;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>How loud a sound is from its beginning to its end; a crack at either would stand out.</summary>
public sealed class SoundCurve(Sound sound) : Control
{
    // Clips stay six decibels below the limit, so half of it fills the curve.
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
