namespace Zor.Desktop;

/// <summary>Managers who between them wear everything that there is.</summary>
static class SampleLooks
{
    private static readonly (string Skin, string Hair)[] Colours =
    [
        ("FFCC99", "5C4033"),
        ("8A5A3A", "17130F"),
        ("FFE0C8", "C98A3C"),
        ("4A2410", "0E0B09"),
        ("D9A06A", "2A1C14"),
        ("FFD2B0", "9A9A98"),
    ];

    public static IReadOnlyList<FaceRecipe> All { get; } =
    [.. Enum.GetValues<HairAssetID>().Select((hair, i) => new FaceRecipe(0, 40 + i) { Own = ManagerLook.Of(Look(hair, i)) })];

    private static ManagerCreationSaveData Look(HairAssetID hair, int i)
    {
        var (skin, colour) = Colours[i % Colours.Length];
        return new()
        {
            SkinColour = skin,
            HairColour = colour,
            FacialHairColour = colour,
            HairID = hair,
            FacialHairID = (FacialHairAssetID)(i % 4 - 1),
            HeadID = i % 4 == 3 ? (HeadAssetID)(i / 4 * 2 % 5) : HeadAssetID.None,
            ShoulderID = i % 5 == 4 ? (ShoulderAssetID)(i / 5 % 3) : ShoulderAssetID.None,
            TorsoID = (TorsoAssetID)(i % 12),
            LegsID = (LegsAssetID)(i % 7),
            ShoesID = (ShoesAssetID)(i % 4),
        };
    }
}
