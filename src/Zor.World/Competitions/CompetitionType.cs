namespace Zor.World;

/// <summary>The kind of competition to which a match belongs.</summary>
public enum CompetitionType
{
    InternationalFriendly = 0,
    International = 1,
    League = 2,
    Cup = 3,
    Continental = 4,
    Friendly = 5,
    WorldCup = 6,
    PromotionPlayoff = 7,
    RelegationPlayoff = 8,
    PreSeasonComp = 9,
}
