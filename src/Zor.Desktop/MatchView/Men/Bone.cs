namespace Zor.Desktop;

/// <summary>The parts of a body that move as one. Those of the limbs come in pairs, the left one first.</summary>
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

    /// <summary>From here on the joints between them, which go half the way, so that skin and cloth bend and don't break.</summary>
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
