namespace Zor.World;

public partial class Competition
{
    public void SetDefaultCompNamePack()
    {
        Name = Translation.GetText(
            (CompetitionID)ID switch
            {
                CompetitionID.ClubWorldCup => "world-cup-name",
                CompetitionID.UefaEuropaLeague or CompetitionID.CopaSudamerica or CompetitionID.UefaConferenceLeague =>
                    "continental-shield",
                CompetitionID.UefaSuperCup => "continental-super-cup",
                _ => "continental-cup",
            }
        );
        LogoFilename = "";
    }
}
