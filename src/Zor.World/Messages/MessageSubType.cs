namespace Zor.World;

/// <summary>What a message is about, and with it the picture beside it.</summary>
public enum MessageSubType
{
    Club = 0,
    Player = 1,
    Match = 2,
    Competition = 3,
}
