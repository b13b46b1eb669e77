namespace Zor.World;

/// <remarks>The user's national team has its own tactics, which are changed by the same methods.</remarks>
public static partial class TacticsController
{
    /// <summary>The user's national team; null while he manages his club.</summary>
    private static ManagedAssociation? Country =>
        Shell.Mode == GameMode.International && Game.GetInstance().ManagesInternationalTeam
            ? InternationalController.Instance.ManagedAssociation
            : null;

    private static PlayerSquad Squad => Country?.Data!.Squad ?? Game.CurrentUserClubData!.squad;

    private static int CohesionOf(PlayerData player) =>
        (Country?.PlayerStatus.GetValueOrDefault(player.Id) ?? player.FindStatusInfo())?.Cohesion.Total ?? 0;

    private static bool CanPlay(PlayerData player, Fixture? next) =>
        Country == null ? player.AbsenceFrom(next) == null : Country.CanPlay(player, next);
}
