namespace Zor.Desktop;

/// <summary>What is heard in a stadium.</summary>
public enum MatchAudioClip
{
    WHISTLE = 0,
    BALL = 1,
    CROWD = 2,
    GOAL = 3,
    MISS = 4,
    FAR_MISS = 5,
    ROAR = 6,
    JEER = 7,
    BOO = 8,
    CLAPPING = 9,
    NET = 10,
}
