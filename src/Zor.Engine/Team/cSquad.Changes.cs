using Zor.Core;

namespace ME;

/// <content>Changes of line-up and instructions: they are tested, wait, and apply at the next break in play.</content>
public sealed partial class cSquad
{
    private static readonly cTestRes Fine = new(true, "");
    private static readonly cTestRes NothingNew = new(true, "no-changes");

    public bool hasPendingInstructions() => pendingChanges is not null;

    public void clearPendingChanges() => pendingChanges = null;

    /// <summary>
    /// Starts carrying out the change that waits. A change that is asked for from now on waits for the next break in play.
    /// </summary>
    public void BeginChanges() => (changesUnderway, pendingChanges) = (pendingChanges, null);

    public void EndChanges() => changesUnderway = null;

    public cChanges requestChanges(cTactics changes, float time, bool force)
    {
        // A man on his way on or off the pitch counts as having arrived.
        (currentLineUp, currentInst) = (timeline[^1].lineUp, timeline[^1].inst!);
        var request = new cTactics(0f, changes.inst is null ? null : instructionDataFromStringKeys(changes.inst), changes.lineUp, true);
        var result = RequestChanges(request, time, force);
        update(this.time);
        return result;
    }

    /// <summary>Applies the change that waits, from this time on.</summary>
    public cChanges doPendingInstructions(float time)
    {
        var waiting = Waiting;
        var changes = RequestChanges(waiting, time, true);
        if (changes.success && waiting == changesUnderway)
            changesUnderway = null;
        else if (changes.success)
            pendingChanges = null;
        return changes;
    }

    public cPendingRes testPendingInstructions()
    {
        var pending = Waiting!;
        var result = new cPendingRes
        {
            swapResult = TestSwaps(pending.lineUp),
            instResult = pending.inst is null ? new(true, "no-inst") : TestInst(pending.inst),
            subs = getSubsFromSwapData(currentLineUp, pending.lineUp),
            swaps = getOnPitchSwaps(currentLineUp, pending.lineUp),
            instChanges = pending.inst is null ? -1 : getChangesFromInstructionData(currentInst, pending.inst),
        };
        foreach (int place in pending.lineUp)
        {
            if (place >= 1)
                result.lineUp.Add(place);
        }
        result.success = result.swapResult.success && result.instResult.success;
        result.hasChanges = result.swapResult != NothingNew || result.instResult != NothingNew;
        return result;
    }

    /// <summary>The formation asked for, or -1 when both say the same.</summary>
    public static int getChangesFromInstructionData(cInstructions currentInst, cInstructions reqInst)
    {
        bool same =
            currentInst.formationid == reqInst.formationid
            && currentInst.OptionsEqual(reqInst)
            && currentInst.PlayerRolesEqual(reqInst)
            && currentInst.plyrinst.AsSpan(0, numStart).SequenceEqual(reqInst.plyrinst.AsSpan(0, numStart));
        return same ? -1 : reqInst.formationid;
    }

    /// <summary>[0] the numbers of the men going off, [1] of those coming on for them.</summary>
    public static List<int>[] getSubsFromSwapData(int[] currentLineUp, int[] swapData)
    {
        List<int> off = [],
            on = [];
        for (int i = 0; i < totalPlayers; i++)
        {
            bool benched = currentLineUp[i] >= numStart,
                toBench = swapData[i] >= numStart;
            if (toBench && !benched)
                off.Add(i + 1);
            if (benched && !toBench)
                on.Add(i + 1);
        }
        // A substitute comes on for the man whose place he takes over; where others have moved, those who are left pair up in order.
        var heirs = off.ConvertAll(number => on.Find(other => swapData[other - 1] == currentLineUp[number - 1]));
        Queue<int> others = new(on.Except(heirs));
        return [off, heirs.ConvertAll(number => number > 0 ? number : others.Dequeue())];
    }

    /// <summary>[0] the numbers of the men who change places, [1] those of the men who have these places now.</summary>
    public static List<int>[] getOnPitchSwaps(int[] currentLineUp, int[] swapData)
    {
        List<int> moving = [],
            there = [];
        for (int i = 0; i < totalPlayers; i++)
        {
            int place = swapData[i];
            if (place >= numStart || currentLineUp[i] >= numStart || place == currentLineUp[i])
                continue;
            moving.Add(i + 1);
            there.Add(Array.IndexOf(currentLineUp, place) + 1);
        }
        return [moving, there];
    }

    private cTactics? Waiting => changesUnderway ?? pendingChanges;

    private cChanges RequestChanges(cTactics? changes, float time, bool force)
    {
        var swapResult = changes is null ? new cTestRes(true, "no-swaps") : TestSwaps(changes.lineUp);
        var instResult = changes?.inst is null ? new cTestRes(true, "no-inst") : TestInst(changes.inst);
        bool hasChanges = swapResult != NothingNew || instResult != NothingNew;
        // A request for the tactics in force takes back an earlier request.
        if (!hasChanges && !force)
            pendingChanges = null;
        if (hasChanges && swapResult.success && instResult.success)
        {
            if (!force)
            {
                pendingChanges = changes;
            }
            else if (changes is not null)
            {
                swapResult = DoSwaps(changes.lineUp, time);
                if (changes.inst is not null)
                    instResult = DoInst(changes.inst, time);
            }
        }
        return new(swapResult.success && instResult.success, swapResult, instResult, hasChanges);
    }

    private cTestRes TestSwaps(int[] swapData)
    {
        Span<bool> taken = stackalloc bool[totalPlayers];
        int subs = numSubsMade,
            placed = 0;
        bool differs = false;
        for (int i = 0; i < totalPlayers; i++)
        {
            if (PlayerInfo(i) is not { } info || starting[i] is not { } player)
                continue;
            int place = swapData[i],
                current = currentLineUp[i];
            if (taken[place])
                return new(false, "duplicate-pos");
            taken[place] = true;
            placed++;
            bool toBench = place >= numStart;
            if (info.pos == (int)PlayerPosition.GK)
            {
                if (place != 0 && !toBench)
                    return new(false, "keeper-outfield");
            }
            else if (place == 0)
            {
                return new(false, "outfield-in-goal");
            }
            if (isSentOff(i) && toBench)
                return new(false, "sent-off-player-off-pitch ");
            if (player.subbedOffTime >= 0f && !toBench)
                return new(false, "subbed-off-player-on-pitch ");
            if (current >= numStart && !toBench)
            {
                if (isOffInjured(i))
                    return new(false, "injured-player-on-pitch");
                subs++;
            }
            differs |= place != current;
        }
        if (!differs)
            return NothingNew;
        if (subs > subsPermitted)
            return new(false, "used-subs");
        return placed < totalPlayers ? new(false, "missing-pos") : Fine;
    }

    private cTestRes TestInst(cInstructions instData) => getChangesFromInstructionData(currentInst, instData) == -1 ? NothingNew : Fine;

    private cTestRes DoSwaps(int[] swapData, float time)
    {
        var result = TestSwaps(swapData);
        if (!result.success)
            return result;
        var subs = getSubsFromSwapData(currentLineUp, swapData);
        foreach (int number in subs[1])
        {
            starting[number - 1]!.subbedOnTime = time;
            numSubsMade++;
        }
        foreach (int number in subs[0])
            starting[number - 1]!.subbedOffTime = time;
        Array.Copy(swapData, createTimelineData(time).lineUp, totalPlayers);
        return result;
    }

    private cTestRes DoInst(cInstructions instData, float time)
    {
        var result = TestInst(instData);
        if (result.success)
            createTimelineData(time).inst = instructionDataFromStringKeys(instData);
        return result;
    }
}
