using Zor.Core;

namespace ME;

/// <summary>The side's tactics in the form in which its manager reads and changes them.</summary>
public sealed class TacticsExchange(cTeam side) : TeamPart(side)
{
    public cTactics fillSETacticsFromTacticObject(cTactics tactics, TacticAction tacticinfo)
    {
        var inst = tactics.inst!;
        inst.formationid = tacticinfo.formationid;
        tacticinfo.Give(inst);
        inst.plyrinst = [.. tacticinfo.plyrinst];
        for (int place = 0; place < cTeam.totalPlayers; place++)
            tactics.lineUp[tacticinfo.plyix[place]] = place;
        ChooseRoles(tactics);
        return tactics;
    }

    /// <summary>Fills in a decision that would leave everything as it is, for a manager to change.</summary>
    public static void StartDecision(TacticAction decision, cTactics tactics)
    {
        var inst = tactics.inst!;
        decision.formationid = inst.formationid;
        decision.Take(inst);
        Array.Copy(inst.plyrinst, decision.plyrinst, cTeam.numStarting);
        for (int i = 0; i < cTeam.totalPlayers; i++)
            decision.plyix[tactics.lineUp[i]] = i;
    }

    public TacticInfo fillTacticObjectFromSETactics(TacticInfo tacticinfo, cTactics tactics)
    {
        var inst = tactics.inst!;
        tacticinfo.formationid = inst.formationid;
        tacticinfo.Take(inst);
        tacticinfo.TakeRoles(inst);
        inst.plyrinst.CopyTo(tacticinfo.plyrinst, 0);
        for (int i = 0; i < cTeam.totalPlayers; i++)
        {
            int place = tactics.lineUp[i];
            tacticinfo.plyix[place] = i;
            tacticinfo.fitness[place] = (int)team.squad.getFitness(i + 1);
        }
        return tacticinfo;
    }

    /// <summary>Gives every man the role that his own positions suggest, if his place allows it.</summary>
    private void ChooseRoles(cTactics tactics)
    {
        var cells = team.GetFormation(tactics.inst!.formationid);
        for (int i = 0; i < cTeam.totalPlayers; i++)
        {
            int place = tactics.lineUp[i];
            if (place >= cTeam.numStarting || team.teamInfo.players[i + 1] is not { } player)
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
