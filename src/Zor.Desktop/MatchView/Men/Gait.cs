using System.Numerics;

namespace Zor.Desktop;

/// <summary>The way that a person walks or runs. His steps follow his movement, also backwards and sideways.</summary>
sealed class Gait
{
    private const float Sprint = 8f,
        Still = .25f;

    private float step,
        effort,
        pace;

    /// <summary>Whether he stands still.</summary>
    public bool IsStanding => pace < Still;

    /// <param name="way">His speed to the right and ahead, in metres a second.</param>
    /// <param name="seconds">Seconds since the last call.</param>
    public void Advance(Vector2 way, float seconds)
    {
        float speed = way.Length();
        float soon = 1 - MathF.Exp(-seconds * 7);
        effort += (Math.Clamp(speed / Sprint, 0, 1) - effort) * soon;
        pace += (speed - pace) * (1 - MathF.Exp(-seconds * 10));
        // The faster a person runs, the more steps he takes, and the longer they are.
        step = (step + seconds * speed * MathF.PI / (.62f + 1.25f * effort)) % MathF.Tau;
    }

    /// <summary>Changes a standing posture into one of walking or running.</summary>
    public void Apply(ref Posture posture, Vector2 way)
    {
        float moving = Math.Clamp((pace - Still) / .9f, 0, 1);
        if (moving <= 0)
            return;
        float speed = MathF.Max(way.Length(), .01f),
            ahead = way.Y / speed,
            aside = way.X / speed;
        float run = Math.Clamp((effort - .2f) / .35f, 0, 1),
            reach = 22 + 36 * effort,
            back = MathF.Max(0, -ahead);
        var running = new Posture();
        for (int side = 0; side < 2; side++)
        {
            var (sin, cos) = MathF.SinCos(step + side * MathF.PI);
            float out_ = side == 0 ? -1 : 1;
            running.Set(Joint.ThighL, side, sin * reach * ahead + 4 + 14 * effort);
            running.Set(Joint.SpreadL, side, sin * reach * .5f * aside * out_ + 4 * MathF.Abs(aside));
            running.Set(Joint.KneeL, side, 9 + MathF.Max(0, cos * .85f + .3f) * (28 + 78 * effort) * (1 - .45f * back));
            running.Set(Joint.FootL, side, MathF.Max(0, -sin) * 26 * ahead);
            running.Set(Joint.ArmL, side, -sin * (16 + 34 * effort) * ahead - 6 * run);
            running.Set(Joint.OutL, side, 9 + 8 * run + 10 * MathF.Abs(aside));
            running.Set(Joint.ElbowL, side, 16 + 68 * run + MathF.Max(0, -sin) * 14 * run);
        }
        running[Joint.Lift] = run * .045f * MathF.Max(0, MathF.Cos(step * 2 + .6f));
        running[Joint.Pitch] = (2 + 7 * effort) * ahead;
        running[Joint.Bend] = 3 + 9 * effort * MathF.Max(0, ahead);
        running[Joint.Nod] = -4 - 10 * effort;
        running[Joint.Tilt] = 4 * aside;
        running[Joint.Twist] = MathF.Sin(step) * (3 + 8 * effort) * ahead;
        posture.Blend(running, moving);
    }
}
