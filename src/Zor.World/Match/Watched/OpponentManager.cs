using ME;

namespace Zor.World;

/// <summary>Makes the decisions for the computer's side in the user's match, by the same rules as in the rest of the career.</summary>
public sealed class OpponentManager : ISideManager
{
    public TacticInfo info => Game.GetInstance().g_tacticinfo;

    public TacticAction action => Game.GetInstance().g_tacticaction;

    public bool ChangeTactics(TeamID side, int minute, int homeScore, int awayScore)
    {
        if (Team.ChangeTactics(minute, homeScore, awayScore, (int)side) == TacticChange.None)
            return false;
        // The rules only name one taker for both sides of the pitch.
        action.cornertakerright = action.cornertakerleft;
        action.deadballtakerright = action.deadballtakerleft;
        return true;
    }

    public int GetBestSub(TeamID side, int place) => Team.GetBestSub((int)side, place);

    public byte GetFormationToCounter(byte formationid) => FormationData.GetFormationToCounter(formationid);

    public IReadOnlyList<int> GetFormationPositions(byte formationid) =>
        FormationHelperFactory.GetFormationHelper(formationid).formationPositions;

    public ManagedPlayer Rate(SePlayerInfo player) => new(player.rating, player.pos, player.preferredPosition);
}
