namespace Zor.World;

/// <summary>Everything that the user can choose for his look, in the order in which it is offered.</summary>
public static class AvailableCreationAssets
{
    // csharpier-ignore
    private static readonly List<CreationAssetData> hairAssets = List(PutHair, look => look.HairID, [
        (HairAssetID.Hair_M_HTSS, Translation.Key("manager-custom-hair-sideswept")),
        (HairAssetID.Hair_M_HTCS, Translation.Key("manager-custom-hair-modcut")),
        (HairAssetID.Hair_M_LTSS, Translation.Key("manager-custom-hair-fringe")),
        (HairAssetID.Hair_M_STCS, Translation.Key("manager-custom-hair-taper")),
        (HairAssetID.Hair_M_VSTCS, Translation.Key("manager-custom-hair-buzz")),
        (HairAssetID.Hair_M_Curly, Translation.Key("manager-custom-hair-lcurly")),
        (HairAssetID.Hair_M_Long, Translation.Key("manager-custom-hair-long")),
        (HairAssetID.Hair_M_Bun, Translation.Key("manager-custom-hair-bun")),
        (HairAssetID.Hair_M_SACS, Translation.Key("manager-custom-hair-afroshort")),
        (HairAssetID.Hair_M_HA, Translation.Key("manager-custom-hair-afrohigh")),
        (HairAssetID.Hair_M_Dreads, Translation.Key("manager-custom-hair-dreads")),
        (HairAssetID.Hair_M_Mohawk, Translation.Key("manager-custom-hair-mohawk")),
        (HairAssetID.None, Translation.Key("manager-custom-hair-bald")),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> facialHairAssets = List((look, id) => look.FacialHairID = id, look => look.FacialHairID, [
        (FacialHairAssetID.None, Translation.Key("manager-custom-facehair-clean")),
        (FacialHairAssetID.Beard_Short, Translation.Key("manager-custom-facehair-short")),
        (FacialHairAssetID.Beard_Medium, Translation.Key("manager-custom-facehair-medium")),
        (FacialHairAssetID.Beard_Long, Translation.Key("manager-custom-facehair-long")),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> headAssets = List((look, id) => look.HeadID = id, look => look.HeadID, [
        (HeadAssetID.None, Translation.Key("manager-item-no-hat")),
        (HeadAssetID.BeanieSingleBlack, Translation.Key("manager-item-beanie-black")),
        (HeadAssetID.BeanieSingleBlue, Translation.Key("manager-item-beanie-blue")),
        (HeadAssetID.CapBaseballRed, Translation.Key("manager-item-cap-red")),
        (HeadAssetID.CapBaseballBlue, Translation.Key("manager-item-cap-blue")),
        (HeadAssetID.CapBaseballBlack, Translation.Key("manager-item-cap-black")),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> shoulderAssets = List((look, id) => look.ShoulderID = id, look => look.ShoulderID, [
        (ShoulderAssetID.None, Translation.Key("manager-item-no-scarf")),
        (ShoulderAssetID.ScarfDualWhiteBlack, Translation.Key("manager-item-scarf-white-black")),
        (ShoulderAssetID.ScarfSingleBlue, Translation.Key("manager-item-scarf-blue")),
        (ShoulderAssetID.ScarfSingleRed, Translation.Key("manager-item-scarf-red")),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> torsoAssets = List((look, id) => look.TorsoID = id, look => look.TorsoID, [
        (TorsoAssetID.SuitBlazerTieBlack, Translation.Key("manager-item-blazer-black")),
        (TorsoAssetID.SuitBlazerTieGrey, Translation.Key("manager-item-blazer-grey")),
        (TorsoAssetID.SuitBlazerTiePurple, Translation.Key("manager-item-blazer-purple")),
        (TorsoAssetID.JumperCrewDBlue, Translation.Key("manager-item-jumper-blue")),
        (TorsoAssetID.JumperCrewBeige, Translation.Key("manager-item-jumper-beige")),
        (TorsoAssetID.ShirtLongWhite, Translation.Key("manager-item-shirt-white")),
        (TorsoAssetID.ShirtLongPeach, Translation.Key("manager-item-shirt-peach")),
        (TorsoAssetID.TracksuitZippedRed, Translation.Key("manager-item-jacket-red")),
        (TorsoAssetID.TracksuitZippedBlue, Translation.Key("manager-item-jacket-blue")),
        (TorsoAssetID.TShirtShortWhite, Translation.Key("manager-item-tshirt-white")),
        (TorsoAssetID.TShirtShortBlack, Translation.Key("manager-item-tshirt-black")),
        (TorsoAssetID.TShirtShortBlue, Translation.Key("manager-item-tshirt-blue")),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> legsAssets = List((look, id) => look.LegsID = id, look => look.LegsID, [
        (LegsAssetID.TrousersSuitBlack, Translation.Key("manager-item-trousers-black")),
        (LegsAssetID.TrousersSuitGrey, Translation.Key("manager-item-trousers-grey")),
        (LegsAssetID.TrousersSuitPurple, Translation.Key("manager-item-trousers-purple")),
        (LegsAssetID.TracksuitPlainRed, Translation.Key("manager-item-bottoms-red")),
        (LegsAssetID.TracksuitPlainBlue, Translation.Key("manager-item-bottoms-blue")),
        (LegsAssetID.JeansBootCutDarkWash, Translation.Key("manager-item-jeans-dark")),
        (LegsAssetID.JeansBootCutLightWash, Translation.Key("manager-item-jeans-light")),
    ]);

    // csharpier-ignore
    private static readonly List<CreationAssetData> shoesAssets = List((look, id) => look.ShoesID = id, look => look.ShoesID, [
        (ShoesAssetID.SmartLacedBlack, Translation.Key("manager-item-shoes-black")),
        (ShoesAssetID.SmartLacedBrown, Translation.Key("manager-item-shoes-brown")),
        (ShoesAssetID.TrainerSambaBlueRed, Translation.Key("manager-item-trainers-blue")),
        (ShoesAssetID.TrainerSambaBlackWhite, Translation.Key("manager-item-trainers-black")),
    ]);

    /// <summary>The lists to choose from for a part of the look. Of each list the user wears one thing.</summary>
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

    /// <summary>What a part of a look is called, in few words.</summary>
    public static string GetProductName(CustomisationType type, ManagerCreationSaveData look)
    {
        var worn = GetAssetsForType(type).Select(list => list.FirstOrDefault(item => item.IsSelected(look))).ToList();
        // Of a hat and a scarf, nobody counts what is missing.
        var named = worn.Count > 1 ? worn.Where(item => item?.ProductID != nameof(HeadAssetID.None)).ToList() : worn;
        return named.Count == 0 ? Translation.GetText("None") : Written.List(named.Select(item => item?.Name ?? "?"));
    }

    /// <summary>Nobody chooses a haircut to hide it under his hat.</summary>
    private static void PutHair(ManagerCreationSaveData look, HairAssetID id) => (look.HairID, look.HeadID) = (id, HeadAssetID.None);

    private static List<CreationAssetData> List<TID>(
        Action<ManagerCreationSaveData, TID> put,
        Func<ManagerCreationSaveData, TID> worn,
        (TID ID, string Text)[] items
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
