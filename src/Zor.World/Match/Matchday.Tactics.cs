namespace Zor.World;

/// <remarks>Checks the user's line-up before a match.</remarks>
public partial class Matchday
{
    private const string NoSquadNumber = "squad-number-not-set";

    /// <summary>Whether a line-up is valid, and if not, why.</summary>
    public readonly record struct TacticsValid(bool success, string reason);

    public static TacticsValid GetTacticsResults() =>
        Game.g_matchday_nextfix is { IsInternationalMode: true }
            ? ValidateTactics(
                Game.CurrentManagedAssociationId,
                GameMode.International,
                Game.InternationalController.ManagedAssociation.CurrentTactics.lineUp
            )
            : ValidateTactics(Game.CurrentManagedClubId, GameMode.Club, Game.CurrentManagedClub.currentTactics.lineUp);

    /// <param name="lineUp">Player ids; 0 for an empty place.</param>
    public static TacticsValid ValidateTactics(short teamID, GameMode mode, int[] lineUp)
    {
        var next = FixtureListHelpers.GetNextFixtureForTeam(teamID, mode)?.fixture;
        bool isNumberMissing = false;
        foreach (int id in lineUp.Where(id => id > 0))
        {
            var player = Game.playerData(id);
            if (player.IsRetired)
            {
                Helpers.ShowToast(Translation.GetText("invalid-lineup"), ToastKind.Bad);
                Shell.Current.ChangeScreen(
                    mode == GameMode.Club ? Constants.SQUAD_LIST_SCREEN : Constants.INTERNATIONAL_SQUAD_SCREEN,
                    false
                );
                return new TacticsValid(false, "");
            }
            if (mode == GameMode.International)
            {
                if (!Game.InternationalController.ManagedAssociation.CanPlay(player, next))
                    return Missing(player);
                continue;
            }
            isNumberMissing |= player.SquadNo == 0;
            if (player.AbsenceFrom(next) != null)
                return isNumberMissing ? new TacticsValid(false, NoSquadNumber) : Missing(player);
        }
        return isNumberMissing ? new TacticsValid(false, NoSquadNumber) : new TacticsValid(true, "");

        static TacticsValid Missing(PlayerData player) =>
            new(false, Translation.GetText("tact-submit-unavailable-err", ("Player Name", player.ShortName)));
    }

    /// <summary>Fills the user's squad with youths until it can field a side.</summary>
    public static void CheckManagedPlayerAvailability(NextFixtureInfo? nextFix)
    {
        const int enough = Club.LeastAvailableOutfield;
        if (Game.CurrentUserClubData is not { } club)
            return;
        short opponent = nextFix?.fixture.OpponentId(club.ID) ?? 0;
        var available = club.squad.playerData.FindAll(player => player.IsBackFor(nextFix?.fixture));
        int keepers = available.Count(player => player.IsGoalKeeper);
        int seed = Game.Random.GetSeed();
        Game.Random.SetSeed(unchecked(Game.Seed + Game.CurrentDate.GetEpochSeed()) % Constants.MAX_SEED);
        if (keepers > 0 || Sign((int)PlayerPosition.GK, new(SquadGapKind.Keepers, keepers, 1)))
            for (int outfield = available.Count - keepers; outfield < enough; outfield++)
                if (!Sign(RandomOutfieldPosition(), new(SquadGapKind.NextMatch, outfield, enough, Opponent: opponent)))
                    break;
        Game.Random.SetSeed(seed);

        bool Sign(int position, SquadGap gap) => PlayerRespawnController.GiveRespawnToManagedClub(club.ID, position, gap) > 0;
    }

    private static int RandomOutfieldPosition()
    {
        int position;
        do position = Player.GetRandomPosition();
        while (position == (int)PlayerPosition.GK);
        return position;
    }
}
