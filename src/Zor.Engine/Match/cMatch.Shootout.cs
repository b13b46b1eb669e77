namespace ME;

/// <content>The penalty shoot-out: one kick after another at one goal, until a side cannot be caught up with any more.</content>
public sealed partial class cMatch
{
    private const int RegularRounds = 5;

    /// <summary>How long the ball is seen in the net, or past it, before the winners' celebration has the picture to itself.</summary>
    private const float LastKickSeen = 1f;
    private const float CelebrationSeen = 7f;

    private const float LongestRunUp = 5f;
    private const float Flourish = 3f;
    private const int KickFlourish = 2;

    /// <summary>Half the width of a goal: a ball that goes out further from the middle has missed.</summary>
    private const float HalfGoalWidth = 3.66f;

    /// <summary>How a step of the shoot-out ends.</summary>
    /// <param name="waits">whether the next step waits until everybody is in his place</param>
    private readonly record struct ShootoutStep(int next, float time, int playerOnBall, bool waits = false);

    /// <summary>
    /// Which side has won the shoot-out after a kick: 0 for the one that kicks first, 1 for the other, -1 for neither yet.
    /// </summary>
    /// <param name="rounds">how many rounds were complete before this kick</param>
    /// <param name="leg">0 or 1: which side has just kicked</param>
    public static int ShootoutWinner(int rounds, int leg, ReadOnlySpan<int> goals)
    {
        if (rounds < RegularRounds)
            return goals[0] > goals[1] + RegularRounds - rounds - leg ? 0
                : goals[1] > goals[0] + RegularRounds - 1 - rounds ? 1
                : -1;
        return leg == 0 || goals[0] == goals[1] ? -1
            : goals[0] > goals[1] ? 0
            : 1;
    }

    /// <summary>The number of a side's next taker. Both sides use equally many men, the best takers first.</summary>
    public int getShootoutTakerNum(cTeam team, int count)
    {
        int takers = Math.Min(team.players.Count, team.otherTeam.players.Count);
        return takers == 0 ? count : team.getBestPenaltyTaker(count % takers);
    }

    private cPlayResult processShootout()
    {
        if (engineState == engineStates.SHOOTOUT_CELEBRATE)
            return NextInShootout(engineStateInfo!, teamInPlay, new(engineStates.MATCH_END, CelebrationSeen, playerOnBall));
        var info = engineState == engineStates.SHOOTOUT_PREPARE ? DrawShootout() : engineStateInfo!;
        var kickers = FaceShootoutGoal(info);
        var taker = kickers.players[getShootoutTakerNum(kickers, info.rounds!.Value)];
        var keeper = kickers.otherTeam.teamPos[1];
        v3d spot = kickers.getPenaltyBallAndKickerPos(taker, info.goalDir!.Value)[1];
        if (engineState != engineStates.SHOOTOUT_PREPARE)
            info.prevState = info.state ?? info.prevState;

        var step = engineState switch
        {
            engineStates.SHOOTOUT_PREPARE or engineStates.SHOOTOUT_LOOP => FetchForKick(info, taker, spot),
            engineStates.SHOOTOUT_BALL_RETURN => BringToSpot(taker, spot),
            engineStates.SHOOTOUT_RUN_DOWN => WalkBack(info, taker, spot),
            engineStates.SHOOTOUT_RUN_UP => RunUp(taker, keeper, spot),
            engineStates.SHOOTOUT_PENALTY => TakeShootoutKick(info, taker),
            _ => JudgeKick(info, taker, keeper),
        };
        if (engineState == engineStates.SHOOTOUT_PREPARE)
        {
            info.maxShots = RegularRounds + soccerEngine.rand.Int(2);
            info.toss = soccerEngine.rand.Int(2);
        }
        float walks = TakeShootoutPlaces(info.goalDir.Value, keeper);
        if (step.waits)
            step = step with { time = MathF.Max(step.time, walks) };
        if (step.next == engineStates.SHOOTOUT_CELEBRATE)
            step = step with { time = LastKickSeen };
        return NextInShootout(info, kickers.homeAway, step);
    }

    private static cPlayResult NextInShootout(StateInfo info, TeamID kickers, in ShootoutStep step) =>
        new()
        {
            t = MathF.Max(step.time, ShortestState),
            engineState = step.next,
            engineStateInfo = info,
            teamInPlay = kickers,
            action = actions.NONE,
            playerOnBall = step.playerOnBall,
        };

    /// <summary>Draws the goal for the shoot-out and the side that begins.</summary>
    private StateInfo DrawShootout()
    {
        int goal = soccerEngine.rand.Float() > 0.5f ? -1 : 1;
        var first = soccerEngine.rand.Float() > 0.5f ? TeamID.AWAY : TeamID.HOME;
        (engineStateInfo ??= new StateInfo()).penDirection = goal;
        return new StateInfo
        {
            type = "shootout",
            goalDir = goal,
            goalDirection = goal,
            penDirection = goal,
            order = [first, cSoccerEngine.otherTeam(first)],
            rounds = 0,
            leg = 0,
            goals = [0, 0],
            timeAndShot = [],
        };
    }

    /// <summary>Turns both sides to the one goal of the shoot-out: the side that kicks attacks it, the other defends it.</summary>
    private cTeam FaceShootoutGoal(StateInfo info)
    {
        var kickers = teams[(int)info.order![info.leg!.Value]];
        kickers.setGoalDirection(info.goalDir!.Value);
        kickers.otherTeam.setGoalDirection(-info.goalDir.Value);
        return kickers;
    }

    private static ShootoutStep FetchForKick(StateInfo info, cPlayer taker, v3d spot)
    {
        info.takerNum = taker.playerNum;
        var fetch = taker.team.retrieveDeadball(taker, spot);
        return new(engineStates.SHOOTOUT_BALL_RETURN, fetch.time, fetch.playerNum);
    }

    private static ShootoutStep BringToSpot(cPlayer taker, v3d spot)
    {
        if (taker.team.BringBall(taker, spot, Speeds.jogSpeed) is { } brought)
            return new(engineStates.SHOOTOUT_BALL_RETURN, brought.time, brought.playerOnBall);
        return new(engineStates.SHOOTOUT_RUN_DOWN, taker.team.PlaceBall(taker, spot), taker.playerNum);
    }

    private ShootoutStep WalkBack(StateInfo info, cPlayer taker, v3d spot)
    {
        taker.syncToState();
        taker.moveToX(getKickerPos(spot, info.goalDir!.Value, taker, LongestRunUp), 0f, Speeds.walkSpeed);
        taker.standStill(0.1f);
        return new(engineStates.SHOOTOUT_RUN_UP, 2f + 3f * soccerEngine.rand.Float(), taker.playerNum, waits: true);
    }

    private ShootoutStep RunUp(cPlayer taker, cPlayer keeper, v3d spot)
    {
        taker.syncToState();
        float time = taker.moveTo(spot, soccerEngine.rand.minMax(Speeds.sprintRange));
        keeper.syncToState();
        keeper.standStill(0.1f);
        return new(engineStates.SHOOTOUT_PENALTY, time, taker.playerNum);
    }

    private ShootoutStep TakeShootoutKick(StateInfo info, cPlayer taker)
    {
        // In a very long shoot-out one side misses on purpose, so that it ends.
        bool misses = info.rounds > info.maxShots && info.leg == info.toss;
        var result = taker.shoot(
            new cActionShoot(null)
            {
                goalDirection = info.goalDir!.Value,
                specialType = specialShotTypes.PEN,
                foot = taker.spotKickFoot,
                shootout = true,
                forceMiss = misses,
            }
        );
        TakeOutcome(info, result);
        info.timeAndShot!.Add(new(time, false, taker.team.homeAway, taker.playerNum));
        return new(engineStates.SHOOTOUT_IN_PLAY, result.t, taker.playerNum);
    }

    /// <summary>Judges what became of the ball. After a save or a rebound, follows the ball until that is known.</summary>
    private ShootoutStep JudgeKick(StateInfo info, cPlayer taker, cPlayer keeper)
    {
        cPlayResult result;
        switch (info.state)
        {
            case engineStates.GOAL:
                ball.kickP3d(info.pPos!.Value, info.pVel ?? default, true, false);
                info.goals![info.leg!.Value]++;
                info.timeAndShot![^1] = info.timeAndShot[^1] with { goal = true };
                return EndKick(info, taker, keeper, true);
            case engineStates.OUT_OF_PLAY:
                v3d left = info.pPos!.Value;
                ball.kickP3d(left, info.pVel ?? default, MathF.Abs(left.vy) > HalfGoalWidth, true);
                return EndKick(info, taker, keeper, false);
            case engineStates.KEEPER_MAKING_SAVE:
                result = keeper.processKeeperMakingSave(true, -info.goalDir!.Value)!;
                break;
            default:
                var flight = taker.calcFreeBall(info.pVel ?? ball.getVelocity(0f), meConst.BALL_GRAVITY, default, 0f);
                ball.kick(flight, false, false);
                result = keeper.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = flight, ignore = [taker] });
                if (info.state == engineStates.HITTING_POST)
                    break;
                return EndKick(info, taker, keeper, false);
        }
        TakeOutcome(info, result);
        return new(engineStates.SHOOTOUT_IN_PLAY, result.t, taker.playerNum);
    }

    private static void TakeOutcome(StateInfo info, cPlayResult result)
    {
        info.state = result.engineState;
        info.pPos = result.engineStateInfo?.pPos ?? info.pPos;
        info.pVel = result.engineStateInfo?.pVel;
        info.boundaryInfo = result.engineStateInfo?.boundaryInfo ?? info.boundaryInfo;
    }

    /// <summary>Goes on to the next kick, or ends the shoot-out.</summary>
    private ShootoutStep EndKick(StateInfo info, cPlayer taker, cPlayer keeper, bool scored)
    {
        int leg = info.leg!.Value,
            winner = ShootoutWinner(info.rounds!.Value, leg, info.goals);
        info.rounds += leg;
        info.leg = 1 - leg;
        var hero = scored ? taker : keeper;
        if (winner < 0)
        {
            // A goalkeeper who has dived gets up before he celebrates.
            float free = hero.isIndependent(0f) ? hero.run.stop : 0f;
            hero.animationList.Add(new cPlayerAnimation(PlayerAnimation.FLOURISH, time + free, null) { celebrationType = KickFlourish });
            return new(engineStates.SHOOTOUT_LOOP, free + Flourish, taker.playerNum, waits: true);
        }
        info.winners = info.order![winner];
        info.celebrator = (info.winners == taker.team.homeAway ? taker : keeper).playerNum;
        info.shootout = true;
        teams[(int)info.winners.Value].celebrateGoal(info);
        return new(engineStates.SHOOTOUT_CELEBRATE, LastKickSeen, taker.playerNum);
    }
}
