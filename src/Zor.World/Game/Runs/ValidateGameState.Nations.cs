namespace Zor.World;

/// <remarks>National teams: who leads them, and whom they have called up.</remarks>
public sealed partial class ValidateGameState
{
    private static InternationalController Countries => InternationalController.Instance;

    public void ValidateNations()
    {
        foreach (var team in Game.g_InternationalTeam.Values)
        {
            CheckPost(team);
            foreach (var player in team.Squad.playerData)
            {
                if (player.CountryDataID != team.AssociationID)
                    Fail($"Player {Text(player)} was called up by {team.Name} and is from {CountryData.GetName(player.CountryDataID)}");
                if (player.IsRetired)
                    Fail($"Player {Text(player)} is retired but in the squad of {team.Name}");
            }
            if (team.Squad.players.Distinct().Count() != team.Squad.Count)
                Fail($"{team.Name} has called up somebody twice");
        }
        foreach (var leader in Countries.ManagerController.InternationalManagers.Values.Where(leader => leader.TeamID > 0))
            if (leader.InternationalTeam?.ManagerID != leader.ManagerID)
                Fail($"Manager {leader.ManagerID} believes to lead {CountryData.GetName(leader.TeamID)}");
        CheckUsersCountry();
    }

    /// <summary>Checks that a country either has a manager or is looking for one.</summary>
    private void CheckPost(InternationalTeam team)
    {
        bool isSearched = Countries.ManagerController.HiringScheduler.GetCountryHiring(team.AssociationID) != null;
        if (team.ManagerID < 0 != isSearched)
            Fail(isSearched ? $"{team.Name} looks for a manager and has one" : $"{team.Name} has no manager and looks for none");
    }

    private void CheckUsersCountry()
    {
        var managed = Countries.ManagedAssociation;
        if (managed.Data is not { } team)
            return;
        if (team.ManagerID != ManagerController.UserManagerID)
            Fail($"The user leads {team.Name}, whose manager is {team.ManagerID}");
        if (
            !managed.RequiresSquadSelection
            && team.Squad.Count < InternationalTeam.MinSquadSize
            && Able(team) >= InternationalTeam.MinSquadSize
        )
            Fail($"The user's squad of {team.Name} has {team.Squad.Count} men");

        static int Able(InternationalTeam team) =>
            PlayerList.AvailablePlayersForAssoc(team.AssociationID, null, ignoreAvailability: true).Count;
    }
}
