using System.Numerics;

namespace Zor.Desktop;

/// <summary>Moves the camera that is on, in the way that its behaviour asks for.</summary>
sealed class MatchCameraController
{
    private const float Deg = 180 / MathF.PI,
        Rail = 34,
        GoalLine = 52,
        Touchline = 39;

    /// <summary>
    /// The television camera's tilt and zoom. It keeps people in the upper part of its picture, and the ball well inside.
    /// </summary>
    private const float TvTilt = 14.3f,
        LowestBall = .56f,
        WidestBall = .5f,
        CloseUp = .5f,
        Wide = 1.5f,
        CornerRail = 46;

    private MatchCamera place = MatchCamera.Of(CameraTypes.TV_CAM);
    private Damped eye,
        aim;
    private Vector3 zoom;
    private bool isNew = true;

    public CameraTypes currentCamType { get; private set; } = CameraTypes.TV_CAM;

    public CameraBehaviour Behaviour => place.Behaviour;

    /// <summary>Switches to a camera. If it is on already, it goes on as it is, unless it is to stand elsewhere.</summary>
    /// <param name="mirrored">Whether it is needed at the left goal.</param>
    /// <param name="at">Where the camera stands, if not at its usual place.</param>
    public void SetCameraBehaviour(CameraTypes camView, bool mirrored = false, Vector3? at = null)
    {
        var wanted = MatchCamera.Of(camView);
        if (mirrored)
            wanted = wanted.Mirrored;
        if (at is { } own)
            wanted = wanted with { Eye = own };
        Switch(camView, wanted);
    }

    public void Switch(PlayCamera camera) => Switch(camera.Type, camera.Place);

    private void Switch(CameraTypes camView, MatchCamera wanted)
    {
        if (camView == currentCamType && wanted == place)
            return;
        (currentCamType, place, isNew) = (camView, wanted, true);
    }

    /// <param name="target">What the camera looks at: a place on the ground, or the ball at its height.</param>
    /// <param name="isClose">Whether a few players fill the whole picture.</param>
    /// <param name="ball">Where the ball is, if it must stay in the picture whatever else is shown; otherwise null.</param>
    /// <param name="isNearCorner">
    /// Whether somebody takes a corner right below the television camera. The picture then shows him together with the players in front of
    /// the goal.
    /// </param>
    public Camera Advance(Vector3 target, float seconds, bool isClose = false, Vector3? ball = null, bool isNearCorner = false)
    {
        var (wantedEye, wantedAim, angle, time) = Behaviour switch
        {
            CameraBehaviour.TV => OnRail(
                target,
                ball ?? target,
                isClose ? CloseUp
                    : isNearCorner ? Wide
                    : 1,
                isNearCorner ? CornerRail : Rail
            ),
            CameraBehaviour.PANORAMIC => AlongTouchline(target),
            CameraBehaviour.GOAL_CUTSCENE => (
                place.Eye,
                target with
                {
                    Y = target.Y + 1.1f,
                },
                Math.Clamp(5.4f / MathF.Max(Vector3.Distance(place.Eye, target), 1) * Deg, 9, 44),
                .18f
            ),
            CameraBehaviour.REPLAY_FOLLOW_BALL => BehindBall(target),
            CameraBehaviour.REPLAY_FOLLOW_AND_ZOOM => (place.Eye, Followed(target), Zoomed(target), .3f),
            _ => (place.Eye, place.Aim, place.Angle, .01f),
        };
        if (isNew)
        {
            eye.Jump(wantedEye);
            aim.Jump(wantedAim);
            zoom = new(angle);
            isNew = false;
        }
        eye.Ease(wantedEye, time * 1.3f, seconds);
        aim.Ease(wantedAim, time, seconds);
        zoom += (new Vector3(angle) - zoom) * (1 - MathF.Exp(-seconds * 2));
        var camera = new Camera(eye.Value, aim.Value, zoom.X);
        return ball is { } kept ? Keep(camera, kept) : camera;
    }

    /// <summary>The part of the picture in which the ball stays. The score lies above it and the commentary below.</summary>
    internal const float KeptWide = .9f,
        KeptHigh = .7f;

    /// <summary>Turns the camera if a place is about to leave the picture.</summary>
    internal static Camera Keep(in Camera camera, Vector3 kept)
    {
        var ahead = Vector3.Normalize(camera.Target - camera.Eye);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var up = Vector3.Cross(ahead, right);
        var way = kept - camera.Eye;
        float deep = Vector3.Dot(way, ahead);
        if (deep <= 1)
            return camera;
        float half = MathF.Tan(camera.Angle / 2 / Deg),
            high = half * KeptHigh,
            wide = half * KeptWide * Camera.UsualAspect,
            x = Vector3.Dot(way, right) / deep,
            y = Vector3.Dot(way, up) / deep;
        float overX = x - Math.Clamp(x, -wide, wide),
            overY = y - Math.Clamp(y, -high, high);
        if (overX == 0 && overY == 0)
            return camera;
        return camera with { Target = camera.Eye + (ahead + right * overX + up * overY) * Vector3.Distance(camera.Eye, camera.Target) };
    }

    // The television camera on the balcony of the main stand. It looks straight across the pitch, so that the lines stay where viewers
    // expect them.
    private (Vector3, Vector3, float, float) OnRail(Vector3 target, Vector3 kept, float zoomedTo, float furthest)
    {
        float x = Math.Clamp(target.X, -GoalLine, GoalLine),
            z = Math.Clamp(target.Z, -Touchline, Touchline);
        float rail = furthest * MathF.Tanh(x / Rail * 1.15f),
            angle = (25.2f - 2.5f * Math.Clamp(z / Touchline, -1, 1) - 1.5f * Math.Clamp((MathF.Abs(x) - 24) / 20, 0, 1)) * zoomedTo;
        var from = place.Eye with { X = rail };
        float nearest = MathF.Min(z, kept.Z),
            ball = MathF.Atan2(from.Y, nearest - from.Z) * Deg,
            tilt = MathF.Max(zoomedTo < 1 ? 0 : TvTilt, ball - LowestBall * MathF.Min(zoomedTo, 1) * angle / 2);
        // The camera looks straight across as long as the ball is well inside the picture.
        const float reach = 60,
            wide = 16 / 9f;
        float aside = (x - rail) / (z - from.Z),
            keptAside = (kept.X - rail) / (kept.Z - from.Z),
            inside = WidestBall * wide * MathF.Tan(angle / 2 / Deg);
        float turn = zoomedTo < 1 ? aside : Math.Clamp(aside * .4f, keptAside - inside, keptAside + inside);
        return (from, from + new Vector3(turn, -MathF.Tan(tilt / Deg), 1) * reach, angle, .55f);
    }

    private (Vector3, Vector3, float, float) AlongTouchline(Vector3 target)
    {
        float x = MathF.Sign(target.X) * MathF.Pow(MathF.Min(MathF.Abs(target.X) / 47, 1), 1.2f) * 32;
        return (place.Eye with { X = x }, place.Aim with { X = x, Z = target.Z * .4f }, place.Angle, 1.3f);
    }

    private (Vector3, Vector3, float, float) BehindBall(Vector3 target)
    {
        const float behind = 9.5f;
        var goal = new Vector3(MathF.CopySign(GoalLine, place.Aim.X), 0, 0);
        var way = goal - target with { Y = 0 };
        // Near the goal line and beyond it, the direction to the goal would turn the camera round.
        way = MathF.Abs(target.X) < GoalLine - 3 ? Vector3.Normalize(way) : new(MathF.Sign(goal.X), 0, 0);
        var from = target with { Y = 0 } - way * behind;
        return (
            new(Math.Clamp(from.X, -GoalLine + 2, GoalLine - 2), place.Eye.Y, from.Z),
            target + way * 6 + new Vector3(0, .6f, 0),
            place.Angle,
            .45f
        );
    }

    // The place that the camera follows. When the ball is in the net, the camera stays where it was aimed.
    private Vector3 Followed(Vector3 target) =>
        MathF.Abs(target.X) >= GoalLine && MathF.Abs(aim.Value.X) > 40 ? aim.Value : target with { Y = target.Y * .5f + .8f };

    private float Zoomed(Vector3 target)
    {
        const float close = 14,
            far = 70;
        float distance = Math.Clamp((Vector3.Distance(place.Eye, target) - close) / (far - close), 0, 1);
        return place.Near == 0 ? place.Angle : place.Near + (place.Angle - place.Near) * distance;
    }
}
