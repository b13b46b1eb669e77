using System.Numerics;
using static Zor.Desktop.CameraBehaviour;

namespace Zor.Desktop;

/// <summary>
/// Where a camera stands and how it looks when it is switched on. Cameras that show a goal are described for the right one.
/// </summary>
/// <param name="Angle">How much the camera sees from top to bottom, in degrees, when it is zoomed out.</param>
/// <param name="Near">The same angle while the ball is close to the camera.</param>
/// <param name="Behaviour">How the camera moves while it is on.</param>
readonly record struct MatchCamera(
    Vector3 Eye,
    Vector3 Aim,
    float Angle,
    float Near = 0,
    CameraBehaviour Behaviour = CameraBehaviour.STATIC
)
{
    public static MatchCamera Of(CameraTypes type) =>
        type switch
        {
            CameraTypes.MODE_2D => new(new(0, 112, -7), new(0, 0, -2.2f), 44),
            CameraTypes.PENALTY_LEFT or CameraTypes.PENALTY_RIGHT => new(new(30, 3.4f, 0), new(52, 1, 0), 34),
            CameraTypes.GOAL_CUTSCENE => new(new(50, 2.2f, -45), new(45, 1, -34), 30, Behaviour: GOAL_CUTSCENE),
            CameraTypes.REPLAY_FOLLOW_BALL => new(new(30, 3.6f, 0), new(52, 1, 0), 46, Behaviour: REPLAY_FOLLOW_BALL),
            CameraTypes.REPLAY_CROWD => new(new(38, 8.5f, 57), new(46, 0, 0), 26, 46, Behaviour: REPLAY_FOLLOW_AND_ZOOM),
            CameraTypes.REPLAY_CROWD_BEHIND => new(new(71, 10.9f, -7), new(44, 0, 0), 24, 44, Behaviour: REPLAY_FOLLOW_AND_ZOOM),
            CameraTypes.REPLAY_BEHIND_GOAL => new(new(58.5f, 3.4f, 4.6f), new(44, .5f, 0), 36, 60, Behaviour: REPLAY_FOLLOW_AND_ZOOM),
            CameraTypes.REPLAY_OPPOSITE_END => new(new(-72, 17, 6), new(44, 0, 0), 11, 30, Behaviour: REPLAY_FOLLOW_AND_ZOOM),
            CameraTypes.REPLAY_GOAL_LINE => new(new(53.4f, 4.2f, -44), new(49.5f, 1, 0), 17),
            CameraTypes.REPLAY_ABOVE_GOAL => new(new(61, 17, 0), new(44.5f, 0, 0), 52),
            CameraTypes.REPLAY_FAR_WIDE => new(new(-20, 19, -64), new(40, 0, 0), 17, 30, Behaviour: REPLAY_FOLLOW_AND_ZOOM),
            CameraTypes.REPLAY_PENALTY_FAR_CENTER => new(new(-14, 5.4f, 1.4f), new(52, 1, 0), 13),
            CameraTypes.REPLAY_CORNER_CLOSE => new(new(27, 10.4f, -56), new(46, 1, 0), 20, 40, Behaviour: REPLAY_FOLLOW_AND_ZOOM),
            CameraTypes.REPLAY_CORNER_FAR => new(new(27, 9.4f, 58), new(46, 1, 0), 20, 40, Behaviour: REPLAY_FOLLOW_AND_ZOOM),
            CameraTypes.QUICK_MATCH => new(new(0, 33, -76), new(0, 0, -2), 44),
            CameraTypes.FAST_FORWARD_CLOSE_TO_GOAL => new(new(73, 21, -9), new(12, 0, 1), 42),
            CameraTypes.FAST_FORWARD_NEAR_CORNER_FLAG => new(new(50, 21, -60), new(0, -3, 4), 45),
            // On the same side of the pitch as all other cameras, so that the teams don't seem to change ends.
            CameraTypes.FAST_FORWARD_NEAR_CORNER_FLAG_OPPOSITE => new(new(-50, 21, -60), new(0, -3, 4), 45),
            CameraTypes.FAST_FORWARD_DUGOUT => new(new(-12, 15, -60), new(2, 0, 2), 52),
            _ => PlayCamera.All.FirstOrDefault(camera => camera.Type == type, PlayCamera.All[0]).Place,
        };

    /// <summary>Whether the camera belongs to a goal, and has a twin at the other one.</summary>
    public static bool ShowsGoal(CameraTypes type) =>
        type is >= CameraTypes.PENALTY_LEFT and <= CameraTypes.REPLAY_FAR_WIDE or >= CameraTypes.REPLAY_PENALTY_FAR_CENTER;

    /// <summary>Whether something at a place could block the view of a camera.</summary>
    public static bool IsPositionNearCamera(Vector3 place, float minDist)
    {
        foreach (var camera in PlayCamera.All)
            if (Vector3.Distance(camera.Place.Eye, place) < minDist)
                return true;
        foreach (var type in Enum.GetValues<CameraTypes>())
            if (
                Vector3.Distance(Of(type).Eye, place) < minDist
                || ShowsGoal(type) && Vector3.Distance(Of(type).Mirrored.Eye, place) < minDist
            )
                return true;
        return false;
    }

    /// <summary>The same camera at the other goal.</summary>
    public MatchCamera Mirrored => this with { Eye = Eye with { X = -Eye.X }, Aim = Aim with { X = -Aim.X } };
}
