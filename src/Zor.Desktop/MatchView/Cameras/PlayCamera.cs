using ME;
using static Zor.Desktop.CameraBehaviour;

namespace Zor.Desktop;

/// <summary>A camera for play that the user can choose. To add one, add a row here and the text of its name.</summary>
/// <param name="Type">Only set for cameras that other pictures switch to as well.</param>
readonly record struct PlayCamera(TextKey Name, MatchCamera Place, CameraTypes Type = CameraTypes.CUSTOM_CAM)
{
    /// <summary>In the order of <see cref="CameraMode"/>, whose numbers the settings store, so further rows must come last.</summary>
    public static readonly IReadOnlyList<PlayCamera> All =
    [
        new("camera-tv", new(new(0, 18, -62), new(0, 0, 7), 27, Behaviour: TV), CameraTypes.TV_CAM),
        new("camera-panoramic", new(new(0, 10, -55), new(0, 0, 4), 40, Behaviour: PANORAMIC), CameraTypes.PANORAMIC_CAM),
        new("camera-overview", new(new(0, 44, -74), new(0, 0, -3), 42), CameraTypes.OVERVIEW),
        new("camera-stand", new(new(-24, 12, -60), new(0, 0, 0), 32, Behaviour: REPLAY_FOLLOW_AND_ZOOM), CameraTypes.STAND_CAM),
    ];

    /// <summary>
    /// The place of the user's choice in <see cref="All"/>. The television camera, if the settings come from a version with more cameras.
    /// </summary>
    public static int Chosen => (int)MatchSettings.Camera is var number && number < All.Count ? number : 0;
}
