namespace Zor.World.Tests;

/// <summary>The messages in the user's inbox.</summary>
[Collection(ProcessWide.Name)]
public sealed class InboxTests : IClassFixture<FewCountries>
{
    private const int Continental = (int)CompetitionID.UefaChampionsLeague;

    private readonly Game game;

    public InboxTests(FewCountries world)
    {
        Assert.NotNull(world);
        game = FewCountries.NewCareer();
    }

    private ManagedClub User => game.CurrentManagedClub;

    /// <summary>
    /// Reads all messages of a season and a summer: no placeholder may be left, and reading must change nothing but questions, which the
    /// user then skips.
    /// </summary>
    [Fact]
    public void EveryMessageOfASeasonIsFinishedAndReadingChangesNothing()
    {
        var seen = new Dictionary<int, Message>();
        var end = new DateTime(2024, 9, 1);
        var run = new ContinueRun(game);
        for (var day = game.CurrentDate.Date; day <= end; day = day.AddDays(7))
        {
            run.To(day);
            foreach (var message in User.messages.Concat(User.newsMessages))
                (seen[message.Id], message.Read) = (message, !message.HasResponses);
        }
        run.To(end);

        Assert.All(seen.Values, AssertFinished);
        Assert.True(
            seen.Values.DistinctBy(message => message.TemplateID).Count() >= 12,
            string.Join(' ', seen.Values.Select(message => message.TemplateID).Distinct())
        );
        string read = CareerFingerprint.Of(game);
        var other = FewCountries.NewCareer();
        new ContinueRun(other).To(end);
        Assert.Equal(read, CareerFingerprint.Of(other));
    }

    [Theory]
    [InlineData(Constants.CONST_MESSAGE_TYPE_CLUB, 14, true, false)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_CLUB, 15, false, false)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_BOTH, 15, false, true)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_NEWS, 400, false, true)]
    [InlineData(Constants.CONST_MESSAGE_TYPE_EVENT, 400, true, false)]
    [InlineData(5, 0, false, false)]
    public void OldMessagesGoUnlessTheyWaitForADecision(int type, int days, bool isInInbox, bool isNews)
    {
        var message = Messages.AddMessage(new Message { Type = type });
        game.CurrentDate = game.CurrentDate.AddDays(days);
        Messages.CleanupInbox();
        Assert.Equal((isInInbox, isNews), (User.messages.Contains(message), User.newsMessages.Contains(message)));
    }

    [Fact]
    public void TheChairmanNamesTheLineThatWasTooThin()
    {
        // He is at home in midfield and was signed for the attack.
        var midfielder = Game.CurrentUserClubData!.squad.playerData.Find(player => player.BasicPosition == BasicPosition.Midfielder)!;
        MessageManager.ChairmanSignsPlayer(midfielder.Id, new(SquadGapKind.Line, 3, 4, PlayerPosition.AnyFwd));
        Assert.Contains(Translation.GetText("tactics-forwards"), User.messages[^1].Text);
    }

    [Fact]
    public void AMessageTakesItsWordingAndLeavesTheTemplateAlone()
    {
        var players = Game.CurrentUserClubData!.squad.players;
        MessageManager.PlayersLowFitness([players[0]]);
        string one = User.messages[^1].title;
        MessageManager.PlayersLowFitness([players[0], players[1]]);
        var both = User.messages[^1];
        MessageManager.PlayersLowFitness([players[0]]);
        Assert.Equal(one, User.messages[^1].title);
        Assert.NotEqual(one, both.title);
        Assert.Contains(Game.playerData(players[1]).Surname, both.Text);
        Assert.Equal(2, both.Players.Count);
    }

    /// <summary>Only a message that needs the name of a newspaper may draw a random number, and only one.</summary>
    [Fact]
    public void WritingLeavesTheCareersChanceAlone()
    {
        var player = Game.CurrentUserClubData!.squad.playerData[0];
        int seed = game.Random.GetSeed();
        MessageManager.NewAppointment(User.ClubID, 0);
        MessageManager.ChairmanInvests(User.ClubID, 5);
        MessageManager.PlayerLongTermInjured(player.Id, 40, 401);
        Season.SendNewSeasonFixtureMessage();
        Matchday.CreatePreviewMatchMessage(FixtureListHelpers.GetNextFixtureForTeam(User.ClubID, GameMode.Club)!.fixture);
        Assert.Equal(seed, game.Random.GetSeed());
        MessageManager.ManagerInTrouble(Club.GetManagerID(2), 2);
        Assert.NotEqual(seed, game.Random.GetSeed());
    }

    /// <summary>The scout and the page about the next match know how an opponent will play, whether he is weaker or about as good.</summary>
    [Fact]
    public void TheNextOpponentPlaysInTheFormationThatTheUserReads()
    {
        int seed = game.Random.GetSeed();
        var answers = new HashSet<bool>();
        foreach (short id in Association.Leagues(Association.EnglandID).Select(league => league.ClubIDs[^1]))
        {
            var opponent = Game.clubData(id)!;
            var match = new Fixture { competitiontype = (int)CompetitionType.Friendly, Time = game.CurrentDate.AddDays(1) };
            match.SetTeamsAndStadium(User.ClubID, id);
            Matchday.CreatePreviewMatchMessage(match);
            byte shown = PredictedSide.OfClub(opponent, match).Formation;
            Assert.Equal(seed, game.Random.GetSeed());
            match.PreFixture(match.Time);
            Assert.Equal((shown, shown), (User.messages[^1].Match.Formation, game.g_tm[1].formationid));
            answers.Add(shown == opponent.TeamFormation);
        }
        Assert.Equal(2, answers.Count);
    }

    /// <summary>Early in the season the scout tells how the opponent's last match ended, which may have been in a cup.</summary>
    [Fact]
    public void TheScoutKnowsTheLastMatchOfEveryOpponent()
    {
        new ContinueRun(game).To(new DateTime(2023, 9, 1));
        var index = game.g_season.Schedule.Index;
        var met = index.OfTeam(User.ClubID, GameMode.Club).Where(match => match.IsPlayed).Select(match => match.OpponentId(User.ClubID));
        int inCups = 0;
        foreach (short id in Association.Leagues(Association.EnglandID).SelectMany(league => league.ClubIDs).Except([User.ClubID, .. met]))
        {
            var next = new Fixture
            {
                competitiontype = (int)CompetitionType.League,
                CompetitionID = Game.clubData(id)!.LeagueID,
                Time = game.CurrentDate,
            };
            next.SetTeams(User.ClubID, id);
            var last = index.OfTeam(id, GameMode.Club).Last(match => match.IsPlayed);
            string expected = last.GetFixtureResultForTeam(id) switch
            {
                Fixture.FixtureResult.Win => "msg-scout-won",
                Fixture.FixtureResult.Draw => "msg-scout-drew",
                _ => "msg-scout-lost",
            };
            Assert.StartsWith(expected, new NextOpponent(next).Report.Single());
            inCups += last.competitiontype == (int)CompetitionType.Cup ? 1 : 0;
        }
        Assert.True(inCups > 0);
    }

    /// <summary>Messages that a quiet season may not bring.</summary>
    [Fact]
    public void RareMessagesAreFinishedToo()
    {
        var players = Game.CurrentUserClubData!.squad.players;
        List<int> one = [players[0]],
            two = [players[0], players[1]];
        var match = FixtureListHelpers.GetNextFixtureForTeam(User.ClubID, GameMode.Club)!.fixture;
        short other = match.OpponentId(User.ClubID);
        int manager = Club.GetManagerID(other);
        Action<int, short>[] aboutManagers =
        [
            MessageManager.ManagerLowConfidence,
            MessageManager.ManagerHighConfidence,
            MessageManager.ManagerPassedReview,
            MessageManager.ManagerStillInTrouble,
            MessageManager.ManagerInTrouble,
            MessageManager.ManagerSacked,
            MessageManager.ManagerHired,
            MessageManager.ManagerLowHiring,
            MessageManager.ManagerHighHiring,
        ];
        Action[] others =
        [
            MessageManager.CompsPromoted,
            MessageManager.CompsRelegated,
            () => MessageManager.CupDrawn(match, new Cup { NumRounds = 6 }),
            () => MessageManager.CupDrawn(match, new Cup { NumRounds = 6, CurrentRound = 5 }),
            () => MessageManager.CupKnockedOut(match),
            () => MessageManager.CupProgress(match, 5, new Cup(), 0),
            () => MessageManager.CupFinalWon(match, 5),
            () => MessageManager.CupFinalLost(match),
            () => MessageManager.CupFinalResult(match),
            () => MessageManager.CupByeRecieved(new Cup { CupDataID = game.g_CupData.Keys.First() }),
            () => MessageManager.BudgetAllocatedForSeason(game.CurrentDate, 5, 6, game.CurrentDate, 0),
            () => MessageManager.BudgetAllocatedForSeason(game.CurrentDate, 5, 6, game.CurrentDate, 1),
            () => MessageManager.TraitBudgetAllocated(5, 6),
            () => MessageManager.SponsorDealSecondSeason(3, 5_000),
            () => MessageManager.BoardStatement(0),
            () => MessageManager.BoardStatement(1),
            () => MessageManager.BoardStatement(2),
            () => MessageManager.BoardStatement(3),
            () => MessageManager.ChairmanSignsPlayer(players[0], new(SquadGapKind.NextMatch, 17, 18, Opponent: other)),
            () => MessageManager.PlayerRetired(players[0], User.ClubID),
            () => MessageManager.PlayerReleased(players[0]),
            () => MessageManager.PlayerLeavesFreeAgent(players[0]),
            () => MessageManager.PlayerRetiringSoon(one),
            () => MessageManager.PlayerRetiringSoon(two),
            () => MessageManager.PlayersLowFitness(one),
            () =>
                MessageManager.TransferRenewedContractAccepted(
                    new TransferBid
                    {
                        PlayerId = players[0],
                        ClubBidFromId = User.ClubID,
                        ClubBidToId = User.ClubID,
                    }
                ),
            () => MessageManager.PlayerBannedFromLastMatch(players[0], 3, 1, (int)CompetitionType.League, other),
            () => MessageManager.ContiCupRoundDrawn(Continental),
            () => MessageManager.ContiCupFinalResult(Continental, match),
            () => MessageManager.ContiCupFinalWon(Continental, match, 5),
            () => MessageManager.CWCSchedule(game.CurrentDate, game.CurrentDate),
            () => MessageManager.NotInCWCSchedule(game.CurrentDate, game.CurrentDate),
        ];
        foreach (int id in new[] { Continental, (int)CompetitionID.ClubWorldCup })
            game.g_competitions[id] = new Competition { ID = id, Name = "Crown" };
        int before = User.MessageCounter;
        foreach (var send in aboutManagers)
            send(manager, other);
        foreach (var send in others)
            send();
        var written = User.messages.Union(User.newsMessages).Where(message => message.Id >= before).ToList();
        Assert.Equal(aboutManagers.Length + others.Length, written.Count);
        Assert.All(written, AssertFinished);
        Assert.Equal(3, written.Find(message => message.TemplateID == MessageID.Second_Season_Sponsor_Msg)!.SponsorID);
    }

    /// <summary>The user's club plays the semi-final and then the final, or does not take part (null).</summary>
    [Theory]
    [InlineData(true, true, "CWC_Draw CWC_Semi_Final_Won CWC_Final_Won", 5_000_000)]
    [InlineData(true, false, "CWC_Draw CWC_Semi_Final_Won CWC_Final_Lost", 4_000_000)]
    [InlineData(false, true, "CWC_Draw CWC_Semi_Final_Lost Not_In_CWC_Final", 2_500_000)]
    [InlineData(null, true, "Not_In_CWC_Draw Not_In_CWC_Semi_Final Not_In_CWC_Final", 0)]
    public void TheUserFollowsTheWorldCupOfClubs(bool? winsSemiFinal, bool winsFinal, string expected, int prize)
    {
        short user = User.ClubID;
        var others = game.g_ClubData.Keys.Where(club => club != user).Take(4).ToList();
        List<short> entrants = [winsSemiFinal == null ? others[3] : user, .. others.Take(3)];
        var competition = game.g_competitions[(int)CompetitionID.ClubWorldCup] = new Competition
        {
            ID = (int)CompetitionID.ClubWorldCup,
            Name = "World Club Crown",
            Continents = [(int)Continent.Europe],
            ClubIDs = entrants,
            Status = ContinentalCompStatus.WorldSemiStage,
        };
        competition.Cup.InCup = [.. entrants];
        var day = new DateTime(2023, 12, 7, 20, 0, 0);
        var turn = new Turn { Date = day, Fixture = [Match(entrants[0], entrants[1]), Match(entrants[2], entrants[3])] };
        competition.Cup.Turn = [turn];
        int before = User.MessageCounter;
        double balance = User.Balance;
        ClubWorldCupMessageHandler.TriggerDrawMessage(turn, entrants);
        Play(turn.Fixture[1], 2, 1);
        Play(turn.Fixture[0], (byte)(winsSemiFinal != false ? 2 : 0), 1);
        var final = Assert.Single(competition.Cup.Turn[1].Fixture);
        Play(final, (byte)(final.HomeTeamID == user == winsFinal ? 2 : 0), 1);

        var written = User.messages.Union(User.newsMessages).Where(message => message.Id >= before).OrderBy(message => message.Id).ToList();
        Assert.Equal(expected, string.Join(' ', written.Select(message => message.TemplateID)));
        Assert.All(written, AssertFinished);
        Assert.Equal(prize, User.Balance - balance);

        Fixture Match(short home, short away) => ContinentalMatch(competition, home, away, day);
    }

    /// <summary>
    /// The user's club goes out of the second competition. From its play-offs and from third place in a group it drops into the third.
    /// </summary>
    [Theory]
    [InlineData(ContinentalCompStatus.Qualifiers, 4, 1, false)]
    [InlineData(ContinentalCompStatus.PlayOffs, 4, 1, true)]
    [InlineData(ContinentalCompStatus.GroupStage, 4, 1, true)]
    [InlineData(ContinentalCompStatus.GroupStage, 4, 3, false)]
    [InlineData(ContinentalCompStatus.CupStage, 4, 1, false)]
    [InlineData(ContinentalCompStatus.CupStage, 2, 1, false)]
    public void TheUserReadsThatHisClubIsOutAndWhereItGoesOn(ContinentalCompStatus stage, int clubsLeft, byte goalsAgainst, bool goesOn)
    {
        (CompetitionID, string)[] all =
        [
            (CompetitionID.UefaChampionsLeague, "Crown"),
            (CompetitionID.UefaEuropaLeague, "Shield"),
            (CompetitionID.UefaConferenceLeague, "Plate"),
        ];
        foreach (var (id, name) in all)
            game.g_competitions[(int)id] = new Competition { ID = (int)id, Name = name };
        var competition = game.g_competitions[(int)CompetitionID.UefaEuropaLeague];
        competition.Status = stage;
        short user = User.ClubID;
        List<short> clubs = [user, .. game.g_ClubData.Keys.Where(club => club != user).Take(3)];
        var (own, others) = (Match(clubs[0], clubs[1]), Match(clubs[2], clubs[3]));
        var first = Match(clubs[1], clubs[0]);
        List<Turn> legs = clubsLeft == 2 ? [new() { Fixture = [own] }] : [new() { Fixture = [first] }, new() { Fixture = [own, others] }];
        competition.Groups =
        [
            new CupGroup
            {
                NumClubs = 4,
                TeamIDs = clubs,
                ClubIndex = [0, 1, 2, 3],
                Turns = [new() { Fixture = [own, others] }],
            },
        ];
        competition.Qualifiers = new Cup { Turn = legs, InCup = [.. clubs] };
        competition.Cup = new Cup { Turn = legs, InCup = [.. clubs.Take(clubsLeft)] };
        if (stage == ContinentalCompStatus.GroupStage)
            Play(others, 2, 0);
        else if (clubsLeft > 2)
            Play(first, 0, 0);
        Play(own, 0, goalsAgainst);

        var letter = User.messages[^1];
        AssertFinished(letter);
        Assert.Equal(clubsLeft == 2 ? MessageID.Cup_Final_Lost : MessageID.Cup_Knocked_Out, letter.TemplateID);
        Assert.Contains("Shield", letter.title, StringComparison.Ordinal);
        Assert.Equal(
            (stage == ContinentalCompStatus.GroupStage, goesOn),
            (
                letter.Text.Contains(Translation.GetText("msg-cup-out-of-group"), StringComparison.Ordinal),
                letter.Text.Contains("in the Plate", StringComparison.Ordinal)
            )
        );

        Fixture Match(short home, short away) => ContinentalMatch(competition, home, away, game.CurrentDate);
    }

    private static Fixture ContinentalMatch(Competition competition, short home, short away, DateTime time)
    {
        var match = new Fixture
        {
            competitiontype = (int)CompetitionType.Continental,
            CompetitionID = competition.ID,
            Time = time,
        };
        match.SetTeams(home, away);
        match.stadiumid = StadiumData.ClubWorldCupStadiumOne;
        return match;
    }

    private static void Play(Fixture match, byte home, byte away)
    {
        match.InitPreMatch();
        match.score = [home, away];
        match.isPlayed = true;
        Competition.PostFixture(match, match.Time);
    }

    private static void AssertFinished(Message message) =>
        Assert.DoesNotMatch(@"[{}]|###|UNKNOWN|\b0001\b|^\s*$|\bTo be decided\b", $"{message.title}\n{message.Text.Trim()}");

    /// <summary>The user's first competitive match is the final of the super cup.</summary>
    [Theory]
    [InlineData(true, -1, MessageID.Cup_Final_Won)]
    [InlineData(false, -1, MessageID.Cup_Final_Lost)]
    [InlineData(true, 0, MessageID.Cup_Progress)]
    [InlineData(true, 3, MessageID.Cup_Progress)]
    [InlineData(false, 0, MessageID.Cup_Knocked_Out)]
    public void TheUserReadsHowFarHisCupHasGone(bool won, int roundsLeft, MessageID expected)
    {
        var (cup, balance) = PlayCupMatch(won, roundsLeft, hoursLate: 0);
        var message = User.messages[^1];
        Assert.Equal((expected, won), (message.TemplateID, User.Balance > balance));
        AssertFinished(message);
        Assert.Equal(roundsLeft < 0, CupData.GetLastWinnerClubID(cup.CupDataID) == cup.InCup[0] && cup.InCup.Count == 1);
    }

    [Fact]
    public void AFinalThatIsPlayedLateBringsNoNewsButThePrize()
    {
        int messages = User.messages.Count;
        var (_, balance) = PlayCupMatch(won: true, roundsLeft: -1, hoursLate: 25);
        Assert.Equal(messages, User.messages.Count);
        Assert.True(User.Balance > balance);
        Assert.Single(game.ManagedClubProfile.WonTrophies[User.ClubID].Trophies);
    }

    /// <param name="roundsLeft">Below 0 for the final.</param>
    /// <returns>The cup, and the club's balance before the match.</returns>
    private (Cup Cup, double Balance) PlayCupMatch(bool won, int roundsLeft, int hoursLate)
    {
        var match = game
            .g_season.Schedule.Index.OfTeam(User.ClubID, GameMode.Club)
            .First(match => match.competitiontype == (int)CompetitionType.Cup);
        var cup = Cup.GetCupFromCompID(match.CompetitionID)!;
        if (roundsLeft >= 0)
        {
            cup.InCup.AddRange([998, 999]);
            cup.NumRounds = (byte)(roundsLeft + 2);
        }
        game.CurrentDate = match.Time.AddHours(hoursLate);
        match.InitPreMatch();
        match.Score(match.HomeTeamID == User.ClubID == won ? 0 : 1, 2);
        match.Score(match.HomeTeamID == User.ClubID == won ? 1 : 0, 1);
        match.isPlayed = true;
        double balance = User.Balance;
        Cup.PostFixture(match, match.Time);
        return (cup, balance);
    }
}
