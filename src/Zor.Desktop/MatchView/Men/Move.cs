namespace Zor.Desktop;

/// <summary>A movement of a person, as a few postures that flow into each other.</summary>
/// <param name="Seconds">How long it lasts, unless something else decides that.</param>
/// <param name="Contact">The share of the movement at which he meets the ball.</param>
/// <param name="Loops">Whether it repeats until something ends it.</param>
/// <param name="IsUpper">Whether only the upper body moves, so that the legs can go on running.</param>
sealed record Move(string Name, float Seconds, float Contact, bool Loops, bool IsUpper, (float Share, Posture Posture)[] Keys)
{
    /// <summary>
    /// The posture at a share of the movement. Between the given postures, it follows a smooth curve through their neighbours.
    /// </summary>
    public Posture At(float share)
    {
        if (Keys.Length == 1)
            return Keys[0].Posture;
        int i = 0;
        while (i < Keys.Length - 2 && Keys[i + 1].Share <= share)
            i++;
        var (start, from) = Keys[i];
        var (end, to) = Keys[i + 1];
        float length = end - start,
            t = Math.Clamp((share - start) / length, 0, 1);
        var (before, first) = Keys[Math.Max(i - 1, 0)];
        var (after, last) = Keys[Math.Min(i + 2, Keys.Length - 1)];
        float in_ = length / MathF.Max(end - before, .001f),
            out_ = length / MathF.Max(after - start, .001f);
        float t2 = t * t,
            t3 = t2 * t;
        float a = 2 * t3 - 3 * t2 + 1,
            b = t3 - 2 * t2 + t,
            c = 3 * t2 - 2 * t3,
            d = t3 - t2;
        var posture = new Posture();
        for (var joint = Joint.Lift; joint <= Joint.FootR; joint++)
            posture[joint] =
                a * from[joint] + b * (to[joint] - first[joint]) * in_ + c * to[joint] + d * (last[joint] - from[joint]) * out_;
        return posture;
    }

    /// <summary>
    /// Fits the movement to the moment at which the ball is really met, and gives the share of the movement that is reached after some
    /// time.
    /// </summary>
    /// <param name="time">The share of the time that has passed.</param>
    /// <param name="contact">The share of the time after which the ball is met.</param>
    public float ShareAt(float time, float contact) =>
        contact <= 0 || contact >= 1 || Contact <= 0 ? time
        : time < contact ? time / contact * Contact
        : Contact + (time - contact) / (1 - contact) * (1 - Contact);
}
