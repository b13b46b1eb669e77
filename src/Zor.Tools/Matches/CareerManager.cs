using ME;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// The manager of a career's sides. He decides by the career's rules, which know one match only: for each decision he puts the records of
/// his own match in their place, so that many matches can be played at the same time.
/// </summary>
/// <param name="game">A career in which this match has just been prepared.</param>
public sealed class CareerManager(Game game) : ISideManager
{
    private readonly OpponentManager rules = new();
    private readonly Team[] sides = game.g_tm;
    private readonly int[] aims = game.g_tm_aim;

    public TacticInfo info { get; } = game.g_tacticinfo;

    public TacticAction action { get; } = game.g_tacticaction;

    /// <summary>The user's side keeps the tactics with which it began. Its tired and injured men are replaced like those of others.</summary>
    public bool ChangeTactics(TeamID side, int minute, int homeScore, int awayScore) =>
        sides[(int)side].teamID == Game.CurrentUserClub?.ClubID
            ? ReplaceInjured(side)
            : Decide(() => rules.ChangeTactics(side, minute, homeScore, awayScore));

    public int GetBestSub(TeamID side, int place) => Decide(() => rules.GetBestSub(side, place));

    public byte GetFormationToCounter(byte formationid) => Decide(() => rules.GetFormationToCounter(formationid));

    public IReadOnlyList<int> GetFormationPositions(byte formationid) => Decide(() => rules.GetFormationPositions(formationid));

    public ManagedPlayer Rate(SePlayerInfo player) => rules.Rate(player);

    private bool ReplaceInjured(TeamID side)
    {
        bool changed = false;
        for (int injury = 0; injury < info.numinj; injury++)
        {
            int place = Array.IndexOf(info.plyix, info.injinfo[injury].plyoff, 0, cInstructions.SLOTS);
            int bench = place < 0 ? -1 : GetBestSub(side, place);
            if (bench < 0)
                continue;
            (action.plyix[place], action.plyix[bench]) = (action.plyix[bench], action.plyix[place]);
            changed = true;
        }
        return changed;
    }

    private T Decide<T>(Func<T> decide)
    {
        lock (game)
        {
            (game.g_tm, game.g_tm_aim, game.g_tacticinfo, game.g_tacticaction) = (sides, aims, info, action);
            return decide();
        }
    }
}
