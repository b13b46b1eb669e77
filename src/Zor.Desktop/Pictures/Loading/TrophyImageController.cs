namespace Zor.Desktop;

/// <summary>The pictures of all trophies.</summary>
public static class TrophyImageController
{
    public static PictureRecipe GetLeagueTrophyImage(int id) => new TrophyRecipe(TrophyKind.League, id);

    public static PictureRecipe GetCupTrophyImage(CupData cup) => new TrophyRecipe(TrophyKind.Cup, cup.CupDataID);

    public static PictureRecipe GetContiTrophyImage(int id) => new TrophyRecipe(TrophyKind.Continental, id);

    public static PictureRecipe GetInternationalTrophyImage(int compId) => new TrophyRecipe(TrophyKind.International, compId);

    /// <summary>The trophy of a competition; null for matches without a trophy, and for cups that are not played.</summary>
    public static PictureRecipe? GetTrophySprite(int compID, CompetitionType compType) =>
        compType switch
        {
            CompetitionType.League => GetLeagueTrophyImage(compID),
            CompetitionType.Cup when CupData.GetCupData(compID) is { } cup => GetCupTrophyImage(cup),
            CompetitionType.Continental => GetContiTrophyImage(compID),
            CompetitionType.International => GetInternationalTrophyImage(compID),
            _ => null,
        };
}
