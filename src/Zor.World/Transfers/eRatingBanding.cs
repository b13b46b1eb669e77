namespace Zor.World;

/// <summary>Players of about the same quality.</summary>
public enum eRatingBanding
{
    /// <summary>And all who are weaker.</summary>
    _60_69 = 0,
    _70_79 = 1,
    _80_84 = 2,
    _85_89 = 3,
    _90_94 = 4,
    _95_99 = 5,
}
