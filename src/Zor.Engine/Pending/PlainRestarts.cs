using Zor.Core;

namespace ME;

/// <summary>The taker runs to the spot, both teams take their shape, the ball lies there, and he plays a plain pass.</summary>
[Pending("How throw-ins, goal kicks and corners are taken, free kicks and penalties.")]
internal static class PlainRestarts
{
    private const float Breath = 1f;

    public static void Run(cTeam team)
    {
        var match = team.match;
        if (match.teamInPlay != team.homeAway)
            return;
        switch (match.engineState)
        {
            case engineStates.THROW_IN_PREPARE:
                Prepare(team, engineStates.THROW_IN, cMatch.clampToPitch(OutAt(match), 0f));
                break;
            case engineStates.GOAL_KICK_PREPARE:
                v3d area = new(team.goalDirection * -46.5f, Math.Clamp(OutAt(match).vy, -5f, 5f), 0f);
                Prepare(team, engineStates.GOAL_KICK, area);
                break;
            case engineStates.CORNER_PREPARE:
                v3d flag = new(team.goalDirection * 52f, MathF.CopySign(39f, OutAt(match).vy), 0f);
                Prepare(team, engineStates.CORNER, cMatch.clampToPitch(flag, 0.3f));
                break;
            default:
                Take(team);
                break;
        }
    }

    private static v3d OutAt(cMatch match) => match.engineStateInfo?.pPos ?? match.ball.getPosition(0f);

    private static void Prepare(cTeam team, int next, v3d spot)
    {
        var match = team.match;
        spot = v3d.flattenZ(spot);
        int number = next == engineStates.CORNER || !team.players.ContainsKey(match.playerOnBall)
            ? team.getClosestPlayers(spot, [team.getKeeperNum()], null, float.PositiveInfinity).closest
            : match.playerOnBall;
        var taker = team.players[number];
        taker.syncToState();
        float time = taker.moveToX(spot, 0f, match.seSetup.movements.jog);
        taker.standStill(Breath);
        var options = new cFormationOptions { maxTime = time };
        team.formationToBallPos(spot, team.homeAway, options);
        team.otherTeam.formationToBallPos(spot, team.homeAway, options);
        team.setMatchState(new cPlayResult
        {
            t = time + Breath,
            engineState = next,
            engineStateInfo = new StateInfo { type = "", kickPos = spot },
            teamInPlay = team.homeAway,
            action = actions.NONE,
            playerOnBall = number,
        });
    }

    private static void Take(cTeam team)
    {
        var match = team.match;
        var taker = team.players[match.playerOnBall];
        match.ball.player = null;
        match.ball.move(match.engineStateInfo!.kickPos!.Value);
        match.plan = null;
        var result = taker.orchestrate();
        team.setMatchState(result);
        match.formationParams.Set(team, result.t, match.ball.getPosition(result.t), result.teamInPlay, 0f, 0f);
    }
}
