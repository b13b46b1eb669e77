namespace ME;

/// <summary>A side's state during a match, as the rules that change tactics read it.</summary>
public sealed class TacticInfo
{
    private const int MAX_PLAYERS_OFF = 12;

    /// <param name="maxSubs">The substitutions that the fixture permits.</param>
    public TacticInfo(int maxSubs = 5)
    {
        subsmade = Fresh<SubOffInfo>(maxSubs);
        injinfo = Fresh<PlayerOffInfo>(MAX_PLAYERS_OFF);
        redinfo = Fresh<PlayerOffInfo>(MAX_PLAYERS_OFF);
    }

    /// <summary>By place the squad index of the man in it.</summary>
    public int[] plyix = new int[cTactics.SQUAD_SIZE];
    public int[] fitness = new int[cTactics.SQUAD_SIZE];
    public int numsubsmade;
    public SubOffInfo[] subsmade;
    public int numinj;
    public PlayerOffInfo[] injinfo;
    public int numreds;
    public PlayerOffInfo[] redinfo;
    public int numreds_opp;
    public int formationid;
    public int tacklingstyle = 3;
    public int mentality = 3;
    public int passingstyleid = 2;
    public int attackingstyle = 1;
    public int tempoid = 2;
    public int pressingid = 2;
    public bool counterattack;
    public bool menbehindball;
    public bool tightmarking;
    public bool playoffside;
    public bool useplaymaker;
    public bool usetargetman;
    public int captain;
    public int penaltytaker;
    public int deadballtakerleft;
    public int cornertakerleft;
    public int playmaker;
    public int targetman;
    public int workRate = 2;
    public int FormationFluidity = 2;
    public int buildUpPlay = 2;
    public bool sweeperKeeper;
    public int timeWasting = 2;
    public byte width;
    public byte backline;
    public byte creativity;
    public byte attforwards;
    public byte attmidfielders;
    public byte attwingers;
    public int[] plyrinst = new int[cInstructions.SLOTS];
    public int[] playerRoles = new int[cInstructions.SLOTS];
    public int changedesc;

    private static T[] Fresh<T>(int count)
        where T : new()
    {
        var items = new T[count];
        for (int i = 0; i < count; i++)
            items[i] = new T();
        return items;
    }
}
