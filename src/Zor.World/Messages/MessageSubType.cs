namespace Zor.World;

/// <summary>The subject of a message, which decides the picture beside it.</summary>
public enum MessageSubType
{
    Club = 0,
    Player = 1,
    Match = 2,
    Competition = 3,
}
