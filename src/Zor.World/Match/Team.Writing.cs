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
        Give(inst);
        // The assistant names takers for the left only; they step up on the right as well.
        inst.deadballtakerright.value = deadballtakerleft;
        inst.cornertakerright.value = cornertakerleft;
        TacticsController.NameTakers(tactics, Squad);
    }
}
