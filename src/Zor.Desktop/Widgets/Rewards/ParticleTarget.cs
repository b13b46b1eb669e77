namespace Zor.Desktop;

/// <summary>What flying rewards stand for.</summary>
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
