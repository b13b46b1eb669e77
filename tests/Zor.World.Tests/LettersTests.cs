using System.Globalization;

namespace Zor.World.Tests;

/// <summary>Messages say only what is true, and don't repeat old news within a month.</summary>
[Collection(ProcessWide.Name)]
public sealed class LettersTests : IClassFixture<FewCountries>
{
    private readonly Game game;

    public LettersTests(FewCountries world)
    {
        Assert.NotNull(world);
        game = FewCountries.NewCareer();
    }

    private ManagedClub User => game.CurrentManagedClub;

    [Theory]
    [InlineData(6, 9, 10, true, true, HalfwayStatement.BetterThanExpected)]
    [InlineData(5, 9, 10, true, true, HalfwayStatement.BetterThanExpected)]
    [InlineData(6, 1, 20, false, true, HalfwayStatement.HopedForMore)]
    [InlineData(17, 9, 20, false, true, HalfwayStatement.Worried)]
    [InlineData(19, 18, 20, false, true, HalfwayStatement.AsExpected)]
    [InlineData(1, 3, 24, true, true, HalfwayStatement.InTheLead)]
    [InlineData(5, 3, 24, true, true, HalfwayStatement.PromotionIsOn)]
    [InlineData(9, 10, 24, true, true, HalfwayStatement.MoreIsPossible)]
    [InlineData(4, 5, 20, false, true, HalfwayStatement.EyesOnEurope)]
    [InlineData(2, 1, 20, false, true, HalfwayStatement.AsExpected)]
    [InlineData(4, 5, 20, false, false, null)]
    public void HalfwayTheBoardGoesByWhatItHadExpected(
        int place,
        int expected,
        int clubs,
        bool canGoUp,
        bool isInEurope,
        HalfwayStatement? statement
    ) => Assert.Equal(statement, HalfwayReview.On(place, expected, clubs, canGoUp, isInEurope));

    /// <summary>Some countries belong to a competition without a place in it.</summary>
    [Theory]
    [InlineData(4)]
    [InlineData(0)]
    public void ABoardHasItsEyesOnEuropeOnlyWhereAPlaceLeadsThere(int places)
    {
        game.g_competitions.Clear();
        game.g_competitions[0] = new Competition
        {
            Continents = [(int)Continent.Europe],
            Associations = [new() { associd = Association.EnglandID, minteams = places }],
        };
        var league = Helpers.FindCurrentLeague(0)!;
        var table = league.ClubIX.OrderBy(club => league.ClubID[club] == User.ClubID).ToList();
        table.Insert(3, table[^1]);
        league.ClubIX = [.. table.SkipLast(1)];
        User.expectedLeaguePos = 5;
        int before = User.messages.Count;
        game.sendUserProgressMessage();
        Assert.Equal(places > 0 ? 1 : 0, User.messages.Count - before);
    }

    [Fact]
    public void WhoeverSignsManyMenReadsEveryWordingInTurn()
    {
        var asides = Enumerable.Range(0, 8).Select(_ => LetterOfSigning().Words[1]).ToList();
        int ways = asides.Distinct().Count();
        Assert.InRange(ways, 2, 7);
        Assert.Equal(asides.SkipLast(ways), asides.Skip(ways));

        Message LetterOfSigning()
        {
            MessageManager.TransferContractAccepted(
                new TransferBid
                {
                    PlayerId = User.Club.squad.players[0],
                    ClubBidFromId = User.ClubID,
                    ClubBidToId = 2,
                }
            );
            return User.messages[^1];
        }
    }

    [Fact]
    public void AnInjuryLetterCountsTheMatchesThatItDoesNotName()
    {
        game.CurrentDate = game.g_season.Schedule.Index.OfTeam(User.ClubID, GameMode.Club).First().Time.AddHours(1);
        var player = User.Club.squad.playerData[0];
        game.g_injuredPlayers.Injuries[player.Id] = new InjuredPlayer
        {
            Start = game.CurrentDate,
            End = game.CurrentDate.AddDays(100),
            Type = 401,
        };
        int missed = player.AbsenceFrom(null)!.Value.MissedMatches.Count();
        MessageManager.PlayerLongTermInjured(player.Id, 100, 401);
        Assert.Contains($"and {missed - 3} more matches", User.messages[^1].Text);
    }

    /// <summary>On a tour nobody is at home, also not the club that is named first.</summary>
    [Fact]
    public void AnInjuryLetterNamesTheGroundOfATour()
    {
        var match = game.g_season.Schedule.Index.OfTeam(User.ClubID, GameMode.Club).First(match => match.HomeTeamID == User.ClubID);
        game.CurrentDate = match.Time.AddHours(-1);
        match.competitiontype = (int)CompetitionType.PreSeasonComp;
        match.stadiumid = Club.GetStadiumDataID(match.AwayTeamID);
        var player = User.Club.squad.playerData[0];
        game.g_injuredPlayers.AddPlayerInjury(player.Id, game.CurrentDate, game.CurrentDate.AddDays(40), 401);
        MessageManager.PlayerLongTermInjured(player.Id, 40, 401);
        Assert.Equal(StadiumData.GetName(match.stadiumid), User.messages[^1].Matches[0].MessageImportantFixture.Venue);
    }

    /// <summary>The text depends on whether the window is open, and is said with each bid, since it names the deadline.</summary>
    [Theory]
    [InlineData("2023-07-20", "if the transfer window closes")]
    [InlineData("2023-10-20", "as soon as the transfer window is open in the buyer’s country")]
    public void ABidSaysWhatTheWindowMeansForIt(string day, string expected)
    {
        new ContinueRun(game).To(DateTime.Parse(day, CultureInfo.InvariantCulture));
        for (int i = 0; i < 2; i++)
            MessageManager.TransferBidRecieved(
                new TransferBid
                {
                    PlayerId = User.Club.squad.players[i],
                    ClubBidFromId = 2,
                    ClubBidToId = User.ClubID,
                    Amount = 1_000_000,
                },
                0
            );
        Assert.All(User.messages[^2..], letter => Assert.Contains(expected, letter.Text));
    }
}
