namespace Zor.World;

/// <summary>
/// Computes a number for each part of a career. Two careers that should be the same can be compared by these, and show in which part they
/// differ.
/// </summary>
public static class CareerFingerprint
{
    private const int Digits = 8;

    /// <summary>Such as "chance:1f3a90c2 people:07be55d1 …".</summary>
    public static string Of(Game game)
    {
        return string.Join(
            ' ',
            Part("chance", print => print.Add(game.Random.GetSeed())),
            Part("people", print => PeopleFingerprint.AddTo(print, game)),
            Part("academy", print => Add(print, game.g_youthManager)),
            Part("scouts", print => Add(print, game.g_scoutManager)),
            Part("user", print => AddUser(print, game)),
            Part("letters", AddLetters),
            Part("matches", print => AddMatches(print, game)),
            Part("tables", print => game.g_season.Leagues.ForEach(league => Add(print, league))),
            Part("seasons", print => AddSeasons(print, game)),
            Part("managers", print => AddManagers(print, game)),
            Part("awards", print => AddAwards(print, game))
        );
    }

    private static string Part(string name, Action<Fingerprint> add)
    {
        var print = new Fingerprint();
        add(print);
        return $"{name}:{print.ToString()[..Digits]}";
    }

    private static void AddMatches(Fingerprint print, Game game)
    {
        game.g_season.Schedule.RestorePlayedFixtures();
        foreach (var set in game.g_season.Schedule.schedule)
        foreach (var fixture in set.Fixtures)
            Add(print, fixture);
    }

    private static void AddSeasons(Fingerprint print, Game game)
    {
        foreach (var (country, logs) in game.g_association_seasonlog)
        foreach (var log in logs)
        {
            print.Add(country);
            print.Add(log.SeasonID);
            foreach (var league in log.Leagues)
            foreach (short club in (IEnumerable<short>)[.. league.PromotedClubs, .. league.RelegatedClubs, .. league.AllLeaguePositions])
                print.Add(club);
            log.CupWinners.ForEach(club => print.Add(club));
        }
    }

    private static void AddManagers(Fingerprint print, Game game)
    {
        foreach (var manager in game.g_ManagerController.g_ManagerData.Values)
            Add(print, manager);
        foreach (var search in game.g_ManagerController.HiringScheduler.ClubsLookingForManager)
            print.Add((long)search.ClubID << 32 | (uint)search.Candidates.Count);
    }

    private static void AddAwards(Fingerprint print, Game game)
    {
        var awards = game.sqLiteService.playerAwardTbl;
        foreach (string season in awards.Seasons)
        foreach (var type in Enum.GetValues<AwardType>())
            awards
                .GetSeasonAward(type, season)
                .ForEach(winner => print.Add((long)winner.playerid << 32 | (long)type << 16 | (ushort)winner.clubid));
    }

    private static void Add(Fingerprint print, YouthManager youth)
    {
        print.Add(youth.NextYouthIntakeDate.Ticks);
        foreach (var boy in youth.CurrentIntakePlayers)
        {
            print.Add(boy.FullName);
            print.Add(boy.Rating << 8 | boy.GeneratedPotential);
        }
        foreach (var (id, prediction) in youth.YouthPlayerPredictions)
            print.Add((long)id << 16 | (uint)(prediction.LowerPotential << 8) | (byte)prediction.LowerRating);
    }

    private static void Add(Fingerprint print, ScoutManager scouts)
    {
        foreach (var (id, scout) in scouts.g_Scouts)
        {
            print.Add(id);
            print.Add(scout.Name);
        }
        // Reports on the user's own players are left out: they are created when he first looks at them, not by the career.
        foreach (var search in scouts.g_ScoutingSearch.Where(search => search.Kind != ScoutAssignmentTypes.OwnPlayer))
        {
            print.Add(search.dateend.Ticks);
            foreach (var found in search.results)
                print.Add(
                    (long)found.playerid << 32
                        | (uint)(found.lowerPotential << 24 | found.higherPotential << 16 | found.lowerRating << 8 | found.higherRating)
                );
        }
    }

    private static void Add(Fingerprint print, ManagerData manager)
    {
        print.Add((long)manager.Id << 32 | (uint)manager.ClubID << 16 | (uint)manager.Status << 8 | manager.Rating);
        print.Add(manager.GamesInTrouble << 16 | manager.BoardConfidence);
        print.Add(manager.CareerHistory.CareerEntries.Count);
    }

    private static void AddUser(Fingerprint print, Game game)
    {
        if (Game.LastUserClub is not { ClubID: not 0 } user)
            return;
        print.Add(BitConverter.DoubleToInt64Bits(user.Balance));
        foreach (var sheet in user.BalanceSheet)
            print.Add(BitConverter.DoubleToInt64Bits(sheet.TotalIncome - sheet.TotalOutgoings));
        foreach (var (facility, level) in game.g_ClubFacilities[user.ClubID].FacilityLevels)
            print.Add((int)facility << 8 | level);
        foreach (var works in game.FacilityManager.FacilityUnlocksInProgress)
            print.Add(works.UnlockDate.Ticks + (int)works.FacilityID);
    }

    private static void AddLetters(Fingerprint print)
    {
        if (Game.LastUserClub is not { } user)
            return;
        foreach (var message in user.messages.Concat(user.newsMessages))
        {
            print.Add(message.Date.Ticks + (int)message.TemplateID);
            // The texts of a message depend on the language, so only the rest counts.
            print.Add((long)message.Player.PlayerId << 32 | (uint)message.Club.ClubId << 16 | (uint)message.SelectedResponse);
        }
    }

    private static void Add(Fingerprint print, Fixture fixture)
    {
        print.Add(fixture.Time.Ticks);
        print.Add(fixture.HomeTeamID << 16 | (ushort)fixture.AwayTeamID);
        print.Add(fixture.competitiontype << 16 | fixture.CompetitionID);
        if (!fixture.IsPlayed)
            return;
        print.Add(fixture.homeScore << 24 | fixture.awayScore << 16 | (byte)fixture.homePenalty << 8 | (byte)fixture.awayPenalty);
        print.Add(fixture.attendance);
        print.Add(fixture.manofmatch);
        foreach (
            var entry in (IEnumerable<GameEvent>)[.. fixture.goal, .. fixture.assist, .. fixture.yellow, .. fixture.red, .. fixture.injury]
        )
            print.Add((long)entry.playerid << 16 | (uint)entry.time);
        foreach (var change in fixture.sub)
            print.Add((long)change.playeroffid << 32 | (uint)change.playeronid);
        foreach (var side in fixture.fixtureClubs ?? [])
        foreach (var player in side.playerFixtureData)
            print.Add((long)player.Id << 24 | (uint)(player.performance << 16) | (byte)player.timeStarted);
    }

    private static void Add(Fingerprint print, ChosenLeague league)
    {
        print.Add(league.LeagueDataID);
        for (int place = 0; place < league.NumClubs; place++)
        {
            int club = league.ClubIX[place];
            print.Add(league.ClubID[club] << 16 | league.Figures(club).Points);
            print.Add(league.GoalsFor[club] << 16 | (ushort)league.GoalsAgainst[club]);
        }
    }
}
