namespace Zor.World;

/// <summary>The kinds of things that a store sells for money.</summary>
public enum ProductType
{
    Gold,
    Saves,

    /// <summary>The enhanced edition: no adverts before matches.</summary>
    AdFree,

    /// <summary>The ultimate edition.</summary>
    VIP,

    /// <summary>Badges and kits for clubs of the user's own.</summary>
    ClubStore,
}
