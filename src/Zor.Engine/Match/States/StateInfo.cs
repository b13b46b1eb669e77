namespace ME;

/// <summary>What a state passes on to the next one beside its code. Later states write into the same object.</summary>
public sealed class StateInfo
{
    /// <summary>"deadBall" when the ball left the pitch; else the situation that the next state has to deal with.</summary>
    public string? type { get; set; }
    public int? phase { get; set; }
    public TeamID? team { get; set; }
    public int? playerNum { get; set; }

    /// <summary>The match time of something that a later state judges.</summary>
    public float? t { get; set; }

    // Where the ball met a line or the frame of a goal, how it moved there, and which line that was.
    public v3d? pPos { get; set; }
    public v3d? pVel { get; set; }

    /// <summary>[0] 0 the goal line, 1 the touchline, 2 the goal itself; [1] 0 its negative end, 1 its positive one.</summary>
    public int[]? boundaryInfo { get; set; }
    public int? post { get; set; }

    /// <summary>The number of the goalkeeper at the end that <see cref="boundaryInfo"/> names.</summary>
    public int? keeper { get; set; }

    /// <summary>Who is credited with a goal, or will be if a ball goes in that the goalkeeper or the woodwork has touched.</summary>
    public GoalCredit? goal { get; set; }
    public v3d? foulPos { get; set; }

    // A pass on its way: where from, where to, and whether it is short (1), longer (0) or a long ball (2).
    public v3d? PassStart { get; set; }
    public v3d? PassEnd { get; set; }
    public int? PassTypeVal { get; set; }

    /// <summary>Whether the pass is no long ball.</summary>
    public bool IsPassToMan() => PassTypeVal is 0 or 1;

    // Goals and celebrations.
    public bool? owngoal { get; set; }
    public v3d? shotPosition { get; set; }
    public int? celebrator { get; set; }
    public int? goalDirection { get; set; }
    public bool? celebrate { get; set; }
    public celebTypes? celebType { get; set; }
    public int? celebCount { get; set; }
    public v3d? celebPoint { get; set; }
    public v3d? runStartPoint { get; set; }
    public bool? shootout { get; set; }

    // The shoot-out; both pairs are in the order in which the sides kick.
    public int? goalDir { get; set; }
    public TeamID[]? order { get; set; }
    public int[]? goals { get; set; }
    public int? rounds { get; set; }

    /// <summary>The index in <see cref="order"/> of the side that kicks now.</summary>
    public int? leg { get; set; }
    public int? maxShots { get; set; }
    public int? toss { get; set; }
    public List<cTimeAndShot>? timeAndShot { get; set; }

    /// <summary>The state that the last kick led to, and the one before that.</summary>
    public int? state { get; set; }
    public int? prevState { get; set; }
    public TeamID? winners { get; set; }

    // Restarts.
    public int? setPieceState { get; set; }
    public int? cornerIdx { get; set; }
    public int? taker { get; set; }
    public int? receiver { get; set; }
    public v3d? kickPos { get; set; }
    public eSetPieceKickType? kickType { get; set; }
    public int? takerNum { get; set; }

    /// <summary>Whether the taker has already been to the start of his run-up.</summary>
    public bool? doneRunDown { get; set; }

    /// <summary>The match time since which the taker waits for the others, or -1.</summary>
    public float? waitStart { get; set; }

    /// <summary>Whether the ball lies ready, so that the picture need not fast-forward any more.</summary>
    public bool? endDeadballSpeedUp { get; set; }

    /// <summary>The layout of men before the goal: 0 and 1 take turns while they wait, 2 is for the kick.</summary>
    public int? formationPosFlag { get; set; }
    public freeKickTypes? fkType { get; set; }
    public eFreeKickType? freeKickIntent { get; set; }

    /// <summary>The numbers of the men in the wall.</summary>
    public List<int>? wallPlayers { get; set; }
    public int? penDirection { get; set; }
    public eThrowInAction? throwAction { get; set; }

    /// <summary>How long a thrower has had the ball ready.</summary>
    public float? totalWait { get; set; }

    // Goal kicks and goalkeepers with the ball in hand.
    public v3d? targetPos { get; set; }
    public cPlayer? targetPlayer { get; set; }
    public keeperKickSubStates? subState { get; set; }
    public bool? forceLongKick { get; set; }

    // The state that was interrupted for a change of tactics.
    public int? preInstEs { get; set; }
    public StateInfo? preInstEsi { get; set; }

    /// <summary>The side whose change opened the break.</summary>
    public TeamID? doneTeam { get; set; }

    // The numbers of the men who go off and of their substitutes, then of the men who change places and of those whose places they take.
    public List<int>? playersOff { get; set; }
    public List<int>? playersOn { get; set; }
    public List<int>? swapsOff { get; set; }
    public List<int>? swapsOn { get; set; }

    /// <summary>The formation asked for, or -1 when the instructions stay.</summary>
    public int? instChanges { get; set; }

    /// <summary>When the first and the last substitute meets the man whom he replaces.</summary>
    public float? meetTimeMin { get; set; }
    public float? meetTimeMax { get; set; }

    // Challenges.
    public cFoul? checkFoul { get; set; }
    public cPlayer? tackleLoser { get; set; }
    public cPlayer? fallOver { get; set; }
    public v3d? interceptVel { get; set; }
    public cPlayer? targetedPlayer { get; set; }
    public bool? TackleFail { get; set; }
    public int? TackleWinnerNum { get; set; }
    public TeamID? TackleWinnerTeam { get; set; }
    public int? TackleLoserNum { get; set; }
    public TeamID? TackleLoserTeam { get; set; }

    /// <summary>Both men of the duel jump for the ball.</summary>
    public bool InTheAir { get; set; }

    // Fouls, cards and injuries, with the restart that follows them.
    public int? kickState { get; set; }
    public int? cardState { get; set; }
    public int? refState { get; set; }
    public int? fouledNum { get; set; }
    public int? injID { get; set; }
    public int? injLen { get; set; }
    public int? foulEs { get; set; }
    public StateInfo? foulEsi { get; set; }

    // The last touch that brought the ball under control: his speed squared, the time, the place, and where the man with the ball stood.
    public float? playervel { get; set; }
    public float? controltime { get; set; }
    public v3d? controlpos { get; set; }
    public v3d? controltarget { get; set; }

    // Shots and saves.
    public v3d? shotPos { get; set; }
    public cPlayer? shotTaker { get; set; }
    public v3d? aimPos { get; set; }
    public shotTypes? shotType { get; set; }
    public PlayerAnimation? Animation { get; set; }

    /// <summary>1 marks a penalty, and a shot that the goalkeeper dives for.</summary>
    public int? shotInfo { get; set; }
    public bool? shotBlocked { get; set; }
    public bool? shotOnTarget { get; set; }
    public v3d? shooterPosition { get; set; }
    public v3d? shotEndPos { get; set; }
    public saveMethods? saveMethod { get; set; }
    public bool? dive { get; set; }
    public bool? Smother { get; set; }

    /// <summary>A copy that later changes to this object do not reach; the records inside it are copied, too.</summary>
    public StateInfo Copy()
    {
        var copy = (StateInfo)MemberwiseClone();
        copy.preInstEsi = preInstEsi?.Copy();
        copy.foulEsi = foulEsi?.Copy();
        copy.goals = goals?.ToArray();
        copy.timeAndShot = timeAndShot?.ToList();
        return copy;
    }
}
