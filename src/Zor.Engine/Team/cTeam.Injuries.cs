/*
 * Takes an injury through a chain of engine states, one call for each state. Treat picks the next
 * state and the length of this one, and the caller then turns the injured man, arranges both teams
 * round the place of the foul and books the next state. The chain ends when Treat returns state 0,
 * which leads back to the state and info kept from the foul. Only the team in play does this work,
 * so the other side's call has no effect.
 */
namespace ME;

/// <content>Looks after a man who is down.</content>
public sealed partial class cTeam
{
    private static readonly cFormationOptions injuryOptions = new() { speed = 1f, pause = new cRange(5.1f, 7f) };

    /// <summary>
    /// Has the injured man looked at, treated or taken off, as his injury asks; then play goes on with what the foul led to.
    /// </summary>
    private void processInjury()
    {
        if (match.teamInPlay != homeAway)
            return;
        // The info must carry the foul, the man's number, the injury and the place of the foul; a
        // missing one throws here or further down.
        var info = match.engineStateInfo!;
        var foul = info.foulEsi!;
        int number = info.playerNum!.Value;
        var injured = playerCache[number];
        if (players.TryGetValue(match.playerOnBall, out var onBall))
            onBall.runStandStill(0.1f);
        injured.runStandStill(0.1f);
        if (foul.type == "card" && otherTeam.players.TryGetValue(foul.playerNum ?? 0, out var carded))
            carded.runStandStill(0.1f);
        match.ball.stop();

        (int next, float taken) = Treat(injured, cInjuries.data[info.injID!.Value]);
        // Start and end angle are the same, so the turn ends at the angle it began with, however
        // long the state takes.
        if (!injured.rot.flag)
        {
            float angle = injured.rot.angle(0f);
            injured.rot.moveToTime(angle, angle, injured.rot.angvel(0f), taken, 0, 30f, 60f);
        }
        formationToBallPos(info.foulPos!.Value, homeAway, injuryOptions);
        otherTeam.formationToBallPos(info.foulPos.Value, homeAway, injuryOptions);
        if (cInjuries.isInjuryRecordState(match.engineState))
        {
            // The squad counts from 0 and the men from 1, so number 7 is entry 6.
            squad.injure(number - 1, match.time, info.injID.Value, info.injLen ?? 0);
            // The stoppage runs from the foul to the end of this state: a foul at 100, a state
            // that starts at 110 and 3 seconds of treatment give 13.
            float end = match.time + taken;
            match.stoppages.recordStoppage(end, end - foul.t!.Value, match.currentPeriod);
        }
        // State 0 stands for the state that the foul led to, and only then is the foul's info
        // handed on with it.
        Follow(next == 0 ? info.foulEs!.Value : next, taken);
        if (next == 0)
            match.nextEngineStateInfo = foul;
    }

    /// <summary>The next state and how long this one lasts. State 0 goes on where the foul interrupted play.</summary>
    private (int next, float taken) Treat(cPlayer injured, cInjuredPart injury)
    {
        const float shortest = 3f,
            jog = 6f;
        switch (match.engineState)
        {
            case engineStates.INJURY_ASSESS:
                return (cInjuries.needsPhysio(injury) ? engineStates.INJURY_PHYSIO_RUN_ON : engineStates.INJURY_NO_WITHDRAWAL, shortest);
            case engineStates.INJURY_PHYSIO_RUN_ON:
                return (engineStates.INJURY_PHYSIO_ASSESS, SendPhysio(injured));
            case engineStates.INJURY_PHYSIO_ASSESS:
                return (cInjuries.needsMedics(injury) ? engineStates.INJURY_MEDICS_ASSESS : engineStates.INJURY_TEMP_WITHDRAWAL, 4f);
            case engineStates.INJURY_MEDICS_ASSESS:
                return (engineStates.INJURY_WITHDRAWAL, shortest);
            case engineStates.INJURY_WITHDRAWAL:
                // HelpOff may answer 0, and the state still lasts 3 seconds.
                return (0, MathF.Max(HelpOff(injured), shortest));
            case engineStates.INJURY_TEMP_WITHDRAWAL:
                GetUp(injured);
                return (0, MathF.Max(match.physio.withdrawFromPos(jog), shortest));
            default:
                GetUp(injured);
                return (0, shortest);
        }
    }

    /// <summary>Sends the physio to the side of the injured man that is nearer to the middle of the pitch.</summary>
    private float SendPhysio(cPlayer injured)
    {
        const float beside = 0.7f;
        v3d pos = injured.getPosition(0f);
        // At vx 20 he stops at 19.3, at vx -20 at -19.3; exactly on the middle line counts as the
        // negative side.
        return match.physio.runToFoulPos(pos + new v3d(pos.vx > 0f ? -beside : beside, -beside));
    }

    private void GetUp(cPlayer injured)
    {
        if (!injured.isIndependent(0f))
            injured.removeRun();
        injured.AddPlayerAnimation(PlayerAnimation.GET_UP, match.time - 2f);
    }

    /// <summary>The injured man walks off at the physio's side.</summary>
    private float HelpOff(cPlayer injured)
    {
        const float slow = 2f;
        // Without the medics' state just before, nobody is walked off and the time is 0.
        if (match.prevEngineState != engineStates.INJURY_MEDICS_ASSESS)
            return 0f;
        float taken = match.physio.withdrawFromPos(slow);
        injured.setIndependent(indyTypes.NONE, 0f, 0f);
        injured.syncToState();
        // He gets the same speed as the physio above, so that the two keep together.
        injured.newRun.withdrawFromPos(soccerEngine.places.tunnel, slow);
        injured.playerMoved(true, false);
        injured.rot.rotFromRun(injured, injured.rot.angle(0f), 5f);
        injured.AddPlayerAnimation(PlayerAnimation.GET_UP_INJURED, match.time - 3f);
        return taken;
    }
}
