using System.Runtime.CompilerServices;

namespace Zor.Desktop;

/// <summary>How a man holds himself: a value for each of his joints, all 0 when he stands with his arms down.</summary>
struct Posture
{
    public const int Joints = (int)Joint.FootR + 1;

    private Values values;

    public float this[Joint joint]
    {
        readonly get => values[(int)joint];
        set => values[(int)joint] = value;
    }

    /// <summary>The left or the right one of a pair.</summary>
    /// <param name="left">The joint of the left side.</param>
    public readonly float Of(Joint left, int side) => values[(int)left + side];

    public void Set(Joint left, int side, float value) => values[(int)left + side] = value;

    /// <summary>Goes a part of the way to another posture.</summary>
    public void Blend(in Posture other, float part, Joint from = Joint.Lift, Joint to = Joint.FootR)
    {
        for (int i = (int)from; i <= (int)to; i++)
            values[i] += (other.values[i] - values[i]) * part;
    }

    /// <summary>The same seen in a mirror.</summary>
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
