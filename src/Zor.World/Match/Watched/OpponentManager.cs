using ME;

namespace Zor.World;

/// <summary>Manages the computer's sides of the user's match, as the career's managers would.</summary>
public sealed class OpponentManager : ISideManager
{
    public TacticInfo info => Game.GetInstance().g_tacticinfo;

    public TacticAction action => Game.GetInstance().g_tacticaction;

    public bool ChangeTactics(TeamID side, int minute, int homeScore, int awayScore) =>
        Team.ChangeTactics(minute, homeScore, awayScore, (int)side) != TacticChange.None;

    public int GetBestSub(TeamID side, int place) => Team.GetBestSub((int)side, place, true);

    public byte GetFormationToCounter(byte formationid) => FormationData.GetFormationToCounter(formationid);

    public IReadOnlyList<int> GetFormationPositions(byte formationid) =>
        Array.ConvertAll(FormationData.Formations[formationid].PosData, cell => (int)FormationData.g_black_gridpos[cell.pos[1], cell.pos[0]]);

    public ME.PlayerWorth Rate(SePlayerInfo player) => new(player.rating, player.pos, player.preferredPosition);

    public void TacticsChanged(TeamID side, cTactics tactics, IReadOnlyList<int> subbedOff)
    {
    }
}
