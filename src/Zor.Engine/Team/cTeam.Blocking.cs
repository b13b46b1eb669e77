namespace ME;

/// <content>Getting in the way: a blocker before an attacker, the goalkeeper before one who is through.</content>
public sealed partial class cTeam
{
    /// <summary>Sends a man into an attacker's way, if the team presses that far up; null otherwise.</summary>
    /// <param name="time">when he is to be there; 0 when it does not matter</param>
    public cPlayer? block(cPlayer attacker, float time)
    {
        const float lookAhead = 1.7f;
        float advanced = attacker.getPosition(0f).vx * attacker.team.goalDirection;
        bool letsCome = Inst.pressingid.value switch
        {
            PressingOwnArea => advanced < 0f,
            PressingOwnHalf => advanced < -10f,
            _ => false,
        };
        if (letsCome)
            return null;
        v3d point = attacker.getPosition(time == 0f ? lookAhead : time);
        if (firstToPoint(point, [getKeeperNum()], 0f).player is not { } blocker)
            return null;
        float taken = blocker.move(point, 1, blocker.maxSpeed(true), 0f, 0f, 1f);
        if (taken > 0f && taken < time && blocker.run.stop > 0.0001f)
            blocker.run.scale(time / blocker.run.stop);
        attacker.blockerNum = blocker.playerNum;
        return blocker;
    }

    /// <summary>Sends the goalkeeper at an attacker who is through, or who is all but in the goal.</summary>
    private void KeeperCharge(v3d ballPos)
    {
        if (!match.currentlyPlayerWithBall || match.playerWithBall is not { } carrier || carrier.team == this)
            return;
        v3d toGoal = soccerEngine.places.goal[dirIndex] - match.ball.getPosition(0f);
        float distance = v3d.length(toGoal);
        bool atGoal = distance < 5f && match.engineState != engineStates.OUT_OF_PLAY && match.nextEngineState != engineStates.OUT_OF_PLAY;
        if (
            !atGoal
            && !(distance < 20f && match.action == actions.DRIBBLE && IsThrough(carrier) && carrier.inShootingRange(ballPos, toGoal))
        )
            return;
        v3d meeting = v3d.distanceFrom(carrier.stateEndPosition, 1f, soccerEngine.places.goal[dirIndex]);
        teamPos[1].currentFormationData.formationAction = formationActions.KEEPER_CHARGE;
        formationReport.formationPositions[0] = new v2d(meeting.vx * goalDirection, meeting.vy * goalDirection);
        keeperCharging = 4;
    }

    /// <summary>Whether an attacker is through: in the last quarter, with no central or full back between him and the goal.</summary>
    private bool IsThrough(cPlayer carrier)
    {
        float deepest = 0f;
        foreach (var player in teamPos.Values)
        {
            if (player.teamPos >= 2 && player.CurrentlyIsOneOfTheseTacticalPos(cFormationConstants.POS_DC_DLR))
                deepest = MathF.Min(deepest, player.startPosition.vx * goalDirection);
        }
        float x = carrier.startPosition.vx * goalDirection;
        return x < -cSoccerEngine.pitchQuarterLength && x < deepest;
    }
}
