namespace Zor.World;

/// <remarks>Copies the side that the assistant has picked into the user's tactics, where he can change it.</remarks>
public partial class Team
{
    public void WriteTo(cTactics tactics)
    {
        lineup.CopyTo(tactics.lineUp, 0);
        tactics.isPicked = true;
        var inst = tactics.inst ??= new cInstructions();
        Array.Clear(inst.plyrinst);
        PickPlayerRoles(this);
        inst.playerRoles = Array.ConvertAll(playerRoles, role => (ME.TacticsRole?)new ME.TacticsRole(role));
        Give(inst);
        // The assistant only names takers for the left. They take the set pieces on the right too.
        inst.deadballtakerright.value = deadballtakerleft;
        inst.cornertakerright.value = cornertakerleft;
        TacticsController.NameTakers(tactics, Squad);
    }
}
