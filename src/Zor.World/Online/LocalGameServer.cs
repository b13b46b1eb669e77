using System.Text.Json.Nodes;
using static Zor.World.AjaxRequest;

namespace Zor.World;

/// <summary>Answers requests about the account on this machine, in place of a server elsewhere.</summary>
/// <remarks>It only works out the answers. <see cref="CustomerDataController"/> then changes the account by them.</remarks>
public sealed partial class LocalGameServer : IGameServer
{
    private static UserDataContainer User => CustomerDataController.CustomerDataHolder.Userdata;

    private static MetaDataContainer Prices => CustomerDataController.CustomerDataHolder.Metadata;

    private static long Now => CustomerDataController.ServerTime.ToTimestamp();

    public void Post(DataTitles kind, string request, int seconds, Action<ServerReply> answered) =>
        Shell.Current.PostWhenFree(() =>
            answered(new ServerReply(200, "", Answer(kind, JsonNode.Parse(request)!.AsObject()).ToJsonString()))
        );

    private static JsonObject Answer(DataTitles kind, JsonObject request)
    {
        var answer = kind switch
        {
            DataTitles.consumeItem => ConsumeItems(request),
            DataTitles.buyNonIapItem => BuyItem(request),
            DataTitles.consumeCashToAdd => new JsonObject { ["orignalCashToAddAmount"] = User.CashToAdd, ["updatedCashToAdd"] = 0 },
            DataTitles.giveFreepack => GiveFreePack(request),
            DataTitles.registerDailyLoginDay => RegisterLogin(),
            DataTitles.claimDailyLogin => ClaimLogin(request),
            DataTitles.GiveIngameReward => GiveReward(request),
            DataTitles.giveChallengeReward => User.GivenRewards.Contains(request["rewardcode"]!.GetValue<string>())
                ? Refused()
                : new JsonObject { ["reward"] = RewardOf(Prices.ObjectiveCredits, 0, 0) },
            DataTitles.ProcessPredictions => TakePredictions(request),
            DataTitles.ClaimPredictionsPrize => PayPrize(request),
            DataTitles.retrieveSupportTickets => Ticket(),
            DataTitles.sendSupportTicket => OpenTicket(request),
            DataTitles.sendSupportTicketReply => ReplyToTicket(request),
            DataTitles.sendFeedBack => KeepFeedback(request),
            DataTitles.managerLevelUp or DataTitles.serverSaveData => [],
            _ => null,
        };
        if (request["callback"] is { } callback && answer != null)
            answer["callback"] = JsonNode.Parse(callback.GetValue<string>());
        answer ??= [];
        answer.TryAdd("success", answer.Count > 0 || kind is DataTitles.managerLevelUp or DataTitles.serverSaveData);
        return answer;
    }

    private static JsonObject Refused(JsonObject? details = null)
    {
        details ??= [];
        details["success"] = false;
        return details;
    }

    /// <summary>The answer contains the new amounts of credits and boosts, also when it is a refusal.</summary>
    private static JsonObject ConsumeItems(JsonObject request)
    {
        var items = JsonNode.Parse(request["items"]!.GetValue<string>())!.AsObject();
        int credits = (int?)items["Credits"] ?? 0,
            boosts = (int?)items["Boosts"] ?? 0;
        bool isPaid = credits <= User.Credits && boosts <= User.Boosts;
        var answer = new JsonObject
        {
            ["originalinput"] = new JsonObject { ["Credits"] = credits, ["Boosts"] = boosts },
            ["updatedvalues"] = new JsonObject
            {
                ["Credits"] = isPaid ? User.Credits - credits : User.Credits,
                ["Boosts"] = isPaid ? User.Boosts - boosts : User.Boosts,
            },
        };
        return isPaid ? answer : Refused(answer);
    }

    /// <summary>Boosts and bundles for credits.</summary>
    private static JsonObject BuyItem(JsonObject request)
    {
        string product = request["productid"]!.GetValue<string>();
        if (Prices.InGameItems.Find(product) is not { } pack || pack.Cost > User.Credits)
            return Refused(new JsonObject { ["productid"] = product });
        return new JsonObject
        {
            ["productid"] = product,
            ["updatedvalues"] = new JsonObject { ["Credits"] = User.Credits - pack.Cost, ["Boosts"] = User.Boosts + pack.Boosts },
            ["Cash"] = pack.Cash,
        };
    }
}
