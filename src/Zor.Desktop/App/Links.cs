namespace Zor.Desktop;

/// <summary>
/// Where a press on a player, a club or an offer leads. Widgets call these actions, and the frame that owns the pages sets them.
/// </summary>
public static class Links
{
    /// <summary>Closes what lies above and opens the profile of a player by his id.</summary>
    public static Action<int> Player { get; set; } = _ => { };

    /// <summary>Closes what lies above and opens the page of a club by its id.</summary>
    public static Action<int> Club { get; set; } = _ => { };

    /// <summary>Opens the shop's spotlight signings.</summary>
    public static Action Spotlight { get; set; } = () => { };

    /// <summary>Clears the actions, so that they no longer keep the pages of a career that has been left in memory.</summary>
    public static void Forget() => (Player, Club, Spotlight) = (_ => { }, _ => { }, () => { });
}
