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
        int direction = team.goalDirection;
        v3d outAt = match.engineStateInfo?.pPos ?? match.ball.getPosition(0f);
        switch (match.engineState)
        {
            case engineStates.THROW_IN_PREPARE:
                Prepare(team, engineStates.THROW_IN, cMatch.clampToPitch(outAt, 0f));
                break;
            case engineStates.GOAL_KICK_PREPARE:
                Prepare(team, engineStates.GOAL_KICK, new v3d(-46.5f * direction, Math.Clamp(outAt.vy, -5f, 5f)));
                break;
            case engineStates.CORNER_PREPARE:
                Prepare(team, engineStates.CORNER, cMatch.clampToPitch(new v3d(52f * direction, MathF.CopySign(39f, outAt.vy)), 0.3f));
                break;
            default:
                Take(team);
                break;
        }
    }

    /// <summary>The taker runs to the spot; once he is there the ball lies before him for a moment.</summary>
    private static void Prepare(cTeam team, int next, v3d spot)
    {
        var match = team.match;
        if (match.engineStateInfo?.kickPos is { } placed)
        {
            match.ball.player = null;
            match.ball.move(placed);
            team.players[match.playerOnBall].syncToState();
            team.players[match.playerOnBall].standStill(Breath);
            Follow(team, next, Breath, placed, match.playerOnBall);
            return;
        }
        spot = v3d.flattenZ(spot);
        int number = next == engineStates.CORNER || !team.players.ContainsKey(match.playerOnBall)
            ? team.getClosestPlayers(spot, [team.getKeeperNum()], null, float.PositiveInfinity).closest
            : match.playerOnBall;
        var taker = team.players[number];
        taker.syncToState();
        float time = taker.moveToX(spot, 0f, match.seSetup.movements.jog);
        var options = new cFormationOptions { maxTime = time };
        team.formationToBallPos(spot, team.homeAway, options);
        team.otherTeam.formationToBallPos(spot, team.homeAway, options);
        Follow(team, match.engineState, time, spot, number);
    }

    private static void Take(cTeam team)
    {
        var match = team.match;
        match.plan = team.players[match.playerOnBall].selectPlan(specialShotTypes.OPEN_PLAY, 0f);
        match.planIndex = 0;
        var result = team.players[match.playerOnBall].orchestrate();
        team.setMatchState(result);
        match.formationParams.Set(team, result.t, match.ball.getPosition(result.t), result.teamInPlay, 0f, 0f);
    }

    private static void Follow(cTeam team, int state, float after, v3d spot, int taker) => team.setMatchState(new cPlayResult
    {
        t = after,
        engineState = state,
        engineStateInfo = new StateInfo { type = "", kickPos = spot },
        teamInPlay = team.homeAway,
        action = actions.NONE,
        playerOnBall = taker,
    });
}
