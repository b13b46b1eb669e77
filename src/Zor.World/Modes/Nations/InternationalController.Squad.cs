namespace Zor.World;

/// <remarks>The user calls players up and sends them home.</remarks>
public partial class InternationalController
{
    private const int FewestKeepersLeft = 1;

    private InternationalTeam Team => ManagedAssociation.Data!;

    /// <summary>
    /// Stops the calendar until the user has named his squad. When the developers' tools run a career, the assistant names it.
    /// </summary>
    public void RequestSquadConfirmation()
    {
        if (CurrentManagedAssociationId == 0)
            return;
        if (App.DEBUG_TOOLS_PROCESSING)
        {
            AutoPickSquad();
            return;
        }
        ManagedAssociation.RequiresSquadSelection = true;
        GameLoopController.Instance.PauseGameLoopForInternationalSquadConfirmation();
    }

    /// <summary>Whether the squad is fixed: between two breaks it is, unless too few of its players can play.</summary>
    public bool IsSquadSelectionLocked() =>
        Team.IsSquadSelectionLocked
        && !ManagedAssociation.RequiresSquadSelection
        && (Team.NextFixure is not { } next || Team.HasEnoughPlayersAvailableForMatch(next));

    /// <summary>Leaves the choice to the assistant.</summary>
    public void AutoPickSquad()
    {
        Team.BuildSquad();
        ManagedAssociation.RebuildPlayerStatusAfterAISquadBuild();
    }

    public SquadErrorCode TryAddPlayerToTeam(PlayerData player)
    {
        if (IsSquadSelectionLocked())
            return SquadErrorCode.SquadSelectionLocked;
        if (!Team.IsCompatriot(player))
            return SquadErrorCode.OtherCountry;
        if (Team.Squad.Count >= InternationalTeam.MaxSquadSize)
            return SquadErrorCode.TooManyPlayers;
        if (PlayerController.IsRetired(player.Id))
            return SquadErrorCode.InternationalRetired;
        AddPlayerToTeam(player);
        AnalyticsController.LogEvent("internationalAddPlayer", ("playerID", player.Id));
        return SquadErrorCode.OK;
    }

    public void AddPlayerToTeam(PlayerData player)
    {
        ManagedAssociation.AddPlayer(player);
        PlayerController.CreateOrGetPlayer(player);
        Team.Squad.AddPlayer(player.Id, eSquadAction.Ignore);
    }

    public SquadErrorCode TryRemovePlayerFromTeam(PlayerData player)
    {
        if (IsSquadSelectionLocked())
            return SquadErrorCode.SquadSelectionLocked;
        if (Team.Squad.Count <= InternationalTeam.MinSquadSize)
            return SquadErrorCode.NotEnoughPlayers;
        if (player.IsGoalKeeper && Team.Squad.playerData.Count(other => other.IsGoalKeeper) <= FewestKeepersLeft)
            return SquadErrorCode.NotEnoughKeepers;
        RemovePlayerFromTeam(player);
        AnalyticsController.LogEvent("internationalRemovePlayer", ("playerID", player.Id));
        return SquadErrorCode.OK;
    }

    /// <summary>Takes a player out of the squad. His fitness and cohesion there are kept until the next morning.</summary>
    public void RemovePlayerFromTeam(PlayerData player) => Team.Squad.RemovePlayer(player.Id, eSquadAction.Ignore);
}
