using System.Security.Cryptography;

namespace Zor.World;

/// <remarks>Account and career are two files, and a computer can stop between writing them.</remarks>
public static partial class CustomerDataController
{
    /// <summary>Writes down what the open career is given and the user pays for, which both know of from now on.</summary>
    internal static void Open(AccountOrder order)
    {
        if (Save.SaveSlotLoaded && Save.saveUID != "")
        {
            (order.SaveUid, order.Id) = (Save.saveUID, RandomNumberGenerator.GetHexString(16));
            User.Orders.Add(order);
            Game.GetInstance().PaidOrders.Add(order.Id);
        }
        UserManagerProfileData.SaveUserManagerProfile();
    }

    /// <summary>The open career is saved with all that was paid for it.</summary>
    public static void CloseOrders()
    {
        // The save before a fault lacks what has been bought since, so that both sides have to remember it.
        bool canGoBack = Save.GoodSave != null;
        var orders = User.Orders.FindAll(order => order.SaveUid == Save.saveUID && !(canGoBack && order.IsSaved));
        if (canGoBack)
            orders.ForEach(order => order.IsSaved = true);
        else
        {
            Game.GetInstance().PaidOrders.Clear();
            User.Orders.RemoveAll(orders.Contains);
        }
        if (orders.Count > 0)
            UserManagerProfileData.SaveUserManagerProfile();
    }

    /// <summary>A career was opened. What it has not received is paid back.</summary>
    public static void SettleOrders()
    {
        var received = Game.GetInstance().PaidOrders;
        PayBack(order => order.SaveUid == Save.saveUID && !received.Contains(order.Id));
        CloseOrders();
    }

    /// <summary>A career was left, or thrown away. What it was not saved with is paid back.</summary>
    public static void PayBackUnsaved(string saveUid) => PayBack(order => order.SaveUid == saveUid && !order.IsSaved);

    private static void PayBack(Predicate<AccountOrder> isMissing)
    {
        foreach (var order in User.Orders.FindAll(isMissing))
        {
            AddCredits(order.Credits, "paidBack");
            AddBoosts(order.Boosts);
            AddCash(order.CashToAdd);
            if (order.Help is { } help)
                FreeHelp.GiveBack(help);
        }
        if (User.Orders.RemoveAll(isMissing) > 0)
            UserManagerProfileData.SaveUserManagerProfile();
    }
}
