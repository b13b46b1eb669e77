namespace Zor.World;

/// <remarks>Account and career are two files, and a computer can stop between writing them.</remarks>
public static partial class CustomerDataController
{
    /// <summary>Writes down what the open career is given and the user pays for, which both know of from now on.</summary>
    internal static void Open(AccountOrder order)
    {
        if (Save.SaveSlotLoaded && Save.saveUID != "")
        {
            (order.SaveUid, order.Id) = (Save.saveUID, $"{ServerTime.ToTimestamp()}-{User.Orders.Count}");
            User.Orders.Add(order);
            Game.GetInstance().PaidOrders.Add(order.Id);
        }
        UserManagerProfileData.SaveUserManagerProfile();
    }

    /// <summary>The open career is saved with all that was paid for it.</summary>
    public static void CloseOrders()
    {
        Game.GetInstance().PaidOrders.Clear();
        if (User.Orders.RemoveAll(order => order.SaveUid == Save.saveUID) > 0)
            UserManagerProfileData.SaveUserManagerProfile();
    }

    /// <summary>A career was opened. What it has not received is paid back.</summary>
    public static void SettleOrders()
    {
        var received = Game.GetInstance().PaidOrders;
        var missing = User.Orders.Where(order => order.SaveUid == Save.saveUID && !received.Contains(order.Id)).ToList();
        foreach (var order in missing)
        {
            AddCredits(order.Credits, "paidBack");
            AddBoosts(order.Boosts);
            AddCash(order.CashToAdd);
            if (order.Help is { } help)
                FreeHelp.GiveBack(help);
        }
        CloseOrders();
    }
}
