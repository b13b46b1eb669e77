namespace Zor.World;

/// <summary>How a board sees the place of its club in the middle of a season. The numbers are those of the wordings.</summary>
public enum HalfwayStatement
{
    EyesOnEurope,
    PromotionIsOn,
    MoreIsPossible,
    Worried,
    AsExpected,
    BetterThanExpected,
    HopedForMore,
    InTheLead,
}
