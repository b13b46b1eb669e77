using Zor.Core;

namespace ME;

/// <summary>One side's squad over the whole match: which tactics apply from when, and what happened to whom. A squad index is a player number - 1.</summary>
public sealed partial class cSquad
{
    private const int numStart = cMatchSetup.NUM_STARTING_PLAYERS;
    private const int numSubs = cMatchSetup.NUM_SUB_PLAYERS;
    private const int totalPlayers = numStart + numSubs;

    private readonly cSoccerEngine soccerEngine;

    public readonly TeamID homeAway;
    public readonly SeFixtureInfoTeamData teamInfo;

    /// <summary>Whether the computer manages the side.</summary>
    public readonly bool isAI;
    public readonly int subsPermitted;

    /// <summary>By squad index; empty where the side has no man.</summary>
    public readonly cSquadPlayer?[] starting = new cSquadPlayer?[totalPlayers];

    /// <summary>The tactics by the time from which they apply.</summary>
    public readonly List<cTactics> timeline = [];

    /// <summary>The moment at which the squad's line-up and tactics are read.</summary>
    public float time;
    public int[] currentLineUp = new int[totalPlayers];
    public cInstructions currentInst = new();
    public cTactics? pendingChanges;

    /// <summary>The change that is carried out in the present break in play.</summary>
    public cTactics? changesUnderway { get; private set; }

    public int numSubsMade;

    public cSquad(TeamID homeAway, SeFixtureInfoTeamData teamInfo, cSoccerEngine soccerEngine)
    {
        this.homeAway = homeAway;
        this.teamInfo = teamInfo;
        this.soccerEngine = soccerEngine;
        isAI = teamInfo.isAI;
        subsPermitted = soccerEngine.input.subsPermitted;
        var first = createTimelineData(0f);
        for (int i = 0; i < totalPlayers; i++)
        {
            if (PlayerInfo(i) is not { } player)
                continue;
            starting[i] = new cSquadPlayer();
            if (player.injType != 0)
                injure(i, 0f, player.injType, 1f);
        }
        first.inst = instructionDataFromStringKeys(teamInfo.inst);
        update(0f);
    }

    public void update(float t)
    {
        time = t;
        if (getPrevTimelineEntry(t) is not { } entry)
            return;
        currentLineUp = entry.lineUp;
        currentInst = entry.inst!;
    }

    public cInstructions getCurrentInst() => currentInst;

    /// <summary>The tactics in force at a time.</summary>
    public cTactics? getPrevTimelineEntry(float time)
    {
        cTactics? found = null;
        foreach (var entry in timeline)
        {
            if (entry.time > time)
                break;
            found = entry;
        }
        return found;
    }

    /// <summary>The entry that starts at exactly this time; a fresh one begins as a copy of what was in force.</summary>
    public cTactics createTimelineData(float time)
    {
        var before = getPrevTimelineEntry(time);
        if (before is not null && before.time == time)
            return before;
        var entry = new cTactics(time, instructionDataFromStringKeys(before?.inst), null, false);
        for (int i = 0; i < totalPlayers; i++)
            entry.lineUp[i] = before?.lineUp[i] ?? i;
        timeline.Add(entry);
        return entry;
    }

    /// <summary>Drops the tactics from a time on; time 0 drops none.</summary>
    public void clearFutureTimeline(float t)
    {
        if (t == 0f)
            return;
        int first = timeline.FindIndex(entry => entry.time >= t);
        if (first >= 0)
            timeline.RemoveRange(first, timeline.Count - first);
    }

    /// <summary>Forgets everything recorded at or after a time, when the match is made anew from there.</summary>
    public void invalidateFuture(float t)
    {
        numSubsMade = 0;
        foreach (var player in starting)
        {
            if (player is null)
                continue;
            player.sentOffTime = Kept(player.sentOffTime);
            player.offInjuredTime = Kept(player.offInjuredTime);
            player.subbedOnTime = Kept(player.subbedOnTime);
            player.subbedOffTime = Kept(player.subbedOffTime);
            player.ycTimes.RemoveAll(yellow => yellow >= t);
            player.injuries.RemoveAll(injury => injury.t >= t);
            if (player.subbedOnTime >= 0f)
                numSubsMade++;
        }
        clearFutureTimeline(t);
        update(t);

        float Kept(float moment) => moment >= t ? -1f : moment;
    }

    /// <summary>A copy of the instructions for screens; only the roles are shared with the original.</summary>
    public static cInstructions instructionDataToStringKeys(cInstructions? inst)
    {
        var data = instructionDataFromStringKeys(inst);
        if (inst is not null)
            Array.Copy(inst.playerRoles, data.playerRoles, Math.Min(inst.playerRoles.Length, data.playerRoles.Length));
        return data;
    }

    public cInstructions getCurrentInstStringKeys() => instructionDataToStringKeys(currentInst);

    /// <summary>A copy of the instructions that shares nothing with the original.</summary>
    public static cInstructions instructionDataFromStringKeys(cInstructions? inst)
    {
        var data = new cInstructions();
        if (inst is not null)
            data.copy(inst);
        return data;
    }

    /// <summary>The change that was asked for last and is not in force yet.</summary>
    public cTactics? getPendingChangesStringKeys()
    {
        var coming = pendingChanges ?? changesUnderway ?? (timeline[^1].time > time ? timeline[^1] : null);
        return coming is null
            ? null
            : new cTactics(0f, coming.inst is null ? null : instructionDataToStringKeys(coming.inst), coming.lineUp, true);
    }

    public bool playerExists(int i) => i >= 0 && i < totalPlayers && starting[i] is not null;

    public bool isAvailable(int i) => playerExists(i) && !isSentOff(i) && !isOffInjured(i);

    public bool isSentOff(int i) => HasCome(starting[i]?.sentOffTime ?? -1f);

    public bool isOffInjured(int i) => HasCome(starting[i]?.offInjuredTime ?? -1f);

    public bool isSubbedOff(int i) => HasCome(starting[i]?.subbedOffTime ?? -1f);

    public bool IsOnPitch(int i) => currentLineUp[i] < numStart && isAvailable(i);

    public int CountOnPitch()
    {
        int count = 0;
        for (int i = 0; i < totalPlayers; i++)
            count += IsOnPitch(i) ? 1 : 0;
        return count;
    }

    /// <summary>The squad indices of the men on the pitch.</summary>
    public List<int> getPlayersOnPitch()
    {
        var players = new List<int>(numStart);
        for (int i = 0; i < totalPlayers; i++)
        {
            if (IsOnPitch(i))
                players.Add(i);
        }
        return players;
    }

    public void injure(int i, float time, int id, float injLen)
    {
        if (!cInjuries.data.TryGetValue(id, out var injury) || starting[i] is not { } player)
            return;
        if (cInjuries.isMatchEnding(injury))
            player.offInjuredTime = time;
        player.injuries.Add(new(time, id, injLen));
    }

    public void sendOff(int i, float time) => starting[i]!.sentOffTime = time;

    /// <summary>Gives a player a yellow card. True when it is his second, which sends him off.</summary>
    public bool giveYC(int i, float time)
    {
        var yellows = starting[i]!.ycTimes;
        yellows.Add(time);
        if (yellows.Count != 2)
            return false;
        sendOff(i, time);
        return true;
    }

    public List<float> getYCs(int i) => starting[i]!.ycTimes.FindAll(yellow => yellow <= time);

    /// <summary>A player's condition in percent, as it was last shown.</summary>
    public float getFitness(int playerNumber) =>
        MathF.Truncate(soccerEngine.matchStats.teams[(int)homeAway].playerStats[playerNumber].fitness);

    public bool usedAllSubs() => numSubsMade >= subsPermitted;

    private SePlayerInfo? PlayerInfo(int i) => i + 1 < teamInfo.players.Length ? teamInfo.players[i + 1] : null;

    private bool HasCome(float moment) => moment >= 0f && moment <= time;
}
