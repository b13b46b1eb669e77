using ME;

namespace Zor.Desktop;

/// <summary>What happens on the pitch of a stadium.</summary>
interface IPlay
{
    IReadOnlyList<SceneModel> Models { get; }

    v3d Ball { get; }

    void Advance(double seconds);

    /// <summary>Sends the ball at a goal as soon as somebody has it.</summary>
    void Shoot();

    void DrawFlat(PitchCanvas canvas);
}
