namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class PlayerHelpersTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(3, 0, "GK")]
    [InlineData(0, 3, "DMR")]
    [InlineData(5, 7, "AML")]
    public void PlacesOfAFormationHaveNames(int column, int row, string name) =>
        Assert.Equal(name, Helpers.getFormationPositionName(new FormationPosData(column, row)));

    [Fact]
    public void TheRatingHistoryTellsWhatEachMonthBrought()
    {
        var player = world.Player(PlayerPosition.MC, age: 18, rating: 60, potential: 85);
        world.Game.CurrentDate = PlainWorld.Start.AddYears(3);
        var grown = Helpers.getPlayerRatingHistory(player.Id);
        Assert.InRange(grown.Count, 3, 25);
        Assert.Equal(player.GetRating(TimeDateHelpers.GetStartOfMonth(world.Game.CurrentDate)) - 60, grown.Sum(entry => entry.change));
        Assert.All(grown, entry => Assert.True(entry.date > PlainWorld.Start && entry.date < world.Game.CurrentDate));
        Assert.All(
            grown.Zip(grown.Skip(1)),
            pair => Assert.True(pair.First.change >= pair.Second.change && pair.First.newRating == pair.Second.oldRating)
        );

        var noted = PlainWorld.Start.AddDays(20).AddHours(7);
        world.Game.g_PlayerData_ManagedRating[player.Id] = [new ManagedRating { rating = 9, timestamp = noted }];
        var first = Helpers.getPlayerRatingHistory(player.Id)[0];
        Assert.Equal((noted.Date, player.GetRating(), 9), (first.date, first.oldRating, first.change));
    }

    [Fact]
    public void AFeeIsKeptFromThoseWhoHaveNoPartInIt()
    {
        world.Club(1);
        world.ManageClub(1);
        var transfer = new Transfer
        {
            ClubBidFromId = 2,
            ClubBidToId = 3,
            Amount = 2_500_000,
        };
        Assert.Equal("£2.5M", MonetaryHelpers.GetTransferText(transfer));
        transfer.IsUndisclosed = true;
        Assert.Equal("Undisclosed", MonetaryHelpers.GetTransferText(transfer));
        transfer.ClubBidToId = 1;
        Assert.Equal("£2.5M", MonetaryHelpers.GetTransferText(transfer));
    }
}
