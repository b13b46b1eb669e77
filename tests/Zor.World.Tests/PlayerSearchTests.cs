namespace Zor.World.Tests;

/// <summary>Which players a search finds, and which stand on each list.</summary>
[Collection(ProcessWide.Name)]
public sealed class PlayerSearchTests : IDisposable
{
    private readonly MarketWorld world = new();
    private readonly PlayerSearch search = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void EveryChosenPlaceMustFit()
    {
        var player = world.Player(MarketWorld.Seller);
        player.Position = (int)(PlayerPosition.DC | PlayerPosition.MC);
        search.selectedPositions = [PlayerPosition.DC, PlayerPosition.MC];
        Assert.Contains(player, search.Search());
        search.selectedPositions.Add(PlayerPosition.FC);
        Assert.DoesNotContain(player, search.Search());
    }

    [Fact]
    public void TheHighestAgeStandsForAllAboveIt()
    {
        var old = world.Player(MarketWorld.Seller);
        old.DateOfBirth = world.Game.CurrentDate.AddYears(-38);
        search.maxAge = 34;
        Assert.DoesNotContain(old, search.Search());
        search.maxAge = PlayerSearch.HighestAge;
        Assert.Contains(old, search.Search());
    }

    [Fact]
    public void WhoSetsNoLimitForContractsFindsTheLongestToo()
    {
        var player = world.Player(MarketWorld.Seller);
        player.Contract.ExpiryDate = world.Game.CurrentDate.AddMonths(66);
        Assert.Contains(player, search.Search());
        search.ContractSearchStatus = ContractSearchEnquiry.TwentyFourMonths;
        Assert.DoesNotContain(player, search.Search());
    }

    [Fact]
    public void AnAttributeIsWhatTheUserReadsOfIt()
    {
        var player = world.Player(MarketWorld.Seller);
        int shown = (int)Attribs.GetAttributesForDisplay(player).attrsDisplay[Attribs.Pace];
        var wish = new AttributeSearch
        {
            attributeID = Attribs.Pace,
            minimumValue = shown,
            maximumValue = shown,
        };
        search.selectedAttributes = [wish];
        Assert.Contains(player, search.Search());
        (wish.minimumValue, wish.maximumValue) = (shown + 1, 100);
        Assert.DoesNotContain(player, search.Search());
    }

    [Theory]
    [InlineData(eTransferSearchStatus.Listed, true, false)]
    [InlineData(eTransferSearchStatus.NotListed, false, false)]
    [InlineData(eTransferSearchStatus.FreeAgent, false, true)]
    [InlineData(eTransferSearchStatus.Any, true, true)]
    public void TheStatusParts(eTransferSearchStatus status, bool findsListed, bool findsFree)
    {
        var listed = world.Player(MarketWorld.Own);
        Assert.True(listed.AddToTransferList());
        var free = world.Player(MarketWorld.Third);
        free.ClubId = 0;
        search.TransferSearchStatus = status;
        var found = search.Search();
        Assert.Equal((findsListed, findsFree), (found.Contains(listed), found.Contains(free)));
    }

    [Fact]
    public void WhoLooksForAKeeperSeesAllWhoAreFree()
    {
        const int Free = 20;
        foreach (var player in world.Game.g_PlayerData.Values.Take(Free))
            (player.ClubId, player.Position) = (0, (int)PlayerPosition.GK);
        Assert.InRange(TransferLists.FreeAgents(search).Count, 1, Free - 1);
        search.selectedPositions = [PlayerPosition.GK];
        Assert.Equal(Free, TransferLists.FreeAgents(search).Count);
    }

    [Fact]
    public void WhoWouldJoinTheClubIsNotThereYet()
    {
        search.interestedOnly = true;
        var found = search.Search();
        Assert.NotEmpty(found);
        Assert.DoesNotContain(found, player => player.ClubId == MarketWorld.Own);
    }

    [Fact]
    public void TheDearestComeFirstAndNamesAreFoundWithoutTheirAccents()
    {
        var all = search.Search();
        Assert.Equal(all.OrderByDescending(player => player.Value), all);
        var player = world.Player(MarketWorld.Seller);
        (player.Forename, player.Surname) = ("José", "Ñandú");
        Assert.Equal([player], PlayerSearch.SearchByName("JOSE NAN"));
        // As lists write it.
        (player.Forename, player.Surname) = ("José Luis", "de la Ñandú");
        Assert.Equal([player], PlayerSearch.SearchByName(player.ShortName));
    }

    [Fact]
    public void APredictedSideLeavesOutWhoCannotPlay()
    {
        var club = world.Game.g_ClubData[MarketWorld.Seller];
        var star = PredictedSide.OfClub(club).Players[5];
        world.Game.g_injuredPlayers.Injuries[star.Id] = new InjuredPlayer
        {
            Start = world.Game.CurrentDate.AddDays(-1),
            End = world.Game.CurrentDate.AddDays(30),
        };
        var side = PredictedSide.OfClub(club);
        Assert.Equal([star], side.Injured);
        Assert.DoesNotContain(star, side.Players);
        Assert.Equal(11 + 7, side.Players.Count);
    }

    [Fact]
    public void APurchaseStandsWithBothClubsAndALoanWithNeither()
    {
        var moved = world.Player(MarketWorld.Seller);
        new TransferPlayer
        {
            Type = eType.Transfer,
            PlayerId = moved.Id,
            ClubBidFromId = MarketWorld.Rival,
            ClubBidToId = MarketWorld.Seller,
            Amount = 5_000_000,
        }.CompleteDeal(false);
        var moves = new TransferSearch();
        moves.RebuildHistory(MarketWorld.Rival);
        Assert.Equal(moved.Id, Assert.Single(moves.SearchByClubTransfersIn(MarketWorld.Rival)).PlayerId);
        Assert.Empty(moves.SearchByClubLoansIn(MarketWorld.Rival));
        moves.RebuildHistory(MarketWorld.Seller);
        Assert.Equal(moved.Id, Assert.Single(moves.SearchByClubTransfersOut(MarketWorld.Seller)).PlayerId);
        Assert.Equal(moved.Id, Assert.Single(TransferSearch.PaidTransfers()).PlayerId);
    }
}
