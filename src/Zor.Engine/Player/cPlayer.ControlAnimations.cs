namespace ME;

/// <content>How he is seen to bring the ball under control.</content>
public sealed partial class cPlayer
{
    /// <summary>Shows the touch that his plan began with, one state after it.</summary>
    public void CheckAndInsertControlAnim() => throw new NotImplementedException();

    public void HandleControlAnimation(cAction action) => throw new NotImplementedException();

    public PlayerAnimation GetControlAnimation(out bool needsAnimation, float contactTime) => throw new NotImplementedException();

    public void PlayControlAnimation(float contactTime) => throw new NotImplementedException();

    public PlayerAnimation ChooseBetweenHighKickAndChest(float time) => throw new NotImplementedException();
}
