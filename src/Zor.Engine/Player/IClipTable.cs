namespace ME;

/// <summary>What the engine must know of the players' animations before anyone sees them. Times are in seconds.</summary>
public interface IClipTable
{
    ClipData? GetClipDataReference(PlayerAnimation animationID);

    float GetAnimationLength(PlayerAnimation animationID);

    /// <summary>From the start of an animation to the touch of the ball; 0 if it does not touch the ball.</summary>
    float GetAnimationDelay(PlayerAnimation animationID);

    /// <summary>From the start to the clip's moment of contact, whether or not the ball is there.</summary>
    float GetClipContactPointTime(PlayerAnimation animationID);

    /// <param name="x">how far to the side the keeper reaches</param>
    /// <param name="y">how high the ball is</param>
    float GetDiveTime(float x, float y);

    /// <summary>How long it takes to get up after such a dive.</summary>
    float GetGetUpTime(float x, float y);
}
