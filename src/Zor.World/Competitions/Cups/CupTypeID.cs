namespace Zor.World;

/// <summary>The kinds of cups.</summary>
public enum CupTypeID
{
    DomesticCup = 0,
    CommunityShield = 1,
    International = 2,
}
