namespace ME;

/// <summary>A footballer in the match. Every member of both squads has one from the start, on the pitch or not.</summary>
public sealed partial class cPlayer : cPerson
{
    /// <summary>How high the ball may be for the foot, the knee and the chest.</summary>
    public const float maxHeightFoot = 0.4f;
    public const float maxHeightKnee = 0.9f;
    public const float maxHeightChest = 1.6f;

    private readonly cRand rand;
    private readonly cMatchSetup setup;

    /// <summary>His state from before he had played. If he came on in states that were thrown away, he comes on again like that.</summary>
    private cPlayerState? unused;

    public cPlayer(cTeam team, SeFixtureInfoTeamData teamInfo, int playerNum, cSoccerEngine soccerEngine)
        : base(team.match)
    {
        this.team = team;
        this.teamInfo = teamInfo;
        this.playerNum = playerNum;
        this.soccerEngine = soccerEngine;
        rand = soccerEngine.rand;
        setup = soccerEngine.matchSetup;
        teamPos = playerNum;
        playerSetup =
            teamInfo.players[playerNum] ?? throw new ArgumentException($"{teamInfo.name} has no player {playerNum}.", nameof(playerNum));
        form = new(this);
        confidence = new(this);
        onBallPlayerDecisions = new(eDecisionSet.ON_BALL, rand);
        attackingPlayerDecisions = new(eDecisionSet.ATTACKING, rand);
        defendingPlayerDecisions = new(eDecisionSet.DEFENDING, rand);
        mind = new(this);
        hands = new(this);
        dive = new(this);
    }

    public cSoccerEngine soccerEngine { get; }

    public cTeam team { get; }

    public SeFixtureInfoTeamData teamInfo { get; }

    /// <summary>His place in the side's list of players, from 1.</summary>
    public int playerNum { get; private set; }

    /// <summary>His place in the formation + 1, the goalkeeper's being 1.</summary>
    public int teamPos { get; private set; }

    public int quickTeamPos { get; set; }

    /// <summary>The player as the match received him.</summary>
    public SePlayerInfo playerSetup { get; }

    /// <summary>The same man with attributes from 0 to 1, which the engine works with.</summary>
    public SePlayerInfo attributes { get; } = new();

    public cForm form { get; }

    public cConfidence confidence { get; }

    /// <summary>How tall he is seen to be, which decides what he reaches.</summary>
    public float playerHeight => attributes.height;

    public formPlayerTypes type { get; private set; } = formPlayerTypes.defender;

    public TacticalPos currentTacticalPos { get; private set; } = TacticalPos.UNKNOWN;

    public PlayerRoles currentTacticalRole { get; private set; }

    /// <summary>The role that he was given, as an index into those that his place allows.</summary>
    public int roleValue { get; private set; }

    public Foot preferredFoot { get; private set; }

    public Foot spotKickFoot { get; set; }

    public bool onPitch { get; set; }

    /// <summary>When he came into the match.</summary>
    public float startTime { get; private set; }

    public bool IsGoalkeeper => teamPos == 1;

    /// <summary>Whether he strikes the ball, now or next, with his left.</summary>
    public bool UsingLeftFoot =>
        (match.plan is { } plan && match.planIndex < plan.actions.Count ? plan.actions[match.planIndex].foot : spotKickFoot) == Foot.LEFT;

    /// <summary>The foot that the input names: "b", "r" or "l".</summary>
    public static Foot GetPreferredFoot(string footData) =>
        footData switch
        {
            "b" => Foot.BOTH,
            "l" => Foot.LEFT,
            _ => Foot.RIGHT,
        };

    /// <summary>Makes him ready for the match, at its start or when he comes on.</summary>
    public void initState()
    {
        if (unused is not null)
            loadState(unused);
        personType = personTypes.PLAYER;
        startPosition = startVelocity = default;
        StartRun(0f);
        startTime = match.time;
        newRun.Reset(default, 0f);
        preferredFoot = GetPreferredFoot(playerSetup.foot);

        attributes.foreName = playerSetup.foreName;
        attributes.surName = playerSetup.surName;
        attributes.pos = playerSetup.pos;
        attributes.id = playerSetup.id;
        attributes.injType = playerSetup.injType;
        attributes.foot = playerSetup.foot;
        attributes.rating = playerSetup.rating;
        attributes.number = playerSetup.number;
        attributes.height = playerSetup.height;
        attributes.weight = playerSetup.weight;
        float skew = setup.PLAYER_ATTRIBUTE_SKEW.Value;
        foreach (var attribute in Enum.GetValues<AttributeType>())
        {
            if (attribute is not (AttributeType.WORK_RATE or AttributeType.FITNESS))
                attributes[attribute].value = skewAttribute(playerSetup[attribute].value, skew);
        }
        attributes.workRate.value = skewAttribute(playerSetup.workRate.value, skew);
        attributes.creativity.value *= GetCreativityMultiplier();
        attributes.fitness.value = playerSetup.fitness.value;
        freshness = fitnessToFreshness(attributes.fitness.value);
        match.matchStats.updateFitness(team.homeAway, playerNum, getFitness());
        unused ??= saveState(null);
    }

    /// <summary>From the scale of 0 to 20 to that of 0 to 1. A skew above 1 lets the best stand further out.</summary>
    public static float skewAttribute(float attr, float skew) => Trig.Pow(attr / 20f, skew);

    public float GetCreativityMultiplier() =>
        team.currentStateTactics?.inst?.creativity.value switch
        {
            null or CreativityNormal => 1f,
            CreativityDisciplined => 0.95f,
            _ => 1.01f,
        };

    /// <summary>The part of the team that his place belongs to, by its distance from his own goal.</summary>
    public formPlayerTypes getPlayerType()
    {
        if (teamPos < 1 || teamPos > team.formationMetres.Length)
            return formPlayerTypes.midfield;
        if (IsGoalkeeper)
            return formPlayerTypes.keeper;
        float ahead = team.formationMetres[teamPos - 1].x;
        return ahead < 20f ? formPlayerTypes.defender
            : ahead < 80f ? formPlayerTypes.midfield
            : formPlayerTypes.forward;
    }

    public TacticalPos GetTacticalPos() => teamPos > cInstructions.SLOTS ? TacticalPos.UNKNOWN : team.tacticalPositions[teamPos - 1];

    /// <summary>The role that he was given for his place, or the first that the place allows.</summary>
    public PlayerRoles GetPlayerRole()
    {
        if (currentTacticalPos == TacticalPos.UNKNOWN)
            return PlayerRoles.EMPTY;
        var allowed = MatchdayTacticsData.AvailableRoles(currentTacticalPos);
        roleValue = team.currentStateTactics!.inst!.playerRoles[teamPos - 1]?.value ?? 0;
        if (roleValue >= allowed.Count)
            roleValue = 0;
        return allowed[roleValue];
    }

    public bool CurrentlyIsOneOfTheseTacticalPos(TacticalPosGroup positions) => ((int)positions >> (int)currentTacticalPos & 1) != 0;

    /// <summary>How well his body suits a task; only "aerial" tells players apart.</summary>
    public float ratePlayerForRole(string role) =>
        role == "aerial"
            ? (2f * attributes.aerialAbility.value + attributes.strength.value + 4f * cGameutil.limitRange(attributes.height, 1.5f, 2f))
                / 7f
            : 0.5f;

    /// <summary>Queues his next event, one a second.</summary>
    public override void update(float time, cEvent ev)
    {
        if (ev.state == eventStates.RUN && runState == runStates.FORMATION)
            runState = runStates.NONE;
        match.updater.add(time + 1f, cEvent.Type.PERSON, this, eventStates.NONE);
    }
}
