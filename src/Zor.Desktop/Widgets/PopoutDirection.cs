namespace Zor.Desktop;

/// <summary>The direction in which a panel slides when its tab is pressed.</summary>
public enum PopoutDirection
{
    LEFT_TO_RIGHT = 0,
    RIGHT_TO_LEFT = 1,
    TOP_TO_BOTTOM = 2,
    BOTTOM_TO_TOP = 3,
}
