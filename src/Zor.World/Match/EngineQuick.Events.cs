namespace Zor.World;

/// <remarks>
/// Substitutions, cards, injuries and goals of one side. Every event has a minute of its own, except that a player can be hurt in the
/// minute in which he is booked or taken off.
/// </remarks>
public static partial class EngineQuick
{
    private const int Attempts = 6;
    private const int Bench = Team.Starters;

    /// <summary>Substitutions are spread over so many minutes from half-time on.</summary>
    private const int MinutesForChanges = 40;

    /// <summary>All places but the keeper's.</summary>
    private const int OutfieldPlaces = FixtureClub.NumPlayers - 1;

    /// <param name="inTime">How many of the side's goals are scored before extra time.</param>
    private static void PlaySide(Fixture fixture, int side, int inTime, Span<byte> minutes)
    {
        var game = Game.GetInstance();
        int harder = Math.Max(game.g_tm[side].tacklingstyle - Tactics.TacklingStyleNormal, 0);
        int opponentHarder = Math.Max(game.g_tm[1 - side].tacklingstyle - Tactics.TacklingStyleNormal, 0);

        Substitute(fixture, side, minutes);
        ShowRedCards(fixture, side, minutes, Math.Max(EQ_CHANCE_RED - EQ_RED_INCREASE * harder, 1));
        ShowYellowCards(fixture, side, minutes, Math.Max(EQ_CHANCE_YELLOW - EQ_YELLOW_INCREASE * harder, 1));
        if (MayGetInjured(fixture))
            Injure(fixture, side, minutes);
        for (int goal = 0; goal < fixture.score[side]; goal++)
            Score(
                fixture,
                side,
                goal < inTime ? (1, FullTime) : (FullTime + 1, ExtraTime),
                minutes,
                Math.Max(EQ_CHANCE_PENALTY_GOAL - opponentHarder, 1),
                Math.Max(EQ_CHANCE_SETPIECE_GOAL - opponentHarder, 1)
            );
    }

    private static void Substitute(Fixture fixture, int side, Span<byte> minutes)
    {
        var game = Game.GetInstance();
        var (chance, lineup, stats) = (game.Random, game.g_tm[side].lineup, game.g_eq_tmstats[side]);
        for (int attempt = 0; attempt < GetMaxSubs(); attempt++)
        {
            if (chance.GetRand() % EQ_CHANCE_SUB != 0)
                continue;
            int minute = FindMinute(minutes, HalfTime + 1, MinutesForChanges, out int draw);
            if (!stats.timefinish.AsSpan(1, Team.Starters - 1).Contains((short)FullTime))
                return;
            int off = draw % 10 + 1;
            while (stats.timefinish[off] < FullTime)
                off = chance.GetRand() % 10 + 1;

            int on = FindLike(Game.playerData(lineup[off]).Position, draw / 10);
            if (on < 0)
            {
                draw = chance.GetRand();
                if (!Enumerable.Range(Bench, GetMaxSubs()).Any(MayComeOn))
                    return;
                on = Bench + draw % GetMaxSubs();
                while (!MayComeOn(on))
                    on = Bench + chance.GetRand() % GetMaxSubs();
            }
            fixture.addSub(lineup[off], lineup[on], minute);
            stats.timefinish[off] = stats.timestart[on] = (short)minute;
            stats.timefinish[on] = FullTime;
            minutes[minute] |= EQ_CAT_EVENT_SUB;
        }

        // Picks a substitute who plays in the same line. The random number varies the choice from match to match.
        int FindLike(int position, int draw)
        {
            int line = LineOf(position);
            Span<int> alike = stackalloc int[FixtureClub.NumPlayers];
            int count = 0;
            for (int place = Bench; place < lineup.Length; place++)
                if (MayComeOn(place) && (Game.playerData(lineup[place]).Position & line) != 0)
                    alike[count++] = place;
            return count == 0 ? -1 : alike[draw % count];
        }

        bool MayComeOn(int place) =>
            stats.timestart[place] == -1 && lineup[place] != 0 && (Game.playerData(lineup[place]).Position & (int)PlayerPosition.GK) == 0;
    }

    private static void ShowRedCards(Fixture fixture, int side, Span<byte> minutes, int oneIn)
    {
        var game = Game.GetInstance();
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            if (game.Random.GetRand() % oneIn != 0)
                continue;
            int place = FindOnPitch(side, minutes, out int minute);
            if (place > 0 && game.g_eq_tmstats[side].red[place] == 0)
                SendOff(fixture, side, place, minute, minutes);
        }
    }

    private static void ShowYellowCards(Fixture fixture, int side, Span<byte> minutes, int oneIn)
    {
        var game = Game.GetInstance();
        var stats = game.g_eq_tmstats[side];
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            if (game.Random.GetRand() % oneIn != 0)
                continue;
            int place = FindOnPitch(side, minutes, out int minute);
            if (place <= 0 || stats.red[place] != 0)
                continue;
            fixture.addYellow(game.g_tm[side].lineup[place], minute);
            minutes[minute] |= EQ_CAT_EVENT_YELLOW;
            if (stats.yellow[place]++ > 0)
                SendOff(fixture, side, place, minute, minutes);
        }
    }

    private static void SendOff(Fixture fixture, int side, int place, int minute, Span<byte> minutes)
    {
        var game = Game.GetInstance();
        fixture.addRed(game.g_tm[side].lineup[place], minute);
        TakeOffAnother(fixture, side, place);
        game.g_eq_tmstats[side].red[place] = 1;
        game.g_eq_tmstats[side].timefinish[place] = (short)minute;
        minutes[minute] |= EQ_CAT_EVENT_RED;
    }

    /// <summary>
    /// Replaces a planned substitution if the player who was to come off has left the pitch earlier. A player of the same line then comes
    /// off, if there is one.
    /// </summary>
    private static void TakeOffAnother(Fixture fixture, int side, int place)
    {
        var game = Game.GetInstance();
        var (lineup, stats) = (game.g_tm[side].lineup, game.g_eq_tmstats[side]);
        if (fixture.sub.Find(sub => sub.playeroffid == lineup[place]) is not { } change)
            return;
        int line = LineAt(place),
            other = Enumerable
                .Range(1, Team.Starters - 1)
                .Where(man => stats.timefinish[man] == FullTime && stats.yellow[man] == 0)
                .OrderBy(man => LineAt(man) != line)
                .FirstOrDefault();
        if (other == 0)
            return;
        change.playeroffid = lineup[other];
        stats.timefinish[other] = (short)change.time;

        int LineAt(int man) => LineOf(Game.playerData(lineup[man]).Position);
    }

    /// <summary>
    /// Players only get injured in matches between clubs of the user's country. Injuries are not stored for other clubs, so there a player
    /// would play again the next day.
    /// </summary>
    private static bool MayGetInjured(Fixture fixture) =>
        fixture.IsClubMode
        && fixture.competitiontype != (int)CompetitionType.Continental
        && Array.TrueForAll(fixture.TeamIDs, club => Club.GetAssociationID(club) == Game.CurrentUserClubAssociationID);

    private static void Injure(Fixture fixture, int side, Span<byte> minutes)
    {
        var game = Game.GetInstance();
        var (chance, stats) = (game.Random, game.g_eq_tmstats[side]);
        for (int attempt = 0; attempt < Attempts; attempt++)
        {
            if (chance.GetRand() % EQ_CHANCE_INJURY != 0)
                continue;
            int place = FindOnPitch(side, minutes, out int minute);
            if (place <= 0)
                continue;
            int draw = chance.GetRand(),
                within = chance.GetRand(),
                longest = chance.GetRand();
            int days = 2 + draw % (1 + within % (1 + longest % 83));
            var types = InjuriesData.GetInjuryIDsFromLength(days);
            int type = types.Count == 0 ? 0 : types[chance.GetRand() % types.Count];
            if (stats.injury[place] != 0)
                continue;
            int id = game.g_tm[side].lineup[place];
            minute = LastMinute(fixture, id, minute, stats.timefinish[place]);
            if (Game.playerData(id).IsAtUserClub)
                days = PlayerSquad.AfterTreatment(days);
            fixture.addInjury(id, minute, days, type);
            stats.injury[place] = 1;
            stats.timefinish[place] = (short)Math.Min(minute, FullTime);
            minutes[minute] |= EQ_CAT_EVENT_INJURY;
        }
    }

    /// <summary>
    /// The minute of a player's injury. He does not play on, so it comes when he is taken off, or after his last card and own goal.
    /// </summary>
    private static int LastMinute(Fixture fixture, int player, int minute, int leaves) =>
        leaves < FullTime
            ? leaves
            : fixture
                .yellow.Where(card => card.playerid == player)
                .Select(card => card.time)
                .Concat(fixture.goal.Where(goal => goal.playerid == player).Select(goal => goal.time))
                .Append(minute)
                .Max();

    /// <summary>Draws a minute without an event so far. The random number after it is returned too.</summary>
    private static int FindMinute(Span<byte> minutes, int first, int count, out int next)
    {
        var chance = Game.GetInstance().Random;
        next = chance.GetRand();
        int minute;
        do
        {
            minute = next % count + first;
            next = chance.GetRand();
        } while (minutes[minute] != 0);
        return minute;
    }

    /// <summary>A free minute and an outfield player who is on the pitch then; 0 when there is none.</summary>
    private static int FindOnPitch(int side, Span<byte> minutes, out int minute)
    {
        var game = Game.GetInstance();
        var stats = game.g_eq_tmstats[side];
        minute = FindMinute(minutes, 1, FullTime, out int draw);
        if (!HasOutfieldPlayer(stats, minute))
            return 0;
        int place = draw % OutfieldPlaces + 1;
        while (!stats.IsOnPitch(place, minute))
            place = game.Random.GetRand() % OutfieldPlaces + 1;
        return place;
    }

    private static bool HasOutfieldPlayer(EngineQuick_TmStats stats, int minute)
    {
        for (int place = 1; place < FixtureClub.NumPlayers; place++)
            if (stats.IsOnPitch(place, minute))
                return true;
        return false;
    }

    /// <summary>All positions in the rearmost line in which a player can play.</summary>
    private static int LineOf(int position)
    {
        foreach (var line in (ReadOnlySpan<PlayerPosition>)[PlayerPosition.Def, PlayerPosition.AnyMid, PlayerPosition.AnyFwd])
            if ((position & (int)line) != 0)
                return (int)line;
        return 0;
    }
}
