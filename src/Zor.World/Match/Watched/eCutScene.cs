namespace Zor.World;

/// <summary>What men do on the pitch when they do not play.</summary>
public enum eCutScene
{
    None = 0,

    /// <summary>The ground before anybody has come out, with both elevens.</summary>
    TeamMatchDetails = 2,

    /// <summary>Both sides come out of the tunnel.</summary>
    GameEntrance = 3,

    /// <summary>They stand in line.</summary>
    PrematchLineup = 4,
    PostMatchWin = 7,
    PostMatchDraw = 8,
    TrophyCelebration = 9,
    PenaltyShootout = 10,

    /// <summary>Everybody walks off.</summary>
    HalfTime = 13,
}
