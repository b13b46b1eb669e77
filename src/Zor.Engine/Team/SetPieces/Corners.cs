using Zor.Core;

namespace ME;

/// <summary>Corners: who takes them, where everyone waits, and where he goes as the ball comes in.</summary>
public sealed class Corners(cTeam side) : SetPiece(side)
{
    /// <summary>Where everyone goes as the ball is struck; the two layouts before it are for waiting.</summary>
    private const int KickLayout = 2;

    /// <summary>The share of corners that are meant for the far post, and how far beyond the middle of the goal that is.</summary>
    private const float ToFarPost = 0.35f;
    private const float BeyondFarPost = 8f;

    /// <summary>No attacker is sent nearer to the goal line than this.</summary>
    private const float DeepestAttacker = 50.5f;

    public void processCornerKick()
    {
        if (match.teamInPlay != team.homeAway)
            return;
        var info = match.engineStateInfo;
        match.afterGoalmouthDeadball = team.goalDirection;
        v3d spot = info?.kickPos ?? getCornerPos(info?.pPos ?? default);
        int layout = (info?.formationPosFlag ?? 0) ^ 1;
        if (!team.players.TryGetValue(info?.takerNum ?? 0, out var taker))
            taker = team.players[getCornerTaker(spot)];

        var next = new StateInfo { type = "corner", cornerIdx = info?.cornerIdx };
        var step = PrepareKick(taker, spot, info, next);
        cPlayResult result;
        if (step.phase == KickPhase.AtBall)
        {
            result = TakeCorner(taker, spot);
            layout = KickLayout;
        }
        else
        {
            result = NextStep(
                step.phase == KickPhase.RunningUp ? engineStates.CORNER : engineStates.CORNER_PREPARE,
                next,
                step.time,
                step.playerOnBall
            );
        }

        SendToCornerPlaces(taker.playerNum, layout, spot, result.t);
        next.kickPos = spot;
        next.takerNum = taker.playerNum;
        next.formationPosFlag = layout;
        team.setMatchState(result);
    }

    /// <summary>The spot on the side on which the ball went out.</summary>
    public v3d getCornerPos(v3d deadBallSide) => new(51.57f * team.goalDirection, deadBallSide.vy >= 0f ? 38.12f : -38.12f);

    public int getCornerTaker(v3d cornerPos)
    {
        var taker = InstructedTaker(cornerPos.vy * team.goalDirection < 0f ? team.inst.cornertakerleft : team.inst.cornertakerright);
        return (taker ?? BestAt(AttributeType.CORNERS, IsStriker)).playerNum;

        // Strikers do not take corners: they are needed where the ball comes down.
        static bool IsStriker(cPlayer player) => player.CurrentlyIsOneOfTheseTacticalPos(TacticalPosGroup.FC);
    }

    /// <summary>Where everyone but the taker and the goalkeeper goes, by his number.</summary>
    public OrderedDictionary<int, v3d> getCornerPreferredAttackingPositions(
        int takerNum,
        int cornerDetailsType,
        v3d ballPos,
        int goalDirection
    )
    {
        var rand = soccerEngine.rand;
        var routine = match.seSetup.corners[match.engineStateInfo?.cornerIdx ?? 0];
        var positions = new OrderedDictionary<int, v3d>(cTeam.numStarting);
        foreach (var (place, player) in team.teamPos)
        {
            if (place == 1 || player.playerNum == takerNum)
                continue;
            v3d pos = team.getPosFromRel(routine.players[place - 2].pos[cornerDetailsType], ballPos, goalDirection);
            positions.Add(player.playerNum, NotTooDeep(pos + rand.randXY(rand.Float() * 3.5f), goalDirection));
        }
        return positions;
    }

    /// <summary>
    /// Where the defenders of a corner go, by their numbers: the weakest in the air mark the weakest, and those who are left guard zones.
    /// </summary>
    /// <param name="goalDirection">of the side that attacks</param>
    public OrderedDictionary<int, v3d> getCornerPreferredDefendingPositions(
        int cornerDetailsType,
        OrderedDictionary<int, v3d> preferredAttackingPositions,
        v3d ballPos,
        int goalDirection
    )
    {
        var rand = soccerEngine.rand;
        var attackers = otherTeam.getBestAerialPlayers(true);
        var defenders = getBestAerialPlayers(false);
        var positions = new OrderedDictionary<int, v3d>(cTeam.numStarting);
        v3d goalSide = new(team.goalDirection >= 0 ? -2f : 2f, ballPos.vy > 0f ? 0.5f : -0.5f);
        int marking = 0;
        for (int i = 0; i < attackers.Count && i < defenders.Count; i++)
        {
            if (!preferredAttackingPositions.TryGetValue(attackers[i], out v3d attacker))
                continue;
            v3d pos = attacker + goalSide + rand.randXY(rand.Float() * 2.5f);
            positions.Add(defenders[marking++], NotTooDeep(pos, goalDirection));
        }
        var zones = match.seSetup.cornerDefencePos;
        for (int i = marking; i < defenders.Count; i++)
            positions.Add(defenders[i], team.getPosFromRel(zones[i - marking][cornerDetailsType], ballPos, goalDirection));
        if (cornerDetailsType != KickLayout)
            KeepOffCorner(positions, ballPos);
        return positions;
    }

    /// <summary>Numbers from the weakest in the air to the strongest, without those who stay out of it.</summary>
    public List<int> getBestAerialPlayers(bool attacking)
    {
        var ranking = new List<(int number, float rating)>(cTeam.numStarting);
        foreach (var (place, player) in team.teamPos)
        {
            float rating = player.ratePlayerForRole("aerial");
            if (
                attacking
                    ? place == 1 || CornerRoutines.Guards.Contains(place)
                    : place == 1 || player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_FC_FLR)
            )
                continue;
            ranking.Add((player.playerNum, !attacking && player.type == formPlayerTypes.defender ? rating * 1.75f : rating));
        }
        ranking.StableSort(static (a, b) => a.rating.CompareTo(b.rating));
        return ranking.ConvertAll(static entry => entry.number);
    }

    /// <summary>Sends both teams to their places for a corner, except men who have already been sent elsewhere in this state.</summary>
    public void SendToCornerPlaces(int takerNum, int layout, v3d spot, float time)
    {
        var attackers = getCornerPreferredAttackingPositions(takerNum, layout, spot, team.goalDirection);
        var defenders = otherTeam.getCornerPreferredDefendingPositions(layout, attackers, spot, team.goalDirection);
        team.headForMulti(attackers, time, true);
        otherTeam.headForMulti(defenders, time, true);
        if (layout != KickLayout)
            SendKeeperToLine(time);
        team.teamPos[1].standStill(0.1f);
    }

    private cPlayResult TakeCorner(cPlayer taker, v3d spot)
    {
        taker.moveTo(new v3d(spot.vx * 0.85f, spot.vy * 0.7f), 6f);
        taker.newRun.slowToStop(9f, 9f);
        float across = soccerEngine.rand.Float() < ToFarPost ? -MathF.CopySign(BeyondFarPost, spot.vy) : 0f;
        var cross = taker.crossBall(13f, 0f, across)?.findLastActionOfType(cAction.Type.LONG_BALL) as cActionLongball;
        v3d target = cross?.passPos ?? new v3d(42f * team.goalDirection, 0f);
        var result = taker.longKick(
            target,
            cross?.angle ?? 0.5235988f,
            0f,
            TeamID.UNDEFINED,
            [taker],
            taker.getCrossCurl(target, 0f),
            false,
            1000f,
            false
        );
        var keeper = otherTeam.teamPos[1];
        if (!keeper.moved)
            keeper.standStill(0.1f);
        return result;
    }

    private static v3d NotTooDeep(v3d pos, int goalDirection) =>
        pos.vx * goalDirection > DeepestAttacker ? new v3d(DeepestAttacker * goalDirection, pos.vy, pos.vz) : pos;

    /// <summary>Lines up the men who would stand too near the ball round it, from its side towards the goal line's far end.</summary>
    private void KeepOffCorner(OrderedDictionary<int, v3d> positions, v3d ballPos)
    {
        float distance = match.seSetup.dimensions.cornerwall,
            turn = Trig.PI / cTeam.numStarting * 0.5f;
        v3d inwards = new(0f, ballPos.vy > 0f ? -distance : distance);
        if (ballPos.vx * ballPos.vy > 0f)
            turn = -turn;
        int moved = 0;
        for (int i = 0; i < positions.Count; i++)
        {
            v3d pos = positions.GetAt(i).Value;
            if (!cTeam.tooCloseToDeadBall(distance, ballPos, pos))
                continue;
            v3d away = ballPos + v3d.rotateXY(inwards, moved++ * turn);
            positions.SetAt(i, new v3d(away.vx, away.vy, pos.vz));
        }
    }

    /// <summary>The goalkeeper of the side that defends waits half a metre before the middle of his goal.</summary>
    private void SendKeeperToLine(float time)
    {
        var keeper = otherTeam.teamPos[1];
        keeper.syncToState();
        keeper.headFor(new v3d(-51.5f * otherTeam.goalDirection, 0f), time, soccerEngine.rand.minMax(Speeds.jogRange));
        keeper.runFromFormation = true;
    }
}
