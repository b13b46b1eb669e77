namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The data that the user's club keeps about him; null for players of other clubs. A missing entry is created.</summary>
    /// <remarks>To read without creating an entry, use <see cref="FindStatusInfo"/>.</remarks>
    public PlayerStatusInfo? StatusInfo
    {
        get
        {
            if (FindStatusInfo() is { } known || Game.CurrentUserClub is not { } club || club.ClubID != ClubId)
                return FindStatusInfo();
            Debug.LogError($"Player::GetStatus() - PlayerStatus was not found for playerid {Id}");
            PlayerStatusInfo.Init(club.PlayerStatus, this, 0, true);
            return FindStatusInfo();
        }
    }

    public PlayerConcernsManagedClub? ConcernsManagedClub => StatusInfo?.Concerns;
    public PlayerTeamCohesion? TeamCohesion => StatusInfo?.Cohesion;

    public bool HasConcern => AllConcerns().Exists(concern => concern.IsConcerned);
    public bool HasNonWageConcern =>
        AllConcerns().Exists(concern => concern.IsConcerned && concern.PlayerConcernType != ConcernType.ContractWage);
    public bool HasGameTimeConcerns => IsAtUserClub && FindStatusInfo() is { Concerns.PlayerGameTime.IsConcerned: true };

    public TimeSpan TimeSinceLastEvent =>
        FindStatusInfo() is { } status ? Game.GetInstance().CurrentDate - status.LastEventDate : TimeSpan.MinValue;

    public PlayerStatusInfo? FindStatusInfo() => Game.CurrentUserClub?.PlayerStatus.GetValueOrDefault(Id);

    public void ResetConcerns() => AllConcerns().ForEach(concern => concern.Reset());

    public bool IsConcernPaused(ConcernType concernType) => PlayerConcernsManager.IsConcernPaused(concernType, this);

    public void PauseConcernUntil(ConcernType concernType, DateTime pauseUntil)
    {
        Debug.Assert(IsAtUserClub, "Only concerns of the user's players can be paused.");
        StatusInfo?.Concerns.PauseConcernUntil(concernType, pauseUntil);
    }

    public void SetSquadStatus(ePlayerSquadStatus squadStatus)
    {
        SquadStatus = squadStatus;
        PlayerConcernsScheduler.Instance.ForceConcernCheckForClubs(ConcernType.SquadStatus, [ClubId]);
    }

    private List<IMoraleHandler> MoraleHandlers() =>
        concerns == null && FindStatusInfo() == null ? [] : PlayerConcernsManager.GetAllConcerns(this);

    private List<PlayerConcern> AllConcerns() => [.. MoraleHandlers().OfType<PlayerConcern>()];
}
