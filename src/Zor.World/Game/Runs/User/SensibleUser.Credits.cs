namespace Zor.World;

/// <remarks>How an eager user spends all his money and credits.</remarks>
public sealed partial class SensibleUser
{
    /// <summary>Spends everything at once, where a careful user buys one player a week.</summary>
    private void SpendAll()
    {
        if (game.CurrentDate.DayOfWeek == DayOfWeek.Monday)
            Purse.EndWeek();
        PayDebt();
        int before;
        do
        {
            before = Club.NumPlayers;
            Buy();
        } while (Club.NumPlayers > before);
        while (Club.NumPlayers < MostPlayers && Purse.FreeWage > 0 && FindForCredits() is { } player)
        {
            int cost = SpotlightController.GetPlayerCost(player, discount: true);
            Market.BoughtPlayerWithCoins(player);
            if (!player.IsAtUserClub)
                return;
            Purse.Credits -= cost;
            Tell($"{player.Name} ({player.RatingQuick}, {player.Age}) comes for {cost} credits, {Purse.Credits} are left");
        }
    }

    /// <summary>Pays off the club's debt with as few packs of money as possible.</summary>
    private void PayDebt()
    {
        foreach (var pack in Enumerable.Reverse(UserPurse.CashPacks))
            while (Game.CurrentUserClub!.Balance < 0 && pack.Cost <= Purse.Credits)
            {
                Purse.Credits -= pack.Cost;
                Shop.BookCashInjection(Shop.GetCashAmount(pack.Cash));
                Tell($"{Shop.GetCashAmount(pack.Cash):n0} for {pack.Cost} credits, {Purse.Credits} are left");
            }
    }

    /// <summary>The player who improves the side most, among those whom the user's credits pay for.</summary>
    private PlayerData? FindForCredits()
    {
        int last = Club.FifteenthRating;
        return game
            .g_PlayerData.Values.Where(player =>
                player
                    is {
                        HasClub: true,
                        IsAtUserClub: false,
                        IsRetired: false,
                        IsOnLoan: false,
                        IsGoalKeeper: false,
                        PendingTransferExists: false
                    }
                && player.DisplayRating > last
                && player.Age < Veteran
            )
            .OrderByDescending(player => player.DisplayRating)
            .ThenBy(player => player.Age)
            .FirstOrDefault(player => SpotlightController.GetPlayerCost(player, discount: true) <= Purse.Credits);
    }
}
