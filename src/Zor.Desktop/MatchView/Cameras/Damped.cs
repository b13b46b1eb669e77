using System.Numerics;

namespace Zor.Desktop;

/// <summary>A place that moves smoothly to another, as if on a spring that never swings back.</summary>
struct Damped(Vector3 value)
{
    private Vector3 speed;

    public Vector3 Value { get; private set; } = value;

    /// <param name="time">About how many seconds it takes to get there.</param>
    public void Ease(Vector3 wanted, float time, float seconds)
    {
        if (seconds <= 0)
            return;
        float pull = 2 / MathF.Max(time, .0001f),
            part = pull * seconds;
        float left = 1 / (1 + part + .48f * part * part + .235f * part * part * part);
        var away = Value - wanted;
        var push = (speed + pull * away) * seconds;
        speed = (speed - pull * push) * left;
        Value = wanted + (away + push) * left;
    }

    /// <summary>
    /// For cameras that travel from one thing to the next. If the player has asked for less motion, they are there at once.
    /// </summary>
    public void Travel(Vector3 wanted, float time, float seconds)
    {
        if (Motion.Less)
            Jump(wanted);
        else
            Ease(wanted, time, seconds);
    }

    public void Jump(Vector3 to) => (Value, speed) = (to, default);
}
