namespace Zor.World;

/// <summary>What can be changed of the user's look.</summary>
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
