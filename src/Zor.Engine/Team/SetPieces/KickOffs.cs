namespace ME;

/// <summary>Kick-offs: both teams go to their places, the taker steps up, and he plays the ball to a team-mate.</summary>
public sealed class KickOffs(cTeam side) : SetPiece(side)
{
    /// <summary>An opponent this near to the way of a pass stops it, in metres.</summary>
    private const float InTheWay = 3f;

    private static readonly string[] paces = ["", "walk", "jog", "sprint"];

    /// <summary>The man whose place is nearest the centre spot.</summary>
    public cPlayer? getKickoffTaker()
    {
        var spots = team.formationToOwnHalf(team.formationMetres);
        cPlayer? taker = null;
        float best = 1000f;
        foreach (var player in team.players.Values)
        {
            float distance = spots[player.teamPos - 1].length();
            if (distance < best)
            {
                best = distance;
                taker = player;
            }
        }
        return taker;
    }

    /// <summary>
    /// Sends everyone to his place for a kick-off, outside the circle but for the taker. Returns the taker, a receiver for the time being,
    /// and how long the last man takes.
    /// </summary>
    /// <param name="speed">0 puts them there at once, 1 walks, 2 jogs, 3 sprints</param>
    /// <param name="notMoved">leaves men who were put there free for another run</param>
    public (int taker, int receiver, float time) returnPlayersToKickOffPositions(
        int speed,
        TeamID teamInPlay,
        bool notMoved,
        bool faceTheBall,
        bool dontMoveKicker
    )
    {
        var spots = team.formationToOwnHalf(team.formationMetres);
        (int taker, int receiver) = team.getClosestPlayers(default, null, spots, float.NegativeInfinity);
        bool kicksOff = teamInPlay == team.homeAway;
        float longest = 0f;
        foreach (var (number, player) in team.players)
        {
            v3d spot = OutsideCircle(team.getFormationPos(player.teamPos - 1, spots));
            if (kicksOff && number == taker)
                spot = dontMoveKicker ? player.getPosition(0f) : new v3d(-team.goalDirection, 0f, 0f);
            longest = MathF.Max(longest, GoToKickOff(player, v3d.flattenZ(spot), speed, notMoved));
            FaceForKickOff(player, spot, faceTheBall);
        }
        return (taker, receiver, longest);
    }

    public void processKickOff()
    {
        bool periodStart = match.halfStart;
        switch (match.engineState)
        {
            case engineStates.KICK_OFF_PREPARE:
                PrepareKickOff(periodStart);
                break;
            case engineStates.KICK_OFF_DECISION when match.teamInPlay == team.homeAway:
                ChooseKickOffReceiver();
                break;
            case engineStates.KICK_OFF when match.teamInPlay == team.homeAway:
                TakeKickOff();
                break;
        }
    }

    private void PrepareKickOff(bool periodStart)
    {
        if (periodStart)
            cPerson.sendAlert(match, alerts.KICK_OFF, match.time);
        // Men to whom the user has just given other places may have a long way. The kick-off waits for them.
        bool hasChanged = match.isUserWaiting && cMatch.isSubState(match.prevEngineState);
        int speed =
            periodStart ? 0
            : hasChanged ? 2
            : 1;
        (int number, int receiver, float longest) = returnPlayersToKickOffPositions(speed, match.teamInPlay, false, false, false);
        if (hasChanged)
            match.nextStateTime = MathF.Max(match.nextStateTime, match.time + longest);
        if (match.teamInPlay != team.homeAway)
            return;
        var taker = team.players[number];
        float wait = periodStart ? 1f : 3f;
        taker.syncToState();
        if (periodStart)
        {
            taker.run.used = true;
        }
        else
        {
            taker.removeRun();
            taker.run.used = false;
            wait = MathF.Max(wait, StepUpToBall(taker, 1f));
        }
        taker.rot.turnTo(0f);
        match.ball.player = null;
        match.ball.move(default);
        SetKickOffState(engineStates.KICK_OFF_DECISION, wait, number, receiver);
    }

    private void ChooseKickOffReceiver()
    {
        otherTeam.returnPlayersToKickOffPositions(0, match.teamInPlay, true, true, false);
        (int number, _, _) = returnPlayersToKickOffPositions(0, match.teamInPlay, true, true, false);
        var taker = team.players[number];
        // Without a good pass the ball goes to the nearest other man a little inside his own half.
        int receiver =
            BestRestartPass(taker, specialShotTypes.KICKOFF)?.receiver?.playerNum
            ?? team.getClosestPlayers(default, null, null, -2f).second;
        if (IsCutOff(team.players[receiver]))
            receiver = team.getClosestPlayers(default, null, null, -match.seSetup.dimensions.penwall).second;
        taker.removeRun();
        taker.syncToState();
        StepUpToBall(taker, 3f);
        taker.rot.turnTo(0f);
        SetKickOffState(engineStates.KICK_OFF, StateDurations.KICK_OFF_DECISION, number, receiver);
    }

    private void TakeKickOff()
    {
        otherTeam.returnPlayersToKickOffPositions(0, match.teamInPlay, true, false, true);
        returnPlayersToKickOffPositions(0, match.teamInPlay, true, true, true);
        var info = match.engineStateInfo!;
        if (!team.players.TryGetValue(info.taker ?? 0, out var taker))
            taker = team.GetNearestPlayerQuick(match.ball.getPosition(0f), -1, true).player!;
        if (!team.players.TryGetValue(info.receiver ?? 0, out var receiver) || receiver == taker)
            receiver = team.getClosePlayer2(match.ball.getPosition(0f), 0f, [taker.playerNum]).player!;
        taker.rot.turnTo(team.goalDirection * Trig.PI / 2f);

        float turn = cRot.clamp(cRot.vectorToAngle(taker.getPosition(0f), receiver.getPosition(0f)) - taker.rot.angle(0f));
        var pass = new cActionPass(
            receiver,
            receiver.getPosition(0f),
            match.seSetup.kick.place,
            turn > 0f ? Foot.LEFT : Foot.RIGHT,
            true,
            PlayerAnimation.NONE,
            false,
            false
        );
        var result = taker.pass(pass);
        var options = new cFormationOptions { maxTime = result.t };
        team.formationToBallPos(default, team.homeAway, options);
        otherTeam.formationToBallPos(default, team.homeAway, options);
        if (match.halfStart)
        {
            match.StartPeriod(match.time);
            match.halfStart = false;
        }
        team.setMatchState(result);
    }

    private void SetKickOffState(int state, float wait, int taker, int receiver)
    {
        match.nextEngineState = state;
        match.nextEngineStateInfo = new StateInfo
        {
            type = "kickOff",
            taker = taker,
            receiver = receiver,
        };
        match.nextStateTime = MathF.Max(match.nextStateTime, match.time + wait);
        match.nextTeamInPlay = match.teamInPlay;
        match.action = actions.NONE;
        match.nextPlayerOnBall = taker;
    }

    /// <summary>A pass along the half-way line runs into the opponents' forwards, who wait at the circle.</summary>
    private bool IsCutOff(cPlayer receiver)
    {
        v3d way = receiver.getPosition(0f);
        float length = v3d.length(way);
        return otherTeam.players.Values.Any(opponent =>
        {
            v3d place = opponent.getPosition(0f);
            float along = Math.Clamp((place.vx * way.vx + place.vy * way.vy) / (length * length), 0f, 1f);
            return v3d.dist(place, way * along) < InTheWay;
        });
    }

    /// <summary>A spot inside the circle moves out to its edge, one on the centre spot towards the own goal.</summary>
    private v3d OutsideCircle(v3d spot)
    {
        float radius = match.seSetup.dimensions.penwall,
            distance = v3d.length(spot);
        if (distance >= radius)
            return spot;
        return distance == 0f ? new v3d(-team.goalDirection * radius, 0f, 0f) : spot * (radius / distance);
    }

    private float GoToKickOff(cPlayer player, v3d spot, int speed, bool notMoved)
    {
        if (player.moved || player.getIndyType(0f) == indyTypes.OCCUPIED)
            return 0f;
        float time;
        if (speed > 0)
        {
            time = player.move(spot, 1, soccerEngine.rand.randSpeed(paces[speed]), 0f, 0f, 1f);
            player.run.addSection(player.run.stop, spot, default);
        }
        else
        {
            time = player.move(spot, 0, 0f, 0f, 0f, 1f);
            if (notMoved)
                player.playerMoved(false, false);
        }
        player.runFromFormation = true;
        return time;
    }

    private void FaceForKickOff(cPlayer player, v3d spot, bool faceTheBall)
    {
        if (v3d.distXY(player.startPosition, spot) > 0.5f)
            player.rot.rotFromRun(player, player.rot.angle(0f), 15f);
        if (!faceTheBall)
            return;
        float turned = player.rot.stop;
        player.rot.append(cRot.vectorToAngle(player.getPosition(turned), default), 0f, cRot.maxAcc, 1, 0f, cRot.maxAcc);
    }

    /// <summary>Runs to just behind the ball and stands there.</summary>
    private float StepUpToBall(cPlayer taker, float stand)
    {
        float time = taker.moveToX(new v3d(-0.2f * team.goalDirection, 0f, 0f), 0f, soccerEngine.rand.randSpeed("sprint"));
        taker.newRun.addSection(stand, taker.newRun.endPosition(), default);
        return time;
    }
}
