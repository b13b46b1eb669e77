namespace Zor.World;

/// <remarks>Checks which players are missing from the squad, and whether the user was told.</remarks>
public sealed partial class TruthWatch
{
    private const int DaysOfNews = 3;
    private const int MostRescues = 2;
    private const int DaysOfRescues = 7;
    private const int FirstAge = 14;

    /// <summary>The days on which the chairman signed a player because the squad was too small, and those on which a player left.</summary>
    private readonly List<DateTime> rescues = [],
        farewells = [];

    /// <summary>The players already reported for having too many days at the club.</summary>
    private readonly HashSet<int> tooLong = [];

    /// <summary>The matches that players will miss according to letters.</summary>
    private readonly List<(int Player, DateTime Match)> absences = [];

    private HashSet<int> squad = [],
        everybody = [];

    private void NoteAbsence(Message message)
    {
        var hurt = message.Player;
        // A player who was sold abroad in the same hour is left out, because his injury is no longer on record. So is one who is fit again: a
        // letter can be some days old when it is read.
        if (
            hurt.PlayerInjury is { } injury
            && Game.playerData(hurt.PlayerId) is { IsAtUserClub: true } player
            && message.Date.AddDays(injury.length) is var back
            && back > Today
            && back.Date != player.InjuryReturnDate.Date
        )
            find($"{player.Name} is back on {back:yyyy-MM-dd} by his letter, and on {player.InjuryReturnDate:yyyy-MM-dd} by his page");
        if (message.Player.PlayerInjury != null || message.Player.MessageBan != null)
            absences.AddRange(message.Matches.Select(match => (message.Player.PlayerId, match.MessageImportantFixture.Date)));
    }

    /// <summary>
    /// Checks that the chairman signs hardly more players than have left or can't play. This is checked on the day when he signs one, because
    /// absent players come back.
    /// </summary>
    private void CheckRescues()
    {
        rescues.RemoveAll(day => day < Today.AddDays(-DaysOfRescues));
        // Players are replaced after they have left, so departures count for longer.
        farewells.RemoveAll(day => day < Today.AddDays(-2 * DaysOfRescues));
        int absent = Game.CurrentUserClubData!.squad.playerData.Count(player => player.AbsenceFromNextMatch(GameMode.Club) != null);
        if (rescues.Count <= farewells.Count + absent + MostRescues)
            return;
        find($"the chairman signs {rescues.Count} players within a week, though only {farewells.Count} have left and {absent} are absent");
        rescues.Clear();
    }

    /// <summary>
    /// Checks how long players have been at the club, because they talk about it. It cannot be longer than the club exists or than a player
    /// has played.
    /// </summary>
    private void CheckYears()
    {
        foreach (var player in Game.CurrentUserClubData!.squad.playerData)
        {
            var first = player.DateOfBirth.AddYears(FirstAge);
            if (CreateClub.IsClubCreatedClub(player.ClubId) && Career.StartDate > first)
                first = Career.StartDate;
            if (player.DaysAtClub > (Today - first).Days && tooLong.Add(player.Id))
                find($"{player.Name} has been at the club for {player.DaysAtClub} days, which is longer than he can have been");
        }
    }

    private void CheckAbsences()
    {
        foreach (var absence in absences.FindAll(absence => absence.Match < Today))
        {
            if (
                Game.CurrentUserClubData!.GetPlayedFixturesSince(absence.Match.AddTicks(-1)) is [{ Fixture: { } match }, ..]
                && match.Time == absence.Match
                && match.MinutesOf(absence.Player) > 0
            )
                find($"{Game.playerData(absence.Player).Name} plays a match that he was to miss: {match.Time:yyyy-MM-dd}");
            absences.Remove(absence);
        }
    }

    /// <summary>Checks that a letter names every player who leaves without the user's doing.</summary>
    private void CheckSquad()
    {
        HashSet<int> now = [.. Game.CurrentUserClubData!.squad.players];
        farewells.AddRange(everybody.Except(now).Select(_ => Today));
        everybody = now;
        foreach (int gone in squad.Except(now).Where(id => !User.messages.Exists(message => IsNewsOf(message, id))))
            find($"{Game.playerData(gone).Name} has left without a word");
        // Players with a transfer agreed for the summer and players on loan are left out: the user was told when that was agreed.
        squad = [.. now.Where(id => Game.playerData(id) is { PendingTransferExists: false, IsOnLoan: false })];
    }

    private bool IsNewsOf(Message message, int player) =>
        message.Date > Today.AddDays(-DaysOfNews)
        && (message.Player.PlayerId == player || message.Players.Exists(one => one.PlayerId == player));
}
