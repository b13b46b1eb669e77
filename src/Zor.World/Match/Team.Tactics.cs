using ME;

namespace Zor.World;

/// <remarks>
/// Decides the tactics of a computer side. The results are passed on through the two shared records of <see cref="Game"/>.
/// </remarks>
public sealed partial class Team
{
    private const byte UsualTaker = 7;

    /// <summary>
    /// Changes of the mentality by aim, then by part of the match (up to half-time, 60, 80 and 90 minutes) and by score: winning, drawing,
    /// losing.
    /// </summary>
    private static readonly sbyte[][,] AimAdjustments =
    [
        new sbyte[,]
        {
            { -1, 0, 0 },
            { -1, 0, 0 },
            { -2, -1, 1 },
            { -2, -1, 1 },
        },
        new sbyte[,]
        {
            { 0, 0, 0 },
            { 0, 0, 0 },
            { 0, 0, 1 },
            { -1, 1, 1 },
        },
        new sbyte[,]
        {
            { 0, 1, 1 },
            { 0, 1, 2 },
            { 0, 2, 2 },
            { 0, 2, 2 },
        },
    ];

    /// <param name="tmix">0 for the home side, 1 for the away side.</param>
    public static void PickClubTactics(Team team, int tmix, bool quickload, int oppTeamRatingDiff)
    {
        PickClubTacticsTeamInstructions(team);
        StandAsLinedUp();
        SetPlyInstructions(team, Club.GetPlayers(team.teamID));
        PickTactics(team, tmix, quickload, oppTeamRatingDiff);
    }

    /// <inheritdoc cref="PickClubTactics"/>
    public static void PickInternationalTactics(Team team, int tmix, bool quickload, int oppTeamRatingDiff)
    {
        PickInternationalTacticsTeamInstructions(team);
        StandAsLinedUp();
        SetPlyInstructions(team, Game.GetInternationalTeam(team.teamID)!.Squad);
        PickTactics(team, tmix, quickload, oppTeamRatingDiff);
    }

    /// <summary>Assigns each place to the player who was picked for it. The last match may have left other assignments.</summary>
    private static void StandAsLinedUp()
    {
        int[] places = Game.GetInstance().g_tacticaction.plyix;
        for (int i = 0; i < places.Length; i++)
            places[i] = i;
    }

    /// <summary>Sets the instructions that the club always uses. Clubs count them from 0, sides from 1.</summary>
    public static void PickClubTacticsTeamInstructions(Team team)
    {
        var club = Game.GetInstance().g_ClubData[team.teamID];
        team.tacklingstyle = (byte)(club.TacklingStyle + 1);
        team.mentality = (byte)(club.Mentality + 1);
        team.passingstyleid = (byte)(club.PassingStyleID + 1);
        team.attackingstyle = (byte)(club.AttackingStyle + 1);
        team.tempoid = (byte)(club.TempoID + 1);
        team.pressingid = (byte)(club.PressingID + 1);
    }

    public static void PickInternationalTacticsTeamInstructions(Team team)
    {
        var nation = Game.GetInternationalTeam(team.teamID)!;
        team.tacklingstyle = nation.TacklingStyle;
        team.mentality = nation.Mentality;
        team.passingstyleid = nation.PassingStyleID;
        team.attackingstyle = nation.AttackingStyle;
        team.tempoid = nation.TempoID;
        team.pressingid = nation.PressingID;
    }

    /// <summary>Sets the instructions that fit the side's aim in this part of the match at this score.</summary>
    public static TacticChange SetTmInstructions(int tmix, int timeseg, int gamestate)
    {
        var game = Game.GetInstance();
        var (team, action) = (game.g_tm[tmix], game.g_tacticaction);
        int change = AimAdjustments[game.g_tm_aim[tmix]][timeseg, gamestate];

        action.tacklingstyle = Limited(team.tacklingstyle + change, Tactics.TacklingStyleNormal, Tactics.TacklingStyleAggressive);
        action.mentality = Limited(team.mentality + change, Tactics.MentalityVeryDef, Tactics.MentalityVeryAtt);
        action.tempoid = Limited(team.tempoid + change, Tactics.TempoSlow, Tactics.TempoFast);
        action.passingstyleid = team.passingstyleid;
        action.attackingstyle = team.attackingstyle;
        action.pressingid = team.pressingid;
        action.width = Limited(team.width, Tactics.WidthNarrow, Tactics.WidthWide);
        action.creativity = Limited(team.creativity, Tactics.CreativityDisciplined, Tactics.CreativityAdventurous);
        action.backline = Limited(team.backline, Tactics.BacklineDeep, Tactics.BacklineVeryHigh);
        action.attforwards = Limited(team.attforwards, Tactics.ForwardsMixed, Tactics.ForwardsWorkIntoBox);
        action.attmidfielders = Limited(team.attmidfielders, Tactics.MidfieldersMixed, Tactics.MidfieldersThroughBalls);
        action.attwingers = Limited(team.attwingers, Tactics.WingersMixed, Tactics.WingersOverlappingRuns);
        action.playerRoles = [.. team.playerRoles];
        return action.mentality.CompareTo((byte)game.g_tacticinfo.mentality) switch
        {
            > 0 => TacticChange.Attacking,
            < 0 => TacticChange.Defensive,
            _ => TacticChange.None,
        };

        static byte Limited(int value, int lowest, int highest) => (byte)Math.Clamp(value, lowest, highest);
    }

    /// <summary>Chooses the captain and the takers of set pieces: the best players on the pitch in the lines that suit the task.</summary>
    public static int SetPlyInstructions(Team tm, PlayerSquad squad)
    {
        var (action, info) = (Game.GetInstance().g_tacticaction, Game.GetInstance().g_tacticinfo);
        action.useplaymaker =
            action.usetargetman =
            action.counterattack =
            action.menbehindball =
            action.tightmarking =
            action.playoffside =
                false;
        action.captain = action.penaltytaker = action.deadballtakerleft = action.cornertakerleft = UsualTaker;
        action.playmaker = action.targetman = 0;
        byte bestForward = 0,
            bestMidfielder = 0;
        int captain = 0,
            penalty = 0,
            forward = 0,
            freeKick = 0,
            midfielder = 0,
            playmaker = 0,
            target = 0;
        double corner = 0;
        for (byte place = 1; place < Starters; place++)
        {
            int index = action.plyix[place];
            int id = tm.lineup[index];
            if (IsOff(info.redinfo, info.numreds, index) || IsOff(info.injinfo, info.numinj, index) || !squad.players.Contains(id))
                continue;
            var player = Game.playerData(id);
            int rating = player.CacheRating;
            var role = (PlayerRoles)player.GetDescription();
            if (rating > captain)
                (captain, action.captain) = (rating, place);
            if ((player.Position & (int)PlayerPosition.AnyFwd) != 0)
            {
                if (rating > penalty)
                    (penalty, action.penaltytaker) = (rating, place);
                if (rating > forward)
                    (forward, bestForward) = (rating, place);
            }
            if ((player.Position & (int)PlayerPosition.AnyMid) != 0)
            {
                if (rating > freeKick)
                    (freeKick, action.deadballtakerleft) = (rating, place);
                double crosser = rating * Attribs.WeightOfCorners((int)role);
                if (crosser > corner && !Tactics.IsStriker(tm.formationid, place))
                    (corner, action.cornertakerleft) = (crosser, place);
                if (rating > midfielder)
                    (midfielder, bestMidfielder) = (rating, place);
            }
            if (role is PlayerRoles.DEEP_LYING_PLAYMAKER or PlayerRoles.PLAYMAKER or PlayerRoles.ADV_PLAYMAKER)
            {
                if (rating > playmaker)
                    (playmaker, action.playmaker, action.useplaymaker) = (rating, place, true);
            }
            else if (role == PlayerRoles.TARGET_MAN && rating > target)
                (target, action.targetman, action.usetargetman) = (rating, place, true);
        }
        if (!action.useplaymaker)
            action.playmaker = bestMidfielder;
        if (!action.usetargetman)
            action.targetman = bestForward;
        return 0;
    }

    /// <summary>Chooses the tactics: the stronger side attacks, the weaker one defends.</summary>
    public static void PickTactics(Team team, int tmix, bool quickload, int oppTeamRatingDiff)
    {
        var game = Game.GetInstance();
        var action = game.g_tacticaction;
        game.g_tm_aim[tmix] = team.aim;
        if (!quickload)
        {
            SetTmInstructions(tmix, 0, Drawing);
            team.tacklingstyle = action.tacklingstyle;
            team.mentality = action.mentality;
            team.passingstyleid = action.passingstyleid;
            team.attackingstyle = action.attackingstyle;
            team.tempoid = action.tempoid;
            team.pressingid = action.pressingid;
        }
        team.counterattack = action.counterattack;
        team.menbehindball = action.menbehindball;
        team.tightmarking = action.tightmarking;
        team.playoffside = action.playoffside;
        team.useplaymaker = action.useplaymaker;
        team.usetargetman = action.usetargetman;
        team.captain = action.captain;
        team.penaltytaker = action.penaltytaker;
        // The same player takes set pieces on both sides of the pitch.
        team.deadballtakerleft = team.deadballtakerright = action.deadballtakerleft;
        team.cornertakerleft = team.cornertakerright = action.cornertakerleft;
        team.playmaker = action.playmaker;
        team.targetman = action.targetman;
        team.width = action.width;
        team.backline = action.backline;
        team.creativity = action.creativity;
        team.attforwards = action.attforwards;
        team.attmidfielders = action.attmidfielders;
        team.attwingers = action.attwingers;
        team.playerRoles = action.playerRoles;

        team.pressingid = Tactics.PressingAllOver;
        switch (oppTeamRatingDiff)
        {
            case >= ClearDifference:
                team.mentality = Tactics.MentalityVeryAtt;
                break;
            case >= 10:
                team.mentality = Tactics.MentalityAtt;
                break;
            case > 0:
                team.mentality = tmix == 0 ? Tactics.MentalityAtt : Tactics.MentalityNormal;
                break;
            case 0:
                break;
            case > -10:
                team.mentality = Tactics.MentalityNormal;
                break;
            case > -ClearDifference:
                team.mentality = Tactics.MentalityDef;
                team.pressingid = Tactics.PressingOwnHalf;
                break;
            default:
                team.mentality = Tactics.MentalityVeryDef;
                team.pressingid = Tactics.PressingOwnArea;
                team.passingstyleid = Tactics.PassingStyleLongBall;
                break;
        }
    }

    /// <summary>Gives each player his usual role, if his place in the formation allows it.</summary>
    public static void PickPlayerRoles(Team team) => PickPlayerRoles(team.playerRoles, team.formationid, place => team.lineup[place]);

    private static void PickPlayerRoles(int[] roles, int formation, Func<int, int> playerIn)
    {
        var places = FormationData.Formations[formation].PosData;
        for (int place = 0; place < places.Length; place++)
        {
            int id = playerIn(place);
            var role = id == 0 ? PlayerRoles.EMPTY : (PlayerRoles)Game.playerData(id).GetDescription();
            var available = Tactics.AvailableRoles[Tactics.GetTacticalPosFromPosition(places[place].pos)];
            roles[place] = 0;
            for (int i = 1; i < available.Count; i++)
                if (available[i] == role)
                    roles[place] = i;
        }
    }

    private static bool IsOff(PlayerOffInfo[] entries, int count, int index)
    {
        for (int i = 0; i < count && i < entries.Length; i++)
            if (entries[i].plyoff == index)
                return true;
        return false;
    }
}
