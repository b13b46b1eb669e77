namespace Zor.World.Tests;

/// <summary>Cards, injuries, personality and standing of single players.</summary>
[Collection(ProcessWide.Name)]
public sealed class PlayerRecordTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void TwoBookingsBanForAMatchAndTheCountBeginsAgain()
    {
        var cards = new PlayerSuspensions();
        cards.Configure(
            new PlayerSuspensionsConfig
            {
                RedCardBanLength = 1,
                TwoYellowCardInMatchBanLength = 1,
                NumYellowCardsForBan = 2,
                YellowCardsBanLength = 1,
            }
        );
        cards.AddYellowCard(5);
        Assert.False(cards.IsPlayerSuspended(5));
        cards.AddYellowCard(5);
        Assert.Equal(1, cards.MatchBanCount(5));
        Assert.Empty(cards.YellowCards);
        cards.AddRedCardBan(5);
        Assert.Equal(2, cards.MatchBanCount(5));
        cards.ReduceMatchBans([4, 5]);
        cards.ReduceMatchBans([4, 5]);
        Assert.False(cards.IsPlayerSuspended(5));
    }

    [Fact]
    public void AnInjuryEndsOnItsDayAndStaysInTheSeasonsList()
    {
        var player = world.Player(PlayerPosition.MC);
        var register = world.Game.g_injuredPlayers;
        var today = world.Game.CurrentDate;
        register.AddPlayerInjury(player.Id, today.AddDays(-9), today, 100);
        Assert.Empty(register.Injuries);
        register.AddPlayerInjury(player.Id, today, today.AddDays(10), 112);
        Assert.True(player.IsInjured);
        Assert.False(register.ReduceInjuryLength(player.Id, -7));
        world.Game.CurrentDate = today.AddDays(3);
        Assert.False(player.IsInjured);
        Assert.True(player.WasInjured(world.Game.CurrentDate));
        register.Process();
        Assert.Equal(2, register.InjuriesThisSeason[player.Id].Count);
        Assert.Single(register.InjuriesCompleted[player.Id]);
    }

    [Fact]
    public void WhoRetiresKeepsHisLastSeason()
    {
        var player = world.ClubWithSquad(1, 25).squad.playerData[5];
        player.CareerStats.AddToStats(7, 90, 1, new CompetitionStatsInfo(), isSub: false);
        player.Retire();
        Assert.Equal(1, Assert.Single(player.CareerHistory()).Appearances);
    }

    [Theory]
    [InlineData(18, 1, 5)]
    [InlineData(23, 3, 7)]
    [InlineData(30, 6, 10)]
    public void PressureIsLearnedFrom22To26(int age, int least, int most)
    {
        var drawn = Enumerable.Range(0, 500).Select(_ => (int)PlayerHiddenAttributes.GenerateHandlingPressure((byte)age)).ToHashSet();
        Assert.Equal(Enumerable.Range(least, most - least + 1), drawn.Order());
    }

    [Theory]
    [InlineData(50, 1, 2)]
    [InlineData(75, 3, 7)]
    [InlineData(90, 6, 10)]
    public void TheBestWantTheMost(int potential, int least, int most)
    {
        var drawn = Enumerable.Range(0, 500).Select(_ => (int)PlayerHiddenAttributes.GenerateAmbition(potential)).ToHashSet();
        Assert.Equal((least, most), (drawn.Min(), drawn.Max()));
    }

    [Theory]
    [InlineData(ePlayerSquadStatus.KeyPlayer, RGYBCode.Green, 100)]
    [InlineData(ePlayerSquadStatus.KeyPlayer, RGYBCode.Red, 80)]
    [InlineData(ePlayerSquadStatus.FirstTeam, RGYBCode.Blue, 70)]
    [InlineData(ePlayerSquadStatus.Rotation, RGYBCode.Green, 70)]
    [InlineData(ePlayerSquadStatus.Backup, RGYBCode.Red, 40)]
    public void HowWellAPlayerHasSettledIn(ePlayerSquadStatus status, RGYBCode colour, int total)
    {
        world.Club(1).RGYBCode = RGYBCode.Green;
        var player = world.Player(PlayerPosition.MC, club: 1);
        (player.SquadStatus, player.RGYBCode) = (status, colour);
        var cohesion = new PlayerTeamCohesion();
        cohesion.SetStartingCohesion(player);
        Assert.Equal(total, cohesion.Total);
    }

    [Theory]
    [InlineData(ePlayerSquadStatus.Backup, ePlayerSquadStatus.HotProspect)]
    [InlineData(ePlayerSquadStatus.Youngster, ePlayerSquadStatus.NotNeeded)]
    [InlineData(ePlayerSquadStatus.KeyPlayer, ePlayerSquadStatus.FirstTeam)]
    [InlineData(ePlayerSquadStatus.NotNeeded, ePlayerSquadStatus.NotNeeded)]
    public void StatusesGoDownByRank(ePlayerSquadStatus status, ePlayerSquadStatus worse) =>
        Assert.Equal(worse, PlayerSquadStatus.GetNextWorstSquadStatus(status));

    [Fact]
    public void StatisticsOfAMatch()
    {
        var stats = new StatContainer();
        stats.AddMatch(7, 90, false);
        Assert.Equal(0, stats.GetStat(StatType.TotalPerformance));
        stats.AddMatch(6, 20, true);
        Assert.Equal(13, stats.GetStat(StatType.TotalPerformance));
        Assert.Equal(6.5, stats.GetAveragePerformance(0));
        stats.IncStat(StatType.NotAvail);
        Assert.Equal((90 + 20 + 90) / 3, new StatContainerList { AllStats = [stats] }.AverageGameTime());
    }

    [Theory]
    [InlineData(0, 9)]
    [InlineData(16, 12)]
    [InlineData(31, 30)]
    public void ShirtNumbersFollowRank(int place, int number)
    {
        var club = world.Club(1);
        club.AvailableSquadNo = [.. Enumerable.Range(1, 99).Select(no => (byte)no)];
        for (int i = 0; i < 35; i++)
            club.squad.players.Add(world.Player(PlayerPosition.FC, rating: (byte)(60 + i), id: 10 + i, club: 1).Id);
        var player = Game.playerData(club.squad.players[^(place + 1)]);
        Assert.Equal(number, player.SetSquadNo(null));
        Assert.DoesNotContain((byte)number, club.AvailableSquadNo);
    }

    [Fact]
    public void AgesGrowOnBirthdays()
    {
        for (var birth = new DateTime(1995, 12, 1); birth.Year < 2001; birth = birth.AddDays(1))
        for (int age = 1; age < 120; age++)
        {
            // Who was born on 29 February has to wait for 1 March in most years.
            var birthday = birth.AddYears(age) is var date && date.Day == birth.Day ? date : date.AddDays(1);
            var person = new PersonData { DateOfBirth = birth };
            Assert.Equal((age - 1, age), (person.AgeAtDate(birthday.AddDays(-1)), person.AgeAtDate(birthday.AddHours(1))));
        }
    }

    [Fact]
    public void PicturesOfAFolderShareItsAddress()
    {
        PhotoFileURL first = new() { PhotoFileName = "https://pictures.test/faces/1.png" },
            second = new() { PhotoFileName = "https://pictures.test/faces/2.png" };
        Assert.Equal((0, 0, "2.png"), (first.UrlId, second.UrlId, second.FileName));
        Assert.Equal("https://pictures.test/faces/2.png", second.PhotoFileName);
        second.PhotoFileName = "";
        Assert.Equal((-1, ""), (second.UrlId, second.PhotoFileName));
        // On Linux such a path counts as an absolute address.
        Assert.Throws<UriFormatException>(() => first.PhotoFileName = "/x.png");
    }
}
