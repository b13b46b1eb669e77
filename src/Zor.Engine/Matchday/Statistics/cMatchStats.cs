namespace ME;

/// <summary>The record of a match up to the moment shown. Clock times are seconds, 5400 is 90:00.</summary>
public sealed class cMatchStats
{
    private const int MostDominationSpells = 15;

    private cMatch? match;

    /// <summary>Whether something was recorded since the last look; the class that shows the record clears it.</summary>
    public bool hasChanges = true;
    public bool timingEventsChanged = true;

    /// <summary>The latest spells on the ball.</summary>
    public readonly List<cDomination> domination = [];

    /// <summary>By clock time the kind of timing event; there is one of each kind.</summary>
    public readonly OrderedDictionary<float, int> timingEvents = [];

    /// <summary>Indexed by <see cref="TeamID"/>.</summary>
    public readonly cTeamStats[] teams = [new(), new()];

    public void init(cMatch match) => this.match = match;

    /// <summary>The match clock; with the clamp a second half ends at 90:00 whatever was added.</summary>
    public float toClockTime(float time, bool FTclamp)
    {
        float clock = match!.simTimeToMatchTime(time);
        return FTclamp && match.IsInSecondHalf(time) ? MathF.Min(clock, 5400f) : clock;
    }

    public void registerTimingEvent(float time, int type)
    {
        foreach (var known in timingEvents)
        {
            if (known.Value == type)
                return;
        }
        // When two kinds of event fall on the same second, the later one moves to the next second.
        float clock = toClockTime(time, false);
        while (timingEvents.ContainsKey(clock))
            clock += 1f;
        timingEvents[clock] = type;
        hasChanges = timingEventsChanged = true;
    }

    public void updatePossession(TeamID homeAway, float timeOnBall)
    {
        cTeamStats own = teams[(int)homeAway],
            other = teams[1 - (int)homeAway];
        own.realPoss += timeOnBall;
        float difference = (own.realPoss - other.realPoss) / (own.realPoss + other.realPoss);
        // The root makes the possession bar move faster near an even share.
        float root = MathF.Sqrt(MathF.Abs(difference));
        float shift = difference > 0f ? root : -root;
        own.poss = 1f + shift;
        other.poss = 1f - shift;
        domination.Add(new(homeAway, timeOnBall));
        if (domination.Count > MostDominationSpells)
            domination.RemoveAt(0);
        hasChanges = true;
    }

    public void updateFitness(TeamID homeAway, int playerID, float fitness)
    {
        teams[(int)homeAway].playerStats[playerID].fitness = MathF.Round(fitness);
        hasChanges = true;
    }

    public void updatePerf(TeamID homeAway, int playerID, float perf)
    {
        teams[(int)homeAway].playerStats[playerID].performance = MathF.Round(perf * 10f) / 10f;
        hasChanges = true;
    }

    public void updateShootout(TeamID[] order, int[] score)
    {
        for (int i = 0; i < order.Length; i++)
            teams[(int)order[i]].shootout = (byte)score[i];
        hasChanges = true;
    }

    /// <param name="homeAway">the side that the goal counts for</param>
    /// <param name="scorerTeam">the side of the man who touched it in</param>
    /// <param name="earlierOutcome">what the shot was counted as before it went in; null if it was not counted</param>
    public void registerGoal(
        TeamID homeAway,
        TeamID scorerTeam,
        int playerID,
        int goalType,
        float time,
        TeamID assistHomeAway,
        int assistPlayerID,
        string? earlierOutcome
    )
    {
        float clock = MathF.Floor(toClockTime(time, true));
        teams[(int)homeAway].score++;
        bool ownGoal = goalType == (int)goalTypes.OWN_GOAL;
        var side = ownGoal ? cSoccerEngine.otherTeam(scorerTeam) : scorerTeam;
        var stats = teams[(int)side];
        int assister = 0;
        if (!ownGoal && assistHomeAway == homeAway && assistPlayerID != playerID && assistPlayerID > 0)
        {
            stats.playerStats[assistPlayerID].assists++;
            assister = assistPlayerID;
        }
        // An own goal is filed under the side it counts for, with the number of the other side's man.
        Entries(stats.scorerInfo, stats.scorerIDs, playerID).Add(new(clock, goalType, assister));
        if (ownGoal)
        {
            teams[(int)scorerTeam].playerStats[playerID].ownGoals++;
        }
        else
        {
            stats.playerStats[playerID].goalsScored++;
            // Each goal has one shot on target.
            if (earlierOutcome != "shotot")
            {
                TakeBackShot(stats, playerID, earlierOutcome);
                registerEvent(side, playerID, "shotot");
            }
        }
        hasChanges = timingEventsChanged = true;
    }

    public void registerEvent(TeamID homeAway, int playerID, string type)
    {
        var side = teams[(int)homeAway];
        var player = playerID > 0 && playerID < side.playerStats.Length ? side.playerStats[playerID] : new cPlayerStats();
        switch (type)
        {
            case "pass":
                side.pass++;
                player.passes++;
                break;
            case "cpass":
                side.pass++;
                side.cpass++;
                player.passes++;
                player.successfulPasses++;
                break;
            case "shot":
                side.shot++;
                player.shots++;
                break;
            case "shotot":
                side.shot++;
                side.shotot++;
                player.shots++;
                player.shotsOnTarget++;
                break;
            case "shotBlocked":
                side.shot++;
                side.shotBlocked++;
                break;
            case "corner":
                side.corner++;
                break;
            case "inter":
                player.intercepts++;
                break;
            case "tackle" or "wtackle":
                player.tackles++;
                break;
        }
        hasChanges = true;
    }

    public void registerInjury(TeamID homeAway, int playerID, int injType, int injLen, float time)
    {
        var side = teams[(int)homeAway];
        Entries(side.injInfo, side.injIDs, playerID).Add(new(MathF.Floor(toClockTime(time, true)), injLen, injType));
        hasChanges = timingEventsChanged = true;
    }

    /// <summary>"yc" or "rc"; a second yellow card is a red one as well.</summary>
    public void registerCard(TeamID homeAway, int playerID, string cardType, float time)
    {
        float clock = MathF.Floor(toClockTime(time, true));
        var side = teams[(int)homeAway];
        var player = side.playerStats[playerID];
        bool red = cardType == "rc";
        if (cardType == "yc")
        {
            side.yc++;
            player.yellowCards++;
            Entries(side.ycInfo, side.ycIDs, playerID).Add(clock);
            red = player.yellowCards >= 2;
        }
        if (red)
        {
            side.rc++;
            player.redCards++;
            side.rcInfo[playerID] = clock;
            side.rcIDs.Add(playerID);
        }
        hasChanges = timingEventsChanged = true;
    }

    public void registerSub(TeamID homeAway, int playerOn, int PlayerOff, float time)
    {
        teams[(int)homeAway].sub.Add(new(MathF.Floor(toClockTime(time, true)), playerOn, PlayerOff));
        hasChanges = timingEventsChanged = true;
    }

    private static void TakeBackShot(cTeamStats side, int playerID, string? outcome)
    {
        if (outcome is null)
            return;
        side.shot--;
        if (outcome == "shotBlocked")
            side.shotBlocked--;
        else
            side.playerStats[playerID].shots--;
    }

    private static List<T> Entries<T>(List<T>?[] byPlayer, List<int> order, int playerID)
    {
        if (byPlayer[playerID] is { } known)
            return known;
        order.Add(playerID);
        return byPlayer[playerID] = [];
    }
}
