namespace Zor.World;

/// <remarks>Prepares a match: both squads, both line-ups and the number of spectators.</remarks>
public partial class Fixture
{
    private const int SeedFactor = 1234;
    private const int FarStronger = 11;
    private const int Stronger = 6;

    /// <summary>A side rests players if it has a more important match within so many days.</summary>
    private const int DaysAhead = 4;
    private const int LastClubsOfACup = 5;
    private const int LastClubsOfAContinent = 9;

    /// <summary>
    /// The players of both clubs who could not play when the match was last prepared. They have missed it only once it is over.
    /// </summary>
    private List<PlayerData> absent = [];

    /// <summary>
    /// Prepares the match, always in the same way: it has its own seed, and the career's random numbers go on as if none had been drawn.
    /// </summary>
    public void PreFixture(DateTime fixtureTime)
    {
        if (IsInternationalMode)
            InternationalPreFixture(fixtureTime);
        else
            ClubPreFixture(fixtureTime);
    }

    public void ClubPreFixture(DateTime fixtureTime)
    {
        var game = Game.GetInstance();
        CacheClubs();
        absent = [.. homeClubData!.SquadHealthCheck(this, false), .. awayClubData!.SquadHealthCheck(this, false)];
        int state = SeedForThis(fixtureTime);
        int home = RatingOf(HomeTeamID),
            away = RatingOf(AwayTeamID);
        bool quickLoad = !IsUserTeamInvolved;
        var plan = GetPreMatchPlan(home - away, away - home, IsBigMatch() || IsAgainstRivals());
        LoadSides(quickLoad, plan, home, away);
        SetSquadNumbers();
        game.Random.SetSeed(state);
    }

    public void InternationalPreFixture(DateTime fixtureTime)
    {
        var game = Game.GetInstance();
        int state = SeedForThis(fixtureTime);
        var homeTeam = HomeInternationalTeam!;
        var awayTeam = AwayInternationalTeam!;
        homeTeam.BuildSquadIfNeeded(this);
        awayTeam.BuildSquadIfNeeded(this);
        int home = RatingOf(HomeTeamID),
            away = RatingOf(AwayTeamID);
        bool quickLoad = !IsUserTeamInvolved;
        var plan = GetPreMatchPlan(home - away, away - home, IsBigMatch());
        Debug.Assert(homeTeam.CountryData.IsSquadAdequate, homeTeam.Name);
        Debug.Assert(awayTeam.CountryData.IsSquadAdequate, awayTeam.Name);
        LoadSides(quickLoad, plan, home, away);
        game.Random.SetSeed(state);
    }

    /// <summary>The formation in which a side that the user does not lead will play this match if neither team changes until then.</summary>
    public byte FormationOf(short team) => Team.PickFormation(team, (GameMode)MatchType, RatingOf(team) - RatingOf(OpponentId(team)));

    private int RatingOf(short team) => IsInternationalMode ? Game.GetInternationalTeam(team)!.Rating : Game.clubData(team)!.AverageRating;

    private void LoadSides(bool quickLoad, PreMatchPlan plan, int home, int away)
    {
        var sides = Game.GetInstance().g_tm;
        Action<Team, int, short, bool, int, int, int, int, int> load = IsInternationalMode ? Team.LoadInternationalTeam : Team.LoadTeam;
        load(sides[0], 0, HomeTeamID, quickLoad, plan.HomeTeam.Strength, plan.HomeTeam.Aim, competitiontype, CompetitionID, home - away);
        load(sides[1], 1, AwayTeamID, quickLoad, plan.AwayTeam.Strength, plan.AwayTeam.Aim, competitiontype, CompetitionID, away - home);
        CalculateAttendance(home, away);
    }

    /// <summary>Whether both sides field their strongest team: in the last rounds of cups, and in tournaments of national teams.</summary>
    public bool IsBigMatch() =>
        (CompetitionType)competitiontype switch
        {
            CompetitionType.Cup => Cup.GetCupFromCompID(CompetitionID) is { InCup.Count: < LastClubsOfACup },
            CompetitionType.Continental => Game.GetInstance().g_competitions[CompetitionID]
                is { Status: ContinentalCompStatus.CupStage, Cup.InCup.Count: < LastClubsOfAContinent },
            CompetitionType.International or CompetitionType.WorldCup => true,
            _ => false,
        };

    public bool IsAgainstRivals() => Game.clubData(HomeTeamID) is { } home && home.Rivals.Contains(AwayTeamID);

    /// <summary>
    /// How strong a side each team fields. A team with a more important match ahead rests some of its best players. In friendlies both do.
    /// </summary>
    public PreMatchPlan GetPreMatchPlan(int homeRatingDiff, int awayRatingDiff, bool isBigMatch)
    {
        var type = (CompetitionType)competitiontype;
        bool isFriendly = type is CompetitionType.InternationalFriendly or CompetitionType.Friendly;
        bool mayExperiment = isFriendly || type == CompetitionType.Cup;
        if (isBigMatch)
            Plan((Team.PickStrongest, Team.AimWin), (Team.PickStrongest, Team.AimWin));
        else if (mayExperiment && homeRatingDiff >= FarStronger)
            Plan((Team.PickRestAll, Team.AimWin), (Team.PickStrongest, Team.AimDraw));
        else if (mayExperiment && awayRatingDiff >= FarStronger)
            Plan((Team.PickStrongest, Team.AimDraw), (Team.PickRestAll, Team.AimWin));
        else if (isFriendly)
            Plan((Team.PickRest, Team.AimDraw), (Team.PickRest, Team.AimDraw));
        else if (homeRatingDiff >= Stronger)
            Plan((StrengthOf(HomeTeamID), Team.AimWin), (StrengthOf(AwayTeamID), Team.AimDraw));
        else if (awayRatingDiff >= Stronger)
            Plan((StrengthOf(HomeTeamID), Team.AimDraw), (StrengthOf(AwayTeamID), Team.AimWin));
        else
            Plan((StrengthOf(HomeTeamID), Team.AimWin), (StrengthOf(AwayTeamID), Team.AimWin));
        return preMatchPlan;

        void Plan((int, int) home, (int, int) away) => (preMatchPlan.HomeTeam, preMatchPlan.AwayTeam) = (home, away);

        int StrengthOf(short team) => HasGreaterMatchAhead(team) ? Team.PickRest : Team.PickNormal;
    }

    private bool HasGreaterMatchAhead(short team) =>
        Game.GetInstance()
            .g_season.Schedule.Index.OfTeamBetween(team, (GameMode)MatchType, Time.AddHours(1), Time.Date.AddDays(DaysAhead + 1))
            .Any(next => next.Greatness > Greatness);

    private int Greatness =>
        Occasion switch
        {
            _ when IsBigMatch() => 3,
            CompetitionType.Continental => 2,
            CompetitionType.League => 1,
            _ => 0,
        };

    /// <summary>Gives the opponent's players their squad numbers, which the user sees.</summary>
    public void SetSquadNumbers()
    {
        short own = UserTeamID;
        if (own == 0)
            return;
        foreach (int id in Game.GetInstance().g_tm[HomeTeamID == own ? 1 : 0].lineup)
            if (id != 0 && Game.playerData(id) is { SquadNo: 0 } player)
                player.SquadNo = player.SetSquadNo(null);
    }

    /// <returns>The former seed of the career's random numbers. The caller has to restore it.</returns>
    private int SeedForThis(DateTime fixtureTime)
    {
        var game = Game.GetInstance();
        int state = game.Random.GetSeed();
        game.Random.SetSeed(
            unchecked((game.Seed + fixtureTime.GetEpochSeed() + HomeTeamID + AwayTeamID) * SeedFactor) % Constants.MAX_SEED
        );
        return state;
    }
}
