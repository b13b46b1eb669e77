using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <remarks>Rewards for playing regularly.</remarks>
public sealed partial class LocalGameServer
{
    /// <summary>Draws a pack by the packs' weights.</summary>
    private static JsonObject GiveFreePack(JsonObject request)
    {
        bool isForAdvert = request["advert"] != null;
        if (isForAdvert ? !CustomerDataController.CanClaimRewardVideoPack : Now < User.FreePackDate)
            return Refused();
        var packs = isForAdvert ? Prices.AdvertPacks : Prices.FreePacks;
        int draw = AccountChance.Now().Int(packs.Sum(pack => pack.Weight));
        var drawn = packs.First(pack => (draw -= pack.Weight) < 0);
        return new JsonObject
        {
            ["freepackdate"] = isForAdvert
                ? User.FreePackDate
                : CustomerDataController.ServerTime.AddHours(Prices.HoursBetweenFreePacks).ToTimestamp(),
            ["reward"] = RewardOf(drawn.Credits, drawn.Boosts, drawn.Cash),
        };
    }

    /// <summary>A reward as JSON, with only the kinds that it contains.</summary>
    private static JsonObject RewardOf(long credits, long boosts, long cash)
    {
        var reward = new JsonObject();
        if (credits > 0)
            reward["Credits"] = credits;
        if (boosts > 0)
            reward["Boosts"] = boosts;
        if (cash > 0)
            reward["Cash"] = cash;
        return reward;
    }

    /// <summary>The calendar of the month, with today added. In a new month it starts empty.</summary>
    private static JsonObject RegisterLogin()
    {
        var (days, claimed, isNew) = Calendar();
        if (!CustomerDataController.HasToday(days))
            days.Add(CustomerDataController.Today.ToTimestamp());
        return CalendarOf(days, claimed, isNew);
    }

    private static JsonObject ClaimLogin(JsonObject request)
    {
        int id = (int)request["rewardID"]!;
        var (days, claimed, isNew) = Calendar();
        if (days.Count < id || claimed.Contains(id) || !Prices.DailyLoginRewardsDict.TryGetValue($"{id}", out var reward))
            return Refused();
        claimed.Add(id);
        var answer = CalendarOf(days, claimed, isNew);
        answer["updatedCredits"] = User.Credits + reward.Credits;
        answer["updatedBoosts"] = User.Boosts + reward.Boosts;
        answer["updatedCashToAdd"] = User.CashToAdd + reward.CashToAdd;
        answer["reward"] = RewardOf(reward.Credits, reward.Boosts, reward.CashToAdd);
        return answer;
    }

    /// <summary>The calendar of this month: the open one, the one before it if its month has come back, or an empty one.</summary>
    private static (List<long> Days, List<int> Claimed, bool IsNew) Calendar()
    {
        if (User.RegisterdDailyLoginDates.Count == 0 || CustomerDataController.LoginDays > 0)
            return ([.. User.RegisterdDailyLoginDates], [.. User.ClaimedDailyLoginRewards], false);
        return CustomerDataController.DaysOfThisMonth(User.FormerLoginDates) > 0
            ? ([.. User.FormerLoginDates], [.. User.FormerLoginRewards], true)
            : ([], [], true);
    }

    private static JsonObject CalendarOf(List<long> days, List<int> claimed, bool isNew) =>
        new()
        {
            ["updatedRegisterDailyDates"] = new JsonArray([.. days.Select(day => JsonValue.Create(day))]),
            ["updatedDailyRewards"] = new JsonArray([.. claimed.Select(id => JsonValue.Create(id))]),
            ["updatedDailyLoginReset"] = isNew,
            ["updatedNextDailyLoginTime"] = CustomerDataController.Tomorrow.ToTimestamp(),
        };

    /// <summary>Gives the reward of a code, once for each code.</summary>
    private static JsonObject GiveReward(JsonObject request)
    {
        string code = request["rewardcode"]!.GetValue<string>();
        return Prices.InGameRewards.TryGetValue(code, out var reward) && !User.GivenRewards.Contains(code)
            ? new JsonObject { ["rewardcode"] = code, ["reward"] = RewardOf(reward.Credits, reward.Boosts, 0) }
            : Refused();
    }

    /// <summary>Accepts predictions for a match day once.</summary>
    private static JsonObject TakePredictions(JsonObject request)
    {
        var made = request["predictionsData"].Deserialize<MatchdayPredictions>()!;
        return Made(made.SaveUid, made.Matchday) == null
            ? new JsonObject { ["Predictions"] = JsonSerializer.SerializeToNode(User.Predictions.Append(made)) }
            : Refused();
    }

    private static JsonObject PayPrize(JsonObject request)
    {
        int day = (int)request["matchdayID"]!;
        return Made(Save.saveUID, day) is { } made && PredictorController.HasWon(made)
            ? new JsonObject { ["matchdayID"] = day, ["credits"] = Prices.PredictionPrize }
            : Refused();
    }

    private static MatchdayPredictions? Made(string save, int day) =>
        User.Predictions.Find(made => made.SaveUid == save && made.Matchday == day);
}
