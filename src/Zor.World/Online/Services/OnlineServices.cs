namespace Zor.World;

/// <summary>
/// The online services that the game can use. There are none, unless the user tries out the practice ones; all code must cope without them.
/// </summary>
public static class OnlineServices
{
    public static IStore? Store { get; set; }

    public static IAdverts? Adverts { get; set; }

    public static INotifier? Notifier { get; set; }

    public static ISupportDesk? Desk { get; set; }

    public static IAnalytics? Analytics { get; set; }

    public static ISignIn? SignIn { get; set; }

    public static RemoteConfig? RemoteConfig { get; set; }
}
