namespace Zor.Desktop;

/// <summary>Where the box of a tutorial page stands. The small ones leave more of the page free.</summary>
public enum TutorialPosition
{
    TopLeft = 0,
    TopCentre = 1,
    TopCentreThin = 2,
    TopRight = 3,
    MiddleLeft = 4,
    MiddleCentre = 5,
    MiddleRight = 6,
    BottomLeft = 7,
    BottomCentre = 8,
    BottomRight = 9,
    TopLeftSmall = 10,
    TopCentreSmall = 11,
    TopRightSmall = 12,
    MiddleLeftSmall = 13,
    MiddleCentreSmall = 14,
    MiddleRightSmall = 15,
    BottomLeftSmall = 16,
    BottomCentreSmall = 17,
    BottomRightSmall = 18,
}
