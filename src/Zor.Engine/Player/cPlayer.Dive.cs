namespace ME;

/// <content>The goalkeeper's dive.</content>
public sealed partial class cPlayer
{
    /// <summary>Dives at a shot that is being struck. A save fills the result.</summary>
    /// <param name="collInfo">where and when the shot crosses the goal line</param>
    public bool checkDive(cPlayer kicker, cCollisionInfo collInfo, cPlayResult result, int goalDirection, v3d shotTarget, bool penalty, bool shotOnTarget) =>
        throw new NotImplementedException();

    /// <summary>Plans the dive as a run; returns when he leaves the ground.</summary>
    public float keeperDive(v3d target, float time, v3d diveVector, bool penalty) => throw new NotImplementedException();

    /// <summary>The side of a dive in x, and from where he stands how far across and how high it goes.</summary>
    public static v3d CalculateDiveVector(v3d kickerStartPos, v3d keeperStartPos, v3d divePos) => throw new NotImplementedException();

    public static void AddKeeperDiveAnimation(cPlayer keeper, ref v3d diveVector, float interceptTime) => throw new NotImplementedException();
}
