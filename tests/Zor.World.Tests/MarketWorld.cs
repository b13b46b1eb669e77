namespace Zor.World.Tests;

/// <summary>Four clubs of one league in an open transfer window; the user manages the first.</summary>
public sealed class MarketWorld : IDisposable
{
    public const short Own = 1;
    public const short Seller = 2;
    public const short Rival = 3;
    public const short Third = 4;

    private readonly PlainWorld world = new();

    public MarketWorld()
    {
        Game.g_season.SeasonID = "2023/2024";
        Game.ManagedClubCountryID = 1;
        foreach (short id in new[] { Own, Seller, Rival, Third })
        {
            var club = world.ClubWithSquad(id, 30, rating: 80);
            club.TransferBudget = 1_000_000_000;
            foreach (var one in club.squad.playerData)
            {
                one.Contract = new PlayerContract { Wage = 1000, ExpiryDate = PlainWorld.Start.AddYears(3) };
                one.LastTransferDate = PlainWorld.Start.AddYears(-3);
            }
        }
        world.PlayLeague(1);
        SetWindow(isOpen: true);
        Game.managedClub = [User];
        User.Init(Own, null, false);
        User.Balance = 1_000_000_000;
        User.messages.Clear();
    }

    public Game Game => world.Game;

    public ManagedClub User { get; } = new();

    public TransfersController Market => Game.transfersControllerInstance;

    public List<TransferBid> Bids => Market.TransferBidManager.TransferBids;

    public void Dispose() => world.Dispose();

    /// <summary>A player whom his club can spare.</summary>
    public PlayerData Player(short club) => Game.g_ClubData[club].squad.playerData.FindLast(player => !player.IsGoalKeeper)!;

    public void SetWindow(bool isOpen)
    {
        var window = Game.g_association[1].TransferWindowDates!;
        window.StartDate = isOpen ? PlainWorld.Start.AddDays(-10) : DateTime.MinValue;
        window.EndDate = isOpen ? PlainWorld.Start.AddDays(60) : DateTime.MinValue;
        window.NextStartDate = PlainWorld.Start.AddMonths(6);
    }

    public TransferBid Bid(short from, PlayerData player, int amount)
    {
        var bid = new TransferBid
        {
            Date = Game.CurrentDate,
            PlayerId = player.Id,
            ClubBidFromId = from,
            ClubBidToId = player.ClubId,
            Amount = amount,
            ContractInfo = null,
        };
        Bids.Add(bid);
        return bid;
    }

    /// <summary>Lets days pass for the bids alone.</summary>
    public void Pass(int days)
    {
        for (int i = 0; i < days; i++)
        {
            Game.CurrentDate = Game.CurrentDate.AddDays(1);
            Market.TransferBidManager.Process(false);
        }
    }

    public bool HasTold(MessageID template) => User.messages.Exists(message => message.TemplateID == template);
}
