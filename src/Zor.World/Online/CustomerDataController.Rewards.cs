using System.Text.Json;
using System.Text.Json.Nodes;
using static Zor.World.AjaxRequest;

namespace Zor.World;

/// <remarks>The rewards that the user is given.</remarks>
public static partial class CustomerDataController
{
    /// <summary>For the first match that a user has played.</summary>
    public static string NewUserReward => RemoteConfig.Now.NewUserRewardID;

    /// <summary>The date where the user is. The calendar of rewards goes by it.</summary>
    public static DateTime Today => LocalTime.Date;

    /// <summary>When the next day begins where the user is, by the server's clock.</summary>
    internal static DateTime Tomorrow => ServerTime.AddDays(1) - LocalTime.TimeOfDay;

    /// <summary>Whether the calendar of rewards waits for today.</summary>
    public static bool IsDailyLoginDue => ServerTime.ToTimestamp() > User.NextAvailableDailyLoginReward;

    /// <summary>
    /// On how many days of this month the user was here. Days of the last month do not count, even before the new calendar is opened.
    /// </summary>
    public static int LoginDays => DaysOfThisMonth(User.RegisterdDailyLoginDates);

    public static DateTime GetFreePackEndTime() => ToDateTime(User.FreePackDate);

    /// <summary>Whether the reward for new users exists and has not been taken yet.</summary>
    public static bool IsNewUserRewardDue =>
        CustomerDataHolder.Metadata.InGameRewards.ContainsKey(NewUserReward) && !User.GivenRewards.Contains(NewUserReward);

    /// <summary>Notes that the user is here today.</summary>
    public static void RegisterDailyLoginDay(Action<bool> handler) =>
        Ask(DataTitles.registerDailyLoginDay, [], TakeCalendar, isGranted => handler(isGranted));

    /// <summary>Takes the calendar's reward for a number of days.</summary>
    /// <param name="handler">Receives the contents; null when it was refused.</param>
    public static void ClaimDailyLoginRewards(int rewardID, Action<DailyLoginRewardsContents?> handler)
    {
        DailyLoginRewardsContents? given = null;
        Ask(
            DataTitles.claimDailyLogin,
            new JsonObject { ["rewardID"] = rewardID },
            reply =>
            {
                given = RewardIn(reply);
                Take(given, "dailyLogin");
                TakeCalendar(reply);
                AnalyticsController.LogEvent("dailyLoginReward", ("loginDay", User.RegisterdDailyLoginDates.Count));
            },
            _ => handler(given)
        );
    }

    /// <summary>Gives what a code stands for, once in the life of an account.</summary>
    public static void ConsumeNewUserReward(string productID, Action<DailyLoginRewardsContents?> handler)
    {
        DailyLoginRewardsContents? given = null;
        Ask(
            DataTitles.GiveIngameReward,
            new JsonObject { ["rewardcode"] = productID },
            reply =>
            {
                User.GivenRewards.Add(productID);
                Take(given = RewardIn(reply), productID);
                AnalyticsController.LogEvent("starterPackClaimed", ("creditsClaimed", given.Credits), ("boostsClaimed", given.Boosts));
            },
            _ => handler(given)
        );
    }

    /// <summary>
    /// Whether the user can open the extra pack that he gets for watching an advert. There is one between two free packs.
    /// </summary>
    public static bool CanClaimRewardVideoPack =>
        ServerTime.ToTimestamp() < User.FreePackDate
        && GetFreePackEndTime() - ToDateTime(User.RewardVideoFreePackDate)
            > TimeSpan.FromHours(CustomerDataHolder.Metadata.HoursBetweenFreePacks);

    /// <summary>Credits for a goal that the user has reached, once for each.</summary>
    public static void GiveChallengeReward(string challenge, Action<long> given) =>
        Ask(
            DataTitles.giveChallengeReward,
            new JsonObject { ["rewardcode"] = challenge },
            reply =>
            {
                User.GivenRewards.Add(challenge);
                var reward = RewardIn(reply);
                Take(reward, "objective");
                given(reward.Credits);
            },
            _ => { }
        );

    /// <summary>Opens the pack that waits every few hours.</summary>
    /// <param name="isForAdvert">Opens the one for an advert instead.</param>
    public static void OpenFreePack(Action<DailyLoginRewardsContents?> handler, bool isForAdvert = false)
    {
        DailyLoginRewardsContents? given = null;
        var request = new JsonObject();
        if (isForAdvert)
            request["advert"] = true;
        Ask(
            DataTitles.giveFreepack,
            request,
            reply =>
            {
                User.FreePackDate = (long)reply["freepackdate"]!;
                if (isForAdvert)
                {
                    User.RewardVideoFreePackDate = ServerTime.ToTimestamp();
                    AnalyticsController.LogEvent("adReward_freepacksecond");
                    AnalyticsController.LogEvent("adRewardFreePack");
                }
                Take(given = RewardIn(reply), "freePack");
                AnalyticsController.LogEvent(
                    isForAdvert ? "freepack_second" : "freepack_first",
                    (
                        "reward",
                        given.Credits > 0 ? "Credits"
                        : given.Boosts > 0 ? "Boosts"
                        : "Cash"
                    )
                );
                NotificationController.ScheduleFreePackNotification();
            },
            _ => handler(given)
        );
    }

    /// <summary>Buys boosts or a bundle for credits. Money in it waits for <see cref="ConsumeCashToAdd"/>.</summary>
    public static void BuyNonIapItem(string productID, Action<bool> handler) =>
        Ask(
            DataTitles.buyNonIapItem,
            new JsonObject { ["productid"] = productID },
            reply =>
            {
                TakeBalances(reply["updatedvalues"]!.AsObject(), productID);
                AddCash((long)reply["Cash"]!);
                if (productID != SpecialOffer.Current?.OfferID)
                    return;
                User.PurchasedShopItems.Add(new PurchasedShopItem { PurchaseDate = ServerTime.ToTimestamp(), PurchasedItemID = productID });
                NotificationController.CancelNotificationByType(NotificationController.TYPE_NEW_OFFER_12);
            },
            handler
        );

    public static bool HasTakenOfferOf(DateTime day) =>
        User.PurchasedShopItems.Exists(item => item.RealWorldValue == 0 && ToDateTime(item.PurchaseDate).Date == day);

    /// <summary>Sends the user's predictions for a match day.</summary>
    public static void SendPredictions(MatchdayPredictions made, Action<bool> handler) =>
        Ask(
            DataTitles.ProcessPredictions,
            new JsonObject { ["predictionsData"] = JsonSerializer.SerializeToNode(made) },
            reply =>
            {
                User.Predictions = reply["Predictions"].Deserialize<List<MatchdayPredictions>>()!;
                foreach (var (match, result) in made.Matches)
                    AnalyticsController.LogEvent("WCF_predictTeam", ("matchid", match), ("prediction", result));
            },
            handler
        );

    /// <summary>Takes the prize for a match day that the user predicted correctly.</summary>
    public static void ClaimPredictionsPrize(MatchdayPredictions made, Action<DailyLoginRewardsContents?> handler)
    {
        DailyLoginRewardsContents? given = null;
        Ask(
            DataTitles.ClaimPredictionsPrize,
            new JsonObject { ["matchdayID"] = made.Matchday },
            reply =>
            {
                made.Claimed = true;
                Take(given = new DailyLoginRewardsContents { Credits = (long)reply["credits"]! }, "predictor");
                AnalyticsController.LogEvent("WCF_creditsClaimed");
            },
            _ => handler(given)
        );
    }

    /// <summary>Raises the manager's level and gives him its rewards.</summary>
    /// <param name="xp">The experience with which he begins the new level.</param>
    public static void LevelUpManager(int xp, int newLevel, Action<bool> handler) =>
        Ask(
            DataTitles.managerLevelUp,
            new JsonObject { ["xp"] = xp, ["newLevel"] = newLevel },
            _ =>
            {
                var profile = User.UserManagerProfile;
                var reward = UserManagerProfileController.GetRewards(profile.ManagerLevel, newLevel);
                (profile.ManagerLevel, profile.ManagerXP) = (newLevel, xp);
                profile.ManagerPoints += reward.ManagerPoints;
                profile.CurObtainedManagerPoints += reward.ManagerPoints;
                profile.AttributePoints += reward.AttributePoints;
                Take(
                    new DailyLoginRewardsContents
                    {
                        Credits = reward.Credits,
                        Boosts = reward.Boosts,
                        CashToAdd = reward.Cash,
                    },
                    "managerLevel"
                );
            },
            handler
        );

    /// <summary>Pays club money that the user has been given into the open career, scaled to his club, and tells him.</summary>
    public static void ConsumeCashToAdd()
    {
        // Without a club the money has to wait.
        if (User.CashToAdd <= 0 || Game.CurrentUserClub == null)
            return;
        Ask(
            DataTitles.consumeCashToAdd,
            [],
            reply =>
            {
                long cash = (long)reply["orignalCashToAddAmount"]!;
                User.CashToAdd = (long)reply["updatedCashToAdd"]!;
                Open(new AccountOrder { CashToAdd = cash });
                double scaled = Shop.GetCashAmount(cash);
                Shop.BookCashInjection(scaled);
                Helpers.ShowToast(
                    Translation.GetText("club-received-money", ("Amount", MonetaryHelpers.GetValueText(scaled, true))),
                    ToastKind.Good
                );
            },
            _ => { }
        );
    }

    /// <summary>Sends a request, books the answer and writes the account to its file.</summary>
    private static void Ask(DataTitles kind, JsonObject fields, Action<JsonObject> granted, Action<bool> answered) =>
        PostAsync(
            fields,
            reply =>
            {
                bool isGranted = JsonDataGetSuccess(reply);
                if (isGranted)
                {
                    granted(reply);
                    UserManagerProfileData.SaveUserManagerProfile();
                }
                answered(isGranted);
            },
            kind
        );

    private static DateTime LocalTime => TimeZoneInfo.ConvertTimeFromUtc(ServerTime, AppState.Clock.LocalTimeZone);

    internal static bool HasToday(List<long> days) => days.Exists(day => ToDateTime(day).Date == Today);

    internal static int DaysOfThisMonth(List<long> days) =>
        days.Count(day => ToDateTime(day) is var date && (date.Year, date.Month) == (Today.Year, Today.Month));

    private static void TakeCalendar(JsonObject reply)
    {
        User.DailyLoginReset = (bool)reply["updatedDailyLoginReset"]!;
        if (User.DailyLoginReset)
            (User.FormerLoginDates, User.FormerLoginRewards) = (User.RegisterdDailyLoginDates, User.ClaimedDailyLoginRewards);
        User.RegisterdDailyLoginDates = [.. reply["updatedRegisterDailyDates"]!.AsArray().Select(day => (long)day!)];
        User.ClaimedDailyLoginRewards = [.. reply["updatedDailyRewards"]!.AsArray().Select(id => (int)id!)];
        User.NextAvailableDailyLoginReward = (long)reply["updatedNextDailyLoginTime"]!;
    }

    private static DailyLoginRewardsContents RewardIn(JsonObject reply)
    {
        var reward = reply["reward"]!.AsObject();
        return new DailyLoginRewardsContents
        {
            Credits = (long?)reward["Credits"] ?? 0,
            Boosts = (long?)reward["Boosts"] ?? 0,
            CashToAdd = (long?)reward["Cash"] ?? 0,
        };
    }

    private static void Take(DailyLoginRewardsContents reward, string source)
    {
        if (reward.Credits > 0)
            AddCredits((int)reward.Credits, source);
        if (reward.Boosts > 0)
            AddBoosts((int)reward.Boosts);
        AddCash(reward.CashToAdd);
    }
}
