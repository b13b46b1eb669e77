using System.Numerics;
using Avalonia;

namespace Zor.Desktop;

/// <summary>A stadium by night without a match: all of it from above, or one stand or corner from across the pitch.</summary>
public sealed class GroundScene : Scene
{
    private const float Ease = .22f;

    /// <summary>How many metres behind the front of a stand a press still counts for it.</summary>
    private const float Pressed = 55;

    /// <summary>How far away the camera is. The panels at both sides leave less than half of the picture for the stadium.</summary>
    private const float Overview = 2.65f,
        Angle = 40;

    private static readonly Vector3 Whole = new(13, 0, 2);

    private readonly StadiumGenerator stands;
    private readonly IReadOnlyList<SceneModel> town;
    private readonly ClubLook club;
    private IReadOnlyList<SceneModel> pitch = [];
    private int mown = -1;
    private GroundLook ground;
    private IReadOnlyList<SceneModel> models = [];
    private StadiumPos? watched;
    private Damped eye,
        aim;

    public GroundScene(ClubLook club, GroundLook ground)
    {
        (this.club, this.ground) = (club, ground);
        stands = new(club, club);
        town = [.. Surroundings.Ground(), .. Surroundings.Create(club.Id, _ => true)];
        Lighting = StadiumLight.Visit;
        Build();
        Jump();
    }

    public override IReadOnlyList<SceneModel> Models => models;

    public GroundLook Ground
    {
        get => ground;
        set
        {
            ground = value;
            Build();
        }
    }

    /// <summary>The stand or corner that the camera looks at; null for the whole stadium.</summary>
    public StadiumPos? Watched
    {
        get => watched;
        set => watched = value;
    }

    /// <summary>Whether the camera has come to rest, so that no further pictures are needed.</summary>
    public bool IsStill => Vector3.Distance(eye.Value, Places.Eye) < .05f && Vector3.Distance(aim.Value, Places.Aim) < .05f;

    private (Vector3 Eye, Vector3 Aim) Places
    {
        get
        {
            if (watched is not { } place)
                return (
                    Whole
                        + Vector3.Normalize(new(.26f, .9f, .58f))
                            * (80 + ground.Pieces.Max(piece => StandProfile.Of(Math.Max(piece.Level, piece.Next)).End))
                            * Overview,
                    Whole
                );
            var bay = Bay.All.Where(bay => bay.Piece == place).ToList();
            var middle = bay[bay.Count / 2];
            var profile = StandProfile.Of(Math.Max(ground[place].Level, ground[place].Next));
            Vector3 front = middle.At(bay.Count % 2 == 0 ? 0 : .5f, 0, 0),
                outwards = Vector3.Normalize(middle.At(.5f, 1, 0) - middle.At(.5f, 0, 0));
            float back = 62 + profile.Top * .5f;
            return (
                front - outwards * back + new Vector3(0, 24 + profile.Top * .5f, 0),
                front + outwards * profile.End * .35f + new Vector3(0, profile.Top * .36f + 4, 0)
            );
        }
    }

    public void Jump()
    {
        eye.Jump(Places.Eye);
        aim.Jump(Places.Aim);
        Look();
    }

    public override void Advance(double seconds)
    {
        base.Advance(seconds);
        eye.Travel(Places.Eye, Ease, (float)seconds);
        aim.Travel(Places.Aim, Ease, (float)seconds);
        Look();
    }

    /// <summary>The stand or corner under a point of the picture.</summary>
    /// <param name="at">The point, with x and y from 0 to 1, counted from the upper left corner.</param>
    public StadiumPos? PieceAt(Point at, float aspect)
    {
        if (!Matrix4x4.Invert(Camera.Matrix(aspect), out var back))
            return null;
        Vector3 near = Place(-1),
            way = Place(.99f) - near;
        // Looks for a stand at half its height first, and then for the pitch on the ground.
        foreach (float height in (ReadOnlySpan<float>)[9, 0])
        {
            float far = (height - near.Y) / way.Y;
            var hit = near + way * far;
            if (far > 0 && Bay.PieceAt(hit.X, hit.Z, Pressed) is { } piece)
                return piece;
        }
        return null;

        Vector3 Place(float depth)
        {
            var point = Vector4.Transform(new Vector4((float)at.X * 2 - 1, 1 - (float)at.Y * 2, depth, 1), back);
            return new Vector3(point.X, point.Y, point.Z) / point.W;
        }
    }

    public override void DrawFlat(PitchCanvas canvas) { }

    private void Build()
    {
        stands.GenerateStadium(ground, showCrowd: false);
        if (mown != ground.Mowing)
            (mown, pitch) = (ground.Mowing, [.. Furniture.Create(club, ground.Mowing, out _)]);
        models = [.. town, .. pitch, .. stands.Models];
    }

    private void Look()
    {
        Camera = new(eye.Value, aim.Value, Angle) { Near = 8, Far = 900 };
        stands.ShowFor(Camera.Eye);
    }
}
