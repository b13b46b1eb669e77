namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class ClubMarketTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(26, 0)]
    [InlineData(27, 4)]
    public void OnlyALargeSquadSells(int players, int listed)
    {
        var club = world.ClubWithSquad(1, players);
        foreach (var player in club.squad.playerData.Where(player => !player.IsGoalKeeper).Take(4))
            player.SquadStatus = ePlayerSquadStatus.NotNeeded;
        // The other players have played, and stay.
        foreach (var player in club.squad.playerData)
            player.Contract.ExpiryDate = PlainWorld.Start.AddYears(4);
        club.PopulateTransferList();
        Assert.Equal(listed, club.transferlist.Count);
    }

    [Theory]
    [InlineData(24, 4, 5, 0)]
    [InlineData(36, 6, 0, 3)]
    public void ALargeSquadLends(int players, int youngsters, int notNeeded, int atMost)
    {
        var club = world.ClubWithSquad(1, players);
        foreach (var (place, player) in club.squad.playerData.Index())
        {
            player.Contract.ExpiryDate = PlainWorld.Start.AddYears(4);
            player.SquadStatus =
                place < youngsters ? ePlayerSquadStatus.Youngster
                : place < youngsters + notNeeded ? ePlayerSquadStatus.NotNeeded
                : ePlayerSquadStatus.Backup;
        }
        club.DecidePlayersToAddToLoanList();
        Assert.Equal(atMost, world.Game.transfersControllerInstance.LoanManager.LoanList.Count);
    }

    [Fact]
    public void ANewSeasonBringsABudgetHalfWayBackToTheUsual()
    {
        world.AddLeague(1);
        var club = world.ClubWithSquad(1, 25);
        club.RenewBudget();
        int half = club.TransferBudget;
        club.TransferBudget = half * 4;
        club.RenewBudget();
        Assert.True(half > 0);
        Assert.Equal(half * 3.0, club.TransferBudget, half * 0.01);
        // The club keeps a windfall only up to twice its usual budget.
        club.TransferBudget = half * 40;
        club.RenewBudget();
        Assert.Equal(half * 4.0, club.TransferBudget, half * 0.01);
    }

    [Fact]
    public void AClubThatLacksAKeeperTakesTheOneWithoutAClub()
    {
        world.AddLeague(1);
        var club = world.ClubWithSquad(1, 25);
        var free = world.Player(PlayerPosition.GK, rating: 82, potential: 82, id: 900);
        world.Game.transfersControllerInstance.UnattachedPlayerManager.RebuildLists();
        world.Game.CurrentDate = PlainWorld.Start.AddMonths(3);
        foreach (var keeper in club.squad.playerData.FindAll(player => player.IsGoalKeeper).Skip(1))
            club.squad.players.Remove(keeper.Id);
        club.EnsureKeepers();
        Assert.Equal((club.ID, 2), (free.ClubId, club.squad.NumKeepers));
    }

    [Fact]
    public void AClubBuysOnceInAWhileAndWhatItCanPay()
    {
        var club = world.ClubWithSquad(1, 25);
        var player = world.ClubWithSquad(2, 25).squad.playerData[5];
        club.TransferBudget = TransfersController.RoundedBidAmount(player.RequiredTransferBidAmount(true)) - 1;
        Assert.False(club.CanBidForPlayer(player));
        club.TransferBudget++;
        Assert.True(club.CanBidForPlayer(player));
        Assert.True(club.WillBuyPlayers(PlainWorld.Start));
        club.LastTransferInDate = PlainWorld.Start.AddDays(-3);
        Assert.False(club.WillBuyPlayers(PlainWorld.Start.AddDays(-7)));
        // Before the season the club buys again soon; during it, it waits for the summer.
        var windows = world.Game.g_association[1].TransferWindowDates!;
        windows.TransferWindows =
        [
            new TransferWindow
            {
                startMonth = 7,
                endMonth = 8,
                startDay = 1,
                endDay = 31,
                IsPreSeason = true,
            },
        ];
        foreach (int month in (int[])[7, 1])
        {
            world.Game.CurrentDate = new DateTime(2024, month, 25);
            club.LastTransferInDate = new DateTime(2024, month, 2);
            Assert.Equal(month == 7, club.WillBuyPlayers(TransfersController.OneWeekAgo));
        }
        Assert.Equal(eBidStatus.LoanBidAccepted, club.ConsiderLoanBid(player, 2));
        club.BitterRivals.Add(2);
        Assert.Equal(eBidStatus.LoanBidRejectedBitterRivals, Game.clubData(2)!.ConsiderLoanBid(player, 1));
    }

    [Theory]
    [InlineData(1, 3, 1)]
    [InlineData(4, 2, -1)]
    [InlineData(2, 2, 0)]
    public void TheRicherTierComparesAsMore(byte own, byte other, short order) =>
        Assert.Equal(order, world.Club(1, own).CompareWithClub(world.Club(2, other)));

    [Theory]
    // From 32 on the oldest player is to be replaced, unless he is the strongest or is also the weakest, who is replaced in any case.
    [InlineData(31, 85, 1)]
    [InlineData(33, 85, 2)]
    [InlineData(33, 80, 1)]
    [InlineData(33, 95, 1)]
    public void ClubsPlanForTheirWeakestAndOldest(int age, byte rating, int targets)
    {
        var club = world.ClubWithSquad(1, 25);
        world.PlayLeague(1);
        var outfield = club.squad.playerData.FindAll(player => !player.IsGoalKeeper);
        // Everybody can play anywhere, so the ten best start.
        outfield.ForEach(player => player.Position = player.PreferredPosition = (int)PlayerPosition.AnyOutField);
        var starters = outfield.Take(10).ToList();
        foreach (var (place, player) in starters.Index())
            player.CacheRating =
                player.GeneratedPotential =
                player.SupposedPotential =
                player.StartRating =
                    place switch
                    {
                        0 => rating,
                        1 => 82,
                        _ => 90,
                    };
        starters[0].DateOfBirth = PlainWorld.Start.AddYears(-age).AddDays(-9);
        club.squad.playerData.FindLast(player => player.IsGoalKeeper)!.CacheRating = 90;
        club.squad.Sort();
        club.RebuildTransferDecisions();
        Assert.Equal(
            targets,
            club.TransferDecisions.RequiredPositions.Count(target =>
                target.Reason is eTargetReason.WeakFirstTeam or eTargetReason.OldFirstTeam
            )
        );
    }
}
