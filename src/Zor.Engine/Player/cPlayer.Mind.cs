namespace ME;

/// <content>Hands his decisions on to the classes in the folder Mind.</content>
public sealed partial class cPlayer
{
    public PlayerMind mind { get; }

    public cPlan selectPlan(specialShotTypes specialShotType, float interval) => mind.Ball.selectPlan(specialShotType, interval);

    public cPlan selectFreekickAction(specialShotTypes specialShotType) => mind.Ball.selectFreekickAction(specialShotType);

    public cPlan? checkTackle(cDecisionResult decisionResult, cFoul foul, float interval) =>
        mind.Touch.checkTackle(decisionResult, foul, interval);

    public cControlInfo? getControlInfo(float interval) => mind.Touch.getControlInfo(interval);

    public cPlan? checkBallControl(cDecisionResult decisionResult, cControlInfo info, float interval) =>
        mind.Touch.checkBallControl(decisionResult, info, interval);

    public cPlan makeControlHeaderPlan(float relSpeed, float interval) => mind.Header.makeControlHeaderPlan(relSpeed, interval);

    public void getShotScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval) =>
        mind.Shot.getShotScore(decisionResult, planData, controlInfo, interval);

    public float CheckShoot(shotTypes shotType, float interval) => mind.Shot.CheckShoot(shotType, interval);

    public bool CanShootFirstTime(float interval) => mind.Shot.CanShootFirstTime(interval);

    public bool inShootingRange(v3d vPos, v3d vGoal) => mind.Shot.inShootingRange(vPos, vGoal);

    public shotTypes selectShotType(float interval) => mind.Aim.selectShotType(interval);

    public cShotAimRes GetShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType, float interval) =>
        mind.Aim.GetShotAim(goalDirection, vToGoal, distToGoal, shotType, interval);

    public cShotAimRes selectShotAim(int goalDirection, v3d vToGoal, float distToGoal, shotTypes shotType, specialShotTypes specialType) =>
        mind.Aim.selectShotAim(goalDirection, vToGoal, distToGoal, shotType, specialType);

    public cShotAimRes selectFreekickAim(int goalDirection) => mind.Aim.selectFreekickAim(goalDirection);

    public static float getShotAngle(float distToGoal, v3d shotVec) => ShotAim.getShotAngle(distToGoal, shotVec);

    public Foot shootChooseFoot(v3d ballPos, v3d kickTarget) => mind.Aim.shootChooseFoot(ballPos, kickTarget);

    public cPlan? getBestPassScore(
        cDecisionResult decisionResult,
        cPlanData planData,
        cControlInfo? controlInfo,
        bool allowTurn,
        specialShotTypes specialType,
        float interceptTime,
        float interval
    ) => mind.Pass.getBestPassScore(decisionResult, planData, controlInfo, allowTurn, specialType, interceptTime, interval);

    public cPlan? getBackPassScore(
        cDecisionResult decisionResult,
        cPlanData planData,
        cControlInfo? controlInfo,
        float interceptTime,
        float interval
    ) => mind.BackPass.getBackPassScore(decisionResult, planData, controlInfo, interceptTime, interval);

    public void getCrossScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval) =>
        mind.Cross.getCrossScore(decisionResult, planData, controlInfo, interval);

    public cPlan? crossBall(float xoffset, float interval, float across = 0f) => mind.Cross.crossBall(xoffset, interval, across);

    public bool getLongBallScore(
        cDecisionResult decisionResult,
        specialShotTypes shotType,
        cPlanData planData,
        cControlInfo? controlInfo,
        float interval
    ) => mind.LongBall.getLongBallScore(decisionResult, shotType, planData, controlInfo, interval);

    public void getSpaceBallScore(
        cDecisionResult decisionResult,
        cPlanData planData,
        cControlInfo? controlInfo,
        DecisionConfig config,
        float interceptTime,
        float interval
    ) => mind.LongBall.getSpaceBallScore(decisionResult, planData, controlInfo, config, interceptTime, interval);

    public void getClearanceScore(
        cDecisionResult decisionResult,
        specialShotTypes shotType,
        cPlanData planData,
        cControlInfo? controlInfo,
        float interceptTime,
        float interval
    ) => mind.Clearance.getClearanceScore(decisionResult, shotType, planData, controlInfo, interceptTime, interval);

    public cActionLongball? controlClearance() => mind.Clearance.controlClearance();

    public void getDribbleScore(cDecisionResult decisionResult, cPlanData planData, cControlInfo? controlInfo, float interval) =>
        mind.Dribble.getDribbleScore(decisionResult, planData, controlInfo, interval);

    public DribbleDirection FindBestDribble(out float dribbleScore, eDribbleIntent intent, float interval) =>
        mind.DribbleSearch.FindBestDribble(out dribbleScore, intent, interval);

    public v3d findBestControl(float interval) => mind.DribbleSearch.findBestControl(interval);

    public v3d findBestDribble(out float dribbleScore, float interval) => mind.PlainDribble.findBestDribble(out dribbleScore, interval);

    public cPlayerPos? getBestThrowScore() => mind.Throw.getBestThrowScore();

    public void SelectOffBallDecision(float interval) => mind.OffBall.SelectOffBallDecision(interval);
}
