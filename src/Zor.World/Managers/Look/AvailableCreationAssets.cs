namespace Zor.World;

/// <summary>Everything that the user can choose for his look, in the order in which it is offered.</summary>
public static class AvailableCreationAssets
{
    // csharpier-ignore
    private static readonly List<CreationAssetData> hairAssets = List(PutHair, look => look.HairID, [
        (HairAssetID.Hair_M_HTSS, "manager-custom-hair-sideswept"),
        (HairAssetID.Hair_M_HTCS, "manager-custom-hair-modcut"),
        (HairAssetID.Hair_M_LTSS, "manager-custom-hair-fringe"),
        (HairAssetID.Hair_M_STCS, "manager-custom-hair-taper"),
        (HairAssetID.Hair_M_VSTCS, "manager-custom-hair-buzz"),
        (HairAssetID.Hair_M_Curly, "manager-custom-hair-lcurly"),
        (HairAssetID.Hair_M_Long, "manager-custom-hair-long"),
        (HairAssetID.Hair_M_Bun, "manager-custom-hair-bun"),
        (HairAssetID.Hair_M_SACS, "manager-custom-hair-afroshort"),
        (HairAssetID.Hair_M_HA, "manager-custom-hair-afrohigh"),
        (HairAssetID.Hair_M_Dreads, "manager-custom-hair-dreads"),
        (HairAssetID.Hair_M_Mohawk, "manager-custom-hair-mohawk"),
        (HairAssetID.None, "manager-custom-hair-bald"),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> facialHairAssets = List((look, id) => look.FacialHairID = id, look => look.FacialHairID, [
        (FacialHairAssetID.None, "manager-custom-facehair-clean"),
        (FacialHairAssetID.Beard_Short, "manager-custom-facehair-short"),
        (FacialHairAssetID.Beard_Medium, "manager-custom-facehair-medium"),
        (FacialHairAssetID.Beard_Long, "manager-custom-facehair-long"),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> headAssets = List((look, id) => look.HeadID = id, look => look.HeadID, [
        (HeadAssetID.None, "manager-item-no-hat"),
        (HeadAssetID.BeanieSingleBlack, "manager-item-beanie-black"),
        (HeadAssetID.BeanieSingleBlue, "manager-item-beanie-blue"),
        (HeadAssetID.CapBaseballRed, "manager-item-cap-red"),
        (HeadAssetID.CapBaseballBlue, "manager-item-cap-blue"),
        (HeadAssetID.CapBaseballBlack, "manager-item-cap-black"),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> shoulderAssets = List((look, id) => look.ShoulderID = id, look => look.ShoulderID, [
        (ShoulderAssetID.None, "manager-item-no-scarf"),
        (ShoulderAssetID.ScarfDualWhiteBlack, "manager-item-scarf-white-black"),
        (ShoulderAssetID.ScarfSingleBlue, "manager-item-scarf-blue"),
        (ShoulderAssetID.ScarfSingleRed, "manager-item-scarf-red"),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> torsoAssets = List((look, id) => look.TorsoID = id, look => look.TorsoID, [
        (TorsoAssetID.SuitBlazerTieBlack, "manager-item-blazer-black"),
        (TorsoAssetID.SuitBlazerTieGrey, "manager-item-blazer-grey"),
        (TorsoAssetID.SuitBlazerTiePurple, "manager-item-blazer-purple"),
        (TorsoAssetID.JumperCrewDBlue, "manager-item-jumper-blue"),
        (TorsoAssetID.JumperCrewBeige, "manager-item-jumper-beige"),
        (TorsoAssetID.ShirtLongWhite, "manager-item-shirt-white"),
        (TorsoAssetID.ShirtLongPeach, "manager-item-shirt-peach"),
        (TorsoAssetID.TracksuitZippedRed, "manager-item-jacket-red"),
        (TorsoAssetID.TracksuitZippedBlue, "manager-item-jacket-blue"),
        (TorsoAssetID.TShirtShortWhite, "manager-item-tshirt-white"),
        (TorsoAssetID.TShirtShortBlack, "manager-item-tshirt-black"),
        (TorsoAssetID.TShirtShortBlue, "manager-item-tshirt-blue"),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> legsAssets = List((look, id) => look.LegsID = id, look => look.LegsID, [
        (LegsAssetID.TrousersSuitBlack, "manager-item-trousers-black"),
        (LegsAssetID.TrousersSuitGrey, "manager-item-trousers-grey"),
        (LegsAssetID.TrousersSuitPurple, "manager-item-trousers-purple"),
        (LegsAssetID.TracksuitPlainRed, "manager-item-bottoms-red"),
        (LegsAssetID.TracksuitPlainBlue, "manager-item-bottoms-blue"),
        (LegsAssetID.JeansBootCutDarkWash, "manager-item-jeans-dark"),
        (LegsAssetID.JeansBootCutLightWash, "manager-item-jeans-light"),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> shoesAssets = List((look, id) => look.ShoesID = id, look => look.ShoesID, [
        (ShoesAssetID.SmartLacedBlack, "manager-item-shoes-black"),
        (ShoesAssetID.SmartLacedBrown, "manager-item-shoes-brown"),
        (ShoesAssetID.TrainerSambaBlueRed, "manager-item-trainers-blue"),
        (ShoesAssetID.TrainerSambaBlackWhite, "manager-item-trainers-black"),
    ]);

    /// <summary>The lists of things to choose from for a part of the look. The user wears one thing of each list.</summary>
    public static IReadOnlyList<IReadOnlyList<CreationAssetData>> GetAssetsForType(CustomisationType type) =>
        type switch
        {
            CustomisationType.Hair => [hairAssets],
            CustomisationType.FacialHair => [facialHairAssets],
            CustomisationType.Accessory => [headAssets, shoulderAssets],
            CustomisationType.Torso => [torsoAssets],
            CustomisationType.Legs => [legsAssets],
            CustomisationType.Shoes => [shoesAssets],
            _ => [],
        };

    /// <summary>The names of the things that the user wears on a part of his body.</summary>
    public static string GetProductName(CustomisationType type, ManagerCreationSaveData look)
    {
        var worn = GetAssetsForType(type).Select(list => list.FirstOrDefault(item => item.IsSelected(look))).ToList();
        // Where there are several lists, such as hats and scarves, an empty choice is not mentioned.
        var named = worn.Count > 1 ? worn.Where(item => item?.ProductID != nameof(HeadAssetID.None)).ToList() : worn;
        return named.Count == 0 ? Translation.GetText("None") : Written.List(named.Select(item => item?.Name ?? "?"));
    }

    /// <summary>Sets the haircut and takes off any hat, so that the user sees what he has chosen.</summary>
    private static void PutHair(ManagerCreationSaveData look, HairAssetID id) => (look.HairID, look.HeadID) = (id, HeadAssetID.None);

    private static List<CreationAssetData> List<TID>(
        Action<ManagerCreationSaveData, TID> put,
        Func<ManagerCreationSaveData, TID> worn,
        (TID ID, TextKey Text)[] items
    )
        where TID : struct, Enum =>
        [
            .. items.Select(item => new CreationAssetData(
                $"{item.ID}",
                item.Text,
                look => put(look, item.ID),
                look => worn(look).Equals(item.ID)
            )),
        ];
}
