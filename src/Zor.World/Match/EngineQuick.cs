namespace Zor.World;

/// <summary>Decides matches by strength and chance. It plays all matches that the user does not watch.</summary>
/// <remarks>
/// A match takes many random numbers from the career's generator, which is seeded for each fixture. Their number and order must not change:
/// one more or less would change all results of a career.
/// </remarks>
public static partial class EngineQuick
{
    public const int DEFENDERSHOTCHANCE = 7;
    public const int MIDFIELDERSHOTCHANCE = 18;
    public const int ATTACKERSHOTCHANCE = 95;
    public const int DEFENDERASSISTCHANCE = 14;
    public const int MIDFIELDERASSISTCHANCE = 40;
    public const int ATTACKERASSISTCHANCE = 60;

    // Each constant is the number of cases in which the event happens once.
    public const short EQ_CHANCE_RED = 330;
    public const byte EQ_CHANCE_YELLOW = 5;
    public const byte EQ_CHANCE_INJURY = 24;
    public const byte EQ_CHANCE_OWNGOAL = 240;
    public const byte EQ_CHANCE_SUB = 2;
    public const byte EQ_CHANCE_PENALTY_GOAL = 25;
    public const byte EQ_CHANCE_SETPIECE_GOAL = 25;
    public const short EQ_CHANCE_CORNER_GOAL = 4000;
    public const byte EQ_CHANCE_CORNER_ASSIST = 25;

    /// <summary>How much likelier a card becomes with each step of a harder tackling style.</summary>
    public const byte EQ_RED_INCREASE = 20;
    public const byte EQ_YELLOW_INCREASE = 1;

    public const byte EQ_CAT_EVENT_RED = 1;
    public const byte EQ_CAT_EVENT_YELLOW = 2;
    public const byte EQ_CAT_EVENT_INJURY = 4;
    public const byte EQ_CAT_EVENT_GOAL = 8;
    public const byte EQ_CAT_EVENT_OWNGOAL = 16;
    public const byte EQ_CAT_EVENT_SUB = 32;
    public const byte EQ_MAX_EVENTS = FullTime + ExtraTime + 1;

    internal const int FullTime = 90;
    private const int HalfTime = 45;
    private const int ExtraTime = 30;

    private const byte ForcedGoals = 5;

    /// <summary>The advantage of playing at home, added to the sum of the eleven players' ratings.</summary>
    private const int OwnGround = 13;

    /// <summary>
    /// The difference between the sums from which a side is clearly stronger: six points for each player. The smaller the difference, the
    /// more often the weaker side wins, as in watched matches. Otherwise the best side of a league would win it year after year.
    /// </summary>
    private const int ClearLead = 66;

    private const int OfMatches = 1000;

    /// <summary>In how many of 1,000 matches a clearly stronger side scores no goal, one goal, two goals and so on.</summary>
    private static readonly int[] GoalsOfStronger = [122, 258, 270, 189, 99, 42, 15, 4, 1];

    private static readonly int[] GoalsOfWeaker = [472, 355, 133, 33, 6, 1, 0];

    /// <summary>The same for sides between which there is hardly any difference.</summary>
    private static readonly int[] GoalsOfLittleStronger = [212, 329, 255, 132, 51, 16, 4, 1, 0];

    private static readonly int[] GoalsOfLittleWeaker = [301, 362, 217, 87, 26, 6, 1];
    private static readonly int[] GoalsInADraw = [300, 450, 200, 45, 5];

    /// <summary>Plays the two sides that are prepared. A fixture that has a result keeps it.</summary>
    public static void PlayFixture(Fixture fixture, DateTime fixtureTime)
    {
        var game = Game.GetInstance();
        var rules = fixture.GetFixtureHelper();
        game.g_fixtureTime = fixtureTime;
        if (fixture.IsPlayed)
            return;
        fixture.InitPreMatch();
        if (Array.TrueForAll(game.g_tm, CanPlay))
        {
            Play(fixture, rules);
            if (fixture.IsUserTeamInvolved)
            {
                TireUsersPlayers(fixture);
                Matchday.AddFixtureClubMessages(fixture, fixtureTime);
            }
            fixture.isPlayed = true;
        }
        else
        {
            Debug.LogError("ENGINEQUICK_playfixture - ERROR - one of the teams could not field a side - setting score to 0-0 for now");
            SetScore(fixture, 0, 0);
        }
        if (Game.debugForceResults != Game.DebugForceResults.OFF && fixture.IsUserTeamInvolved)
            ForceResult(fixture);
    }

    public static int GetMaxSubs() => NumberOfSubs.GetMaxSubsInGame();

    /// <summary>Makes the user's players as tired as if he had watched the match.</summary>
    private static void TireUsersPlayers(Fixture fixture)
    {
        if (!fixture.IsClubMode)
        {
            InternationalController.Instance.ManagedAssociation.TireAfter(fixture);
            return;
        }
        foreach (int id in Game.CurrentUserClubData!.squad.players)
            if (fixture.MinutesOf(id) is > 0 and var minutes && Game.playerData(id) is var player)
                player.SetFitness(player.Fitness - player.CostOf(minutes));
    }

    /// <summary>Whether a side has a keeper and at least one other player.</summary>
    private static bool CanPlay(Team team) => team.lineup[0] != 0 && team.lineup.AsSpan(1, Team.Starters - 1).ContainsAnyExcept(0);

    private static void Play(Fixture fixture, FixtureHelper rules)
    {
        var game = Game.GetInstance();
        Span<int> strengths = stackalloc int[2];
        for (int side = 0; side < 2; side++)
        {
            var team = game.g_tm[side];
            var stats = game.g_eq_tmstats[side];
            stats.Initialise();
            // An empty place in the line-up has no minutes on the pitch.
            for (int place = 0; place < Team.Starters; place++)
                if (team.lineup[place] == 0)
                    stats.timestart[place] = stats.timefinish[place] = -1;
            fixture.FormationId(side, team.formationid);
            var squad = SquadOf(fixture, side);
            for (int place = 0; place < Team.Starters; place++)
                strengths[side] += RatingIn(squad, team.lineup[place]);
        }

        int difference = strengths[0] - strengths[1] + (fixture.IsOnNeutralGround ? 0 : OwnGround);
        var (home, away) = DrawScore(difference);
        SetScore(fixture, home, away);
        if (rules.GoesToExtraTimeIfTied && IsLevel(fixture, rules))
        {
            var more = DrawScore(difference);
            SetScore(fixture, home + KeepThird(more.Home), away + KeepThird(more.Away));
        }
        if (rules.GoesToPenaltiesIfTied && IsLevel(fixture, rules))
            DrawShootOut(fixture);
        bool isBigWin =
            fixture.homeScore >= fixture.awayScore + 3 + game.Random.GetRand() % 2
            || fixture.awayScore >= fixture.homeScore + 3 + game.Random.GetRand() % 2;

        // The kinds of events in each minute.
        Span<byte> minutes = stackalloc byte[EQ_MAX_EVENTS];
        PlaySide(fixture, 0, home, minutes);
        PlaySide(fixture, 1, away, minutes);
        PassOnOwnGoals(fixture);

        int average = (strengths[0] + strengths[1]) / (2 * Team.Starters);
        CalculateTeamPlayerPerformance(0, fixture.tm1, average, SquadOf(fixture, 0));
        CalculateTeamPlayerPerformance(1, fixture.tm2, average, SquadOf(fixture, 1));
        DrawStatistics(fixture, isBigWin);
    }

    /// <param name="difference">How much stronger the home side is. Equally strong sides always draw.</param>
    private static (int Home, int Away) DrawScore(int difference)
    {
        if (difference == 0)
        {
            int goals = DrawGoals(GoalsInADraw, GoalsInADraw, 0);
            return (goals, goals);
        }
        int lead = Math.Min(Math.Abs(difference), ClearLead);
        int stronger = DrawGoals(GoalsOfLittleStronger, GoalsOfStronger, lead);
        int weaker = DrawGoals(GoalsOfLittleWeaker, GoalsOfWeaker, lead);
        return difference > 0 ? (stronger, weaker) : (weaker, stronger);
    }

    /// <summary>
    /// Reduces the goals of a whole match to those of extra time, which is a third as long: each goal stays with a chance of one in three.
    /// </summary>
    private static int KeepThird(int goals)
    {
        int kept = 0;
        for (int goal = 0; goal < goals; goal++)
            if (Game.GetInstance().Random.GetRand() % 3 == 0)
                kept++;
        return kept;
    }

    /// <summary>Draws from two tables, of which the second counts the more the greater the lead is.</summary>
    private static int DrawGoals(int[] little, int[] clear, int lead)
    {
        int draw = Game.GetInstance().Random.GetRand() % OfMatches * ClearLead,
            goals = 0;
        while (Matches(goals) is var matches && draw >= matches)
        {
            draw -= matches;
            goals++;
        }
        return goals;

        int Matches(int count) => little[count] * (ClearLead - lead) + clear[count] * lead;
    }

    private static bool IsLevel(Fixture fixture, FixtureHelper rules) =>
        rules.IsRound2Legs ? new Fixture2LegHelper(fixture).penaltiesRequired : fixture.homeScore == fixture.awayScore;

    private static void DrawShootOut(Fixture fixture)
    {
        var chance = Game.GetInstance().Random;
        int roll = chance.GetRand() % 100;
        byte[] penalties = Helpers.GetPenScore(roll, awayWon: chance.GetRand() % 2 == 0);
        fixture.setPenalties((sbyte)penalties[0], (sbyte)penalties[1]);
    }

    private static void DrawStatistics(Fixture fixture, bool isBigWin)
    {
        var chance = Game.GetInstance().Random;
        int homeShots,
            awayShots,
            home;
        int extra = Draw(5) + Draw(5);
        switch (fixture.homeScore.CompareTo(fixture.awayScore))
        {
            case > 0:
                homeShots = extra + 9;
                home = 58 - Draw(15);
                if (isBigWin)
                    home = Math.Max(54, home + 10);
                awayShots = Draw(6) + Draw(6) + 4;
                break;
            case < 0:
                awayShots = extra + 9;
                int away = 60 - Draw(20);
                if (isBigWin)
                    away = Math.Max(54, away + 10);
                homeShots = Draw(6) + Draw(6) + 4;
                home = 100 - away;
                break;
            default:
                homeShots = extra + 7;
                awayShots = Draw(5) + Draw(5) + 7;
                home = 45 + Draw(10);
                break;
        }
        int homeOnTarget = homeShots - 1 - Draw(homeShots);
        int awayOnTarget = awayShots - 1 - Draw(awayShots);
        fixture.manofmatch = FindDuV();
        for (int side = 0; side < 2; side++)
            fixture.fixtureClubs![side].managerId = (short)ManagerOf(fixture, side);
        Write(0, home, homeShots, homeOnTarget, Draw(6) + 3);
        Write(1, 100 - home, awayShots, awayOnTarget, Draw(6) + 3);

        int Draw(int values) => chance.GetRand() % values;

        void Write(int side, int possession, int shots, int onTarget, int corners)
        {
            int goals = fixture.score[side];
            fixture.UpdateClubStats(side, (byte)possession, (byte)Math.Max(shots, goals), (byte)Math.Max(onTarget, goals), (byte)corners);
        }
    }

    /// <summary>Sets a win, draw or defeat that a developer has asked for.</summary>
    private static void ForceResult(Fixture fixture)
    {
        bool isHome = fixture.HomeTeamID == fixture.UserTeamID;
        byte own = Game.debugForceResults == Game.DebugForceResults.LOSE ? (byte)0 : ForcedGoals;
        byte other = Game.debugForceResults == Game.DebugForceResults.WIN ? (byte)0 : ForcedGoals;
        if (own != other)
            DebugZor.Log($"EngineQuick::PlayFixture() - forcing managed club to {Game.debugForceResults} game");
        SetScore(fixture, isHome ? own : other, isHome ? other : own);
    }

    private static void SetScore(Fixture fixture, int home, int away)
    {
        fixture.HomeScore((byte)home);
        fixture.AwayScore((byte)away);
    }

    private static PlayerSquad SquadOf(Fixture fixture, int side) =>
        fixture.IsClubMode ? Club.GetPlayers(fixture.TeamID(side)) : Game.GetInternationalTeam(fixture.TeamID(side))!.Squad;

    internal static int ManagerOf(Fixture fixture, int side) =>
        fixture.IsClubMode ? Club.GetManagerID(fixture.TeamID(side)) : Game.GetInternationalTeam(fixture.TeamID(side))!.ManagerID;

    /// <summary>A player's rating; 0 for one who is not in the squad.</summary>
    private static int RatingIn(PlayerSquad squad, int playerId) =>
        squad.players.IndexOf(playerId) is >= 0 and var index ? squad.matchdayratings(index) : 0;
}
