namespace ME;

/// <content>Standing still and going to ground.</content>
public sealed partial class cPlayer
{
    /// <summary>Brakes and stays where he comes to rest for a while, whatever his team does.</summary>
    public void pause(float time, indyTypes type)
    {
        var next = SpareRun();
        next.runToStop(getPosition(0f), getVelocity(0f), KickBrake);
        next.addSection(next.stop, next.position(next.stop), default);
        next.stop += time;
        playerMoved(false, false);
        setRun(next);
        setIndependent(type, 0f, 0f);
    }

    public void fallOver()
    {
        var fall = GetFoulAnim();
        StayDown(soccerEngine.clips.GetAnimationLength(fall), indyTypes.FALLING);
        HandleFoulAnim(this, fall);
    }

    /// <summary>One of the four ways to go down.</summary>
    public PlayerAnimation GetFoulAnim() =>
        rand.Float() switch
        {
            < 0.25f => PlayerAnimation.FOUL_FALL_ROLL,
            < 0.5f => PlayerAnimation.FOUL_FALL_KNEES,
            < 0.75f => PlayerAnimation.FOUL_FALL_KNEES_PROTEST,
            _ => PlayerAnimation.FALL_OVER,
        };

    /// <summary>Shows a fall as soon as the animation that he is in lets it begin.</summary>
    public void HandleFoulAnim(cPlayer tackled, PlayerAnimation foul_anim)
    {
        float time = match.time;
        GetOverlappingPlayerAnimationTime(foul_anim, match.time, ref time);
        tackled.AddPlayerAnimation(foul_anim, time);
    }

    /// <summary>Stops where he is for a while and turns no further.</summary>
    private void StayDown(float time, indyTypes type)
    {
        pause(time, type);
        rot.slowToStop(rot.angle(0f), rot.angvel(0f), TurnBrake);
        rot.addSection(rot.angle(rot.stop), 0f, 0f, time, 0f);
    }
}
