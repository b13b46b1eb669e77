namespace ME.Tests;

public class PlayerTests
{
    private readonly Pitch pitch = new();
    private readonly cPlayer player;

    public PlayerTests() => player = Create(9);

    private cMatch Match => pitch.Match;

    [Fact]
    public void AttributesRunFromZeroToOneWithTheBestFurtherOut()
    {
        Assert.Equal(1f, cPlayer.skewAttribute(20f, 1.3f));
        Assert.Equal(0.4061f, cPlayer.skewAttribute(10f, 1.3f), 4);
        Assert.Equal(1f, player.attributes.pace.value);
        Assert.Equal(player.playerSetup.workRate.value > 0f, player.attributes.workRate.value > 0f);
        Assert.Equal(player.playerSetup.fitness.value, player.attributes.fitness.value);
        Assert.Equal(0.2f, cPlayer.fitnessToFreshness(10f));
        Assert.Equal(Foot.RIGHT, cPlayer.GetPreferredFoot("x"));
    }

    [Fact]
    public void BreathGoesAtAFastRunInPlayAndComesBackStanding()
    {
        Match.engineState = engineStates.PLAYER_IN_CONTROL;
        player.startPosition = default;
        player.newRun.addSection(30f, default, new(0.92f * player.maxSpeed(false), 0f));
        player.UpdateEnergy(3f);
        float spent = player.energy;
        Assert.True(spent < 1f);
        Assert.True(player.maxSpeed(true) < player.maxSpeed(false));
        Match.engineState = engineStates.THROW_IN_PREPARE;
        player.UpdateEnergy(1f);
        Assert.True(player.energy > spent);
    }

    [Fact]
    public void WorkCostsFreshnessAndAKeeperLess()
    {
        var keeper = Create(1);
        foreach (var man in new[] { player, keeper })
        {
            man.injuryFreshness(0.1f);
            man.calcFreshness();
            Assert.InRange(man.freshness, 0.5f, 0.999f);
        }
        Assert.True(keeper.freshness > player.freshness);
    }

    /// <summary>At each new state a player goes on from where he was, however his runs and states end.</summary>
    [Fact]
    public void NobodyJumpsBetweenStates()
    {
        var rand = new cRand(5);
        float time = 0f;
        v3d last = player.getPosition(0f);
        for (int state = 0; state < 200; state++)
        {
            float length = 0.05f + 2f * rand.Float();
            Match.time = Match.simTime = time;
            Match.nextStateTime = time + length;
            v3d target = new(rand.minMax(-51f, 51f), rand.minMax(-38f, 38f));
            if (state % 5 == 3)
                player.setIndependent(indyTypes.FALLING, 0f, player.run.stop);
            else if (state % 5 != 4)
                player.move(target, 1 + state % 2, 7f, 4f, state % 3 * 9f, 1f);
            player.runToNewRun(time, Match.nextStateTime);
            for (float t = 0f; t < length; t += 0.01f)
            {
                v3d pos = player.newRun.positionAbs(time + t);
                Assert.True(v3d.dist(last, pos) < 0.6f, $"state {state}: from {last} to {pos}");
                last = pos;
            }
            player.prepareNextState(length, 9);
            time = Match.nextStateTime;
        }
    }

    [Fact]
    public void AStateLoadedAgainLeadsToTheSameNextOne()
    {
        player.move(new(20f, 10f), 1, 7f, 0f, 0f, 1f);
        player.playerActions.AddAction(playerAction.DIVING, 0.5f, 1.2f);
        player.formationNoiseValues[3] = 0.4f;
        player.playerDecisions = player.attackingPlayerDecisions;
        player.playerDecisions.bestDecisionIndex = (int)eAttackingDecisions.RUN_INTO_BOX;
        player.playerDecisions.results[4].positionData = new() { runTarget = new(40f, 3f) };
        Match.nextStateTime = 0.5f;
        player.runToNewRun(0f, 0.5f);
        var saved = player.saveState(null);

        string first = Next();
        Match.simTime = 0f;
        player.playerDecisions.Reset();
        player.formationNoiseValues[3] = 0f;
        player.loadState(saved);
        Assert.Equal(first, Next());
        Assert.Equal(new v2d(40f, 3f), player.playerDecisions!.results[4].positionData!.runTarget);

        string Next()
        {
            player.prepareNextState(0.5f, 9);
            return $"{player.startPosition.vx:R} {player.startVelocity.vx:R} {player.maxiSpeed:R} {player.run.stop} {player.effort:R} "
                + $"{player.playerActions.IsPerformingAction(playerAction.DIVING, 0.7f)} {player.formationNoiseValues[3]} {player.playerDecisions?.bestDecisionIndex}";
        }
    }

    [Theory]
    [InlineData(60f, 36f)]
    [InlineData(30f, 30.5f)]
    [InlineData(90f, 41.5f)]
    public void KicksAreStruckHarderTheFurtherTheyGo(float distance, float speed)
    {
        v3d target = new(distance - 50f, 0f);
        var flight = player.calcKick(ref target, new(25f, 36f), 0f, default, 0f, 0f, true, 0f, new(-50f, 0f));
        Assert.Equal(speed, v3d.getLengthXY(flight.kickVelocity), 3);
    }

    [Fact]
    public void AKickPassesItsTargetWithOrWithoutCurl()
    {
        foreach (var curl in new v3d[] { default, new(3f, 0f), new(-40f, 0f) })
        {
            v3d target = new(15f, 12f, 1.5f);
            var flight = player.calcKick(ref target, new(20f, 30f), 0f, curl, 0f, 0f, false, 0f, new(-10f, 0f));
            float nearest = float.MaxValue;
            for (float t = 0f; t < 3f; t += 0.005f)
                nearest = MathF.Min(nearest, v3d.dist(flight.position(t), target));
            Assert.True(nearest < 0.4f, $"curl {curl} misses by {nearest}");
        }
    }

    [Fact]
    public void ATargetOnTheBallMovesForTheCallerToo()
    {
        v3d target = new(5f, 5f);
        player.calcKick(ref target, new(20f, 30f), 0f, default, 0f, 0f, false, 0f, target);
        Assert.Equal(new v3d(5.01f, 5.01f), target);
    }

    [Fact]
    public void AGoalOnThePitchCountsForTheSideThatAttacksIt()
    {
        pitch.Match.teams[0].goalDirection = -1;
        pitch.Match.teams[1].goalDirection = 1;
        foreach (var team in pitch.Match.teams)
            team.teamPos[1] = Create(1, team);
        var (state, info) = player.createDeadBallEngineStateInfo(
            new()
            {
                hitBoundary = true,
                boundaryInfo = [2, 0],
                pPos = new(-52f, 1f),
            }
        );
        Assert.Equal(engineStates.GOAL, state);
        Assert.Equal(1, info.keeper);
        Assert.Single(Match.goalTimes);
        Assert.Equal(engineStates.HITTING_POST, player.createDeadBallEngineStateInfo(new()).engineState);
    }

    /// <summary>
    /// Each touch is a letter and a number: h is a touch by the side that scores, p its penalty, a a touch by the other side, d a
    /// deflection by it, k the goalkeeper's hand and w the woodwork.
    /// </summary>
    [Theory]
    [InlineData("h7 h9", 9, 7, goalTypes.OPEN_PLAY)]
    [InlineData("h7 h9 k1", 9, 7, goalTypes.OPEN_PLAY)]
    [InlineData("h7 h9 k1 w0", 9, 7, goalTypes.OPEN_PLAY)]
    [InlineData("h9 w0 w0", 9, 0, goalTypes.OPEN_PLAY)]
    [InlineData("h7 h9 k1 h8", 8, 9, goalTypes.OPEN_PLAY)]
    [InlineData("h7 p9", 9, 0, goalTypes.PENALTY)]
    [InlineData("h7 p9 k1 w0", 9, 0, goalTypes.PENALTY)]
    [InlineData("p9 k1 h9", 9, 0, goalTypes.OPEN_PLAY)]
    [InlineData("h7 h9 d4", 9, 0, goalTypes.OPEN_PLAY)]
    [InlineData("h9 a4", 4, 0, goalTypes.OWN_GOAL)]
    [InlineData("h9 a5 d4 w0", 4, 0, goalTypes.OWN_GOAL)]
    public void AGoalBelongsToWhoeverPlayedTheBall(string touches, int scorer, int assister, goalTypes type)
    {
        foreach (var team in pitch.Match.teams)
            team.teamPos[1] = Create(1, team);
        var side = Match.teams[0];
        foreach (int number in (int[])[7, 8, 9])
            side.players[number] = Create(number);
        var contact = new cCollisionInfo { pPos = new(52f * side.goalDirection, 1f) };
        foreach (string touch in touches.Split(' '))
        {
            var info = touch[0] switch
            {
                'k' => new StateInfo { goal = Match.CreditGoal(side) },
                'w' => player.createDeadBallEngineStateInfo(contact).info,
                _ => null,
            };
            side.UpdatePreviousTeammate();
            (Match.prevPlayerOnBall, Match.prevTeamInPlay) = (Match.playerOnBall, Match.teamInPlay);
            Match.engineStateInfo = info;
            Match.engineState = touch[0] switch
            {
                'k' => engineStates.KEEPER_MAKING_SAVE,
                'w' => engineStates.HITTING_POST,
                'p' => engineStates.PENALTY_PREPARE,
                'd' => engineStates.INTERCEPT,
                _ => engineStates.PLAYER_IN_CONTROL,
            };
            if (touch[0] != 'w')
                (Match.playerOnBall, Match.teamInPlay) = (touch[1] - '0', touch[0] is 'h' or 'p' ? TeamID.HOME : TeamID.AWAY);
        }
        (contact.hitBoundary, contact.boundaryInfo) = (true, [2, 0]);
        var goal = player.createDeadBallEngineStateInfo(contact).info.goal!.Value;
        Assert.Equal((TeamID.HOME, scorer, assister, type), (goal.side, goal.scorer.playerNum, goal.assister.playerNum, goal.type));
        Assert.Equal(type == goalTypes.OWN_GOAL, goal.scorer.team == TeamID.AWAY);
    }

    /// <summary>What men of the midfield lose and win in an average match: duels as dribblers, passes and long balls.</summary>
    [Theory]
    [InlineData("in the centre", 3, 0, 3, 47, 4, 3)]
    [InlineData("out wide", 11, 1, 1, 20, 6, 4)]
    [InlineData("a winger further up", 17, 1, 1, 13, 8, 4)]
    public void AnAverageMatchIsRatedAlikeInEveryPlace(string place, int beaten, int past, int lost, int passes, int astray, int crosses)
    {
        Note(cFormConstants.dodgedTackle, beaten, past);
        Note(cFormConstants.pass, lost, passes);
        Note(cFormConstants.longBall, astray, crosses);
        float rating = player.form.get(5400f);
        Assert.True(rating is > 6.5f and < 7.3f, $"{place}: {rating}");

        void Note(Outcome weights, int failures, int successes)
        {
            for (int i = 0; i < failures + successes; i++)
                player.form.AddWinOrLoss(player.type, i >= failures, null, weights);
        }
    }

    [Fact]
    public void FormGrowsInWeightAndConfidenceFades()
    {
        Assert.Equal(6f, player.form.get(0f));
        player.form.adjust(2.5f, 2.5f, 0f);
        // Four of 4.75 actions succeeded, which counts by half after 25 minutes.
        Assert.Equal(6.789f, player.form.get(1500f), 3);
        Match.simTime = 10f;
        player.confidence.set(0.2f);
        Assert.Equal(0.9f, player.confidence.get(0f), 4);
        Assert.InRange(player.confidence.get(60f), 0.75f, 0.8f);
        player.confidence.set(-2f);
        Assert.Equal(0.2f, player.confidence.get(0f), 4);
        player.form.AddWin(formPlayerTypes.keeper, 1f, 1f);
        Assert.Equal(0.2f, player.confidence.get(0f), 4);
    }

    private cPlayer Create(int number, cTeam? side = null)
    {
        var engine = pitch.Engine;
        for (int i = 0; i < 2 && Match.teams[i] is null; i++)
        {
            var info = Match.fixtureInfo.Side((TeamID)i);
            Match.teams[i] = new cTeam((TeamID)i, info, new cSquad((TeamID)i, info, engine), engine, Match);
        }
        side ??= Match.teams[0];
        var created = new cPlayer(side, side.teamInfo, number, engine);
        created.initState();
        return created;
    }

    [Fact]
    public void TheFirstChangeIsRemembered()
    {
        var attribute = new PlayerAttribute(18f);
        attribute.MultiplyValue(1.2f, 20f);
        attribute.MultiplyValue(0.9f, 20f);
        Assert.Equal((18f, 18f, true), (attribute.value, attribute.unmoddedValue, attribute.modded));
        attribute.RevertValue();
        Assert.Equal((18f, 0f, false), (attribute.value, attribute.unmoddedValue, attribute.modded));
    }
}
