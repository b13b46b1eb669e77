namespace Zor.Core;

public static partial class Constants
{
    // Where the services are, and who the game is to them: settings, empty until someone runs the services.

    /// <summary>Ends in a slash.</summary>
    public static string GameServerAddress => Settings.GetString("gameserveraddress");

    /// <summary>Ends in a slash.</summary>
    public static string DataPackServiceAddress => Settings.GetString("datapackserviceaddress");

    public static string StoreIdentifier => Settings.GetString("storeidentifier");

    public static string ADVERT_APP_KEY_ANDROID => Settings.GetString("advertappkey");

    /// <summary>The name under which the game server knows who signs its players in.</summary>
    public static string AuthType => Settings.GetString("authtype");

    /// <summary>The path of the request that checks a signed-in player; the server names it after who signs him in.</summary>
    public static string SERVER_AUTHUSER_STRING => Settings.GetString("authuserpath");

    // Paths of the game server's and the data-pack service's requests, put after the service's address.
    public const string SERVER_RETRIEVEUSERDATA_STRING = "RetrieveUserData";
    public const string SERVER_SAVEUSERDATA_STRING = "SaveUserManagerProfile";
    public const string SERVER_CONSUMEITEMS_STRING = "ConsumeItems";
    public const string SERVER_MANAGERLEVELUP_STRING = "LevelUpManager";
    public const string SERVER_NEWSFEED_RETRIEVEDATA = "RetrieveNewsfeedByLanguage";
    public const string SERVER_FREEPACK_GIVE = "GiveFreePack";
    public const string SERVER_STARTER_BUNDLE_PACK_CLAIM = "RewardStarterUserBundle";
    public const string SERVER_DAILYLOGIN_REGISTER_DAY = "RegisterDailyLoginDay";
    public const string SERVER_DAILYLOGINREWARD_CLAIM_STRING = "ClaimDailyLoginReward";
    public const string SERVER_PREORDERREWARD_CLAIM = "GiveReleaseDayRewards";
    public const string SERVER_IN_GAME_REWARD = "GiveIngameReward";
    public const string SERVER_PROCESS_PREDICTIONS = "ProcessPredictions";
    public const string SERVER_CLAIM_PREDICTIONS = "ClaimPredictionPrize";
    public const string SERVER_RETRIEVE_SUPPORTTICKETS = "RetrieveSupportTickets";
    public const string SERVER_SEND_SUPPORTTICKET = "CreateSupportTicket";
    public const string SERVER_SEND_SUPPORTTICKET_REPLY = "SendReply";
    public const string SERVER_SEND_FEEDBACK = "SubmitFeedback";
    public const string SERVER_GET_S3SIGNEDURL = "GetS3SignedURL";
    public const string SERVER_SEND_CRASHREPORT = "CreateCrashReport";
    public const string SERVER_BUY_NONIAP_ITEM = "BuyNonIapItems";
    public const string SERVER_CONSUME_CASH_TO_ADD = "ConsumeCashToAdd";
    public const string SERVER_SEND_TICKET_FAILEDPURCHASERECOVER = "CreateFailedPayment";
    public const string SERVER_CAREERHISTORY_SAVE_STRING = "SaveCareerHistoryEntry";
    public const string SERVER_CAREERHISTORY_RETRIEVE_STRING = "RetrieveUserCareerHistory";
    public const string SERVER_GDPR_DATA_REQUEST = "GDPRRequestData";
    public const string SERVER_GDPR_DATA_DELETION = "GDPRRequestAccountDeletion";
    public const string DATAPACKS_UPLOADURL_STRING = "CreateDatapackURL";
    public const string DATAPACKS_UPLOAD_STRING = "v1/UploadDatapack";
    public const string DATAPACKS_RETRIEVE_STRING = "v1/RetrieveDatapackList";
    public const string DATAPACKS_SEARCH_STRING = "v1/SearchDatapacks";

    public const int DEFAULT_AJAX_TIMEOUT_AMOUNT = 25;
    public const int MAX_WEB_REQUEST_ATTEMPTS = 2;
    public const int SUPPORT_TICKET_CATEGORY_USER_SUBMITTED = 1;
    public const int SUPPORT_TICKET_CATEGORY_AUTO_SUBMITTED = 2;

    /// <summary>Followed by the identifier under which the store lists the game.</summary>
    public const string GOOGLE_PLAY_LINK_PREFIX = "market://details?id=";

    public const int PLATFORM_ANDROID = 1;
    public const int PLATFORM_IOS = 2;
    public const int PLATFORM_OTHER = 3;
    public const int PLATFORM_STEAM = 4;
    public const int PLATFORM_FACEBOOK = 5;
}
