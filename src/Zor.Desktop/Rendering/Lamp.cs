using System.Numerics;

namespace Zor.Desktop;

/// <summary>A light so far away that it shines on everything from the same side.</summary>
/// <param name="Towards">The direction from the ground to the lamp.</param>
/// <param name="Shadow">How dark its shadows are, from 0 to 1.</param>
public readonly record struct Lamp(Vector3 Towards, Vector3 Colour, float Shadow)
{
    /// <summary>The bright sky. It adds no light of its own here, but darkens the grass right below a man.</summary>
    public static Lamp Sky { get; } = new(new(0, 1, .1f), default, .3f);

    /// <summary>Shadows lie a little above the grass, since the card could not tell the two apart otherwise.</summary>
    private const float Above = .02f;

    /// <summary>Presses everything flat onto the ground, where its shadow falls.</summary>
    public Matrix4x4 Flat => new(1, 0, 0, 0, -Towards.X / Towards.Y, 0, -Towards.Z / Towards.Y, 0, 0, 0, 1, 0, 0, Above, 0, 1);
}
