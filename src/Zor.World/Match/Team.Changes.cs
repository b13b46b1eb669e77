using ME;

namespace Zor.World;

/// <remarks>
/// Changes the tactics of a computer side during a match of the match engine. The engine calls this and describes the situation of the
/// side.
/// </remarks>
public sealed partial class Team
{
    private const int Bench = Starters;

    /// <summary>
    /// The positions from which a substitute may come when none plays in the same position: for a keeper, a defender, a midfielder and a
    /// forward, the best choice first.
    /// </summary>
    private static readonly PlayerPosition[][] Substitutes =
    [
        [PlayerPosition.Def, PlayerPosition.AnyOutField & ~PlayerPosition.Def, PlayerPosition.GK | PlayerPosition.Def],
        [PlayerPosition.Def, PlayerPosition.AnyMid, PlayerPosition.GK | PlayerPosition.AnyFwd],
        [PlayerPosition.AnyMid, PlayerPosition.Def | PlayerPosition.AnyFwd, PlayerPosition.GK],
        [PlayerPosition.AnyFwd, PlayerPosition.AnyMid, PlayerPosition.GK | PlayerPosition.Def],
    ];

    /// <summary>Whether the man in a place may still play.</summary>
    public static bool IsFitToPlay(int plyix)
    {
        var info = Game.GetInstance().g_tacticinfo;
        int index = info.plyix[plyix];
        for (int i = 0; i < info.numsubsmade && i < info.subsmade.Length; i++)
        {
            DebugZor.Log($"SUB CHECK {info.subsmade[i].plyoff}|{plyix}");
            if (info.subsmade[i].plyoff == index)
                return false;
        }
        return !IsOff(info.injinfo, info.numinj, index) && !IsOff(info.redinfo, info.numreds, index);
    }

    /// <summary>The place on the bench of the best substitute for a player; -1 when no substitution is possible.</summary>
    public static int GetBestSub(int tmix, int plyoff_plyix) => GetBestSub(tmix, plyoff_plyix, []);

    /// <summary>Answers the score, the clock, injuries and sendings-off of a minute.</summary>
    public static TacticChange ChangeTactics(int time, int homescore, int awayscore, int tmix)
    {
        var game = Game.GetInstance();
        var (team, info, action) = (game.g_tm[tmix], game.g_tacticinfo, game.g_tacticaction);
        int segment =
            time < 45 ? 0
            : time < 60 ? 1
            : time < 80 ? 2
            : 3;
        int lead = tmix == 0 ? homescore - awayscore : awayscore - homescore;

        game.g_tm_aim[tmix] = team.aim;
        if (info.numreds > info.numreds_opp + 1)
            game.g_tm_aim[tmix] = Math.Max(team.aim - 1, AimDraw);
        else if (info.numreds_opp > info.numreds + 1)
            game.g_tm_aim[tmix] = Math.Min(team.aim + 1, AimMustWin);

        info.plyix.CopyTo(action.plyix, 0);
        info.plyrinst.CopyTo(action.plyrinst, 0);
        action.formationid = info.formationid;
        action.width = info.width;
        action.creativity = info.creativity;
        action.backline = info.backline;
        action.attforwards = info.attforwards;
        action.attmidfielders = info.attmidfielders;
        action.attwingers = info.attwingers;

        var changes = SetTmInstructions(
            tmix,
            segment,
            lead > 0 ? Winning
                : lead < 0 ? Losing
                : Drawing
        );
        List<int> comingOn = [];
        for (int i = 0; i < info.numinj; i++)
            if (info.injinfo[i].time == time)
                changes |= ReplaceInjured(tmix, info.injinfo[i].plyoff, comingOn);
        for (int i = 0; i < info.numreds; i++)
            if (Math.Abs(info.redinfo[i].time - time) <= 1)
                changes |= CoverForSentOff(tmix, info.redinfo[i].plyoff, comingOn);

        PickPlayerRoles(action.playerRoles, action.formationid, place => team.lineup[action.plyix[place]]);
        SetPlyInstructions(team, team.Squad);
        return changes;
    }

    private static TacticChange ReplaceInjured(int tmix, int injured, List<int> comingOn)
    {
        int place = Array.IndexOf(Game.GetInstance().g_tacticinfo.plyix, injured, 0, Starters);
        return place >= 0 && BringOn(tmix, place, comingOn) ? TacticChange.Sub : TacticChange.None;
    }

    /// <summary>
    /// Moves a player from further forward into the place of one who was sent off. If a better substitute is on the bench, he comes on for
    /// that player.
    /// </summary>
    private static TacticChange CoverForSentOff(int tmix, int sentOff, List<int> comingOn)
    {
        var game = Game.GetInstance();
        var (info, map) = (game.g_tacticinfo, game.g_tacticaction.plyix);
        int lost = Array.IndexOf(info.plyix, sentOff, 0, Starters);
        if (lost < 0)
            return TacticChange.None;
        var fit = Enumerable.Range(0, Starters).Where(place => place != lost && IsFitToPlay(place)).ToLookup(LineOf);
        int mover = LineOf(lost) switch
        {
            BasicPosition.Forward when !fit[BasicPosition.Forward].Any() => FirstOfSeveral(BasicPosition.Midfielder),
            BasicPosition.Midfielder => FirstOfSeveral(BasicPosition.Forward),
            BasicPosition.Defender when FirstOfSeveral(BasicPosition.Forward) is >= 0 and var forward => forward,
            BasicPosition.Defender => FirstOfSeveral(BasicPosition.Midfielder),
            _ => -1,
        };
        if (mover < 0)
            return TacticChange.None;
        (map[mover], map[lost]) = (map[lost], map[mover]);
        return BringOn(tmix, lost, comingOn) ? TacticChange.SwapPlayer | TacticChange.Sub : TacticChange.SwapPlayer;

        int FirstOfSeveral(BasicPosition line) => fit[line].Skip(1).Any() ? fit[line].First() : -1;
    }

    private static bool BringOn(int tmix, int place, List<int> comingOn)
    {
        int bench = GetBestSub(tmix, place, comingOn);
        if (bench < 0)
            return false;
        comingOn.Add(bench);
        int[] map = Game.GetInstance().g_tacticaction.plyix;
        (map[place], map[bench]) = (map[bench], map[place]);
        return true;
    }

    /// <param name="comingOn">
    /// The places of substitutes who come on in the same minute. The players who make way for them must not come on again.
    /// </param>
    private static int GetBestSub(int tmix, int off, List<int> comingOn)
    {
        var game = Game.GetInstance();
        if (game.g_tacticinfo.numsubsmade + comingOn.Count >= NumberOfSubs.maxSubsForFixture)
            return -1;
        int[] cell = FormationData.Formations[game.g_tacticinfo.formationid].PosData[off].pos;
        foreach (var wanted in (PlayerPosition[])[FormationData.g_black_gridpos[cell[1], cell[0]], .. Substitutes[(int)LineOf(off)]])
            for (int place = Bench; place < FixtureClub.NumPlayers; place++)
            {
                int id = game.g_tm[tmix].lineup[game.g_tacticaction.plyix[place]];
                if (id == 0 || comingOn.Contains(place) || !IsFitToPlay(place))
                    continue;
                if ((Game.playerData(id).Position & (int)wanted) != 0)
                    return place;
            }
        return -1;
    }

    private static BasicPosition LineOf(int place) => LineOf(Game.GetInstance().g_tacticinfo.formationid, place);
}
