namespace Zor.Desktop;

/// <summary>What can be moved of a man. Those of his limbs come in pairs, the left one first.</summary>
enum Joint
{
    /// <summary>How far he is off the ground, in metres; all others are angles in degrees.</summary>
    Lift,

    /// <summary>The whole man forwards.</summary>
    Pitch,

    /// <summary>The whole man to his right.</summary>
    Roll,

    /// <summary>The whole man round to his right.</summary>
    Turn,

    /// <summary>The back forwards, to the right and round.</summary>
    Bend,
    Tilt,
    Twist,

    /// <summary>The head down and to the right.</summary>
    Nod,
    Look,

    /// <summary>An arm forwards and up, where 180 points to the sky.</summary>
    ArmL,
    ArmR,

    /// <summary>An arm away from the body.</summary>
    OutL,
    OutR,

    /// <summary>An arm turned about its own length, so that the elbow bends towards the other one.</summary>
    InL,
    InR,
    ElbowL,
    ElbowR,
    ThighL,
    ThighR,

    /// <summary>A leg away from the other.</summary>
    SpreadL,
    SpreadR,
    KneeL,
    KneeR,

    /// <summary>The toes down.</summary>
    FootL,
    FootR,
}
