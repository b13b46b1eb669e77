namespace ME;

/// <summary>The camera that the user prefers for play.</summary>
public enum CameraMode
{
    TV = 0,
    Panoramic = 1,
    Overview = 2,
    Stand = 3,
}
