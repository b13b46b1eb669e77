namespace Zor.Desktop;

/// <summary>The part of the body that the camera shows while the user dresses his manager.</summary>
public enum CreationCameraType
{
    Default,
    Head,
    Torso,
    Legs,
    Shoes,
}
