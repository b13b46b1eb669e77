namespace Zor.World;

/// <summary>What stands in the middle of a badge that the user has designed. Saves know it by the number.</summary>
public enum MotifStyleAssetID : byte
{
    Star = 0,
    Griffin = 1,
    Lion = 2,
    Sapling = 3,
    Football = 4,

    /// <summary>The first letters of the name that is written on the badge.</summary>
    Letters = 5,
    Bird = 6,
    Anchor = 7,
    Castle = 8,
    Horse = 9,
    Wolf = 10,
    Bull = 11,
    Crown = 12,
    Sun = 13,
    Sword = 14,
    Ship = 15,
    Bee = 16,
    Bear = 17,
    Lightning = 18,
    Mountain = 19,
    Rose = 20,
    Key = 21,
    Stag = 22,
    Bridge = 23,

    // The motifs from here on only exist on ready-made badges.
    Penguin = 100,
    Elephant = 101,
    Dolphin = 102,
    Butterfly = 103,
    Owl = 104,
    Unicorn = 105,
    Spider = 106,
    Volcano = 107,
}
