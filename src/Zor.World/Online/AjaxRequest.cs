using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>The one way from the game to the account's server.</summary>
public static class AjaxRequest
{
    private const int Patience = 30;

    /// <summary>What can be asked.</summary>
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

    /// <summary>Sends a request. Without a usable answer the user is told, and may have it sent again.</summary>
    /// <param name="callback">Takes the answer, which may be a refusal.</param>
    /// <param name="callBackedVars">Comes back with the answer under "callback".</param>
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
