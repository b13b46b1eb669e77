/*
 * Holds six concerns of one player and gathers everything that weighs on his morale:
 * GetAllConcerns joins them with those of PlayerConcernsManagedClub where the player has such a
 * set.
 */
namespace Zor.World;

/// <summary>The concerns that follow a player to every club.</summary>
[Pending("Concerns: nobody is concerned, and no concern is ever paused.")]
public sealed class PlayerConcernsManager
{
    public PlayerConcern PlayerForm { get; } = new(ConcernType.PlayerForm, 3);
    public PlayerConcern ContractWage { get; } = new(ConcernType.ContractWage, 3);
    public PlayerConcern ContractSquadStatus { get; } = new(ConcernType.SquadStatus, 1);
    public PlayerConcern ClubResults { get; } = new(ConcernType.ClubResults, 3);
    public PlayerConcern ClubStatus { get; } = new(ConcernType.ClubStatus, 2);
    public PlayerConcern ColourCode { get; } = new(ConcernType.ColourCode, 1);

    /// <summary>
    /// A level of 0 is not enough: each concern must also have no days counted since its last
    /// change.
    /// </summary>
    public bool IsEmpty => PlayerForm.IsEmpty && ContractWage.IsEmpty && ContractSquadStatus.IsEmpty && ClubResults.IsEmpty && ClubStatus.IsEmpty && ColourCode.IsEmpty;

    public static List<IMoraleHandler> GetAllConcerns(PlayerData player)
    {
        var own = player.Concerns;
        List<IMoraleHandler> all =
            [own.PlayerForm, own.ContractWage, own.ContractSquadStatus, own.ClubResults, own.ClubStatus, own.ColourCode];
        // Six handlers become ten for a player whose status info holds concerns. PlayerForm and
        // SquadStatus then occur twice, so a type does not pick out a single entry.
        if (player.FindStatusInfo()?.Concerns is { } atUserClub)
            all.AddRange(atUserClub.All);
        return all;
    }

    public static bool IsConcernPaused(ConcernType type, PlayerData player) => false;
}
