using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>Sends the game's requests to the account's server. No other class does so.</summary>
public static class AjaxRequest
{
    private const int Patience = 30;

    /// <summary>The kinds of request.</summary>
    public enum DataTitles
    {
        consumeCashToAdd,
        sendUpFailedRecoverItemTicket,
        buyNonIapItem,
        sendCrashReport,
        getS3SignedURL,
        sendFeedBack,
        sendSupportTicketReply,
        sendSupportTicket,
        retrieveSupportTickets,
        careerHistorySaveEntry,
        careerHistoryRetrieve,
        giveFreepack,
        consumeItem,
        managerLevelUp,
        registerDailyLoginDay,
        ClaimStarterRewardBundlePack,
        claimDailyLogin,
        claimPreOrderBonus,
        newsFeedRetrieve,
        datapacksUpload,
        datapacksUploadURL,
        datapacksRetrieve,
        datapacksSearch,
        serverAuthFirebase,
        serverRetrieveData,
        serverSaveData,
        giveChallengeReward,
        generic,
        ProcessPredictions,
        ClaimPredictionsPrize,
        GDPRDataRequest,
        GDPRDataDeletion,
        GiveIngameReward,
    }

    public static IGameServer Server { get; set; } = new LocalGameServer();

    /// <summary>Sends a request. If no usable answer comes, the user sees a message and can have it sent again.</summary>
    /// <param name="callback">Takes the answer, which may be a refusal.</param>
    /// <param name="callBackedVars">Returned unchanged with the answer, under "callback".</param>
    /// <param name="unanswered">Runs each time that no usable answer has come.</param>
    public static void PostAsync(
        JsonObject postData,
        Action<JsonObject> callback,
        DataTitles linkType,
        int timeoutLength = Patience,
        JsonObject? callBackedVars = null,
        Action? unanswered = null
    )
    {
        var fields = postData.DeepClone().AsObject();
        fields.Add("version", Save.buildVersion);
        if (callBackedVars != null)
            fields.Add("callback", callBackedVars.ToJsonString());
        Server.Post(
            linkType,
            fields.ToJsonString(),
            timeoutLength,
            reply =>
            {
                if (reply.Error == "" && Read(reply.Body) is { } answer)
                {
                    callback(answer);
                    return;
                }
                unanswered?.Invoke();
                Shell.Current.ShowConfirmModal(
                    Translation.GetText("error-server"),
                    Translation.GetText("error-server-again"),
                    () => PostAsync(postData, callback, linkType, timeoutLength, callBackedVars, unanswered),
                    Translation.GetText("ask-again")
                );
            }
        );
    }

    private static JsonObject? Read(string body)
    {
        try
        {
            return JsonNode.Parse(body) as JsonObject;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
