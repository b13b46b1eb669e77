namespace Zor.World;

/// <remarks>How a cup begins its season.</remarks>
public partial class Cup
{
    /// <summary>Starts a cup for a season. Its first draw depends only on the career, the country and the season.</summary>
    public static void Initialise(int cupID, int assocID, string seasonID, CupTypeID cupType)
    {
        var game = Game.GetInstance();
        var data = game.g_CupData[cupID];
        var cup = FindOrAdd(game.g_season.Cups, data);
        cup.Name = data.Name.Length > 0 ? data.Name : CountryData.GetCupName(data.CupOrderIndex, assocID);
        (cup.LogoFilename, cup.Honours) = (data.LogoFilename, data.Honours);
        (cup.CupDataID, cup.AssocID, cup.CupOrderIndex) = (cupID, assocID, data.CupOrderIndex);
        (cup.CurrentRound, cup.CurrentTurnIx, cup.DrawIsDue, cup.CupRating) = (0, 0, false, 0);

        // The cup may be started a second time after an error, so matches of the first attempt are removed.
        var schedule = game.g_season.Schedule;
        foreach (var match in schedule.Index.OfCompetition(CompetitionType.Cup, cupID).ToList())
            schedule.RemoveFixture(match, match.Time);

        int seed = game.Random.GetSeed();
        game.Random.SetSeed(game.Seed + assocID * (int)cupType + cup.CupOrderIndex + (seasonID[^1] - '0'));
        try
        {
            if (ReadCupStructureFromDatabase(cupID, cup))
            {
                StartCupWithDatabaseData(cup);
            }
            else if (CompetitionRules.OfCup(cupID) == null)
            {
                DebugZor.LogWarning($"The data file has cup {cupID}, but the static database has no rounds for it.");
                StartCupOldWay(cup, assocID, cupType);
            }
        }
        finally
        {
            game.Random.SetSeed(seed);
        }
    }

    /// <returns>False when the cup has no planned rounds.</returns>
    public static bool ReadCupStructureFromDatabase(int cupID, Cup cup)
    {
        cup.NumRounds = 0;
        (cup.NumTeamsPerRound, cup.LeagueTeamsForRound, cup.ContinentalTeamsForRound, cup.ByesForRound) = ([], [], [], []);
        (cup.LegsForRound, cup.ExtraTimeForRound, cup.RoundsData, cup.RoundNames) = ([], [], [], []);
        foreach (var row in Game.GetInstance().StaticTables.cupScheduleTbl.ReadForCup(cupID))
        {
            byte round = cup.NumRounds++;
            cup.NumTeamsPerRound.Add((byte)row.numteams);
            if (NameOf(row) is { } name)
                cup.RoundNames[round] = name;
            cup.LegsForRound[round] = (byte)row.legs;
            cup.ExtraTimeForRound[round] = row.extratime;
            cup.RoundsData[round] = new RoundData
            {
                CompetitionType = 0,
                CompetitionID = cupID,
                Dates = new[] { row.weeknum, row.weeknum2 }.OfType<string>().Select(TemplateDate.Parse).ToList(),
            };
            (row.continental ? cup.ContinentalTeamsForRound : cup.LeagueTeamsForRound)[round] = (byte)row.newTeams;
            cup.ByesForRound[round] = (byte)row.byenumteams;
        }
        return cup.NumRounds > 0;
    }

    /// <summary>Draws the first round, and makes the matches of all later ones, whose clubs are filled in later.</summary>
    public static void StartCupWithDatabaseData(Cup cup)
    {
        CreateListOfAllTeamsInvolved(cup);
        var waiting = cup.TeamsLeftToJoin;
        cup.CupRating = waiting.Count == 0 ? 0 : waiting.Sum(entrant => Game.clubData(entrant.ClubId)!.AverageRating) / waiting.Count;
        int byes = cup.ByesForRound[0],
            playing = Math.Min(waiting.Count, cup.LeagueTeamsForRound.GetValueOrDefault((byte)0)) - byes;
        cup.InCup = [];
        for (int i = 0; i < byes; i++)
            cup.InCup.Add(waiting.Pop().ClubId);
        List<short> clubs = [];
        for (int i = 0; i < playing; i++)
            clubs.Add(waiting.Pop().ClubId);
        cup.InCup.AddRange(clubs);

        var day = GetFutureRoundDate(0, cup, 1);
        cup.Turn = [new Turn { Date = day }];
        PreSeason.CancelFriendliesNearCompetitiveMatches(clubs, day);
        DrawFirstRound(cup, clubs, day);
        for (byte round = 1; round < cup.NumRounds; round++)
            AddLaterRound(cup, round);
    }

    private static Cup FindOrAdd(List<Cup> cups, CupData data)
    {
        int country = CountryData.GetCountryIDFromCode(data.CountryCode);
        if (cups.Find(cup => cup.AssocID == country && cup.CupDataID == data.CupDataID) is { } known)
            return known;
        var cup = new Cup();
        int last = cups.FindLastIndex(other => other.AssocID == country);
        cups.Insert(last < 0 ? cups.Count : last + 1, cup);
        return cup;
    }

    /// <summary>
    /// The text key or the number of a round. A round without a name of its own has a number, and the last three are named after the clubs
    /// that are left.
    /// </summary>
    private static string? NameOf(CupScheduleRec row) =>
        row switch
        {
            { roundname: { } name } => name,
            { roundnumber: >= 1 } => row.roundnumber.ToString(CultureInfo.InvariantCulture),
            { numteams: 2 } => "final",
            { numteams: 4 } => "semi-final",
            { numteams: 8 } => "quarter-final",
            _ => null,
        };

    /// <summary>With an odd number of clubs the last one drawn goes through without a match.</summary>
    private static void DrawFirstRound(Cup cup, List<short> clubs, DateTime day)
    {
        var order = Enumerable.Range(0, clubs.Count).ToList();
        order.Shuffle();
        for (int i = 0; i < clubs.Count / 2; i++)
        {
            var match = NewMatch(cup, cup.StageOf(0));
            match.finalCompetitionFixture = clubs.Count is 2 or 3;
            match.SetTeamsAndStadium(clubs[order[2 * i]], clubs[order[2 * i + 1]]);
            match.stadiumid = GetStadiumID(cup.CupDataID, match.HomeTeamID);
            cup.Turn[0].Fixture.Add(match);
            Game.GetInstance().g_season.Schedule.AddFixture(match, day);
        }
    }

    private static void AddLaterRound(Cup cup, byte round)
    {
        int playing = cup.NumTeamsPerRound[round] - cup.ByesForRound[round];
        for (byte leg = 1; leg <= LegsOf(cup, round); leg++)
        {
            var turn = new Turn { Date = GetFutureRoundDate(round, cup, leg) };
            for (int i = 0; i < playing / 2; i++)
            {
                var match = NewMatch(cup, cup.StageOf(round));
                if (playing is 2 or 3)
                {
                    match.stadiumid = GetCupFinalStadiumID(cup.CupDataID);
                    match.finalCompetitionFixture = true;
                    if (leg == 2)
                        match.StageName = "final";
                }
                turn.Fixture.Add(match);
            }
            cup.Turn.Add(turn);
        }
    }

    private static Fixture NewMatch(Cup cup, string stage) =>
        new()
        {
            countryid = cup.AssocID,
            competitiontype = (int)CompetitionType.Cup,
            CompetitionID = cup.CupDataID,
            StageName = stage,
        };
}
