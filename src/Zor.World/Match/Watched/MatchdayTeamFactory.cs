using ME;

namespace Zor.World;

/// <summary>Converts a side that was picked into a team for the match engine.</summary>
public abstract class MatchdayTeamFactory
{
    private const float MaxPlayerAttribute = 20f;
    private const int NoMoraleBelow = 3;
    private const int FriendlyTiredness = 10;
    private const float LongSleeves = .8f;

    protected abstract void SetTeamInfo(SeFixtureInfoTeamData teamInfo);

    protected abstract byte GetPlayerFitness(PlayerData player);

    protected abstract byte GetPlayerMorale(PlayerData player);

    /// <summary>How well the player knows his team-mates, from 0 to 100; null when this is not recorded.</summary>
    protected abstract int? GetPlayerTeamCohesion(PlayerData player);

    protected abstract int GetPlayerSquadNumber(PlayerData player, int place);

    public SeFixtureInfoTeamData Create(Team tm, Fixture fixture)
    {
        var teamInfo = new SeFixtureInfoTeamData
        {
            players = new SePlayerInfo?[tm.lineup.Length + 1],
            formationID = PlayedFormations.NumberOf(tm.formationid),
        };
        SetTeamInfo(teamInfo);
        bool isTired = teamInfo.isAI && fixture.competitiontype == (int)CompetitionType.Friendly;
        for (int place = 0; place < tm.lineup.Length; place++)
            if (tm.lineup[place] is > 0 and var id)
                teamInfo.players[place + 1] = CreatePlayer(Game.playerData(id), place, tm.workRate, teamInfo.isAI, isTired);
        SetInstructions(teamInfo.inst, tm);
        return teamInfo;
    }

    private SePlayerInfo CreatePlayer(PlayerData player, int place, int workrate, bool isAI, bool isTired)
    {
        var info = new SePlayerInfo
        {
            id = player.Id,
            foreName = player.Forename,
            surName = player.Surname,
            ShortName = player.ShortName,
            kitName = player.Surname,
            pos = player.Position,
            preferredPosition = player.PreferredPosition,
            foot = player.Foot switch
            {
                0 => "r",
                1 => "l",
                _ => "b",
            },
            rating = player.CacheRating,
            number = GetPlayerSquadNumber(player, place),
            skinColour = player.SkinColour,
            hairStyle = player.HairStyle,
            hairColour = player.HairColour,
            facialHair = player.FacialHair,
            // The player's id is the seed, so he wears long or short sleeves in every match.
            longSleeves = new RNG(player.Id).GetRand(0.0, 1.0) > LongSleeves,
        };
        info.fitness.value = Math.Max(GetPlayerFitness(player) - (isTired ? FriendlyTiredness : 0), 0);
        float boost = BoostOf(player);
        info.rating = Math.Min(info.rating + (int)(boost * .5f / 100f * info.rating), Constants.CONST_PLAYER_MAX_RATING);
        if (player.Height != 0)
            info.height = player.Height / 100f;
        if (player.Weight != 0)
            info.weight = player.Weight;
        SetAttributes(info, player, MoraleFactor(player), workrate, isAI);
        return info;
    }

    /// <summary>
    /// The effect of morale on a player: 0.75 for the lowest morale, 1 for the highest. On average three of eleven players have a good day
    /// and count as happier than they are.
    /// </summary>
    private float MoraleFactor(PlayerData player)
    {
        var chance = Game.GetInstance().Random;
        int morale = GetPlayerMorale(player);
        if (chance.GetRand(0, PlayerData.MoraleMax) < NoMoraleBelow)
            morale = PlayerData.MoraleMax - chance.GetRand() % (PlayerData.MoraleMax + 1 - player.Morale);
        return morale / 10f * .25f + .75f;
    }

    private void SetAttributes(SePlayerInfo info, PlayerData player, float morale, int workrate, bool isAI)
    {
        var attributes = Attribs.GetAttributesForMatchEngine(player);
        double[] stored = attributes.attrs;
        if (Game.debugForceResults is Game.DebugForceResults.WIN or Game.DebugForceResults.LOSE)
            stored = Array.ConvertAll(stored, _ => isAI == (Game.debugForceResults == Game.DebugForceResults.LOSE) ? 15 : 7.5);

        Set(info.aggression, Attribs.Aggression, 1f);
        Set(info.composure, Attribs.Composure, morale);
        Set(info.concentration, Attribs.Concentration, morale);
        Set(info.pace, Attribs.Pace, 1f);
        Set(info.strength, Attribs.Strength, 1f);
        Set(info.aerialAbility, Attribs.AerialAbility, 1f);
        Set(info.leadership, Attribs.Leadership, morale);
        Set(info.positioning, attributes.isKeeper ? Attribs.KeeperPositioning : Attribs.Positioning, morale);
        foreach (var (attribute, id) in KeeperAttributes(info))
            Set(attribute, id, attributes.isKeeper ? morale : 0f);
        foreach (var (attribute, id) in OutfieldAttributes(info))
            Set(attribute, id, attributes.isKeeper ? 0f : morale);
        // Players who have to run more tire sooner.
        var (lasting, running) = workrate switch
        {
            Tactics.WorkrateLow => (1.05f, .95f),
            Tactics.WorkrateHigh => (.95f, 1.05f),
            _ => (1f, 1f),
        };
        Set(info.stamina, Attribs.Stamina, attributes.isKeeper ? 0f : morale * lasting);
        Set(info.workRate, Attribs.WorkRate, attributes.isKeeper ? 0f : morale * running);

        if (BoostOf(player) is > 0 and var boost)
            info.MultiplyAllAttributes(1 + boost / 100f, MaxPlayerAttribute);
        int usual = Game.GetInstance().Random.GetRand() % 20 + 80,
            cohesion = GetPlayerTeamCohesion(player) ?? usual;
        info.MultiplyAllAttributes(cohesion / 100f * .3f + .7f, MaxPlayerAttribute);

        void Set(PlayerAttribute attribute, byte id, float factor) =>
            attribute.value = MathF.Min((float)stored[id] * factor, MaxPlayerAttribute);
    }

    /// <summary>By how many percent the user has strengthened a player for this match.</summary>
    private static float BoostOf(PlayerData player) => Game.GetInstance().App.matchdayBoost?.GetSelectedPreMatchBoostAmount(player.Id) ?? 0;

    private static (PlayerAttribute, byte)[] KeeperAttributes(SePlayerInfo info) =>
        [
            (info.commandOfArea, Attribs.KeeperCommandOfArea),
            (info.distribution, Attribs.KeeperDistribution),
            (info.handling, Attribs.KeeperHandling),
            (info.oneOnOnes, Attribs.KeeperOneOnOnes),
            (info.shotStopping, Attribs.KeeperShotStopping),
            (info.savingPenalties, Attribs.KeeperSavingPenalties),
        ];

    private static (PlayerAttribute, byte)[] OutfieldAttributes(SePlayerInfo info) =>
        [
            (info.flair, Attribs.Flair),
            (info.marking, Attribs.Marking),
            (info.tackling, Attribs.Tackling),
            (info.creativity, Attribs.Creativity),
            (info.movement, Attribs.Movement),
            (info.finishing, Attribs.Finishing),
            (info.dribbling, Attribs.Dribbling),
            (info.longshots, Attribs.LongShots),
            (info.crossing, Attribs.Crossing),
            (info.control, Attribs.Control),
            (info.longPassing, Attribs.LongPassing),
            (info.passing, Attribs.Passing),
            (info.corners, Attribs.Corners),
            (info.freekicks, Attribs.FreeKicks),
            (info.penalties, Attribs.Penalties),
        ];

    private static void SetInstructions(cInstructions inst, Team tm)
    {
        inst.formationid = PlayedFormations.NumberOf(tm.formationid);
        tm.Give(inst);
        inst.plyrinst = [.. tm.plyrinst];
        for (int place = 0; place < tm.playerRoles.Length; place++)
            inst.playerRoles[place] = new TacticsRole(tm.playerRoles[place]);
    }
}
