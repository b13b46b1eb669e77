namespace ME;

/// <summary>Gestures on the bench and in the crowd.</summary>
public enum backgroundFlourishTypes
{
    ARMS_UP,
    ARMS_OUT,
    PUMP,
    FIST_PUMP,
    CLAPPING,
    POINT_SKY,
    FINGER_POINT,
}
