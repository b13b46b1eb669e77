namespace ME;

/// <content>Which way a dribble goes.</content>
public sealed partial class cPlayer
{
    public DribbleDirection FindBestDribble(out float dribbleScore, eDribbleIntent intent, float interval) => throw new NotImplementedException();

    /// <summary>Where a first touch is best played: into the widest gap between opponents.</summary>
    public v3d findBestControl(float interval) => throw new NotImplementedException();
}
