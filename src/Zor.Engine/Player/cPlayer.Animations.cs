namespace ME;

/// <content>What the match view shows him doing.</content>
public sealed partial class cPlayer
{
    public List<cPlayerAnimation> animationList { get; } = [];

    /// <summary>Whether an animation shows something that he does, rather than something that happens to him.</summary>
    public static bool IsNonStateAnimation(PlayerAnimation animation) =>
        (int)animation is >= 0 and <= 7 or >= 9 and <= 15 or >= 18 and <= 23 or >= 39 and <= 101;

    /// <summary>The first action that he is in the middle of at a time from now.</summary>
    public cPlayerAnimation? GetAnimationAtTime(float interval)
    {
        foreach (var animation in animationList)
        {
            float since = match.time + interval - animation.time;
            if (
                since > 0f
                && since < soccerEngine.clips.GetAnimationLength(animation.animationID)
                && IsNonStateAnimation(animation.animationID)
            )
                return animation;
        }
        return null;
    }
}
