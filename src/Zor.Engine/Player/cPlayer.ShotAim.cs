namespace ME;

/// <content>Where a shot goes, and how good the chance is.</content>
public sealed partial class cPlayer
{
    public float CheckShoot(specialShotTypes specialType, cShootDecisionData? decisionData, shotTypes shotType, float interval) => throw new NotImplementedException();

    public shotTypes selectShotType(float interval) => throw new NotImplementedException();

    public cShotAimRes GetShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType, float interval) => throw new NotImplementedException();

    public cShotAimRes selectShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType, specialShotTypes specialType, bool shootout) =>
        throw new NotImplementedException();

    public cShotAimRes selectFreekickAim(v3d ballPos, int goalDirection) => throw new NotImplementedException();

    public float getShotAngle(float distToGoal, v3d shotVec) => throw new NotImplementedException();

    public Foot shootChooseFoot(v3d ballPos, v3d kickTarget, float interval) => throw new NotImplementedException();

    public bool CanShootFirstTime(float interval) => throw new NotImplementedException();

    public bool inShootingRange(v3d vPos, v3d vGoal) => throw new NotImplementedException();
}
