namespace Zor.World;

/// <summary>How the user has his hair cut.</summary>
public enum HairAssetID
{
    /// <summary>He is bald.</summary>
    None = -1,

    /// <summary>Swept to one side.</summary>
    Hair_M_HTSS,

    /// <summary>Full hair, combed back.</summary>
    Hair_M_HTCS,

    /// <summary>A high afro.</summary>
    Hair_M_HA,
    Hair_M_Bun,
    Hair_M_Curly,
    Hair_M_Dreads,
    Hair_M_Long,

    /// <summary>Short, with a fringe.</summary>
    Hair_M_LTSS,
    Hair_M_Mohawk,

    /// <summary>A short afro.</summary>
    Hair_M_SACS,

    /// <summary>Short, and shorter towards the neck.</summary>
    Hair_M_STCS,

    /// <summary>Shorn all over.</summary>
    Hair_M_VSTCS,
}
