namespace Zor.World;

/// <summary>The scenes of a match outside play.</summary>
public enum eCutScene
{
    None = 0,

    /// <summary>The stadium before the teams come out, with both line-ups.</summary>
    TeamMatchDetails = 2,

    /// <summary>Both sides come out of the tunnel.</summary>
    GameEntrance = 3,

    /// <summary>They stand in line.</summary>
    PrematchLineup = 4,
    PostMatchWin = 7,
    PostMatchDraw = 8,
    TrophyCelebration = 9,
    PenaltyShootout = 10,

    /// <summary>The players walk off.</summary>
    HalfTime = 13,
}
