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
}
