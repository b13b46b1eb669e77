namespace ME;

/// <content>One man walks off and another comes on for him.</content>
public sealed partial class cTeam
{
    /// <summary>How fast men run off and on, in metres a second: nobody sprints, and nobody keeps the others waiting.</summary>
    private const float OverPitch = 7.5f;

    /// <summary>Sends every pair on its way; returns when the last man is where he belongs.</summary>
    private float ExchangeMen(StateInfo info)
    {
        float longest = 0f,
            firstMeeting = 1000f,
            lastMeeting = 0f;
        for (int i = 0; i < info.playersOff!.Count; i++)
        {
            var substitute = playerCache[info.playersOn![i]];
            var leaving = players.GetValueOrDefault(info.playersOff[i]);
            substitute.initState();
            substitute.newRun.Reset(soccerEngine.places.bench[cGameutil.convertGoalDir(goalDirection, 0, 1)], match.time);
            players[substitute.playerNum] = substitute;
            substitute.onPitch = true;
            bool meet = leaving is not null && squad.isAvailable(leaving.playerNum - 1);
            (float meeting, float done) = meet ? Exchange(leaving!, substitute, i) : ComeOnAlone(substitute, i);
            firstMeeting = MathF.Min(firstMeeting, meeting);
            lastMeeting = MathF.Max(lastMeeting, meeting);
            longest = MathF.Max(longest, done);
        }
        info.meetTimeMin = firstMeeting;
        info.meetTimeMax = lastMeeting;
        return longest;
    }

    /// <summary>
    /// Carries out what the user changed in the half-time break: it holds from the next kick-off, without anybody walking on or off.
    /// </summary>
    public void halftimeInstructions(cPendingRes changes)
    {
        squad.doPendingInstructions(match.time);
        for (int i = 0; i < changes.subs[0].Count; i++)
            match.matchStats.registerSub(homeAway, changes.subs[1][i], changes.subs[0][i], MathF.Floor(match.time));
    }

    /// <summary>The substitute waits at the touchline until the other man is off.</summary>
    private (float meeting, float done) Exchange(cPlayer leaving, cPlayer substitute, int order)
    {
        var places = soccerEngine.places;
        v3d from = leaving.getPosition(0f),
            target = from;
        if (MathF.Abs(from.vy) > cSoccerEngine.pitchHalfWidth)
            target.vy = MathF.CopySign(37f, from.vy);

        cRun next = new(),
            comingOn = TakeRun(substitute),
            goingOff = TakeRun(leaving);
        comingOn.subApproachPitch(places, goalDirection, true, order);
        goingOff.standStill(from, comingOn.stop);
        next.leaveOrEnterPitch(places, from, "subEntrance", leaving.team.goalDirection, order, OverPitch, false);
        goingOff.combine(next);
        float meeting = goingOff.stop;
        next.subApproachPitch(places, goalDirection, false, order);
        goingOff.combine(next);

        next.standStill(places.subEntrance[order], meeting - comingOn.stop);
        comingOn.combine(next);
        next.leaveOrEnterPitch(places, target, "subEntrance", goalDirection, order, OverPitch, true);
        comingOn.combine(next);
        Send(leaving, goingOff);
        Send(substitute, comingOn);
        return (meeting, comingOn.stop);
    }

    /// <summary>Sends a substitute on who has nobody to wait for, straight to the place that he is to take.</summary>
    private (float meeting, float done) ComeOnAlone(cPlayer substitute, int order)
    {
        var places = soccerEngine.places;
        int place = squad.changesUnderway?.lineUp[substitute.playerNum - 1] ?? numStarting;
        v3d target = place < numStarting ? getFormationPos(place, getSubOnPositions()) : default;
        cRun next = new(),
            run = TakeRun(substitute);
        run.subApproachPitch(places, goalDirection, true, order);
        float meeting = run.stop;
        next.standStill(places.subEntrance[order], 1f);
        run.combine(next);
        next.leaveOrEnterPitch(places, target, "subEntrance", goalDirection, order, Speeds.jogSpeed, true);
        run.combine(next);
        Send(substitute, run);
        return (meeting, run.stop);
    }

    /// <summary>Men who stay on jog to the places that they take over.</summary>
    private float SwapPlaces(StateInfo info)
    {
        float longest = 0f;
        for (int i = 0; i < info.swapsOff!.Count; i++)
        {
            if (!players.TryGetValue(info.swapsOff[i], out var player) || player.moved)
                continue;
            v3d from = player.getPosition(0f);
            v3d to = players.TryGetValue(info.swapsOn![i], out var there) ? there.getPosition(0f) : from;
            var run = TakeRun(player);
            run.createRunFromTo(from, to, Speeds.jogSpeed);
            Send(player, run);
            longest = MathF.Max(longest, run.stop);
        }
        return longest;
    }

    private static cRun TakeRun(cPlayer player)
    {
        player.setIndependent(indyTypes.NONE, 0f, 0f);
        player.syncToState();
        player.playerMoved(false, false);
        return player.SpareRun();
    }

    private static void Send(cPlayer player, cRun run)
    {
        player.setRun(run);
        player.rot.rotFromRun(player, player.rot.angle(0f), 5f);
    }
}
