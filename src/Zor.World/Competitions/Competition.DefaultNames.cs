namespace Zor.World;

public partial class Competition
{
    public void SetDefaultCompNamePack()
    {
        Name = Translation.GetText(Rules.DefaultName);
        LogoFilename = "";
    }

    /// <summary>Countries play for tournaments whose names every language has its own words for, as long as no pack names them.</summary>
    private string InTheUsersLanguage(string given) =>
        IsInternationalMode && InternationalHonoursDraw.Cups.Any(cup => cup.Name == given)
            ? CupData.TournamentName((CupID)DataPackParser.CodeOf(ID))
            : given;
}
