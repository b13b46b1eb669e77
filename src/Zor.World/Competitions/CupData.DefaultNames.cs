namespace Zor.World;

public partial class CupData
{
    /// <summary>"English Cup" and the like, for the first three cups of a country.</summary>
    public void SetDefaultClubCupNamePack()
    {
        LogoFilename = "";
        TextKey? kind = CupOrderIndex switch
        {
            1 => "cup",
            2 => "shield",
            3 => "super-cup",
            _ => null,
        };
        if (kind != null)
            Name = CountryData.getCountryDataFromCode(CountryCode)?.Nationality + " " + Translation.GetText(kind);
    }

    public void SetDefaultInternationalCupNamePack()
    {
        TextKey? region = (CupID)CupDataID switch
        {
            CupID.FifaWorldCup => "world",
            CupID.Euros => "european",
            CupID.AfcAsianCup => "asian",
            CupID.CopaAmerica => "south-american",
            CupID.AfricaCupOfNations => "african",
            _ => null,
        };
        LogoFilename = "";
        Name = Translation.TemplateReplace(
            Translation.GetText("international-trophy"),
            new Dictionary<string, string> { ["Region"] = region == null ? "" : Translation.GetText(region) }
        );
    }
}
