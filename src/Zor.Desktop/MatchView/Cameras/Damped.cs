using System.Numerics;

namespace Zor.Desktop;

/// <summary>A place that eases after another as if on a spring that never swings.</summary>
struct Damped(Vector3 value)
{
    private Vector3 speed;

    public Vector3 Value { get; private set; } = value;

    /// <param name="time">About how long it takes, in seconds.</param>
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

    /// <summary>For eyes that travel from one thing to the next: with less motion they are there at once.</summary>
    public void Travel(Vector3 wanted, float time, float seconds)
    {
        if (Motion.Less)
            Jump(wanted);
        else
            Ease(wanted, time, seconds);
    }

    public void Jump(Vector3 to) => (Value, speed) = (to, default);
}
