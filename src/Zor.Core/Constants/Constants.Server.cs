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
}
