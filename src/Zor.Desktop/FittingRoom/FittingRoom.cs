using System.Numerics;

namespace Zor.Desktop;

/// <summary>A dressing room with the user's manager in it. He can be turned round, and the camera moves up to each part of him.</summary>
public sealed class FittingRoom : Scene
{
    private const float Angle = 26,
        Ease = .35f,
        TurnEase = 14,
        Degree = MathF.PI / 180;

    private static readonly Move Standing = Moves.Get("idle1");

    private IReadOnlyList<SceneModel> room;
    private IReadOnlyList<SceneModel> models;
    private Footballer? man;
    private Damped eye,
        aim;
    private float heading;

    /// <param name="club">The club whose shirts hang in the lockers.</param>
    public FittingRoom(ClubLook club)
    {
        models = room = [.. LockerRoom.Create(club)];
        Lighting = LockerRoom.Light;
        Jump();
    }

    public override bool IsCloseUp => true;

    public override IReadOnlyList<SceneModel> Models => models;

    public CreationCameraType View { get; set; }

    /// <summary>How far the man is turned to his right, in degrees; at 0 he faces the camera.</summary>
    public float Turn { get; set; }

    /// <summary>Where the part of the picture that no controls cover has its middle: from -1 at the left edge to 1 at the right.</summary>
    public float Aside { get; set; }

    /// <summary>Width by height of the picture.</summary>
    public float Aspect { get; set; } = Camera.UsualAspect;

    /// <summary>Hangs other shirts into the lockers.</summary>
    public void Furnish(ClubLook club)
    {
        room = [.. LockerRoom.Create(club)];
        models = man == null ? room : [.. room, man.Model];
    }

    /// <summary>Puts a man in the place of the one who stands there.</summary>
    internal void Dress(Footballer figure)
    {
        man = figure;
        models = [.. room, figure.Model];
        Stand();
    }

    public void Jump()
    {
        var (from, to) = Places;
        eye.Jump(from);
        aim.Jump(to);
        heading = Turn;
        Look();
    }

    public override void Advance(double seconds)
    {
        base.Advance(seconds);
        var (from, to) = Places;
        eye.Travel(from, Ease, (float)seconds);
        aim.Travel(to, Ease, (float)seconds);
        heading += (Turn - heading) * (1 - MathF.Exp(-(float)seconds * TurnEase));
        Stand();
        Look();
    }

    public override void DrawFlat(PitchCanvas canvas) { }

    private (Vector3 Eye, Vector3 Aim) Places
    {
        get
        {
            var (height, away, above) = View switch
            {
                CreationCameraType.Head => (1.6f, 1.5f, .02f),
                CreationCameraType.Torso => (1.24f, 2.1f, .1f),
                CreationCameraType.Legs => (.62f, 2.5f, .25f),
                CreationCameraType.Shoes => (.16f, 1.5f, .55f),
                _ => (.92f, 4.7f, .28f),
            };
            // The camera and its aim move aside together. Otherwise the man would be seen from the side.
            float half = away * MathF.Tan(Angle / 2 * Degree) * MathF.Max(Aspect, Camera.UsualAspect);
            var aside = new Vector3(-Aside * half, 0, 0);
            return (new Vector3(0, height + above, -away) + aside, new Vector3(0, height, 0) + aside);
        }
    }

    private void Stand() => man?.Stand(default, MathF.PI + heading * Degree, Standing.At((float)(Time / Standing.Seconds % 1)));

    private void Look() => Camera = new(eye.Value, aim.Value, Angle) { Near = .3f, Far = 40 };
}
