namespace ME;

/// <content>The goalkeeper's hands.</content>
public sealed partial class cPlayer
{
    /// <summary>Holds a shot that he has got to, or parries it; nothing when the other side has the ball.</summary>
    public cPlayResult? processKeeperMakingSave(bool shootout = false, int goalDir = 0) => throw new NotImplementedException();

    /// <param name="deflect">parries when he would carry the ball out of his area, rather than think again</param>
    public cPlayResult keeperCatchBall(int goalDir, bool deflect) => throw new NotImplementedException();

    public cPlayResult keeperDeflectBall(float controlTotal, int goalDir) => throw new NotImplementedException();

    public cPlayResult keeperPunchBall(cActionPunchBall action) => throw new NotImplementedException();

    public v3d getPunchVelocity() => throw new NotImplementedException();
}
