namespace ME;

/// <summary>Watches each place of a formation, to tell one role from another.</summary>
public sealed class MenMeter
{
    private readonly ManReport[][] men = [NewMen(), NewMen()];
    private readonly float[] onBall = new float[2];
    private TeamID lastOnBall = TeamID.UNDEFINED;
    private ManReport? passer;

    private static ManReport[] NewMen() => [.. Enumerable.Range(0, cMatchSetup.NUM_STARTING_PLAYERS).Select(_ => new ManReport())];

    public ManReport[][] Finish()
    {
        for (int side = 0; side < 2; side++)
            foreach (var man in men[side])
            {
                man.height /= MathF.Max(onBall[side], 0.01f);
                man.wide /= MathF.Max(onBall[side], 0.01f);
                man.heightWithout /= MathF.Max(onBall[1 - side], 0.01f);
            }
        return men;
    }

    /// <param name="starts">Where the men of each side are at the start of the state.</param>
    public void Measure(cMatch match, cState state, List<v3d>[] starts)
    {
        if (state.engineState >= engineStates.OUT_OF_PLAY)
            lastOnBall = TeamID.UNDEFINED;
        if (state.teamInPlay == TeamID.UNDEFINED || ManOf(match, state.teamInPlay, state.playerOnBall) is not { } man)
            return;
        if (state.engineState == engineStates.PLAYER_IN_CONTROL)
        {
            MeasurePlaces(match, state, starts);
            if (lastOnBall != state.teamInPlay)
            {
                passer = null;
                if (lastOnBall != TeamID.UNDEFINED)
                {
                    man.ballsWon++;
                    man.ballsWonUpfield += HeightOf(state, state.teamInPlay, state.ballStartPos) > cSoccerEngine.pitchThirdLength ? 1 : 0;
                }
                lastOnBall = state.teamInPlay;
            }
        }
        if (state.action == actions.SHOOT)
        {
            man.shots++;
            if (passer is not null && passer != man)
                passer.shotsSetUp++;
            passer = null;
        }
        else if (state.action == actions.DRIBBLE)
        {
            man.carried += v3d.distXY(state.ballStartPos, match.ball.getPosition(state.nextStateTime - state.time));
            man.beaten += state.nextInfoThen is { TackleFail: true } duel && duel.TackleWinnerNum == state.playerOnBall ? 1 : 0;
        }
        else if (state is { action: actions.INTERCEPT, nextEngineState: engineStates.INTERCEPT })
        {
            if (ManOf(match, state.nextTeamInPlay, state.nextPlayerOnBall) is { } tackler)
                tackler.tackles++;
        }
        else if (state.nextInfoThen is { PassStart: not null } next && next != state.infoThen)
            MeasurePass(match, state, next, man);
    }

    /// <summary>Counts a lofted ball in play.</summary>
    public void MeasureLongBall(cMatch match, cState state, bool isCross)
    {
        if (ManOf(match, state.teamInPlay, state.playerOnBall) is not { } man)
            return;
        man.longBalls++;
        man.crosses += isCross ? 1 : 0;
    }

    private void MeasurePass(cMatch match, cState state, StateInfo next, ManReport man)
    {
        passer = man;
        if (
            state.nextEngineState != engineStates.PLAYER_IN_CONTROL
            || state.nextTeamInPlay != state.teamInPlay
            || ManOf(match, state.nextTeamInPlay, state.nextPlayerOnBall) is not { } receiver
        )
            return;
        receiver.received++;
        receiver.receivedHigh += next.IsPassToMan() ? 0 : 1;
        if (next.PassEnd is { } end && PlayMeter.IsInArea(match, v3d.pitchPos(state.teams[(int)state.teamInPlay].goalDirection, end)))
            receiver.receivedInArea++;
    }

    private void MeasurePlaces(cMatch match, cState state, List<v3d>[] starts)
    {
        float taken = state.nextStateTime - state.time;
        onBall[(int)state.teamInPlay] += taken;
        foreach (var team in match.teams)
            for (int i = 0; i < starts[team.index].Count; i++)
            {
                if (ManOf(match, team.homeAway, state.teams[team.index].Men[i].playerNum) is not { } man)
                    continue;
                v3d place = starts[team.index][i];
                float height = taken * HeightOf(state, team.homeAway, place);
                if (team.homeAway != state.teamInPlay)
                {
                    man.heightWithout += height;
                    continue;
                }
                man.height += height;
                man.wide += taken * MathF.Abs(place.vy);
            }
    }

    private static float HeightOf(cState state, TeamID side, v3d place) =>
        place.vx * state.teams[(int)side].goalDirection + cSoccerEngine.pitchHalfLength;

    private ManReport? ManOf(cMatch match, TeamID side, int number) =>
        match.teams[(int)side].playerCache.TryGetValue(number, out var player)
            ? men[(int)side].ElementAtOrDefault(player.teamPos - 1)
            : null;
}
