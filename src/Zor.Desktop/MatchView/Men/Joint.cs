namespace Zor.Desktop;

/// <summary>The movements of a body that make up a posture. The limbs come in pairs, the left one first.</summary>
enum Joint
{
    /// <summary>How high the person is above the ground, in metres. All other values are angles in degrees.</summary>
    Lift,

    /// <summary>The whole body forwards.</summary>
    Pitch,

    /// <summary>The whole body to its right.</summary>
    Roll,

    /// <summary>The whole body, turned to its right.</summary>
    Turn,

    /// <summary>The back forwards, to the right, and turned.</summary>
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

    /// <summary>A leg away from the other one.</summary>
    SpreadL,
    SpreadR,
    KneeL,
    KneeR,

    /// <summary>The toes down.</summary>
    FootL,
    FootR,
}
