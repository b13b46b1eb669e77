namespace Zor.World;

/// <summary>One level of a trait, as the manager's page shows it.</summary>
public sealed class ManagerTraitLevelDrawable : ManagerTraitLevel
{
    // csharpier-ignore
    private static readonly string[] Images =
    [
        "ManagerTraitIcons/CustomFormation", "cash", "ManagerTraitIcons/Training", "ManagerTraitIcons/Cement", "ManagerTraitIcons/BigGamePlayer",
        "ManagerTraitIcons/FutureStar", "ManagerTraitIcons/YouthChance", "ManagerTraitIcons/Pre-match", "ManagerTraitIcons/AttractTopTalents",
        "ManagerTraitIcons/Playerloyalty", "ManagerTraitIcons/WorldClassTraining", "ManagerTraitIcons/Board", "ManagerTraitIcons/PlayerPractice",
        "ManagerTraitIcons/SquadIcon",
    ];

    public int TraitID { get; set; }

    public bool BaseTrait { get; set; }

    /// <summary>The level, counted from 0.</summary>
    public int Level { get; set; }

    public static string GetImageString(int traitID) => traitID >= 0 && traitID < Images.Length ? Images[traitID] : "";
}
