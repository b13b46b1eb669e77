using Zor.Core;

namespace ME;

/// <summary>Penalties in play, and who is good at them.</summary>
public sealed class Penalties(cTeam side) : SetPiece(side)
{
    private static readonly Foot[] eitherFoot = [Foot.RIGHT, Foot.LEFT];

    public void processPenalty()
    {
        if (match.teamInPlay != team.homeAway)
            return;
        var info = match.engineStateInfo;
        if (!team.players.TryGetValue(info?.takerNum ?? 0, out var taker))
            taker = team.players[getAvailablePenaltyTaker()];
        v3d spot = getPenaltyBallAndKickerPos(taker, 0)[1];

        var next = new StateInfo { type = "pen", doneRunDown = info?.doneRunDown };
        KickStep step;
        if (taker.isIndependent(0f))
        {
            step = new(KickPhase.Waiting, KickPause, match.playerOnBall);
        }
        else
        {
            step = PrepareKick(taker, spot, info, next);
            if (step.phase == KickPhase.AtBall)
            {
                TakePenalty(taker);
                return;
            }
            if (step.phase == KickPhase.RunningUp)
            {
                var keeper = otherTeam.teamPos[1];
                keeper.startVelocity = default;
                keeper.headFor(keeper.startPosition, step.time, soccerEngine.rand.minMax(Speeds.sprintRange));
            }
        }
        formationsToPenalty(taker, step.time);
        next.takerNum = taker.playerNum;
        next.penDirection = team.goalDirection;
        next.kickPos = spot;
        team.setMatchState(NextStep(engineStates.PENALTY_PREPARE, next, step.time, step.playerOnBall));
    }

    public int getAvailablePenaltyTaker() => InstructedTaker(team.inst.penaltytaker)?.playerNum ?? getBestPenaltyTaker(0);

    /// <summary>The number of the man on the pitch who comes at a place of the ranking, 0 being the best.</summary>
    public int getBestPenaltyTaker(int idx)
    {
        var ranking = new List<cPlayer>(team.players.Values);
        ranking.StableSort(static (a, b) => b.attributes.penalties.value.CompareTo(a.attributes.penalties.value));
        return ranking[idx].playerNum;
    }

    /// <summary>Where the taker could run up from, and where the ball lies. A direction of 0 is the team's own.</summary>
    public v3d[] getPenaltyBallAndKickerPos(cPlayer kickTaker, int direction)
    {
        if (direction == 0)
            direction = team.goalDirection;
        var rand = soccerEngine.rand;
        var dimensions = match.seSetup.dimensions;
        v3d spot = soccerEngine.places.penaltySpot[1];
        spot.vx *= direction;
        float furthest = dimensions.penaltyarea.x - dimensions.penaltyspot;
        float length = rand.minMax(furthest / 2f, furthest),
            angle = rand.minMax(0.08726647f, 0.5235988f);
        var foot = kickTaker.preferredFoot == Foot.BOTH ? rand.list(eitherFoot) : kickTaker.preferredFoot;
        v3d offset = v3d.rotateXY(new v3d(length, 0f), foot == Foot.RIGHT ? -angle : angle);
        return [direction < 1 ? spot + offset : new v3d(spot.vx - offset.vx, spot.vy + offset.vy), spot];
    }

    /// <summary>Both teams take their shape outside the penalty area, and the goalkeeper his place on the line.</summary>
    public void formationsToPenalty(cPlayer kickTaker, float timeTaken)
    {
        v3d spot = getPenaltyBallAndKickerPos(kickTaker, 0)[1];
        var options = new cFormationOptions { maxTime = timeTaken };
        float distance = match.seSetup.dimensions.wall;
        team.formationToBallPos(spot, team.homeAway, options);
        team.fixEncroachment(spot, distance, timeTaken, true);
        otherTeam.formationToBallPos(spot, team.homeAway, options);
        otherTeam.fixEncroachment(spot, distance, timeTaken, true);
        var keeper = otherTeam.teamPos[1];
        keeper.syncToState();
        keeper.headFor(soccerEngine.places.goal[1 - team.dirIndex], timeTaken, match.seSetup.movements.jog);
        keeper.standStill(0.1f);
    }

    /// <summary>Whether nobody but the taker and the goalkeeper is in the penalty area, or he has waited long enough.</summary>
    public bool matchReadyForPenalty(cPlayer taker, float waitStart)
    {
        if (match.time - waitStart > LongestWait)
            return true;
        foreach (var player in team.players.Values)
        {
            if (player != taker && soccerEngine.inPenaltyArea(player.getPosition(0f), team.goalDirection))
                return false;
        }
        foreach (var (place, player) in otherTeam.teamPos)
        {
            if (place != 1 && soccerEngine.inPenaltyArea(player.getPosition(0f), team.goalDirection))
                return false;
        }
        return true;
    }

    private void TakePenalty(cPlayer taker)
    {
        var result = taker.shoot(new cActionShoot(null) { specialType = specialShotTypes.PEN, foot = taker.spotKickFoot });
        (result.engineStateInfo ??= new StateInfo()).endDeadballSpeedUp = true;
        team.setMatchState(result);
        v3d ballPos = match.ball.getPosition(result.t);
        var inPlay = match.teams[Math.Max((int)result.teamInPlay, 0)];
        var options = new cFormationOptions();
        if (inPlay.players.TryGetValue(result.playerOnBall, out var onBall))
            options.playersToIgnore = [onBall.teamPos];
        inPlay.formationToBallPos(ballPos, team.homeAway, options);
        inPlay.otherTeam.formationToBallPos(ballPos, team.homeAway);
    }
}
