namespace Zor.World;

public partial class CupData
{
    /// <summary>"England Cup" and the like, for the first three cups of a country.</summary>
    public void SetDefaultClubCupNamePack()
    {
        LogoFilename = "";
        TextKey? kind = CupOrderIndex switch
        {
            1 => "comp-cup-name",
            2 => "comp-shield-name",
            3 => "comp-supercup-name",
            _ => null,
        };
        if (kind != null)
            Name = CountryData.NameAfter(CountryData.GetCountryIDFromCode(CountryCode), kind);
    }

    public void SetDefaultInternationalCupNamePack()
    {
        LogoFilename = "";
        Name = TournamentName((CupID)CupDataID);
    }

    /// <summary>The name of a tournament of national teams in the user's language.</summary>
    public static string TournamentName(CupID cup) =>
        Translation.GetText(
            cup switch
            {
                CupID.FifaWorldCup => "international-trophy-world",
                CupID.Euros => "international-trophy-europe",
                CupID.AfcAsianCup => "international-trophy-asia",
                CupID.CopaAmerica => "international-trophy-south-america",
                CupID.AfricaCupOfNations => "international-trophy-africa",
                _ => "international-trophy",
            }
        );
}
