namespace ME;

/// <content>The one way in which every lofted ball is struck, and balls into space.</content>
public sealed partial class cPlayer
{
    public cPlayResult longKick(LongKickConfig config) => throw new NotImplementedException();

    public cPlayResult longKick(
        v3d vTarget, float angle, float radius, TeamID pruneUp, List<cPlayer>? ignorePlayers, v3d curl, bool clampWidth, float distLimit, bool throwin) =>
        throw new NotImplementedException();

    public cPlayResult longBallAftermath(cPlayResult result, v3d passPos) => throw new NotImplementedException();

    public cPlayResult spaceBall(cActionSpaceball action) => throw new NotImplementedException();
}
