using System.Security.Cryptography;

namespace Zor.World;

/// <remarks>Keeps payments and goods in step: account and career are two files, and the computer can stop between writing them.</remarks>
public static partial class CustomerDataController
{
    /// <summary>Notes in the account and in the open career what the user is paying for.</summary>
    internal static void Open(AccountOrder order)
    {
        Note(order);
        Receive(order);
    }

    /// <summary>To be called when the open career has been saved, with all that it has received.</summary>
    public static void CloseOrders()
    {
        // While the user can still go back to an older save, which lacks the latest purchases, both files have to remember them.
        bool canGoBack = Save.GoodSave != null;
        var received = Game.GetInstance().PaidOrders;
        var orders = User.Orders.FindAll(order =>
            order.SaveUid == Save.saveUID && received.Contains(order.Id) && !(canGoBack && order.IsSaved)
        );
        if (canGoBack)
            orders.ForEach(order => order.IsSaved = true);
        else
        {
            received.Clear();
            User.Orders.RemoveAll(orders.Contains);
        }
        if (orders.Count > 0)
            UserManagerProfileData.SaveUserManagerProfile();
    }

    /// <summary>To be called when a career has been opened. Pays back what the career has not received.</summary>
    public static void SettleOrders()
    {
        var received = Game.GetInstance().PaidOrders;
        PayBack(order => order.SaveUid == Save.saveUID && !received.Contains(order.Id));
        CloseOrders();
    }

    /// <summary>To be called when the user leaves or deletes a career. Pays back what it was not saved with.</summary>
    /// <param name="isDeleted">If not, its club money waits until it is opened again, since any other career would take it.</param>
    public static void PayBackUnsaved(string saveUid, bool isDeleted = false) =>
        PayBack(order => order.SaveUid == saveUid && !order.IsSaved && (isDeleted || order.CashToAdd == 0));

    private static void Note(AccountOrder order)
    {
        if (Save.SaveSlotLoaded && Save.saveUID != "")
        {
            (order.SaveUid, order.Id) = (Save.saveUID, RandomNumberGenerator.GetHexString(16));
            User.Orders.Add(order);
        }
        UserManagerProfileData.SaveUserManagerProfile();
    }

    private static void Receive(AccountOrder order)
    {
        if (order.Id != "")
            Game.GetInstance().PaidOrders.Add(order.Id);
    }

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
