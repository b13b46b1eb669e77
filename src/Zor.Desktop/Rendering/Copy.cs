using System.Numerics;

namespace Zor.Desktop;

/// <summary>One of many equal things, such as a seat. The graphics card reads these as they lie in memory.</summary>
/// <param name="Heading">How far it is turned to the right, in radians.</param>
/// <param name="Glow">1 for a thing that shines by itself, 0 for one that needs light.</param>
/// <param name="Cell">Shifts its picture, so that copies can show different parts of one sheet.</param>
public readonly record struct Copy(Vector3 Place, float Heading, Vector3 Colour, float Glow, Vector2 Cell)
{
    public static Copy Plain { get; } = new(default, 0, Vector3.One, 0, default);

    public static Copy Of(Vector3 colour, float glow = 0) => Plain with { Colour = colour, Glow = glow };
}
