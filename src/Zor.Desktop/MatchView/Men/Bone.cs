namespace Zor.Desktop;

/// <summary>The parts of a body that move as one. The limbs come in pairs, the left one first.</summary>
enum Bone
{
    Hips,
    Chest,
    Head,
    ArmLeft,
    ArmRight,
    HandLeft,
    HandRight,
    ThighLeft,
    ThighRight,
    ShinLeft,
    ShinRight,
    FootLeft,
    FootRight,

    /// <summary>
    /// From here on come the joints between the bones. They turn half as far as the bones, so that skin and cloth bend smoothly.
    /// </summary>
    Waist,
    ShoulderLeft,
    ShoulderRight,
    ElbowLeft,
    ElbowRight,
    GroinLeft,
    GroinRight,
    KneeLeft,
    KneeRight,
}
