using System.Numerics;

namespace Zor.Desktop;

/// <summary>A man's head and shoulders, as for a passport.</summary>
sealed class PortraitScene : Scene
{
    private const float HalfTurn = 3.3f;

    public PortraitScene(Footballer man)
    {
        man.Stand(default, HalfTurn, new());
        Models = [man.Model];
        Lighting = LockerRoom.Light;
        HasShadows = false;
        Camera = new(new(0, 1.65f, -2), new(0, 1.615f, 0), 7.6f) { Near = .3f, Far = 10 };
    }

    public override IReadOnlyList<SceneModel> Models { get; }

    public override void DrawFlat(PitchCanvas canvas) { }
}
