namespace Zor.World;

/// <summary>The bands of ratings by which squads are compared.</summary>
public enum eRatingBanding
{
    /// <summary>Weaker players are counted here too.</summary>
    _60_69 = 0,
    _70_79 = 1,
    _80_84 = 2,
    _85_89 = 3,
    _90_94 = 4,
    _95_99 = 5,
}
