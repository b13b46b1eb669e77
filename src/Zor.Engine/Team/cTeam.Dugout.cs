/*
 * Gives callers of the team one place to ask for what three helper objects work out: each method
 * passes its arguments on unchanged and returns whatever the helper answers, so a rule about
 * states, selection or tactics has to be changed in the helper.
 */
namespace ME;

/// <content>Hands the manager's decisions on to the classes in the folder Dugout.</content>
public sealed partial class cTeam
{
    private readonly Dugout dugout;
    private readonly BestSide bestSide;
    private readonly TacticsExchange tacticsExchange;

    public void AnswerState(cState state) => dugout.AnswerState(state);

    public int[] SelectBestPlayersForNewFormation(ISideManager manager, byte formationID) =>
        bestSide.SelectBestPlayersForNewFormation(manager, formationID);

    public bool IsPlayerSentOff(int id) => bestSide.IsPlayerSentOff(id);

    public cTactics fillSETacticsFromTacticObject(cTactics tactics, TacticAction tacticinfo) =>
        tacticsExchange.fillSETacticsFromTacticObject(tactics, tacticinfo);

    public TacticInfo fillTacticObjectFromSETactics(TacticInfo tacticinfo, cTactics tactics) =>
        tacticsExchange.fillTacticObjectFromSETactics(tacticinfo, tactics);
}
