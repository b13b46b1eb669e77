using System.Reflection;

namespace Zor.World.Tests;

/// <summary>Messages about bids, contracts and loans.</summary>
[Collection(ProcessWide.Name)]
public sealed class MarketMessageTests : IDisposable
{
    private readonly MarketWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>What counts is the rating that the user sees.</summary>
    [Theory]
    [InlineData(94, 89, false)]
    [InlineData(95, 91, true)]
    public void AStarWhoSignsIsNews(byte rating, int shown, bool isNews)
    {
        var player = world.Player(MarketWorld.Seller);
        (player.StartRating, player.CacheRating) = (rating, rating);
        Assert.Equal(shown, player.DisplayRating);
        MessageManager.TransferContractAccepted(world.Bid(MarketWorld.Own, player, 5_000_000));
        Assert.Equal(isNews, world.User.newsMessages.Exists(message => message.TemplateID == MessageID.Transfer_Contract_Accepted));
    }

    /// <summary>All texts of all messages about bids and loans exist, and have all their names filled in.</summary>
    [Fact]
    public void NoPlaceholderIsLeft()
    {
        var player = world.Player(MarketWorld.Own);
        var bid = world.Bid(MarketWorld.Rival, player, 5_000_000);
        var loan = new LoanBid
        {
            PlayerId = player.Id,
            ClubBidFromId = MarketWorld.Rival,
            ClubBidToId = MarketWorld.Own,
            Amount = 3000,
            Date = PlainWorld.Start,
        };
        world.Market.LoanManager.loanBids.Add(loan);
        var titles = new HashSet<string>();
        foreach (var status in Enum.GetValues<eBidStatus>())
        {
            (bid.Processed, loan.Processed) = (status, status);
            foreach (var send in typeof(MessageManager).GetMethods(BindingFlags.Public | BindingFlags.Static))
                if (
                    send.GetParameters() is [var only]
                    && (only.ParameterType == typeof(TransferBid) || only.ParameterType == typeof(LoanBid))
                )
                    send.Invoke(null, [only.ParameterType == typeof(TransferBid) ? bid : loan]);
            MessageManager.TransferBidWithdrawn(bid, status);
        }
        foreach (var reason in Enum.GetValues<eContractRejectReason>())
        {
            MessageManager.TransferContractRejected(bid, 1000, reason, 0);
            titles.Add(world.User.messages[^1].title);
        }
        Assert.True(titles.Count >= 6);
        var all = world.User.messages.Concat(world.User.newsMessages).ToList();
        Assert.True(all.DistinctBy(message => message.TemplateID).Count() >= 25);
        Assert.All(
            all,
            message =>
                Assert.False(
                    message.title.Length == 0
                        || message.Text.Length == 0
                        || (message.title + message.Text).Contains('{', StringComparison.Ordinal),
                    $"{message.TemplateID}: {message.title} {message.Text}"
                )
        );
    }

    [Theory]
    [InlineData(eContractRejectReason.Wages, true)]
    [InlineData(eContractRejectReason.Insulted, false)]
    public void OnlyOpenTalksHaveButtons(eContractRejectReason reason, bool hasButtons)
    {
        var bid = world.Bid(MarketWorld.Own, world.Player(MarketWorld.Seller), 1000);
        MessageManager.TransferContractReceived(bid);
        MessageManager.TransferContractRejected(bid, 1000, reason, 0);
        Assert.Equal(hasButtons, Assert.Single(world.User.messages).ButtonTypes.Count > 0);
    }

    [Theory]
    [InlineData(8, 1)]
    [InlineData(7, 0)]
    [InlineData(2, 1)]
    [InlineData(1, 0)]
    public void TheInboxAnnouncesAWindowMoreThanAWeekAndMoreThanADayAhead(int days, int messages)
    {
        world.SetWindow(isOpen: false);
        var association = world.Game.g_association[1];
        world.Game.CurrentDate = association.NextTransferWindowStartDate.Date.AddDays(-days).AddHours(7);
        TransferWindowHandler.CheckIfWindowChangingSoon(association);
        Assert.Equal(messages, world.User.messages.Count);
    }
}
