namespace ME;

/// <summary>A side's state during a match, as the rules that change tactics read it.</summary>
public sealed class TacticInfo : PlainInstructions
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
