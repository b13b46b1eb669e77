namespace Zor.Desktop;

/// <summary>What the eye is on while a man is dressed.</summary>
public enum CreationCameraType
{
    Default,
    Head,
    Torso,
    Legs,
    Shoes,
}
