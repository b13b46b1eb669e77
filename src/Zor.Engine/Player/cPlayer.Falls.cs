namespace ME;

/// <content>Standing still and going to ground.</content>
public sealed partial class cPlayer
{
    /// <summary>Brakes and stays where he comes to rest for a while, on his own account.</summary>
    public void pause(float time, indyTypes type) => throw new NotImplementedException();

    public void fallOver() => throw new NotImplementedException();

    public PlayerAnimation GetFoulAnim() => throw new NotImplementedException();

    public bool HandleFoulAnim(cPlayer tackled, PlayerAnimation foul_anim) => throw new NotImplementedException();
}
