namespace ME;

/// <summary>The tactics that the game has decided on for a side.</summary>
public sealed class TacticAction(int squadSize = cTactics.SQUAD_SIZE)
{
    /// <summary>By place the squad index of the man in it.</summary>
    public int[] plyix = new int[squadSize];
    public int[] plyrinst = new int[cInstructions.SLOTS];
    public int[] playerRoles = new int[cInstructions.SLOTS];
    public int formationid;
    public byte captain;
    public byte penaltytaker;
    public byte deadballtakerleft;
    public byte deadballtakerright;
    public byte cornertakerleft;
    public byte cornertakerright;
    public byte passingstyleid;
    public byte mentality;
    public byte tacklingstyle;
    public byte targetman;
    public byte playmaker;
    public byte pressingid;
    public byte tempoid;
    public byte attackingstyle;
    public bool counterattack;
    public bool menbehindball;
    public bool tightmarking;
    public bool playoffside;
    public bool useplaymaker;
    public bool usetargetman;
    public byte WorkRate = 2;
    public byte FormationFluidity = 2;
    public byte BuildupPlay = 2;
    public bool SweeperKeeper;
    public byte TimeWasting = 2;
    public byte width;
    public byte backline;
    public byte creativity;
    public byte attforwards;
    public byte attmidfielders;
    public byte attwingers;
}
