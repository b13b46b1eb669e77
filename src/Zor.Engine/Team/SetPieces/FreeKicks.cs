namespace ME;

/// <summary>Free kicks from the whistle to the kick.</summary>
public sealed class FreeKicks(cTeam side) : SetPiece(side)
{
    /// <summary>Behind this line, in the attacking frame, free kicks are the goalkeeper's; he doesn't walk up to the halfway line.</summary>
    private const float KeepersFreeKick = -30f;

    public void processFreeKick()
    {
        if (match.teamInPlay != team.homeAway)
            return;
        var info = match.engineStateInfo;
        match.currentSetPiece = eFormationSetPiece.FREE_KICK;
        match.afterGoalmouthDeadball = team.goalDirection;
        v3d spot = v3d.flattenZ(info?.foulPos ?? team.players[match.playerOnBall].getPosition(0f));
        var type = info?.fkType ?? freeKickTypes.INDIRECT;
        int layout = (info?.formationPosFlag ?? 0) ^ 1;
        var wall = info?.wallPlayers;
        if (!team.players.TryGetValue(info?.takerNum ?? 0, out var taker))
        {
            taker = team.players[getKickTaker(spot, ref type)];
            // If a change has come between, the ball already lies ready for him.
            if (info?.type == "freeKick")
                match.playerOnBall = taker.playerNum;
        }

        var next = new StateInfo
        {
            type = "freeKick",
            foulPos = spot,
            freeKickIntent = info?.freeKickIntent ?? eFreeKickType.OFFENSIVE,
        };
        KickStep step;
        if (taker.isIndependent(0f))
        {
            next.doneRunDown = info?.doneRunDown;
            next.waitStart = info?.waitStart;
            step = new(KickPhase.Waiting, KickPause, match.playerOnBall);
        }
        else
        {
            step = PrepareKick(taker, spot, info, next);
            if (step.phase == KickPhase.AtBall)
            {
                TakeFreeKick(taker, spot, layout, wall);
                return;
            }
        }
        v3d shape = v3d.pitchPos(team.goalDirection, spot);
        shape = v3d.pitchPos(team.goalDirection, new v3d((shape.vx + cSoccerEngine.pitchHalfLength) / 2f, shape.vy));
        if (type == freeKickTypes.DIRECT)
        {
            shape = new v3d(45f * team.goalDirection, 0f);
            otherTeam.buildWall(spot, ref wall, type);
        }
        team.freekickFormations(taker.playerNum, type, spot, shape, step.time, layout);
        next.fkType = type;
        next.takerNum = taker.playerNum;
        next.wallPlayers = wall;
        next.formationPosFlag = layout;
        team.setMatchState(NextStep(engineStates.FREE_KICK_PREPARE, next, step.time, step.playerOnBall));
    }

    /// <summary>What a taker can make of a free kick. Good ones shoot from further out.</summary>
    public static freeKickTypes getFreeKickType(v3d pos, cPlayer kickTaker, int kickDirection)
    {
        v3d attacked = v3d.pitchPos(kickDirection, pos);
        if (attacked.vx > 60f)
            return freeKickTypes.LONG;
        if (attacked.vx < 44f && MathF.Abs(attacked.vy) < 25f)
        {
            float range = 25f + 5f * (kickTaker.attributes.longshots.value + kickTaker.attributes.freekicks.value) / 2f;
            return attacked.vx > cSoccerEngine.pitchHalfLength - range ? freeKickTypes.DIRECT : freeKickTypes.INDIRECT;
        }
        return attacked.vx > 32f ? freeKickTypes.WIDE : freeKickTypes.INDIRECT;
    }

    /// <summary>
    /// Who takes a free kick: the goalkeeper deep in his own half, the nearest man up to the halfway line, then a man who is good at it.
    /// </summary>
    public int getKickTaker(v3d kickPos, ref freeKickTypes fkType)
    {
        float ahead = kickPos.vx * team.goalDirection;
        cPlayer taker;
        if (ahead < KeepersFreeKick)
            taker = team.teamPos[1];
        else if (ahead < 0f)
            taker = NearestOutfielder(kickPos);
        else if (!team.squad.isAI)
            taker =
                InstructedTaker(kickPos.vy * team.goalDirection < 0f ? team.inst.deadballtakerleft : team.inst.deadballtakerright)
                ?? NearestOutfielder(kickPos);
        else
            taker = BestAt(AttributeType.FREE_KICKS);
        fkType = getFreeKickType(kickPos, taker, team.goalDirection);
        return fkType == freeKickTypes.WIDE ? team.getCornerTaker(kickPos) : taker.playerNum;
    }

    /// <summary>Whether the opponents keep their distance and their wall stands, or have been waited for long enough.</summary>
    public bool matchReadyForFreeKick(v3d kickPos, float waitStart)
    {
        if (match.time - waitStart > LongestWait)
            return true;
        float distance = match.seSetup.dimensions.wall - 0.7f;
        foreach (var player in otherTeam.players.Values)
        {
            if (v3d.distSquared(player.getPosition(0f), kickPos) < distance * distance)
                return false;
        }
        const float coming = 1f;
        return match.engineStateInfo?.wallPlayers is not { } wall
            || wall.TrueForAll(number => !otherTeam.players.TryGetValue(number, out var man) || v3d.length(man.getVelocity(0f)) < coming);
    }

    private void TakeFreeKick(cPlayer taker, v3d spot, int layout, List<int>? wall)
    {
        match.currentSetPiece = eFormationSetPiece.NONE;
        var type = getFreeKickType(spot, taker, team.goalDirection);
        match.afterDirectFreekick = type == freeKickTypes.DIRECT;
        if (wall is not null)
            otherTeam.freezeWall(wall, true);
        // The result is only missing for a kick from beyond the goal line, which does not happen.
        var result = taker.freeKick(type, wall)!;
        (result.engineStateInfo ??= new StateInfo()).endDeadballSpeedUp = true;
        if (type == freeKickTypes.WIDE)
            team.wideFreeKickPositioning(taker.playerNum, spot, result.t, layout);
        else
            match.formationParams.Set(team, result.t, match.ball.getPosition(result.t), match.teamInPlay, 0f, 0f);
        team.setMatchState(result);
    }
}
