namespace ME;

/// <content>
/// Sets a match up. The first random draws must keep their order, or every match comes out differently: the side that kicks off, the
/// directions of play, then one draw for each side.
/// </content>
public sealed partial class cMatch
{
    private const float FirstEvent = 0.1f;

    public void init()
    {
        soccerEngine.InitSubEntrancePlaces(soccerEngine.input.subsPermitted);
        matchStats.init(this);
        foreach (var side in KEY.teams)
            squads[(int)side] = new cSquad(side, fixtureInfo.Side(side), soccerEngine);
        foreach (var side in KEY.teams)
            teams[(int)side] = new cTeam(side, fixtureInfo.Side(side), squads[(int)side], soccerEngine, this);
        initTiming();
        InitState();
        foreach (var team in teams)
            team.returnPlayersToKickOffPositions(0, teamInPlay, true, true, false);
        runToNewRun(0f, 0.5f);
        KeepLines(Newest);
        soccerEngine.host.StateMade(this);
        doLiveUpdates(0);
    }

    private void InitState()
    {
        engineState = engineStates.MATCH_FIRST_STATE;
        halfStart = true;
        engineStateInfo = nextEngineStateInfo = new StateInfo { type = "kickOffPrepare", phase = 0 };
        ball.initState();
        var rand = soccerEngine.rand;
        teamInPlay = nextTeamInPlay = prevTeamInPlay = kickoffTeam = (TeamID)rand.Int(2);
        int homeDirection = rand.Int(2) == 0 ? -1 : 1;
        teams[(int)TeamID.HOME].initState(homeDirection);
        teams[(int)TeamID.AWAY].initState(-homeDirection);
        foreach (var team in teams)
            teamAvgRatings[team.index] = team.players.Values.Sum(player => player.playerSetup.rating) / (float)cTeam.numStarting;
        nextStateTime = FirstEvent;
        nextEngineState = engineStates.MATCH_FIRST_STATE;
        AppointOfficials();
        saveState();
        updater.add(FirstEvent, cEvent.Type.MATCH);
        foreach (var side in KEY.teams)
        {
            foreach (var player in fixtureInfo.Side(side).players)
                player?.AssertAttributeValues();
        }
    }
}
