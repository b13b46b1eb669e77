namespace Zor.World;

/// <summary>The weeks before a season: friendlies of all clubs, and tournaments that invite the user's club.</summary>
public static partial class PreSeason
{
    /// <summary>The price of a place in the sponsor's tournament, in credits.</summary>
    public const int PremiumTournamentCoinCost = 100;

    /// <summary>Between which days after the start of the season the user is asked which invitation he accepts.</summary>
    private const int OfferFrom = 1,
        OfferUntil = 6;

    /// <summary>How many days must lie between a friendly and a competitive match.</summary>
    private const int DaysOfRest = 3;

    /// <summary>Whether the competition that the user's club has entered is being played.</summary>
    public static bool isPreseasonTournamentActive
    {
        get => Game.IsPreSeasonActive;
        set => Game.IsPreSeasonActive = value;
    }

    /// <summary>The competitions from which the user can choose, and later the one that he has chosen.</summary>
    public static List<PreSeasonCompetition> preSeasonCompetitionList => Game.PreSeasonCompetitions;

    /// <summary>The competition that the user's club has entered.</summary>
    public static PreSeasonCompetition? preSeasonSelectedEvent
    {
        get => Game.PreSeasonEvent;
        set => Game.PreSeasonEvent = value;
    }

    public static bool isPreseasonModalShownThisSeason
    {
        get => Game.IsPreSeasonShown;
        set => Game.IsPreSeasonShown = value;
    }

    private static Game Game => World.Game.GetInstance();

    /// <summary>
    /// Makes the friendlies before all seasons that begin soon. The user's country also becomes the first of the chosen countries.
    /// </summary>
    public static void GenerateFriendlies()
    {
        int own = World.Game.CurrentUserClubAssociationID;
        var chosen = Game.ChosenCountries;
        if (chosen.Remove(own))
            chosen.Insert(0, own);
        bool isOwnAhead = chosen.Contains(own) && IsSeasonAhead(own);
        if (isOwnAhead)
            ResetPreseasonStaticValues();
        var topClubs = GetTopClubsForContinent(own);
        var friendlies = new PreSeasonFriendlies(World.Game.GetCurrentUserClubID(), topClubs);
        foreach (int country in chosen.Where(IsSeasonAhead))
            friendlies.Generate(country, country == own);
        if (isOwnAhead)
            Offer(topClubs);
    }

    /// <summary>Replaces the competitions from which the user can choose.</summary>
    public static void GeneratePreSeasonCompetitionOptions() => Offer(GetTopClubsForContinent(World.Game.CurrentUserClubAssociationID));

    /// <summary>Replaces them because the user has asked for others. An invitation stays if no other of its kind comes.</summary>
    public static void AskForOthers()
    {
        var old = preSeasonCompetitionList.ToList();
        GeneratePreSeasonCompetitionOptions();
        Game.PreSeasonCompetitions = [.. preSeasonCompetitionList.UnionBy(old, KindOf).OrderBy(KindOf)];

        static (bool, bool) KindOf(PreSeasonCompetition competition) => (competition.isPremium, competition.IsTour);
    }

    /// <summary>Asks the user once a season, in the days before the first matches of the competitions.</summary>
    public static void LaunchPreSeasonIfRequired()
    {
        if (isPreseasonModalShownThisSeason || World.Game.CurrentUserClub is not { } club)
            return;
        var start = SeasonStart(club.AssociationID);
        if (Game.CurrentDate <= start.AddDays(OfferFrom) || Game.CurrentDate > start.AddDays(OfferUntil))
            return;
        // The invitations are made again when the user has changed clubs since, or when a club has no time any more because of cup draws.
        if (
            preSeasonCompetitionList is not [{ tournamentTeamsList: [var invited, ..] }, ..]
            || invited != club.ClubID
            || !preSeasonCompetitionList.TrueForAll(competition =>
                competition.tournamentTeamsList.TrueForAll(team =>
                    PreSeasonCompetition.HasTime(team, club.AssociationID, competition.competitionType)
                )
            )
        )
            GeneratePreSeasonCompetitionOptions();
        if (preSeasonCompetitionList.Count > 0)
            GameLoopController.Instance.PauseGameLoopForPreseasonComp();
        else
            isPreseasonModalShownThisSeason = true;
    }

    public static void ResetPreseasonStaticValues()
    {
        isPreseasonTournamentActive = isPreseasonModalShownThisSeason = false;
        preSeasonCompetitionList.Clear();
        preSeasonSelectedEvent = null;
    }

    /// <summary>Enters the user's club for one of the competitions; the others are dropped.</summary>
    public static void Join(PreSeasonCompetition competition, Action? joined = null)
    {
        if (competition.isPremium)
            CustomerDataController.ConsumeItem(0, PremiumTournamentCoinCost, "preSeasonCompetitionModal", Enter);
        else
            Enter();

        void Enter()
        {
            if (competition.isPremium)
                AnalyticsController.LogInGamePurchaseEvent("preSeasonPremium", PremiumTournamentCoinCost);
            Enrol(competition);
            joined?.Invoke();
        }
    }

    private static void Enrol(PreSeasonCompetition competition)
    {
        competition.ScheduleTournamentFixtures();
        EventSystemController.CallOffNextMatch();
        preSeasonSelectedEvent = competition;
        AnalyticsController.LogEvent("preSeasonTournament", ("type", $"type_{competition.competitionName}"));
        EventSystemController.TriggerEvents(RandomGameEvent.TriggerPoint.AcceptPreSeasonTournament);
        preSeasonCompetitionList.RemoveAll(other => other != competition);
        isPreseasonModalShownThisSeason = true;
    }

    /// <summary>Declines all invitations for this year.</summary>
    public static void Decline()
    {
        ResetPreseasonStaticValues();
        isPreseasonModalShownThisSeason = true;
    }

    /// <summary>Adds a friendly of two clubs; chance decides which of them plays at home.</summary>
    public static void CreateFixture(int associationID, short clubOneId, short clubTwoId, DateTime friendlyDate)
    {
        var fixture = new Fixture
        {
            countryid = associationID,
            competitiontype = (int)CompetitionType.Friendly,
            Time = friendlyDate,
        };
        SetSides(fixture, clubOneId, clubTwoId);
        Game.g_season.Schedule.AddFixture(fixture, friendlyDate);
    }

    /// <summary>A match on the ground of a competition's host; it is not in the calendar yet.</summary>
    public static Fixture CreateTournamentFixture(
        int hostCountry,
        int hostTeamStadium,
        short clubOneId,
        short clubTwoId,
        DateTime friendlyDate
    )
    {
        var fixture = new Fixture
        {
            stadiumid = hostTeamStadium,
            countryid = hostCountry,
            competitiontype = (int)CompetitionType.PreSeasonComp,
            Time = friendlyDate,
        };
        SetSides(fixture, clubOneId, clubTwoId);
        return fixture;
    }

    public static bool RandomiseHomeAwayTeam() => World.Game.Rand.GetRand(0, 1) == 1;

    /// <summary>Cancels the first friendly that each club has from a few days before a competitive match on.</summary>
    public static void CancelFriendliesNearCompetitiveMatches(List<short> clubList, DateTime competitiveDate)
    {
        foreach (short club in clubList)
            CancelFriendlyAfterCompetitiveMatch(club, competitiveDate.AddDays(-DaysOfRest));
    }

    public static void CancelFriendlyAfterCompetitiveMatch(short clubID, DateTime cancelAfterDate)
    {
        var schedule = Game.g_season.Schedule;
        if (
            schedule
                .Index.OfTeamBetween(clubID, GameMode.Club, cancelAfterDate.AddTicks(1), DateTime.MaxValue)
                .FirstOrDefault(IsOpenFriendly) is
            { } friendly
        )
            schedule.CallOff(friendly);
    }

    internal static bool IsOpenFriendly(Fixture fixture) => !fixture.IsPlayed && fixture.competitiontype == (int)CompetitionType.Friendly;

    /// <summary>The second Saturday of the month in which the season begins.</summary>
    internal static DateTime SeasonStart(int country) => Association.GetSeasonStartDate(country, Association.GetCurrentSeasonID(country));

    /// <summary>Whether a country's season is still to begin. After that there are no more friendlies.</summary>
    private static bool IsSeasonAhead(int country) => SeasonStart(country) > Game.CurrentDate;

    private static void Offer(List<short> topClubs)
    {
        if (World.Game.GetCurrentUserClubID() is not 0 and var club)
            new PreSeasonCompFactory(club, topClubs).GenerateTourFriendlies();
    }

    private static void SetSides(Fixture fixture, short clubOneId, short clubTwoId)
    {
        bool isFirstAtHome = RandomiseHomeAwayTeam();
        fixture.SetTeamsAndStadium(isFirstAtHome ? clubOneId : clubTwoId, isFirstAtHome ? clubTwoId : clubOneId);
    }
}
