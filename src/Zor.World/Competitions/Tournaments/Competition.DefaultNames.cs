namespace Zor.World;

public partial class Competition
{
    public void SetDefaultCompNamePack()
    {
        Name = Translation.GetText(Rules.DefaultName);
        LogoFilename = "";
    }

    /// <summary>Tournaments of national teams have names in every language, which are used until a data pack names them.</summary>
    private string InTheUsersLanguage(string given) =>
        IsInternationalMode && InternationalHonoursDraw.Cups.Any(cup => cup.Name == given)
            ? CupData.TournamentName((CupID)DataPackParser.CodeOf(ID))
            : given;
}
