namespace Zor.World;

/// <summary>
/// Watches the club of a user who does nothing in a career without matches: it must always have enough players, and its accounts must add
/// up.
/// </summary>
public sealed class UserClubCensus(Game game, List<RunFinding> findings)
{
    private ManagedClubProfile Profile => game.ManagedClubProfile;

    /// <summary>Runs at the first midnight of each month.</summary>
    public void Look()
    {
        CheckSquad();
        if (Association.GetTopDivision(game.CurrentManagedClub.AssociationID)!.SeasonOneStart == game.CurrentDate.Month)
            ChangeSeasons();
    }

    private void CheckSquad()
    {
        var own = Game.CurrentUserClubData!.squad.playerData.FindAll(player => !player.IsOnLoan);
        int keepers = own.Count(player => player.IsGoalKeeper);
        if (own.Count < PlayerSquad.MinSquadSize || keepers < PlayerSquad.RequiredMinKeepers)
            Find($"the user's club has {own.Count} players of its own and {keepers} keepers");
    }

    /// <summary>Begins the club's new season. Usually the league does so, but no league is played here.</summary>
    private void ChangeSeasons()
    {
        if (BooksCheck.FindFault(game.CurrentManagedClub) is { } fault)
            Find(fault);
        game.CurrentManagedClub.NewSeason();
        Profile.CheckAllObjectives();
        Profile.InitNewSeason();
    }

    private void Find(string finding) => findings.Add(new RunFinding(game.CurrentDate, finding));
}
