namespace Zor.World;

/// <summary>Passes events on to the service that records them. Usually there is none, and then no values are worked out either.</summary>
public static partial class AnalyticsController
{
    private static int screen;

    /// <param name="parameters">Values with their names. A function is only called when a service records the event.</param>
    public static void LogEvent(string eventName, params ReadOnlySpan<(string Name, object? Value)> parameters) =>
        OnlineServices.Analytics?.Log(eventName, parameters);

    /// <summary>The user opens another page.</summary>
    public static void LogScreenChange(int screenID)
    {
        if (OnlineServices.Analytics == null)
            return;
        screen = screenID;
        if (EventScreens.GetScreenEventName(screenID) is { } visit)
            LogEvent(visit);
        LogEvent("screen_view", ("screen_name", EventScreens.GetScreenName(screenID)));
    }

    /// <summary>Money that left the user's club.</summary>
    public static void LogCashOutEvent(double amount, string source) =>
        LogEvent("cashOut", ("cashOut", amount), EventParam.SaveID, ("currency", AppState.CurrencySymbol), ("source", source));

    /// <summary>Something that was paid with credits.</summary>
    public static void LogInGamePurchaseEvent(string item, int credits)
    {
        if (OnlineServices.Analytics == null)
            return;
        (string, object?)[] purchase =
        [
            ("purchaseItemName", item),
            ("shopLocation", EventScreens.GetScreenName(screen)),
            EventParam.GameMode,
            ("creditsSpent", credits),
            EventParam.SaveID,
            ("initialCredits", CustomerDataController.Credits + credits),
        ];
        LogEvent("inGamePurchase", Save.SaveSlotLoaded ? [.. purchase, EventParam.ClubName, EventParam.StartingLeague] : purchase);
    }

    /// <summary>Counts the purchases in the store, and logs the first ones as events of their own.</summary>
    public static void TrackPurchasesEvent(string productID)
    {
        if (OnlineServices.Analytics == null)
            return;
        string counted = Save.SaveSlotLoaded ? "purchasesmade" : "purchasesmadeoutside";
        int count = Settings.GetInt(counted) + 1;
        Settings.SetInt(counted, count);
        if (!Save.SaveSlotLoaded)
            LogEvent(
                count switch
                {
                    1 => "firstpurchase_outside",
                    <= 5 => $"purchase_outside_x{count}",
                    _ => "purchase_outside_5+",
                }
            );
        else if (count == 1)
            LogEvent(
                "firstPurchase",
                ("shopLocation", EventScreens.GetScreenName(screen)),
                EventParam.ClubName,
                EventParam.MatchesPlayed,
                EventParam.CurrentLeague,
                EventParam.GameMode
            );
        else
            LogEvent(count <= 5 ? $"purchase_x{count}" : "purchase_5+");
        if (
            productID.StartsWith("zor24_bundle_", StringComparison.Ordinal)
            && productID.EndsWith(SpecialOffer.Ending, StringComparison.Ordinal)
        )
            LogEvent("purchase_specialOffer");
    }
}
