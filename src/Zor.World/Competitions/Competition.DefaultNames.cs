namespace Zor.World;

public partial class Competition
{
    public void SetDefaultCompNamePack()
    {
        TextKey? kind = (CompetitionID)ID switch
        {
            CompetitionID.ClubWorldCup => null,
            CompetitionID.UefaEuropaLeague or CompetitionID.CopaSudamerica or CompetitionID.UefaConferenceLeague => "shield",
            CompetitionID.UefaSuperCup => "super-cup",
            _ => "cup",
        };
        Name = kind == null ? Translation.GetText("world-cup-name") : Translation.GetText("continental") + " " + Translation.GetText(kind);
        LogoFilename = "";
    }
}
