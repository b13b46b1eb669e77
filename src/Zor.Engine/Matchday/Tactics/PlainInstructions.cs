namespace ME;

/// <summary>A side's instructions as plain values. Classes that decide, report or store how a side plays build on it.</summary>
public abstract class PlainInstructions
{
    public byte formationid;
    public byte attackingstyle = 1;
    public byte width = 2;
    public byte mentality = 3;
    public byte passingstyleid = 2;
    public byte pressingid = 2;
    public byte tacklingstyle = 3;
    public byte tempoid = 2;
    public byte workRate = 2;
    public byte formationFluidity = 2;
    public byte buildUpPlay = 2;
    public byte timeWasting = 2;
    public byte attforwards = 1;
    public byte attmidfielders = 1;
    public byte attwingers = 1;
    public byte backline = 2;
    public byte creativity = 2;
    public bool counterattack;
    public bool menbehindball;
    public bool playoffside;
    public bool sweeperKeeper;
    public bool tightmarking;
    public bool useplaymaker;
    public bool usetargetman;

    /// <summary>The captain's place in the formation. The next seven are places, too.</summary>
    public byte captain;
    public byte penaltytaker;
    public byte deadballtakerleft;
    public byte deadballtakerright;
    public byte cornertakerleft;
    public byte cornertakerright;
    public byte playmaker;
    public byte targetman;

    /// <summary>For each place, the index of the player's role among those that the place allows.</summary>
    public int[] plyrinst = new int[cInstructions.SLOTS];
    public int[] playerRoles = new int[cInstructions.SLOTS];

    private enum Use
    {
        Take,
        Give,
        Change,
        Compare,
    }

    /// <summary>
    /// Copies the side's instructions into this object, except the formation and the single players, which the caller copies.
    /// </summary>
    public void Take(cInstructions inst) => Exchange(inst, Use.Take);

    /// <summary>Copies everything into the side's instructions except the formation and the single players.</summary>
    public void Give(cInstructions inst) => Exchange(inst, Use.Give);

    /// <summary>
    /// Has the side play this way, whoever its captain and takers are. Each option remembers the value from before the first such change.
    /// </summary>
    public void Change(cInstructions inst) => Exchange(inst, Use.Change);

    /// <summary>Whether the side plays this way, whoever its captain and takers are.</summary>
    public bool IsIn(cInstructions inst) => Exchange(inst, Use.Compare);

    public void TakeRoles(cInstructions inst)
    {
        for (int place = 0; place < playerRoles.Length; place++)
            playerRoles[place] = inst.playerRoles[place]?.value ?? 0;
    }

    /// <returns>Whether both say the same.</returns>
    private bool Exchange(cInstructions inst, Use use)
    {
        bool isSame = true;
        Option(ref attackingstyle, inst.attackingstyle);
        Option(ref width, inst.width);
        Option(ref mentality, inst.mentality);
        Option(ref passingstyleid, inst.passingstyleid);
        Option(ref pressingid, inst.pressingid);
        Option(ref tacklingstyle, inst.tacklingstyle);
        Option(ref tempoid, inst.tempoid);
        Option(ref workRate, inst.workrateid);
        Option(ref formationFluidity, inst.formationFluidityid);
        Option(ref buildUpPlay, inst.attbuildupplay);
        Option(ref timeWasting, inst.timewasting);
        Option(ref attforwards, inst.attforwards);
        Option(ref attwingers, inst.attwingers);
        Option(ref backline, inst.backline);
        Option(ref creativity, inst.creativity);
        Switch(ref counterattack, ref inst.counterattack);
        Switch(ref sweeperKeeper, ref inst.sweeperKeeper);
        if (use is Use.Change or Use.Compare)
            return isSame;
        Option(ref attmidfielders, inst.attmidfielders);
        Option(ref captain, inst.captain);
        Option(ref penaltytaker, inst.penaltytaker);
        Option(ref deadballtakerleft, inst.deadballtakerleft);
        Option(ref deadballtakerright, inst.deadballtakerright);
        Option(ref cornertakerleft, inst.cornertakerleft);
        Option(ref cornertakerright, inst.cornertakerright);
        Switch(ref menbehindball, ref inst.menbehindball);
        Switch(ref playoffside, ref inst.playoffside);
        Switch(ref tightmarking, ref inst.tightmarking);
        Switch(ref useplaymaker, ref inst.useplaymaker);
        Switch(ref usetargetman, ref inst.usetargetman);
        return isSame;

        void Option(ref byte own, TacticsOption option)
        {
            isSame &= own == option.value;
            if (use == Use.Take)
                own = option.value;
            else if (use == Use.Give)
                option.value = own;
            else if (use == Use.Change)
                option.ModifyValue(own);
        }

        void Switch(ref bool own, ref bool told)
        {
            isSame &= own == told;
            if (use == Use.Take)
                own = told;
            else if (use != Use.Compare)
                told = own;
        }
    }
}
