namespace Zor.World;

/// <summary>The services beside the game. There are none unless the user practises with them; whoever asks goes without.</summary>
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
