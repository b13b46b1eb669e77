/*
 * Numbers the celebrations from 0 by their order, so inserting one renumbers those after it.
 */
namespace ME;

/// <summary>How a scorer celebrates.</summary>
public enum celebTypes
{
    KNEE_SLIDE,
    CHEST_SLIDE,
    ARM_UP,
    FIST_BOB,
    HANDS_OUT,
    POINT_TO_SKY,
    CAN_YOU_HEAR_ME,
    AEROPLANE,
    HEART,
    HANDS_BEHIND_HEAD,
    SHUSH,
    TELEPHONE,
    SUCK_THUMB,
}
