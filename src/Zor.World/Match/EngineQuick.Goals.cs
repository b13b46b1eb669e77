namespace Zor.World;

/// <remarks>Chooses who scores a goal and who makes the last pass.</remarks>
public static partial class EngineQuick
{
    /// <summary>Chances are multiplied by this, so that rounding loses little when they are divided.</summary>
    private const int Fineness = 100;

    private const float AttentionOfAGoal = 0.65f;

    /// <summary>A forward with more league goals than this is marked more closely, and even more so with each further goal.</summary>
    private const float GoalsOfAKnownMan = 12;

    /// <summary>The chances by <see cref="ePlayerPosition"/>.</summary>
    private static readonly int[] ShotChances = [0, DEFENDERSHOTCHANCE, MIDFIELDERSHOTCHANCE, ATTACKERSHOTCHANCE];

    private static readonly int[] AssistChances = [0, DEFENDERASSISTCHANCE, MIDFIELDERASSISTCHANCE, ATTACKERASSISTCHANCE];

    /// <summary>
    /// Chooses the scorer. Better players and those further forward are more likely. If no player counts as a scorer, any outfield player
    /// can be chosen.
    /// </summary>
    /// <returns>The place in the line-up. The next two methods return one too.</returns>
    public static int GetGoalScorer(Team team, int minute, int side)
    {
        var stats = Game.GetInstance().g_eq_tmstats[side];
        int place = Choose(team, minute, side, ShotChances, -1, Attention);
        if (place >= 0)
            return place;
        for (place = FixtureClub.NumPlayers - 1; place > 0 && !stats.IsOnPitch(place, minute); place--) { }
        return place;

        // Defenders mark a player more closely once he has scored in this match.
        float Attention(int scorer) =>
            (IsForward(scorer) ? Math.Max(LeagueGoals(scorer) / GoalsOfAKnownMan, 1) : 1) * (1 + AttentionOfAGoal * stats.goal[scorer]);

        int LeagueGoals(int of) =>
            Game.playerData(team.lineup[of]) is { HasCareerStats: true } player
                ? player.CareerStats.CurrentLeagueStats(-1)?.GetStat(StatType.Goal) ?? 0
                : 0;

        bool IsForward(int of) => Game.playerData(team.lineup[of]).PrimaryRole == ePlayerPosition.Attacker;
    }

    /// <summary>Chooses who makes the last pass; -1 when the scorer has no team-mate for it.</summary>
    public static int GetGoalAssist(Team team, int scorerSlot, int minute, int side) =>
        Choose(team, minute, side, AssistChances, scorerSlot, _ => 1);

    /// <summary>Chooses who scores an own goal, mostly keepers and defenders. He need not be on the pitch.</summary>
    public static int GetOwnGoalScorer(Team team)
    {
        Span<int> places = stackalloc int[FixtureClub.NumPlayers];
        int count = 0;
        foreach (
            var line in (ReadOnlySpan<PlayerPosition>)[PlayerPosition.GK, PlayerPosition.Def, PlayerPosition.AnyMid, PlayerPosition.AnyFwd]
        )
            for (int place = 0; place < team.lineup.Length && count < places.Length; place++)
                if (team.lineup[place] != 0 && (Game.playerData(team.lineup[place]).Position & (int)line) != 0)
                    places[count++] = place;
        var chance = Game.GetInstance().Random;
        int which = chance.GetRand();
        return places[which % (chance.GetRand() % team.lineup.Length + 1)];
    }

    private static void Score(
        Fixture fixture,
        int side,
        (int First, int Count) time,
        Span<byte> minutes,
        int penaltyOneIn,
        int setPieceOneIn
    )
    {
        var game = Game.GetInstance();
        var (chance, team, stats) = (game.Random, game.g_tm[side], game.g_eq_tmstats[side]);
        bool isOwnGoal = chance.GetRand() % EQ_CHANCE_OWNGOAL == 0;
        int minute;
        do minute = chance.GetRand() % time.Count + time.First;
        while (minutes[minute] != 0);
        if (isOwnGoal)
        {
            ScoreOwnGoal(fixture, 1 - side, minute);
            minutes[minute] |= EQ_CAT_EVENT_OWNGOAL;
            return;
        }

        minutes[minute] = EQ_CAT_EVENT_GOAL;
        int scorer,
            type;
        if (Happens(penaltyOneIn, team.penaltytaker))
            (scorer, type) = (team.penaltytaker, Constants.CONST_GOALTYPE_PENALTY);
        else if (Happens(setPieceOneIn, team.deadballtakerleft))
            (scorer, type) = (team.deadballtakerleft, Constants.CONST_GOALTYPE_SETPIECE);
        else if (Happens(EQ_CHANCE_CORNER_GOAL, team.cornertakerleft))
            (scorer, type) = (team.cornertakerleft, Constants.CONST_GOALTYPE_CORNER);
        else
        {
            (scorer, type) = (GetGoalScorer(team, minute, side), Constants.CONST_GOALTYPE_OPENPLAY);
            if (Happens(setPieceOneIn, team.deadballtakerleft, scorer))
                Assist(team.deadballtakerleft, Constants.CONST_ASSISTTYPE_SETPIECE);
            else if (Happens(EQ_CHANCE_CORNER_ASSIST, team.cornertakerleft, scorer))
                Assist(team.cornertakerleft, Constants.CONST_ASSISTTYPE_CORNER);
            else
                Assist(GetGoalAssist(team, scorer, minute, side), Constants.CONST_ASSISTTYPE_OPENPLAY);
        }
        fixture.addGoal(team.lineup[scorer], minute, type);
        stats.goal[scorer]++;

        bool Happens(int oneIn, int taker, int scoredBy = -1) =>
            chance.GetRand() % oneIn == 0 && stats.IsOnPitch(taker, minute) && taker != scoredBy;

        void Assist(int place, int kind)
        {
            if (place < 0)
                return;
            fixture.addAssist(team.lineup[place], minute, kind);
            stats.assist[place]++;
        }
    }

    private static void ScoreOwnGoal(Fixture fixture, int unluckySide, int minute)
    {
        var game = Game.GetInstance();
        var (team, stats) = (game.g_tm[unluckySide], game.g_eq_tmstats[unluckySide]);
        int place;
        do place = GetOwnGoalScorer(team);
        while (!stats.IsOnPitch(place, minute));
        fixture.addGoal(team.lineup[place], minute, Constants.CONST_GOALTYPE_OWNGOAL);
        stats.owngoal[place]++;
    }

    /// <summary>
    /// The goals of the hosts are drawn before the visitors' changes and cards. So a visitor may have left before his own goal: it then
    /// belongs to whoever came on for him, or to the keeper, who always stays.
    /// </summary>
    private static void PassOnOwnGoals(Fixture fixture)
    {
        var game = Game.GetInstance();
        var (lineup, stats) = (game.g_tm[1].lineup, game.g_eq_tmstats[1]);
        foreach (var goal in fixture.goal.Where(goal => goal.type == Constants.CONST_GOALTYPE_OWNGOAL))
        {
            int place = Array.IndexOf(lineup, goal.playerid);
            if (place < 0 || stats.IsOnPitch(place, goal.time))
                continue;
            int other = fixture.sub.Find(change => change.playeroffid == goal.playerid) is { } change
                ? Array.IndexOf(lineup, change.playeronid)
                : 0;
            if (!stats.IsOnPitch(other, goal.time))
                other = 0;
            stats.owngoal[place]--;
            stats.owngoal[other]++;
            goal.playerid = lineup[other];
        }
    }

    /// <summary>Chooses one of the players on the pitch. Position and rating decide how likely each is.</summary>
    /// <param name="attention">By what factor the opponents reduce the chance of the player in a place.</param>
    private static int Choose(Team team, int minute, int side, int[] chances, int without, Func<int, float> attention)
    {
        var game = Game.GetInstance();
        var stats = game.g_eq_tmstats[side];
        Span<int> upTo = stackalloc int[FixtureClub.NumPlayers];
        int total = 0;
        for (int place = 0; place < upTo.Length; place++)
        {
            if (place != without && stats.IsOnPitch(place, minute))
                total += (int)(
                    Fineness * chances[(int)Game.playerData(team.lineup[place]).PrimaryRole] * team.plyrating[place] / attention(place)
                );
            upTo[place] = total;
        }
        int draw = game.Random.GetRand();
        if (total == 0)
            return -1;
        int chosen = 0;
        while (upTo[chosen] <= draw % total)
            chosen++;
        return chosen;
    }
}
