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

    public const int CONST_SQUAD_GENERAL_VIEW = 0;
    public const int CONST_SQUAD_STATS_VIEW = 1;
    public const int CONST_SQUAD_ATTR_VIEW = 2;
    public const int CONST_SQUAD_CONTRACT_VIEW = 3;

    public const int CONST_FACILITY_TECH_TREE_SCREEN = 1;
    public const int CONST_FACILITY_ACTIVITY_SCREEN = 2;

    public const int TOOLTIP_CHEMISTRY = 1;
    public const int TOOLTIP_CREDITS = 2;
    public const int TOOLTIP_CASH = 3;
    public const int TOOLTIP_TRAIT = 5;
    public const int TOOLTIP_BOOSTS = 6;
    public const int TOOLTIP_TRAINING_PLAYER = 7;
    public const int TOOLTIP_TRAINING_FACILITY = 8;
    public const int TOOLTIP_SCOUTING_FACILITY = 9;
    public const int TOOLTIP_CLUBZONE_FACILITY = 10;
    public const int TOOLTIP_STADIUM = 11;
    public const int TOOLTIP_YOUTH_FACILITY = 12;
    public const int TOOLTIP_YOUTH_DEVELOPMENT = 13;
    public const int TOOLTIP_TRAINING_FITNESS = 14;
    public const int TOOLTIP_INFORM = 15;

    /// <summary>How many kinds of tooltip there are.</summary>
    public const int TOOLTIP_AMOUNT = 16;

    public const int SCENE_INDEX_GENERATED_MENU = 1;
    public const float defaultAspect = 16f / 9f;
}
