namespace ME;

/// <summary>One side on the pitch: its men, its shape and what it does in every state.</summary>
public sealed partial class cTeam
{
    public const int numStarting = cMatchSetup.NUM_STARTING_PLAYERS;
    public const int numSubs = cMatchSetup.NUM_SUB_PLAYERS;
    public const int totalPlayers = numStarting + numSubs;

    public readonly cSoccerEngine soccerEngine;
    public readonly cMatch match;
    public readonly TeamID homeAway;
    public readonly int index;
    public readonly SeFixtureInfoTeamData teamInfo;
    public readonly cSquad squad;

    /// <summary>+1 when the team attacks the goal at x = +52, else -1.</summary>
    public int goalDirection = 1;

    /// <summary>Index of the team's own goal in the pairs of landmarks.</summary>
    public int dirIndex;

    public cInstructions inst = new();

    /// <summary>The tactics that this state is played with.</summary>
    public cTactics? currentStateTactics;
    private cInstructions? tacticsSource;

    /// <summary>The tactical positions that belong to the places of the formation.</summary>
    public TacticalPos[] tacticalPositions = [];

    public int formationID;

    /// <summary>The places of the formation in metres from the team's own goal line.</summary>
    public v2d[] formationMetres = [];

    /// <summary>The same places as shares of the pitch in percent.</summary>
    public v2d[] formation = [];

    /// <summary>The places in metres while the side has the ball.</summary>
    public v2d[] placesWithBall = [];

    /// <summary>The places in metres while the opponents have the ball.</summary>
    public v2d[] placesWithoutBall = [];

    /// <summary>Where they stand while a side attacks that the opponents have shot at again and again.</summary>
    public v2d[] placesUnderFire = [];

    /// <summary>Every man of the squad by his number.</summary>
    public readonly Lineup playerCache = new();

    /// <summary>The men on the pitch by number, in the order in which they were filled in.</summary>
    public readonly Lineup players = new();

    /// <summary>The same men by place + 1, in the same order; the goalkeeper's is 1.</summary>
    public readonly Lineup teamPos = new();

    /// <summary>The same men again, for decisions that look at them many times a state.</summary>
    public readonly cPlayer[] quickTeamPos = new cPlayer[numStarting];
    public int quickTeamLength;

    public readonly FormationReport formationReport = new();
    public FormationCounts formationCounts;

    /// <summary>Front and back line of this state and the last one, in metres from the own goal line; -1 while unknown.</summary>
    public float formationToX;
    public float formationFromX;
    public float prevFormationToX;
    public float prevFormationFromX;

    /// <summary>How far up men's places may lie, because of the opponents' offside line, and how far back.</summary>
    public float lastOffsideLine = 52f;
    public float offsideTrapLine = -52f;

    /// <summary>How willing the team is to keep the ball, how well its defence holds its places and how fresh it is, each 0 to 1.</summary>
    public float patience = 1f;
    public float structure = 1f;
    public float energy = 1f;

    public float playedSafeCount;
    public float holdUpCount;
    public int slideDribbleCount;

    /// <summary>How often the opponents have shot so far.</summary>
    public int shotsFaced;
    public float lastFreshnessUpdate;
    public int keeperCharging;
    public cPlayer? previousTeammate;

    /// <summary>Who had the ball before the previous team-mate.</summary>
    public cPlayer? teammateBefore;
    public bool playerIsMakingRun;
    public cPlayer? runMaker;
    public float runEndTime;
    public bool hasTargettedPass;
    public cPlayer? targettedPassReciever;
    public v3d targettedPassPos;

    public cTeam(TeamID homeAway, SeFixtureInfoTeamData teamInfo, cSquad squad, cSoccerEngine soccerEngine, cMatch match)
    {
        this.homeAway = homeAway;
        this.teamInfo = teamInfo;
        this.squad = squad;
        this.soccerEngine = soccerEngine;
        this.match = match;
        index = homeAway == TeamID.AWAY ? 1 : 0;
        setPieces = new(this);
        spaceBalls = new(this);
        longBalls = new(this);
        dugout = new(this);
        bestSide = new(this);
        tacticsExchange = new(this);
    }

    public cTeam otherTeam => match.teams[1 - index];
}
