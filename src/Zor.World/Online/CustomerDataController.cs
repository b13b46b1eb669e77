using System.Text.Json.Nodes;
using static Zor.World.AjaxRequest;

namespace Zor.World;

/// <summary>The user's account. Only this class changes what the user owns, always as the server has answered.</summary>
public static partial class CustomerDataController
{
    private const string SpendKey = "items";

    /// <summary>The year 3000, in milliseconds since 1970.</summary>
    private const long EndOfTime = 32_503_680_000_000;

    /// <summary>Purchases that wait for an answer. A second press meanwhile must not pay again.</summary>
    private static readonly HashSet<string> Waiting = [];

    private static DateTime latest;

    public static event Action? OnCreditBalanceChanged;

    public static event Action? OnBoostsBalanceChanged;

    public static CustomerData CustomerDataHolder { get; set; } = new();

    /// <summary>The account's clock, which never goes back.</summary>
    public static DateTime ServerTime => latest = new(Math.Max(latest.Ticks, AppState.Clock.GetUtcNow().UtcTicks), DateTimeKind.Utc);

    /// <summary>Never below 0.</summary>
    public static int Credits => Math.Max(0, User.Credits);

    public static int Boosts => Math.Max(0, User.Boosts);

    private static UserDataContainer User => CustomerDataHolder.Userdata;

    /// <summary>A timestamp as a date. Limited, because an account file can contain any number.</summary>
    public static DateTime ToDateTime(long timestamp) => Constants.UnixEpochTime.AddMilliseconds(Math.Clamp(timestamp, 0, EndOfTime));

    public static long ToTimestamp(this DateTime time) => (long)(time - Constants.UnixEpochTime).TotalMilliseconds;

    public static bool HasEnoughCredits(int cost) => Credits >= cost;

    public static void SetCreditAmount(int creditAmount, string source)
    {
        AnalyticsController.LogEvent(
            "creditsOut",
            ("creditsOut", Math.Abs(creditAmount - User.Credits)),
            EventParam.SaveID,
            ("source", source)
        );
        User.Credits = creditAmount;
        OnCreditBalanceChanged?.Invoke();
    }

    public static void SetCurUserBoostAmount(int value)
    {
        User.Boosts = value;
        OnBoostsBalanceChanged?.Invoke();
    }

    public static void AddCredits(int creditAmount, string source)
    {
        AnalyticsController.LogEvent("creditsIn", ("creditsIn", creditAmount), EventParam.SaveID);
        User.Credits += creditAmount;
        OnCreditBalanceChanged?.Invoke();
    }

    public static void AddBoosts(int value) => SetCurUserBoostAmount(User.Boosts + value);

    /// <summary>Adds club money, which waits until a career takes it.</summary>
    public static void AddCash(long value) => User.CashToAdd += value;

    /// <summary>Pays for something that belongs to the open career.</summary>
    /// <param name="consumed">Gives what was paid for; runs only when it was paid.</param>
    /// <param name="refused">Runs when the user has too little, after he has seen the message.</param>
    public static void ConsumeItem(int boostAmount, int creditAmount, string source, Action consumed, Action? refused = null) =>
        Pay(
            boostAmount,
            creditAmount,
            source,
            () =>
            {
                // The order is written before the goods are given: if the game stops in between, the user gets his money back.
                Open(new AccountOrder { Credits = creditAmount, Boosts = boostAmount });
                consumed();
                Game.GetInstance().App.SaveNextContinue = true;
            },
            refused
        );

    /// <summary>
    /// Pays for something that the open career only has once it has come to an end. If the user leaves the career before, he gets his money
    /// back, whether he saves or not.
    /// </summary>
    /// <param name="begun">Begins what was paid for. It receives what is to be called at the end.</param>
    public static void PayAhead(int creditAmount, string source, Action<Action> begun) =>
        Pay(
            0,
            creditAmount,
            source,
            () =>
            {
                var order = new AccountOrder { Credits = creditAmount };
                Note(order);
                begun(() =>
                {
                    Receive(order);
                    Game.GetInstance().App.SaveNextContinue = true;
                });
            },
            refused: null
        );

    /// <summary>Pays for something that belongs to the account. Payment and goods are written to its file together.</summary>
    public static void ConsumeForAccount(int creditAmount, string source, Action consumed, Action? refused = null) =>
        Pay(
            0,
            creditAmount,
            source,
            () =>
            {
                consumed();
                UserManagerProfileData.SaveUserManagerProfile();
            },
            refused
        );

    public static bool SaveUserManagerProfile() => UserManagerProfileData.SaveUserManagerProfile();

    /// <summary>Whether a request was granted.</summary>
    public static bool JsonDataGetSuccess(JsonObject reply) => (bool?)reply["success"] ?? (int?)reply["code"] == 200;

    /// <summary>Shows a message that says how much is missing and where to get more.</summary>
    public static void ShowNotEnoughModal(bool isCredits, int cost) =>
        Shell.Current.ShowModal(GameModal.InsufficientCurrency, (IsCredits: isCredits, Cost: cost));

    private static void Pay(int boosts, int credits, string source, Action paid, Action? refused)
    {
        if (credits > Credits || boosts > Boosts)
        {
            Refuse();
            return;
        }
        if (!Waiting.Add(source))
            return;
        var items = new JsonObject();
        if (credits > 0)
            items["Credits"] = credits;
        if (boosts > 0)
            items["Boosts"] = boosts;
        PostAsync(
            new JsonObject { [SpendKey] = items.ToJsonString() },
            reply =>
            {
                Waiting.Remove(source);
                if (!JsonDataGetSuccess(reply))
                {
                    Refuse();
                    return;
                }
                TakeBalances(reply["updatedvalues"]!.AsObject(), source);
                paid();
            },
            DataTitles.consumeItem,
            unanswered: () => Waiting.Remove(source)
        );

        void Refuse()
        {
            ShowNotEnoughModal(credits > Credits, credits > Credits ? credits : boosts);
            refused?.Invoke();
        }
    }

    private static void TakeBalances(JsonObject values, string source)
    {
        if ((int)values["Credits"]! is var credits && credits != User.Credits)
            SetCreditAmount(credits, source);
        if ((int)values["Boosts"]! is var boosts && boosts != User.Boosts)
            SetCurUserBoostAmount(boosts);
    }
}
