namespace Zor.World;

public partial class Game
{
    public static Club? clubData(short clubId) => instance != null && instance.g_ClubData.TryGetValue(clubId, out var club) ? club : null;

    /// <summary>The player with an id. An unknown id gives an empty record that is not stored, never null.</summary>
    public static PlayerData playerData(int playerId) =>
        current != null && current.g_PlayerData.TryGetValue(playerId, out var player) ? player : Nobody(playerId);

    public static CountryData? countryData(int countryId) => instance?.g_CountryData.GetValueOrDefault(countryId);

    public static InternationalTeam? GetInternationalTeam(int teamId)
    {
        bool found = TryGetInternationalTeam(teamId, out var team);
        Debug.Assert(found, $"Couldn't find International Team: {teamId}");
        return team;
    }

    public static bool TryGetInternationalTeam(int teamId, [NotNullWhen(true)] out InternationalTeam? team)
    {
        team = null;
        return instance != null && instance.g_InternationalTeam.TryGetValue(teamId, out team);
    }

    public static ManagerData managerData(int managerId) => GetInstance().g_ManagerController.g_ManagerData[managerId];

    /// <summary>Stores a new, empty competition under an id, in place of any competition that had it.</summary>
    public void AddToCompetitionsList(int competitionID) => g_competitions[competitionID] = new Competition();

    private static PlayerData Nobody(int playerId)
    {
        Debug.Assert(false, $"Couldn't find player {playerId}");
        return new PlayerData();
    }
}
