namespace Zor.Core;

public static partial class Constants
{
    /// <summary>What lies over the screens and is made when first asked for.</summary>
    public enum OverlayElement
    {
        SIDE_BAR = 0,
        TOP_BAR = 1,
        MODAL_CONTROLLER = 2,
    }

    /// <summary>The bar at the foot of a screen.</summary>
    public enum ScreenBottomBars
    {
        BOTTOM_BAR = 0,
        MSG_BOTTOM_BAR = 1,
        LEAGUE_TABLES_BOTTOM_BAR = 2,
        PLAYER_PROFILE_BOTTOM_BAR = 3,
        SEARCH_BOTTOM_BAR = 4,
        SQUAD_BOTTOM_BAR = 5,
        UNMANAGED_CLUB_BOTTOM_BAR = 6,
        UNMANAGED_PLAYER_PROFILE_BOTTOM_BAR = 7,
    }
}
