using System.Runtime.CompilerServices;

namespace Zor.Desktop;

/// <summary>The posture of a person: one value for each joint. All are 0 when he stands with his arms down.</summary>
struct Posture
{
    public const int Joints = (int)Joint.FootR + 1;

    private Values values;

    public float this[Joint joint]
    {
        readonly get => values[(int)joint];
        set => values[(int)joint] = value;
    }

    /// <summary>The value of the left or the right joint of a pair.</summary>
    /// <param name="left">The joint of the left side.</param>
    public readonly float Of(Joint left, int side) => values[(int)left + side];

    public void Set(Joint left, int side, float value) => values[(int)left + side] = value;

    /// <summary>Moves a part of the way towards another posture.</summary>
    public void Blend(in Posture other, float part, Joint from = Joint.Lift, Joint to = Joint.FootR)
    {
        for (int i = (int)from; i <= (int)to; i++)
            values[i] += (other.values[i] - values[i]) * part;
    }

    /// <summary>The same posture with left and right exchanged.</summary>
    public readonly Posture Mirrored()
    {
        var mirrored = this;
        foreach (var joint in (ReadOnlySpan<Joint>)[Joint.Roll, Joint.Turn, Joint.Tilt, Joint.Twist, Joint.Look])
            mirrored[joint] = -this[joint];
        for (int i = (int)Joint.ArmL; i < Joints; i += 2)
            (mirrored.values[i], mirrored.values[i + 1]) = (values[i + 1], values[i]);
        return mirrored;
    }

    [InlineArray(Joints)]
    private struct Values
    {
        private float first;
    }
}
