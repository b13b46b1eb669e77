namespace ME;

/// <content>How the referee judges a challenge.</content>
public sealed partial class cReferee
{
    private const int MostYellows = 6;
    private const int MostReds = 2;
    private const float HeadHeight = 1.2f;

    /// <summary>What a team's tackling style adds to the danger of a challenge, by its code.</summary>
    private static ReadOnlySpan<float> StyleDanger => [0f, 0f, 0f, 0f, 2f, 4f];

    /// <summary>Judges a challenge. The faster the men meet and the worse the tackler is, the likelier it is a foul, and a card.</summary>
    /// <param name="tacklerYCs">the yellow cards that the tackler has in this match</param>
    public static cFoulResult checkForFoul(
        cSoccerEngine soccerEngine,
        tackleTypes tackleType,
        cPlayer tackledPlayer,
        cPlayer interceptPlayer,
        float time,
        int tacklerYCs,
        float strictness = 1f,
        float areaPatience = 28f
    )
    {
        var match = soccerEngine.match;
        int style = tacklerYCs > 0 ? 3 : interceptPlayer.team.currentStateTactics!.inst!.tacklingstyle.value;
        float speed = v3d.dist(interceptPlayer.getVelocity(time), tackledPlayer.getVelocity(time));
        bool aerial = match.ball.getPosition(time).vz > HeadHeight;
        float skill = (aerial ? interceptPlayer.attributes.aerialAbility : interceptPlayer.attributes.tackling).value;
        float danger = 0.35f * speed + 10f * (1f - (0.5f * skill + 0.5f)) + 10f + StyleDanger[style];

        float s = Trig.Pow(soccerEngine.rand.Float(), 100f / danger);
        if (soccerEngine.inPenaltyArea(interceptPlayer.getPosition(time), tackledPlayer.team.goalDirection))
            s = Trig.Pow(s, areaPatience);
        if (tackleType == tackleTypes.SLIDE)
            s = cGameutil.FourthRoot(s);
        if (aerial)
            s = Trig.Pow(s, 3f);
        float redFrom = MathF.Min(0.9943f + 0.001f * CountYellows(match), 0.999f);
        float judged = Trig.Pow(s, 1f / strictness);
        int severity =
            s >= redFrom ? 3
            : judged < 0.7f ? 0
            : judged < 0.955f ? 1
            : 2;

        if (severity == 3 && soccerEngine.input.fixture.isFriendly)
            severity = 2;
        if (severity == 3 && CountReds(interceptPlayer.team.squad) >= MostReds)
        {
            severity = 2;
            danger = 0f;
        }
        var debug = soccerEngine.host.debug;
        if (debug.debugForceFouls[(int)interceptPlayer.team.homeAway] is not DebugFouls.Auto and var forced)
            severity = forced - DebugFouls.NoFouls;
        // A goalkeeper gets no card, because his side could not play on without him.
        if (severity > 1 && interceptPlayer.IsGoalkeeper)
            severity = 1;
        if (debug.debugSpot == DebugSpot.FreeKick && debug.debugSpotSide == tackledPlayer.team.homeAway)
        {
            severity = Math.Max(severity, 1);
            debug.debugSpot = null;
        }
        return Decide(severity, interceptPlayer, danger, tacklerYCs > 0);
    }

    private static cFoulResult Decide(int severity, cPlayer tackler, float danger, bool booked)
    {
        switch (severity)
        {
            case 0:
                return new(0, engineStates.NO_CARD, danger, refStates.NONE);
            case 1:
                return new(1, engineStates.NO_CARD, danger, refStates.WARNING);
            case 2 when !booked:
                tackler.form.updateAddons(formAddonTypes.YELLOW_CARD);
                return new(2, engineStates.YELLOW_CARD, danger, refStates.YELLOW_CARD);
            case 2:
                tackler.form.updateAddons(formAddonTypes.RED_CARD);
                return new(2, engineStates.SECOND_YELLOW_CARD, danger, refStates.SECOND_YELLOW_CARD);
            default:
                tackler.form.updateAddons(formAddonTypes.RED_CARD);
                return new(3, engineStates.RED_CARD, danger, refStates.RED_CARD);
        }
    }

    /// <summary>How many yellow cards the starting players of both sides have; they make the referee more patient.</summary>
    private static int CountYellows(cMatch match)
    {
        int count = 0;
        foreach (var squad in match.squads)
        {
            foreach (var player in squad.starting)
            {
                if (player is null)
                    continue;
                foreach (float shown in player.ycTimes)
                    count += shown <= squad.time ? 1 : 0;
            }
        }
        return Math.Min(count, MostYellows);
    }

    private static int CountReds(cSquad squad)
    {
        int count = 0;
        for (int i = 0; i < squad.starting.Length; i++)
            count += squad.isSentOff(i) ? 1 : 0;
        return count;
    }
}
