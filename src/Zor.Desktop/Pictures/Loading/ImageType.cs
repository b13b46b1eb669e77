namespace Zor.Desktop;

/// <summary>The kinds of things that have pictures by id.</summary>
public enum ImageType
{
    Player = 0,
    Club = 1,
    Cup = 2,
    League = 3,
    ContiComp = 4,
    Generic = 5,
    CreatedClub = 6,
    International = 7,
    InternationalCup = 8,
    Manager = 9,
}
