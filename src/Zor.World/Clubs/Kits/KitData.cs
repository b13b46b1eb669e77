namespace Zor.World;

/// <summary>A whole kit that a data pack gives a club.</summary>
/// <param name="trimPrimary">The colour of collar, cuffs and hem; null for the colour of the shirt.</param>
/// <param name="trimSecondary">The colour of the trim of shorts and socks; null for the colour of the shirt.</param>
/// <param name="kitMaterialName">The address of a picture that covers the shirt all round, its back in the middle; empty for none.</param>
public sealed record KitData(
    Colour shirtPrimaryColour,
    Colour shirtSecondaryColour,
    ClubKitStyle shirtPattern,
    Colour shortsColour,
    Colour socksColour,
    Colour? trimPrimary,
    Colour? trimSecondary,
    KitTextData nameTextData,
    KitTextData numberTextData,
    KitTextData shortsNumberTextData,
    KitFont kitFont,
    string kitMaterialName
);
