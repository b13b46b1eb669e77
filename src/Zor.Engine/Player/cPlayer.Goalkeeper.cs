/*
 * Lets the rest of the program ask the player for goalkeeping without knowing who does the work.
 * Choices go to mind.Keeper, handling the ball to hands and diving to dive, with arguments and
 * results passed through unchanged. No state is kept here beyond the two helpers.
 */
namespace ME;

/// <content>Hands what he does in goal on to the classes in the folder Goalkeeper.</content>
public sealed partial class cPlayer
{
    /// <summary>
    /// Set once when the player is constructed, and needed before any call below that goes through
    /// them.
    /// </summary>
    private readonly KeeperHands hands;
    private readonly KeeperDive dive;

    /// <summary>
    /// Returns nothing, so the scores can reach the caller only by way of decisionResult or the
    /// keeper's mind.
    /// </summary>
    public void getKeeperActionScore(cDecisionResult decisionResult, bool preselect, float interval) =>
        mind.Keeper.getKeeperActionScore(decisionResult, preselect, interval);

    public cPlayResult selectKeeperAction() => mind.Keeper.selectKeeperAction();

    public cPlayResult? processKeeperMakingSave(bool shootout = false, int goalDir = 0) => hands.processKeeperMakingSave(shootout, goalDir);

    public cPlayResult keeperCatchBall(int goalDir = 0, bool deflect = false) => hands.keeperCatchBall(goalDir, deflect);

    public cPlayResult keeperDeflectBall(float controlTotal, int goalDir = 0) => hands.keeperDeflectBall(controlTotal, goalDir);

    public cPlayResult keeperPunchBall(cActionPunchBall action) => hands.keeperPunchBall(action);

    public v3d getPunchVelocity() => hands.getPunchVelocity();

    public bool checkDive(
        cPlayer kicker,
        cCollisionInfo collInfo,
        cPlayResult result,
        int goalDirection,
        v3d shotTarget,
        bool penalty,
        bool shotOnTarget
    ) => dive.checkDive(kicker, collInfo, result, goalDirection, shotTarget, penalty, shotOnTarget);

    public float keeperDive(v3d target, float time, v3d diveVector, bool penalty) => dive.keeperDive(target, time, diveVector, penalty);

    /// <summary>
    /// Static, so it uses no player's own dive helper; all it works from is the three positions.
    /// </summary>
    public static v3d CalculateDiveVector(v3d kickerStartPos, v3d keeperStartPos, v3d divePos) =>
        KeeperDive.CalculateDiveVector(kickerStartPos, keeperStartPos, divePos);

    public static void AddKeeperDiveAnimation(cPlayer keeper, v3d diveVector, float interceptTime) =>
        KeeperDive.AddKeeperDiveAnimation(keeper, diveVector, interceptTime);
}
