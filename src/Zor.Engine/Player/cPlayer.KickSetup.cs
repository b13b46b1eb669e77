namespace ME;

/// <content>What comes before a kick: the touch that sets it up, the foot and the turn.</content>
public sealed partial class cPlayer
{
    public float getKickControlTotal(cControlInfo? info, float interval) => throw new NotImplementedException();

    public PlayerAnimation PassDistanceToAnimation(v3d target, float interval) => throw new NotImplementedException();

    public cActionControl handleKickControl(
        cAction.Type kickType, v3d targetPos, cControlInfo? info, float controlTotal, float interval, PlayerAnimation anim, Foot foot, cPlayer? targetPlayer) =>
        throw new NotImplementedException();

    public float getControlInterceptTime(cActionControl actionControl, float timestep, float interval) => throw new NotImplementedException();

    public cFootTurnRes chooseFootAndTurnPass(cAction.Type actionType, v3d startPos, v3d passDest, cArc kickArc, float interval, PlayerAnimation anim) =>
        throw new NotImplementedException();

    public cFootTurnRes chooseFootAndTurn(cAction.Type actionType, v3d startPos, v3d passDest, cArc kickArc, float interval, PlayerAnimation anim) =>
        throw new NotImplementedException();

    public Foot longBallChooseFoot(v3d ballPos, v3d kickTarget, float interval) => throw new NotImplementedException();

    public cActionPositionBall getLongKickOffsetInfo(Foot foot, v3d targetPos, float interval, PlayerAnimation anim, cPlayer? targetPlayer) =>
        throw new NotImplementedException();

    public float checkPositionBallIntercept(cActionPositionBall actionPosition, float timestep, float interval) => throw new NotImplementedException();

    public v3d getBestInterceptPoint(v3d[] ballPoints, int firstIdx, int lastIdx, float timeStep, out float bestTime) => throw new NotImplementedException();

    public cTurnRes turnToFaceTarget(v3d start, v3d end, cArc kickArc, float interval, cFootTurnRes res, PlayerAnimation anim) => throw new NotImplementedException();

    public v3d getOffsetFromBall(float angle, Foot foot, PlayerAnimation anim, float turnTime, bool animate) => throw new NotImplementedException();

    public bool passGoesThroughBox(v3d ourGoal, v3d passStart, v3d passDest) => throw new NotImplementedException();

    public float getOffsideError() => throw new NotImplementedException();

    public v3d getCrossCurl(v3d passPos, float interval) => throw new NotImplementedException();

    public p3d calcKickFromAngle(float angle, v3d start, v3d end, float gravity, v3d curl, float interval) => throw new NotImplementedException();

    public p3d calcFreeBall(v3d velocity, float gravity, v3d curl, float interval, v3d? startPos = null) => throw new NotImplementedException();

    public cActionLongball? controlClearance() => throw new NotImplementedException();
}
