using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Lets rewards fly to the user's counters, and pays the money among them to his club.</summary>
public static class Rewards
{
    /// <param name="from">The control from which they fly.</param>
    /// <param name="isAShopPurchase">Whether they fly to the counters of the shop, if it is open.</param>
    public static void Fly(Control from, DailyLoginRewardsContents reward, bool isAShopPurchase = false)
    {
        if (reward.Credits > 0)
            ParticleController.Fly(from, ParticleTarget.COINS, Count(reward.Credits / 5), isAShopPurchase);
        if (reward.Boosts > 0)
            ParticleController.Fly(from, ParticleTarget.BOOSTFITNESS, Count(reward.Boosts), isAShopPurchase);
        if (reward.CashToAdd > 0)
        {
            if (Game.CurrentUserClub != null)
                ParticleController.Fly(from, ParticleTarget.CASH, 12, isAShopPurchase);
            TakeCash();
        }
    }

    /// <summary>Pays money that is waiting for a club to the user's current one, and tells him.</summary>
    public static void TakeCash() => UI.Current?.WhenFree(CustomerDataController.ConsumeCashToAdd);

    /// <summary>A sentence such as "25 credits and 1 boost".</summary>
    public static string Describe(DailyLoginRewardsContents reward)
    {
        var parts = new List<string>();
        if (reward.Credits > 0)
            parts.Add(Translation.GetText("number-credits", ("Number", reward.Credits.ToString("N0", AppState.Culture))));
        if (reward.Boosts > 0)
            parts.Add(BoostCount(reward.Boosts));
        if (reward.CashToAdd > 0 && Game.CurrentUserClub != null)
            parts.Add(MonetaryHelpers.GetValueText(Shop.GetCashAmount(reward.CashToAdd), true));
        return Written.List(parts);
    }

    public static string BoostCount(long boosts) =>
        boosts == 1
            ? Translation.GetText("one-boost")
            : Translation.GetText("number-boosts", ("Number", boosts.ToString("N0", AppState.Culture)));

    private static int Count(long amount) => (int)Math.Clamp(amount, 4, 20);
}
