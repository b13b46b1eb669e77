using Zor.Core;

namespace ME;

/// <summary>
/// A manager for matches outside a career: he replaces injured and tired men with men of the same line, and attacks or defends by the
/// score.
/// </summary>
/// <param name="input">the match that he manages in</param>
public sealed class PlainManager(MatchInput input) : ISideManager
{
    private const int Late = 60;
    private const int VeryLate = 80;
    private const byte Defensive = 2;
    private const byte Normal = 3;
    private const byte Attacking = 4;
    private const byte AllOut = 5;

    /// <summary>The lines of a side. A man is replaced by one who plays in the same line.</summary>
    private static readonly int[] lines =
    [
        (int)PlayerPosition.GK,
        (int)PlayerPosition.Def,
        (int)PlayerPosition.AnyMid,
        (int)PlayerPosition.AnyFwd,
    ];

    public TacticInfo info { get; } = new(input.subsPermitted);

    public TacticAction action { get; } = new();

    public bool ChangeTactics(TeamID side, int minute, int homeScore, int awayScore)
    {
        int lead = side == TeamID.HOME ? homeScore - awayScore : awayScore - homeScore;
        byte mentality = (minute, lead) switch
        {
            (>= VeryLate, < 0) => AllOut,
            (>= Late, < 0) => Attacking,
            (>= VeryLate, > 0) => Defensive,
            _ => Normal,
        };
        bool changed = mentality != info.mentality;
        action.mentality = mentality;
        for (int i = 0; i < info.numinj; i++)
        {
            int place = Array.IndexOf(info.plyix, info.injinfo[i].plyoff, 0, cInstructions.SLOTS);
            int bench = place < 0 ? -1 : GetBestSub(side, place);
            if (bench < 0)
                continue;
            (action.plyix[place], action.plyix[bench]) = (action.plyix[bench], action.plyix[place]);
            changed = true;
        }
        return changed;
    }

    public int GetBestSub(TeamID side, int place)
    {
        if (info.numsubsmade >= input.subsPermitted)
            return -1;
        int leaving = PositionOf(side, place);
        foreach (int wanted in (int[])[leaving, LineOf(leaving), (int)PlayerPosition.AnyOutField])
        {
            for (int bench = cInstructions.SLOTS; bench < cTactics.SQUAD_SIZE; bench++)
            {
                if ((PositionOf(side, bench) & wanted) != 0 && IsFresh(action.plyix[bench]))
                    return bench;
            }
        }
        return -1;
    }

    /// <summary>He keeps his own formation whatever the opponents play.</summary>
    public byte GetFormationToCounter(byte formationid) => (byte)info.formationid;

    public IReadOnlyList<int> GetFormationPositions(byte formationid) =>
        [.. input.formations[formationid].Select(cell => LineOf((int)MatchdayTacticsData.GetFormationPosition(cell.pos)))];

    public ManagedPlayer Rate(SePlayerInfo player) => new(player.rating, player.pos, player.preferredPosition);

    private static int LineOf(int position) => lines.First(line => (line & position) != 0);

    private int PositionOf(TeamID side, int place) => input.fixture.Side(side).players[action.plyix[place] + 1]?.pos ?? 0;

    private bool IsFresh(int squadIndex) =>
        !info.subsmade.Take(info.numsubsmade).Any(off => off.plyoff == squadIndex)
        && !info.injinfo.Take(info.numinj).Any(off => off.plyoff == squadIndex);
}
