namespace ME;

/// <content>Passes and long balls, and the choice of a free kick's taker.</content>
public sealed partial class cPlayer
{
    /// <summary>Takes a free kick; nothing when the type leaves him no kick here.</summary>
    public cPlayResult? freeKick(freeKickTypes type, List<int>? ignorePlayers) => throw new NotImplementedException();

    public cPlan selectFreekickAction(specialShotTypes specialShotType, List<int>? ignore) => throw new NotImplementedException();

    public cPlayResult longBall(cActionLongball action) => throw new NotImplementedException();

    /// <summary>The foot that the target lies on the side of.</summary>
    public Foot chooseFoot(cAction.Type actionType, v3d ballPos, v3d kickTarget, float interval) => throw new NotImplementedException();

    public v3d getVecToGoal(float interval) => throw new NotImplementedException();
}
