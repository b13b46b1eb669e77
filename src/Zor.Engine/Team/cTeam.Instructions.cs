/*
 * Steps through the break state by state: men are exchanged or swapped first, then new
 * instructions take effect, then the turn ends. Only the side named in the info acts, and each
 * step books the next one through Follow. At the end the other side may get a turn of its own;
 * otherwise play resumes with the state and info saved before the break. At half-time the waits
 * for exchanging men and for a new formation shrink to a tenth of a second.
 */
namespace ME;

/// <content>The break in play in which substitutions, changes of place and new instructions are carried out, one side after the other.</content>
public sealed partial class cTeam
{
    private void processInstructions()
    {
        var info = match.engineStateInfo!;
        if (info.team != homeAway)
            return;
        bool halfTime = info.preInstEs == engineStates.HALF_END_DEPART_END;
        const float moment = 3f,
            halfTimeMoment = 0.1f;
        float taken = halfTime ? halfTimeMoment : moment;
        // Without new instructions the turn goes straight from the men to its end.
        int afterMen = info.instChanges is null ? engineStates.TACTICS_END : engineStates.INST_START;
        switch (match.engineState)
        {
            case engineStates.TACTICS_START:
                Follow(engineStates.SUB_START, moment);
                break;
            case engineStates.SUB_START:
                // The longest walk decides: 8 and 5 seconds give 8, and two short ones still give
                // 3. Both calls are needed at half-time too, when their times are ignored, because
                // they carry out the changes.
                float walked = MathF.Max(moment, MathF.Max(ExchangeMen(info), SwapPlaces(info)));
                taken = halfTime ? halfTimeMoment : walked;
                squad.doPendingInstructions(match.time + taken);
                match.stoppages.recordStoppage(match.time + taken, match.seSetup.timings.subStoppageTime, match.currentPeriod);
                Follow(engineStates.SUB_END, taken);
                break;
            case engineStates.SUB_END:
                // Those who go off count as on the pitch until this state, so that they have the
                // whole of the one before to leave it.
                foreach (int number in info.playersOff!)
                    playerCache[number].onPitch = false;
                if (halfTime)
                    standstill(null, 0f);
                Follow(afterMen, taken);
                break;
            case engineStates.SWAP_START:
                Follow(engineStates.SWAP_END, moment);
                break;
            case engineStates.SWAP_END:
                Follow(afterMen, moment);
                break;
            case engineStates.INST_START:
                StartInstructions(info, halfTime);
                break;
            case engineStates.INST_END:
                Follow(engineStates.TACTICS_END, 0.25f);
                break;
            // Any state not named above ends this side's turn.
            default:
                EndInstructions(info);
                break;
        }
        if (!halfTime)
            KeepStill(info);
    }

    private void StartInstructions(StateInfo info, bool halfTime)
    {
        float taken = 3f;
        // Null and negative numbers leave the formation alone, while 0 is a valid one.
        if (info.instChanges is >= 0 and int formation)
        {
            // This rebuilds the places of the shape, so it runs before the men are sent to their
            // kick-off positions.
            setFormation(formation);
            if (halfTime)
            {
                returnPlayersToKickOffPositions(match.halfStart ? 0 : 1, match.teamInPlay, false, false, false);
                taken = 0.1f;
            }
        }
        if (squad.changesUnderway is not null)
            squad.doPendingInstructions(match.time + taken);
        Follow(engineStates.INST_END, taken);
    }

    /// <summary>Starts the other side's turn if it has a change waiting; else play goes on where it stopped.</summary>
    private void EndInstructions(StateInfo info)
    {
        const float pause = 0.5f;
        var others = otherTeam.squad;
        // The side in doneTeam gets no further turn. The value is passed on unchanged, so the
        // break cannot go back and forth between the teams for ever.
        if (otherTeam.homeAway != info.doneTeam && others.changesUnderway is not null)
        {
            var pending = others.testPendingInstructions();
            if (pending.success)
            {
                Follow(cMatch.FirstInstructionState(pending), pause);
                match.nextEngineStateInfo = cMatch.CreateInstructionInfo(
                    otherTeam.homeAway,
                    info.doneTeam!.Value,
                    pending,
                    info.preInstEs!.Value,
                    info.preInstEsi
                );
                return;
            }
        }
        // Both sides are closed only here, when no further turn follows.
        squad.EndChanges();
        others.EndChanges();
        Follow(info.preInstEs!.Value, pause);
        match.nextEngineStateInfo = info.preInstEsi;
    }

    /// <summary>Men who have nothing to do in the break stay where they are.</summary>
    private void KeepStill(StateInfo info)
    {
        foreach (var list in new[] { info.playersOff, info.playersOn, info.swapsOff, info.swapsOn })
        {
            // A list may be null, and a number in it may no longer belong to a man in play; both
            // are passed over.
            foreach (int number in list ?? [])
            {
                if (players.TryGetValue(number, out var player))
                    player.runStandStill(0.1f);
            }
        }
        foreach (var player in otherTeam.players.Values)
            player.runStandStill(0.1f);
    }
}
