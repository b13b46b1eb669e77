using System.Text;

namespace Zor.World;

public partial class PlayerData
{
    private const int NameField = 1;
    private const int PhotoField = 5;

    /// <summary>
    /// The surname. On request it gets the initial if another player of his club or of the user's teams has the same surname.
    /// </summary>
    public string GetSurname(bool checkDuplicate)
    {
        Debug.Assert(Id > 0, "A player without an id is asked for his name.");
        if (Id == 0 && PlayerDataID == 0)
            return "Broken Player";
        if (Surname.Length == 0)
            return Id.ToString(CultureInfo.InvariantCulture);
        return checkDuplicate && (IsAmong(TeamMates()) || IsAmong(UsersMen())) ? ShortName : Surname;

        bool IsAmong(List<int> others) => others.Exists(id => id != Id && Game.playerData(id).GetSurname(false) == Surname);
    }

    /// <summary>
    /// Whether an active player's name, in full or as lists write it, contains a text, which <see cref="Helpers.ForSearch"/> has prepared.
    /// </summary>
    public bool NameContains(string searchString)
    {
        return !IsRetired && (Contains(Name) || Contains(ShortName));

        bool Contains(string name) => Helpers.ForSearch(name).Contains(searchString, StringComparison.Ordinal);
    }

    public void LoadNamePack(string forename, string surname, string url)
    {
        Forename = forename;
        Surname = surname;
        PhotoFileName = url;
    }

    public void LoadNamePack(string[] fields) => LoadNamePack(Clean(fields[NameField]), Clean(fields[NameField + 1]), fields[PhotoField]);

    private List<int> TeamMates()
    {
        if (Shell.Mode == GameMode.Club && HasClub)
            return ClubData!.GetPlayerIds(includeLoanedOut: true);
        return IsInInternationalSquad ? Game.GetInternationalTeam(CountryDataID)!.Squad.players : [];
    }

    /// <summary>The players of the user's club and of his national team, since a letter may be about either.</summary>
    private static List<int> UsersMen() =>
        [
            .. Game.CurrentUserClubData?.GetPlayerIds(includeLoanedOut: true) ?? [],
            .. Game.GetInstance().CurrentManagedInternationalTeam?.Squad.players ?? [],
        ];

    // The font for names on shirts lacks the s with a cedilla.
    private static string Clean(string name) => new StringBuilder(name).Replace('\u015F', 's').Replace("&#39;", "'").ToString();
}
