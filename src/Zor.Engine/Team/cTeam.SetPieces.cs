namespace ME;

/// <content>Hands questions about dead balls on to the classes in the folder SetPieces.</content>
public sealed partial class cTeam
{
    private readonly SetPieces setPieces;

    public int getCornerTaker(v3d cornerPos) => setPieces.Corners.getCornerTaker(cornerPos);

    public OrderedDictionary<int, v3d> getCornerPreferredDefendingPositions(
        int cornerDetailsType,
        OrderedDictionary<int, v3d> preferredAttackingPositions,
        v3d ballPos,
        int goalDirection
    ) => setPieces.Corners.getCornerPreferredDefendingPositions(cornerDetailsType, preferredAttackingPositions, ballPos, goalDirection);

    public List<int> getBestAerialPlayers(bool attacking) => setPieces.Corners.getBestAerialPlayers(attacking);

    public static freeKickTypes getFreeKickType(v3d pos, cPlayer kickTaker, int kickDirection) =>
        FreeKicks.getFreeKickType(pos, kickTaker, kickDirection);

    public int getKickTaker(v3d kickPos, ref freeKickTypes fkType) => setPieces.FreeKicks.getKickTaker(kickPos, ref fkType);

    public bool matchReadyForFreeKick(v3d kickPos, float waitStart) => setPieces.FreeKicks.matchReadyForFreeKick(kickPos, waitStart);

    public float freekickFormations(
        int takerNum,
        freeKickTypes fkType,
        v3d kickPos,
        v3d formationPos,
        float kickerTime,
        int formationPosFlag
    ) => setPieces.FreeKickPlaces.freekickFormations(takerNum, fkType, kickPos, formationPos, kickerTime, formationPosFlag);

    public v3d getFreeKickLineStart(v3d kickPos) => setPieces.FreeKickPlaces.getFreeKickLineStart(kickPos);

    public float wideFreeKickPositioning(int takerNum, v3d crossPos, float kickerTime, int formationPosFlag) =>
        setPieces.FreeKickPlaces.wideFreeKickPositioning(takerNum, crossPos, kickerTime, formationPosFlag);

    public float buildWall(v3d kickPos, ref List<int>? wallPlayers, freeKickTypes fkType) =>
        setPieces.Walls.buildWall(kickPos, ref wallPlayers, fkType);

    public void freezeWall(List<int> wallPlayers, bool jump) => setPieces.Walls.freezeWall(wallPlayers, jump);

    public v3d getWallOffset(v3d vKickPos) => setPieces.Walls.getWallOffset(vKickPos);

    public float fixEncroachment(v3d vBallPos, float minDist, float testTime, bool penalty) =>
        setPieces.Walls.fixEncroachment(vBallPos, minDist, testTime, penalty);

    public void fixDeepDefenders(v3d kickPos, float time) => setPieces.Walls.fixDeepDefenders(kickPos, time);

    public int getAvailablePenaltyTaker() => setPieces.Penalties.getAvailablePenaltyTaker();

    public int getBestPenaltyTaker(int idx) => setPieces.Penalties.getBestPenaltyTaker(idx);

    public v3d[] getPenaltyBallAndKickerPos(cPlayer kickTaker, int direction) =>
        setPieces.Penalties.getPenaltyBallAndKickerPos(kickTaker, direction);

    public bool matchReadyForPenalty(cPlayer taker, float waitStart) => setPieces.Penalties.matchReadyForPenalty(taker, waitStart);

    public void getGoalKickTargetPos(out eSetPieceKickType kickType, out v3d targetPos) =>
        setPieces.GoalKicks.getGoalKickTargetPos(out kickType, out targetPos);

    public cPlayer? getKickoffTaker() => setPieces.KickOffs.getKickoffTaker();

    public (int taker, int receiver, float time) returnPlayersToKickOffPositions(
        int speed,
        TeamID teamInPlay,
        bool notMoved,
        bool faceTheBall,
        bool dontMoveKicker
    ) => setPieces.KickOffs.returnPlayersToKickOffPositions(speed, teamInPlay, notMoved, faceTheBall, dontMoveKicker);
}
