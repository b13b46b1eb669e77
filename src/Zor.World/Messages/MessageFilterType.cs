namespace Zor.World;

/// <summary>The groups of messages by which the user can filter the inbox.</summary>
public enum MessageFilterType
{
    All = 0,
    Club = 1,
    Player = 2,
    Competition = 3,
    Transfer = 4,
    Manager = 5,
    Job = 6,
    Shop = 7,
    Media = 8,
    Award = 9,
    Event = 10,
}
