namespace Zor.World;

public partial class Club
{
    private const string NoName = "TBC";

    /// <summary>The name of a club. Id 0 gives the text for a player without a club, or for an opponent who is still to be drawn.</summary>
    public static string GetName(short id, bool appendClubID, bool nonPlayerRelated)
    {
        if (id == 0)
            return Translation.GetText(nonPlayerRelated ? "tba" : "free-agent");
        return Game.clubData(id)?.GetName(appendClubID) ?? Translation.GetText("tba");
    }

    public string GetName(bool appendClubID) => appendClubID ? $"{Name} ({ID})" : Name;

    public static string GetLink(short id) => GetName(id, false, false);

    /// <summary>The first three letters of the short name, or of the name where there is none.</summary>
    public static string GetShortName(short ID)
    {
        var club = Game.GetInstance().g_ClubData[ID];
        string name = club.ShortName is "" or NoName ? club.Name : club.ShortName;
        return name.Length <= 3 ? name : name[..3];
    }

    public static string GetMediumName(short ID) =>
        Game.GetInstance().g_ClubData[ID].MediumName is var name and not ("" or NoName) ? name : GetName(ID, false, false);

    public void LoadNamePack(string nameString, string shortNameString, string fileUrlString)
    {
        Name = nameString;
        LogoFilename = fileUrlString;
        ShortName = shortNameString;
    }
}
