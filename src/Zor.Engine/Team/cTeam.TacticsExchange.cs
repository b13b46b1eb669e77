using Zor.Core;

namespace ME;

/// <content>The side's tactics in the form in which its manager reads and changes them.</content>
public sealed partial class cTeam
{
    public cTactics fillSETacticsFromTacticObject(cTactics tactics, TacticAction tacticinfo)
    {
        var inst = tactics.inst!;
        inst.formationid = (byte)tacticinfo.formationid;
        inst.attackingstyle.value = tacticinfo.attackingstyle;
        inst.captain.value = tacticinfo.captain;
        inst.cornertakerleft.value = tacticinfo.cornertakerleft;
        inst.cornertakerright.value = tacticinfo.cornertakerright;
        inst.deadballtakerleft.value = tacticinfo.deadballtakerleft;
        inst.deadballtakerright.value = tacticinfo.deadballtakerright;
        inst.penaltytaker.value = tacticinfo.penaltytaker;
        inst.counterattack = tacticinfo.counterattack;
        inst.menbehindball = tacticinfo.menbehindball;
        inst.playoffside = tacticinfo.playoffside;
        inst.tightmarking = tacticinfo.tightmarking;
        inst.useplaymaker = tacticinfo.useplaymaker;
        inst.usetargetman = tacticinfo.usetargetman;
        inst.sweeperKeeper = tacticinfo.SweeperKeeper;
        inst.mentality.value = tacticinfo.mentality;
        inst.passingstyleid.value = tacticinfo.passingstyleid;
        inst.pressingid.value = tacticinfo.pressingid;
        inst.tacklingstyle.value = tacticinfo.tacklingstyle;
        inst.tempoid.value = tacticinfo.tempoid;
        inst.width.value = tacticinfo.width;
        inst.creativity.value = tacticinfo.creativity;
        inst.backline.value = tacticinfo.backline;
        inst.attforwards.value = tacticinfo.attforwards;
        inst.attmidfielders.value = tacticinfo.attmidfielders;
        inst.attwingers.value = tacticinfo.attwingers;
        inst.formationFluidityid.value = tacticinfo.FormationFluidity;
        inst.workrateid.value = tacticinfo.WorkRate;
        inst.attbuildupplay.value = tacticinfo.BuildupPlay;
        inst.timewasting.value = tacticinfo.TimeWasting;
        inst.plyrinst = [.. tacticinfo.plyrinst];
        for (int place = 0; place < totalPlayers; place++)
            tactics.lineUp[tacticinfo.plyix[place]] = place;
        ChooseRoles(tactics);
        return tactics;
    }

    /// <summary>The decision that would leave everything as it is, for a manager to change.</summary>
    private static void StartDecision(TacticAction decision, cTactics tactics)
    {
        var inst = tactics.inst!;
        decision.formationid = inst.formationid;
        decision.attackingstyle = inst.attackingstyle.value;
        decision.captain = inst.captain.value;
        decision.cornertakerleft = inst.cornertakerleft.value;
        decision.cornertakerright = inst.cornertakerright.value;
        decision.deadballtakerleft = inst.deadballtakerleft.value;
        decision.deadballtakerright = inst.deadballtakerright.value;
        decision.penaltytaker = inst.penaltytaker.value;
        decision.counterattack = inst.counterattack;
        decision.menbehindball = inst.menbehindball;
        decision.playoffside = inst.playoffside;
        decision.tightmarking = inst.tightmarking;
        decision.useplaymaker = inst.useplaymaker;
        decision.usetargetman = inst.usetargetman;
        decision.SweeperKeeper = inst.sweeperKeeper;
        decision.mentality = inst.mentality.value;
        decision.passingstyleid = inst.passingstyleid.value;
        decision.pressingid = inst.pressingid.value;
        decision.tacklingstyle = inst.tacklingstyle.value;
        decision.tempoid = inst.tempoid.value;
        decision.width = inst.width.value;
        decision.creativity = inst.creativity.value;
        decision.backline = inst.backline.value;
        decision.attforwards = inst.attforwards.value;
        decision.attmidfielders = inst.attmidfielders.value;
        decision.attwingers = inst.attwingers.value;
        decision.FormationFluidity = inst.formationFluidityid.value;
        decision.WorkRate = inst.workrateid.value;
        decision.BuildupPlay = inst.attbuildupplay.value;
        decision.TimeWasting = inst.timewasting.value;
        Array.Copy(inst.plyrinst, decision.plyrinst, numStarting);
        for (int i = 0; i < totalPlayers; i++)
            decision.plyix[tactics.lineUp[i]] = i;
    }

    public TacticInfo fillTacticObjectFromSETactics(TacticInfo tacticinfo, cTactics tactics)
    {
        var inst = tactics.inst!;
        tacticinfo.formationid = inst.formationid;
        tacticinfo.attackingstyle = inst.attackingstyle.value;
        tacticinfo.captain = inst.captain.value;
        tacticinfo.cornertakerleft = inst.cornertakerleft.value;
        tacticinfo.deadballtakerleft = inst.deadballtakerleft.value;
        tacticinfo.penaltytaker = inst.penaltytaker.value;
        tacticinfo.counterattack = inst.counterattack;
        tacticinfo.menbehindball = inst.menbehindball;
        tacticinfo.playoffside = inst.playoffside;
        tacticinfo.tightmarking = inst.tightmarking;
        tacticinfo.useplaymaker = inst.useplaymaker;
        tacticinfo.usetargetman = inst.usetargetman;
        tacticinfo.sweeperKeeper = inst.sweeperKeeper;
        tacticinfo.mentality = inst.mentality.value;
        tacticinfo.passingstyleid = inst.passingstyleid.value;
        tacticinfo.pressingid = inst.pressingid.value;
        tacticinfo.tacklingstyle = inst.tacklingstyle.value;
        tacticinfo.tempoid = inst.tempoid.value;
        tacticinfo.width = inst.width.value;
        tacticinfo.backline = inst.backline.value;
        tacticinfo.creativity = inst.creativity.value;
        tacticinfo.attforwards = inst.attforwards.value;
        tacticinfo.attmidfielders = inst.attmidfielders.value;
        tacticinfo.attwingers = inst.attwingers.value;
        tacticinfo.FormationFluidity = inst.formationFluidityid.value;
        tacticinfo.workRate = inst.workrateid.value;
        tacticinfo.buildUpPlay = inst.attbuildupplay.value;
        tacticinfo.timeWasting = inst.timewasting.value;
        for (int i = 0; i < totalPlayers; i++)
        {
            int place = tactics.lineUp[i];
            tacticinfo.plyix[place] = i;
            tacticinfo.fitness[place] = (int)squad.getFitness(i + 1);
        }
        for (int i = 0; i < numStarting; i++)
        {
            tacticinfo.plyrinst[i] = inst.plyrinst[i];
            tacticinfo.playerRoles[i] = inst.playerRoles[i]?.value ?? 0;
        }
        return tacticinfo;
    }

    /// <summary>Gives every man the role that his own positions suggest, if his place allows it.</summary>
    private void ChooseRoles(cTactics tactics)
    {
        var cells = GetFormation(tactics.inst!.formationid);
        for (int i = 0; i < totalPlayers; i++)
        {
            int place = tactics.lineUp[i];
            if (place >= numStarting || teamInfo.players[i + 1] is not { } player)
                continue;
            var allowed = MatchdayTacticsData.AvailableRoles(MatchdayTacticsData.GetTacticalPosFromPosition(cells[place].pos));
            var suited = MatchdayHelpers.GetPlayerDescriptionFromPosition((PlayerPosition)player.pos);
            int role = 0;
            while (role < allowed.Count && allowed[role] != suited)
                role++;
            tactics.inst.playerRoles[place] = new TacticsRole(role < allowed.Count ? role : 0);
        }
    }
}
