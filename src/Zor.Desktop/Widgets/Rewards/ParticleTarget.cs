namespace Zor.Desktop;

/// <summary>The kinds of rewards whose symbols can fly.</summary>
public enum ParticleTarget
{
    CASH = 0,
    COINS = 1,
    MANAGER = 2,
    BOOSTFITNESS = 3,
    BOOSTMORALE = 4,
    BOOSTINJURY = 5,
    BOOSTSUSPENSION = 6,
    BOOSTMAINSCREEN = 7,
}
