namespace ME;

/// <content>Cards, and the walk off after a red one.</content>
public sealed partial class cTeam
{
    private readonly cFormationOptions cardOptions = new() { speed = 3f, playersToIgnore = [] };

    /// <summary>The state in which the referee decides on a card, or shows it. The side that was fouled works it out for both.</summary>
    private void processCard()
    {
        if (match.teamInPlay != homeAway)
            return;
        var info = match.engineStateInfo!;
        v3d foulPos = info.foulPos!.Value;
        var carded = otherTeam.players.GetValueOrDefault(info.playerNum ?? 0);
        players[getClosestPlayers(foulPos, [1], null, float.PositiveInfinity).closest].runStandStill(0.1f);
        carded?.runStandStill(0.1f);
        match.ball.stop();

        float least = 1f;
        var nextInfo = info;
        int next;
        if (match.engineState == engineStates.CARD_DECISION)
        {
            next = info.cardState!.Value;
            if (carded is not null)
                least = MathF.Max(ComeToReferee(carded), 1f);
        }
        else
        {
            next = info.kickState!.Value;
            nextInfo = new StateInfo { type = "foul", foulPos = foulPos };
            if (match.engineState is engineStates.RED_CARD or engineStates.SECOND_YELLOW_CARD)
            {
                next = engineStates.SENDING_OFF;
                nextInfo = info;
                least = match.engineState == engineStates.SECOND_YELLOW_CARD ? 3f : 1f;
                carded?.AddPlayerAnimation(PlayerAnimation.SENT_OFF, match.time);
            }
            else if (match.engineState == engineStates.NO_CARD)
            {
                least = 4f;
            }
            RecordCard(info.playerNum!.Value - 1);
        }
        float taken = TakeShapeAfterFoul(foulPos, carded, least);
        Follow(next, MathF.Max(least, taken));
        match.nextEngineStateInfo = nextInfo;
    }

    /// <summary>The man whom the referee wants to speak to walks up to him.</summary>
    private float ComeToReferee(cPlayer carded)
    {
        const float pace = 3f,
            turning = 3f;
        var referee = match.referee;
        float taken = carded.appendRun(referee.getPlayerApproachPos(carded.getPosition(0f)), 1, pace, 0f);
        float facing = cRot.vectorToAngle(carded.getPosition(0f), referee.getPosition(0f));
        carded.rot.moveTo(carded.rot.angle(0f), facing, carded.rot.angvel(0f), 0f, 0, turning, 30f);
        return taken;
    }

    private void RecordCard(int squadIndex)
    {
        var squad = otherTeam.squad;
        if (match.engineState is engineStates.YELLOW_CARD or engineStates.SECOND_YELLOW_CARD)
        {
            squad.giveYC(squadIndex, match.time);
        }
        else if (match.engineState == engineStates.RED_CARD)
        {
            squad.sendOff(squadIndex, match.time);
            match.stoppages.recordStoppage(match.time + 1f, match.seSetup.timings.redCardStoppageTime, match.currentPeriod);
        }
    }

    private float TakeShapeAfterFoul(v3d foulPos, cPlayer? carded, float least)
    {
        cardOptions.maxTime = least;
        cardOptions.playersToIgnore!.Clear();
        float own = formationToBallPos(foulPos, homeAway, cardOptions);
        cardOptions.maxTime = own;
        if (carded is not null)
            cardOptions.playersToIgnore.Add(carded.teamPos);
        return MathF.Max(own, otherTeam.formationToBallPos(foulPos, homeAway, cardOptions));
    }

    /// <summary>The man who was sent off walks to the tunnel; play waits for him.</summary>
    private void processSendingOff()
    {
        var info = match.engineStateInfo!;
        if (info.team != homeAway)
            return;
        float taken = 0.1f;
        if (players.TryGetValue(info.playerNum ?? 0, out var leaving))
        {
            leaving.setIndependent(indyTypes.NONE, 0f, 0f);
            taken = MathF.Max(leaving.leavePitch("tunnel", dirIndex), taken);
        }
        cardOptions.maxTime = 0f;
        cardOptions.playersToIgnore!.Clear();
        formationToBallPos(info.foulPos!.Value, homeAway, cardOptions);
        otherTeam.formationToBallPos(info.foulPos.Value, homeAway, cardOptions);
        Follow(info.kickState!.Value, taken);
    }
}
