namespace Zor.World;

/// <summary>The character of a club.</summary>
public enum ClubArchetype
{
    NewMoney = 0,
    Legends = 1,
    SleepingGiants = 2,
    DomesticSuperpower = 3,
    Developers = 4,
    HasBeens = 5,
    Founders = 6,
    BrandBuilders = 7,
    Generic = 8,
}
