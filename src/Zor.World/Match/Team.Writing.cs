namespace Zor.World;

/// <remarks>What the assistant has chosen becomes the user's own, which he may change.</remarks>
public partial class Team
{
    public void WriteTo(cTactics tactics)
    {
        lineup.CopyTo(tactics.lineUp, 0);
        var inst = tactics.inst ??= new cInstructions();
        Array.Clear(inst.plyrinst);
        PickPlayerRoles(this);
        inst.playerRoles = Array.ConvertAll(playerRoles, role => (ME.TacticsRole?)new ME.TacticsRole(role));
        inst.tacklingstyle.value = tacklingstyle;
        inst.mentality.value = mentality;
        inst.passingstyleid.value = passingstyleid;
        inst.attackingstyle.value = attackingstyle;
        inst.tempoid.value = tempoid;
        inst.pressingid.value = pressingid;
        inst.counterattack = counterattack;
        inst.menbehindball = menbehindball;
        inst.tightmarking = tightmarking;
        inst.playoffside = playoffside;
        inst.useplaymaker = useplaymaker;
        inst.usetargetman = usetargetman;
        inst.captain.value = captain;
        inst.penaltytaker.value = penaltytaker;
        // The assistant names takers for the left only; they step up on the right as well.
        inst.deadballtakerleft.value = deadballtakerleft;
        inst.deadballtakerright.value = deadballtakerleft;
        inst.cornertakerleft.value = cornertakerleft;
        inst.cornertakerright.value = cornertakerleft;
        inst.captainid = lineup[captain];
        inst.penaltytakerid = lineup[penaltytaker];
        inst.deadballtakerleftid = lineup[deadballtakerleft];
        inst.deadballtakerrightid = lineup[deadballtakerleft];
        inst.cornertakerleftid = lineup[cornertakerleft];
        inst.cornertakerrightid = lineup[cornertakerleft];
        inst.width.value = width;
        inst.creativity.value = creativity;
        inst.backline.value = backline;
        inst.attforwards.value = attforwards;
        inst.attmidfielders.value = attmidfielders;
        inst.attwingers.value = attwingers;
        inst.attbuildupplay.value = attbuildUpPlay;
        inst.workrateid.value = workrate;
        inst.timewasting.value = timeWasting;
        inst.sweeperKeeper = sweeperKeeper;
        inst.formationFluidityid.value = formationFluidity;
    }
}
