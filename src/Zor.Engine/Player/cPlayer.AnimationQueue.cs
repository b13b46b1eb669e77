namespace ME;

/// <content>Adds animations to the list that the match view plays.</content>
public sealed partial class cPlayer
{
    public void AddPlayerAnimation(cPlayerAnimation animationToAdd) =>
        TryAddPlayerAnimationBlended(animationToAdd, CanAnimationsOverlap(animationToAdd.animationID));

    /// <param name="time">a match time</param>
    public void AddPlayerAnimation(PlayerAnimation anim, float time) => AddPlayerAnimation(CreateAnimation(anim, time));

    /// <summary>Creates an animation of a touch. The time is the moment in which he meets the ball.</summary>
    public cPlayerAnimation CreateAnimation(
        PlayerAnimation anim,
        float time,
        bool mirror = false,
        v3d targetPos = default,
        v3d? contactPos = null
    ) =>
        new(anim, time, soccerEngine.clips.GetClipDataReference(anim))
        {
            mirror = mirror,
            targetPos = targetPos,
            contactPos = contactPos,
        };

    /// <summary>Whether an animation may be laid over one that still runs.</summary>
    public static bool CanAnimationsOverlap(PlayerAnimation animation) =>
        animation
            is PlayerAnimation.TACKLE
                or PlayerAnimation.TACKLE_REACTION
                or PlayerAnimation.FOULED
                or PlayerAnimation.GET_UP
                or PlayerAnimation.GET_UP_INJURED
                or PlayerAnimation.SENT_OFF
                or PlayerAnimation.FALL_OVER
                or PlayerAnimation.GET_UPSET
                or PlayerAnimation.WALL_JUMP
                or PlayerAnimation.STOP_CELEBRATION
                or PlayerAnimation.DRIBBLE_RIGHT
                or PlayerAnimation.DRIBBLE_LEFT
                or PlayerAnimation.FOUL_FALL_ROLL
                or PlayerAnimation.FOUL_FALL_KNEES
                or PlayerAnimation.FOUL_FALL_KNEES_PROTEST
                or PlayerAnimation.TACKLE_BARGE
                or PlayerAnimation.FOUL_DENY_ANGRY
                or PlayerAnimation.FOUL_DENY
                or PlayerAnimation.SHOOT_HEADER;

    /// <summary>Finds the first animation that would still run, and the moment in it from which a new one can take over.</summary>
    public bool GetOverlappingPlayerAnimationTime(PlayerAnimation anim, float time, ref float newTime)
    {
        float end = time + soccerEngine.clips.GetAnimationLength(anim);
        foreach (var queued in animationList)
        {
            if (queued.clipData is not { } clip)
                continue;
            float duration = soccerEngine.clips.GetAnimationLength(queued.animationID) / clip.playBackSpeed;
            if (end <= queued.time || time >= queued.time + duration)
                continue;
            float contact = clip.contactTime;
            if (queued.animationID == PlayerAnimation.FALL_OVER)
                newTime = queued.time;
            else if (queued.animationID == PlayerAnimation.TACKLE_REACTION)
                newTime = queued.time + duration * contact;
            else if (queued.contactPos is not null)
                newTime = queued.time + duration * (contact + (1f - contact) * 0.5f);
            else
                continue;
            return true;
        }
        return false;
    }

    /// <summary>Whether an animation of one of the given kinds would still run, or begin, while a new one plays.</summary>
    public bool WillPlayerAnimationOverlapOthers(PlayerAnimation animation_id, ReadOnlySpan<PlayerAnimation> animation_ids, float time)
    {
        var clips = soccerEngine.clips;
        float end = time + clips.GetAnimationLength(animation_id);
        foreach (var queued in animationList)
        {
            if (
                animation_ids.Contains(queued.animationID)
                && end > queued.time
                && time < queued.time + clips.GetAnimationLength(queued.animationID)
            )
                return true;
        }
        return false;
    }

    /// <summary>
    /// Drops the animations that began before a match time. The list is in the order of its making, so the oldest come first.
    /// </summary>
    public void RemoveOldAnimations(float time)
    {
        int old = 0;
        while (old < animationList.Count && animationList[old].time < time)
            old++;
        animationList.RemoveRange(0, old);
    }

    /// <summary>
    /// The time given is that of the touch, so the animation starts earlier; one that clashes with another waits until that lets it begin.
    /// </summary>
    private void TryAddPlayerAnimationBlended(cPlayerAnimation entry, bool allowOverlap)
    {
        float start = entry.time - MathF.Max(soccerEngine.clips.GetAnimationDelay(entry.animationID), 0f);
        if (allowOverlap)
            GetOverlappingPlayerAnimationTime(entry.animationID, match.time, ref start);
        entry.time = start;
        for (int i = animationList.Count - 1; i >= 0; i--)
        {
            if (animationList[i].animationID == entry.animationID && animationList[i].time == start)
                animationList.RemoveAt(i);
        }
        animationList.Add(entry);
    }
}
