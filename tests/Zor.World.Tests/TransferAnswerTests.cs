namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class TransferAnswerTests : IDisposable
{
    private const short Own = 1;
    private const short Bidder = 2;

    private readonly PlainWorld world = new();

    public TransferAnswerTests()
    {
        world.AddLeague(1);
        world.Game.g_LeagueData[1].ClubIDs.AddRange([Own, Bidder]);
    }

    public void Dispose() => world.Dispose();

    [Theory]
    // A player always joins a club as big as his own, or a better one.
    [InlineData(3, 80, 3, 70, ePlayerSquadStatus.KeyPlayer, 45)]
    [InlineData(3, 80, 9, 81, ePlayerSquadStatus.KeyPlayer, 45)]
    // All but key players join a club one tier lower; for a key player the bid scores nothing.
    [InlineData(3, 80, 4, 70, ePlayerSquadStatus.FirstTeam, 45)]
    [InlineData(3, 80, 4, 70, ePlayerSquadStatus.KeyPlayer, 0)]
    // Only players who matter less at their club go further down.
    [InlineData(3, 80, 9, 74, ePlayerSquadStatus.Rotation, 45)]
    [InlineData(3, 80, 9, 73, ePlayerSquadStatus.Rotation, 0)]
    [InlineData(3, 80, 9, 71, ePlayerSquadStatus.Backup, 45)]
    [InlineData(3, 80, 9, 76, ePlayerSquadStatus.FirstTeam, 40)]
    public void AClubFitsByTierRatingAndStatus(
        byte ownTier,
        byte ownRating,
        byte bidderTier,
        byte bidderRating,
        ePlayerSquadStatus status,
        int score
    )
    {
        Clubs(ownTier, ownRating, bidderTier, bidderRating);
        var player = world.Player(PlayerPosition.MC, age: 26, rating: 92, potential: 92, id: 1000, club: Own);
        player.SquadStatus = status;
        Assert.Equal(score, player.RatingForClub(Bidder));
    }

    /// <summary>Better players come because of the user's talent for it, and don't regret it later.</summary>
    [Fact]
    public void BetterPlayersComeToAUserWithAName()
    {
        Clubs(3, 80, 3, 80);
        world.ManageClub(Bidder);
        var player = world.Player(PlayerPosition.MC, age: 28, rating: 87, potential: 87, id: 1000, club: Own);
        bool before = player.IsWillingToTransferToClub(Bidder);
        var name = new UsersManagerTraits(UserManagerProfileController.StaticTraits[(int)ManagerTraitArea.TopTalent])
        {
            CurrentTraitLevel = 2,
        };
        UserManagerProfileData.UserManagerProfile.UsersObtainedTraits.Add(name);
        bool after = player.IsWillingToTransferToClub(Bidder),
            elsewhere = player.IsWillingToTransferToClub(Own);
        var mood = player.IsHappyWithClubStatus(Bidder);
        UserManagerProfileData.Forget();
        Assert.Equal((false, true, false, PlayerConcernSummary.Indifferent), (before, after, elsewhere, mood));
    }

    [Theory]
    [InlineData(75, 45)]
    [InlineData(74, 0)]
    public void AFreeAgentGoesNoFurtherDownThanFourPoints(byte clubRating, int score)
    {
        Clubs(3, 80, 3, clubRating);
        Assert.Equal(score, world.Player(PlayerPosition.MC, rating: 79, id: 1000).RatingForClub(Bidder));
    }

    [Theory]
    [InlineData(70, Association.ScotlandID, true)]
    [InlineData(70, Association.EnglandID, true)]
    [InlineData(70, Association.NetherlandsID, false)]
    [InlineData(74, Association.NetherlandsID, true)]
    public void AFreeAgentGoesAbroadOnlyForALeagueThatFeedsHimUnlessTheUserAsks(byte leagueRating, short home, bool joins)
    {
        Clubs(3, leagueRating, 3, leagueRating);
        Game.clubData(Bidder)!.AssociationID = Association.ScotlandID;
        var player = world.Player(PlayerPosition.MC, rating: leagueRating, id: 1000);
        player.CountryDataID = home;
        TransfersController.GetInstance().UnattachedPlayerManager.freeAgentManager.Add(player, 0);
        Assert.Equal((joins, 45), (ClubFit.Joins(player, Game.clubData(Bidder)!), player.RatingForClub(Bidder)));
    }

    [Theory]
    [InlineData(Association.NetherlandsID, Association.NetherlandsID, 40)]
    [InlineData(Association.NetherlandsID, Association.ScotlandID, 45)]
    [InlineData(Association.EnglandID, Association.NetherlandsID, 45)]
    public void APlayerGoesToAPoorLeagueWhereHeLivesOrComesFrom(short livesIn, short comesFrom, int score)
    {
        Clubs(3, 70, 3, 70);
        Game.clubData(Own)!.AssociationID = livesIn;
        Game.clubData(Bidder)!.AssociationID = Association.ScotlandID;
        var player = world.Player(PlayerPosition.MC, age: 26, rating: 70, potential: 70, id: 1000, club: Own);
        player.CountryDataID = comesFrom;
        Assert.Equal(score, player.RatingForClub(Bidder));
    }

    /// <summary>The clubs are equally good, but European football counts more.</summary>
    [Theory]
    [InlineData(26, ePlayerSquadStatus.FirstTeam, Association.EnglandID, 40)]
    [InlineData(26, ePlayerSquadStatus.FirstTeam, Association.BrazilID, 45)]
    [InlineData(26, ePlayerSquadStatus.Backup, Association.EnglandID, 45)]
    [InlineData(30, ePlayerSquadStatus.FirstTeam, Association.EnglandID, 45)]
    public void AManInHisBestYearsLeavesEuropeForHomeOrToPlay(int age, ePlayerSquadStatus status, short home, int score)
    {
        Clubs(3, 80, 3, 80);
        foreach (var (club, country, continent) in new[] { (Own, Association.EnglandID, 1), (Bidder, Association.BrazilID, 2) })
        {
            Game.clubData(club)!.AssociationID = (short)country;
            world.Game.g_CountryData[country] = new CountryData { ContinentId = continent };
        }
        var player = world.Player(PlayerPosition.MC, age, rating: 80, potential: 80, id: 1000, club: Own);
        (player.CountryDataID, player.SquadStatus) = (home, status);
        Assert.Equal(score, player.RatingForClub(Bidder));
    }

    [Theory]
    [InlineData(ePlayerSquadStatus.FirstTeam, eContractRejectReason.Accepted)]
    [InlineData(ePlayerSquadStatus.Rotation, eContractRejectReason.SquadStatus)]
    public void AManAtHisPeakWantsToPlay(ePlayerSquadStatus offer, eContractRejectReason answer)
    {
        Clubs(3, 80, 3, 80);
        var player = world.Player(PlayerPosition.MC, age: 40, rating: 75, potential: 75, id: 1000, club: Own);
        player.DateOfBirth = PlainWorld.Start.AddYears(-player.PotentialAge);
        player.HiddenAttributes._ambitionValue = 10;
        Assert.Equal(answer, player.WillAcceptSquadStatus(offer, Bidder));
    }

    [Theory]
    [InlineData(22, 2, eContractRejectReason.ContractTooShort)]
    [InlineData(22, 5, eContractRejectReason.Accepted)]
    [InlineData(33, 4, eContractRejectReason.ContractTooLong)]
    public void ContractsFitHisAge(int age, int years, eContractRejectReason answer) =>
        Assert.Equal(answer, world.Player(PlayerPosition.MC, age).WillAcceptContractLength(years));

    [Fact]
    public void WhoHardlyPlaysDoesNotStay()
    {
        Clubs(3, 80, 3, 80);
        var player = world.Player(PlayerPosition.MC, age: 27, id: 1000, club: Own);
        Assert.False(player.WillUnmanagedPlayerRenewContract);
        var league = new CompetitionStatsInfo { Type = CompetitionType.League, Id = 1 };
        for (int i = 0; i < 3; i++)
            player.CareerStats.AddToStats(7, 90, Own, league, false);
        Assert.True(player.WillUnmanagedPlayerRenewContract);
        player.Concerns.ClubStatus.Concern = player.Concerns.ClubStatus.MaxValue;
        Assert.False(player.WillUnmanagedPlayerRenewContract);
        Assert.Equal(ePlayerWantsTransferReason.BiggerClub, player.TransferWantedReason);
    }

    [Fact]
    public void ClubsOfTheRightTierAreInterestedAndTheListGivenStays()
    {
        Clubs(3, 80, 3, 80);
        var big = world.Club(3, tier: 2);
        var small = world.Club(4, tier: 6);
        var none = world.Club(5, tier: 0);
        foreach (var club in new[] { big, small, none })
            club.LeagueID = 1;
        world.Game.g_LeagueData[1].ClubIDs.AddRange([big.ID, small.ID, none.ID]);
        var player = world.Player(PlayerPosition.MC, age: 20, rating: 70, potential: 84, id: 1000, club: Own);
        var partners = new List<short> { 9, 8 };
        var interested = new InterestedUnmanagedClubsForPlayer();
        interested.Process(player, 0, false, partners);
        Assert.Equal([Bidder, big.ID], interested.ClubsInterested.Select(club => club.ID).Order());
        Assert.Equal([9, 8], partners.Select(id => (int)id));
        interested.Process(player, 1, false, null);
        Assert.Empty(interested.ClubsInterested);
    }

    private void Clubs(byte ownTier, byte ownRating, byte bidderTier, byte bidderRating)
    {
        int id = 100;
        foreach (var (clubId, tier, rating) in new[] { (Own, ownTier, ownRating), (Bidder, bidderTier, bidderRating) })
        {
            var club = world.Club(clubId, tier);
            club.LeagueID = 1;
            for (int i = 0; i < 24; i++)
                club.squad.players.Add(world.Player(PlayerPosition.MC, rating: rating, potential: rating, id: id++, club: clubId).Id);
        }
    }
}
