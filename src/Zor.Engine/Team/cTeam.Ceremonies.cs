namespace ME;

/// <content>The entrance before a match and the walk off to the tunnel.</content>
public sealed partial class cTeam
{
    private const float IntroTime = 45f;
    private const float NearTunnel = 3f;

    /// <summary>How far beyond the tunnel's mouth a man walks.</summary>
    private const float IntoTunnel = 8f;

    private void processLineup()
    {
        if (match.teamInPlay != homeAway)
            return;
        switch (match.engineState)
        {
            case engineStates.MATCH_FIRST_STATE:
                Follow(engineStates.KICKOFF_LINEUP_SHAKE, StateDurations.FIRST_STATE);
                break;
            case engineStates.KICKOFF_LINEUP_SHAKE:
                if (!soccerEngine.host.InFastMode)
                    soccerEngine.host.StartGameIntro();
                Follow(engineStates.KICKOFF_LINEUP_TO_FORMATION, IntroTime);
                break;
            case engineStates.KICKOFF_LINEUP_TO_FORMATION:
                float other = otherTeam.returnPlayersToKickOffPositions(3, match.teamInPlay, true, true, false).time;
                float own = returnPlayersToKickOffPositions(3, match.teamInPlay, true, true, false).time;
                Follow(engineStates.KICK_OFF_PREPARE, MathF.Max(other, own));
                break;
        }
    }

    /// <summary>Walks everyone to the tunnel and returns when the last one is there.</summary>
    public float returnPlayersToTunnel()
    {
        v3d tunnel = soccerEngine.places.tunnel,
            inside = tunnel - new v3d(0f, IntoTunnel, 0f);
        float longest = 0.1f;
        foreach (var player in players.Values)
        {
            bool farSide = v3d.dist(player.startPosition, tunnel) > NearTunnel && player.startPosition.vy >= 34f;
            v3d target = farSide ? tunnel : inside;
            if (v3d.dist(player.startPosition, target) <= NearTunnel)
                continue;
            longest = MathF.Max(longest, player.moveAndRotate(target, 1, soccerEngine.rand.randSpeed("walk"), 0f, 0f, 1f));
            player.run.stopAtEnd(100f);
        }
        return longest;
    }

    public bool allPlayersOffPitch()
    {
        foreach (var player in players.Values)
        {
            if (cSoccerEngine.isOnPitch(player.getPosition(0f), 0f))
                return false;
        }
        return true;
    }

    private void Follow(int state, float after)
    {
        match.nextEngineState = state;
        match.nextStateTime = match.time + after;
        match.nextTeamInPlay = match.teamInPlay;
        match.nextPlayerOnBall = match.playerOnBall;
        match.nextEngineStateInfo = match.engineStateInfo;
    }
}
