namespace Zor.World;

/// <summary>The parts of the user's look that he can change.</summary>
public enum CustomisationType
{
    Skin,
    Hair,
    FacialHair,
    Accessory,
    Torso,
    Legs,
    Shoes,
}
