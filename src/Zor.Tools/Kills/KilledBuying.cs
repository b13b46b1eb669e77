/*
 * Spends credits on goods counted in a career file and on boosts kept in the account, so that a
 * kill between the two saves could upset the sum. Open loads both, settles the orders, checks the
 * sum and reports both counts; Work then continues from the loaded count, announcing each save to
 * the journal first.
 */
using System.Globalization;
using System.Text.Json;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Buys things in the shop and in a career that is only saved now and then.</summary>
public sealed class KilledBuying : IKilledWork
{
    private const string CareerFile = "career.json",
        Pack = "zor24_boost_1";

    /// <summary>
    /// One call of Work spends 10 × (3 × 5 + 25) = 400 credits, so this lasts for 2,500 calls.
    /// </summary>
    private const int Rich = 1_000_000,
        FirstBoosts = 5,
        BoostsInPack = 3,
        PackCost = 25,
        GoodsCost = 5,
        GoodsBetweenSaves = 3,
        Saves = 10;

    private int goods;

    public string Name => "buying";

    /// <summary>The few values that a career needs for this test.</summary>
    private sealed record Career(int Goods, List<string> PaidOrders);

    private static UserDataContainer User => CustomerDataController.CustomerDataHolder.Userdata;

    public void Open(KillJournal journal)
    {
        UserManagerProfileData.LoadUserManagerProfile();
        if (UserManagerProfileData.NeedNewProfile)
        {
            User.Credits = Rich;
            UserManagerProfileData.SaveUserManagerProfile();
        }
        var career = File.Exists(DataFolder.PathOf(CareerFile))
            ? JsonSerializer.Deserialize<Career>(File.ReadAllText(DataFolder.PathOf(CareerFile)))!
            : new Career(0, []);
        goods = career.Goods;
        (Save.CurrentSlot, Save.saveUID) = (0, "buyer");
        // The career's orders must be in place before they are settled.
        Game.GetInstance().PaidOrders = career.PaidOrders;
        CustomerDataController.SettleOrders();
        // With 3 goods and 8 boosts, 15 + 25 = 40 are spent, and 999,960 credits must be left.
        int spent = goods * GoodsCost + (User.Boosts - FirstBoosts) / BoostsInPack * PackCost;
        if (User.Credits + spent != Rich)
            journal.Complain($"{User.Credits} credits are left after {spent} were spent of {Rich}");
        journal.Find("what the career has bought", Written(goods));
        journal.Find("what lies in the account", Written(User.Boosts));
    }

    public bool Work(KillJournal journal)
    {
        for (int save = 0; save < Saves; save++)
        {
            // These goods count only in memory until SaveCareer, so the journal hears nothing of
            // them yet.
            for (int item = 0; item < GoodsBetweenSaves; item++)
                CustomerDataController.ConsumeItem(0, GoodsCost, "proof", () => goods++);
            journal.Store(
                "what lies in the account",
                Written(User.Boosts + BoostsInPack),
                () => CustomerDataController.BuyNonIapItem(Pack, _ => { })
            );
            journal.Store("what the career has bought", Written(goods), SaveCareer);
        }
        return true;
    }

    /// <summary>
    /// Goods and paid orders go into one file, and the orders are closed only once it is written.
    /// After a kill in between, the next Open still finds them in the career.
    /// </summary>
    private void SaveCareer()
    {
        var career = new Career(goods, Game.GetInstance().PaidOrders);
        WholeFile.Write(DataFolder.PathOf(CareerFile), stream => JsonSerializer.Serialize(stream, career));
        CustomerDataController.CloseOrders();
    }

    private static string Written(int number) => number.ToString(CultureInfo.InvariantCulture);
}
