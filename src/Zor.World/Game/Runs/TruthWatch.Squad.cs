namespace Zor.World;

/// <remarks>Who is missing, and whether anybody has said so.</remarks>
public sealed partial class TruthWatch
{
    private const int DaysOfNews = 3;
    private const int MostRescues = 2;
    private const int FirstAge = 14;

    /// <summary>When the chairman has signed somebody because the squad was too small, and when somebody has left.</summary>
    private readonly List<DateTime> rescues = [],
        farewells = [];

    /// <summary>Of whom it has been said that he cannot have been here for so long.</summary>
    private readonly HashSet<int> tooLong = [];

    /// <summary>Whom the letters keep out of which matches.</summary>
    private readonly List<(int Player, DateTime Match)> absences = [];

    private HashSet<int> squad = [],
        everybody = [];

    private void NoteAbsence(Message message)
    {
        var hurt = message.Player;
        // Who is sold abroad in the same hour is forgotten with his injury.
        if (
            hurt.PlayerInjury is { } injury
            && Game.playerData(hurt.PlayerId) is { IsAtUserClub: true } player
            && message.Date.AddDays(injury.length).Date != player.InjuryReturnDate.Date
        )
            find($"the letter about {player.Name} has another day of return than his page");
        if (message.Player.PlayerInjury != null || message.Player.MessageBan != null)
            absences.AddRange(message.Matches.Select(match => (message.Player.PlayerId, match.MessageImportantFixture.Date)));
    }

    /// <summary>He replaces those who have gone or are hurt, and hardly anybody else.</summary>
    private void CheckRescues()
    {
        rescues.RemoveAll(IsOld);
        farewells.RemoveAll(IsOld);
        int hurt = Game.CurrentUserClubData!.squad.playerData.Count(player => player.IsInjured);
        if (rescues.Count <= farewells.Count + hurt + MostRescues)
            return;
        find($"the chairman signs {rescues.Count} players within a week, though only {farewells.Count} have left and {hurt} are hurt");
        rescues.Clear();

        bool IsOld(DateTime day) => day < Today.AddDays(-7);
    }

    /// <summary>Players speak of their years at the club. Nobody has more of them than the club, or than he has played.</summary>
    private void CheckYears()
    {
        foreach (var player in Game.CurrentUserClubData!.squad.playerData)
        {
            var first = player.DateOfBirth.AddYears(FirstAge);
            if (CreateClub.IsClubCreatedClub(player.ClubId) && game.StartDate > first)
                first = game.StartDate;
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

    /// <summary>Whoever leaves without the user's doing is named in a letter.</summary>
    private void CheckSquad()
    {
        HashSet<int> now = [.. Game.CurrentUserClubData!.squad.players];
        farewells.AddRange(everybody.Except(now).Select(_ => Today));
        everybody = now;
        foreach (int gone in squad.Except(now).Where(id => !User.messages.Exists(message => IsNewsOf(message, id))))
            find($"{Game.playerData(gone).Name} has left without a word");
        // Of a sale for the summer the user has heard when he made it, and of the end of a loan when it began.
        squad = [.. now.Where(id => Game.playerData(id) is { PendingTransferExists: false, IsOnLoan: false })];
    }

    private bool IsNewsOf(Message message, int player) =>
        message.Date > Today.AddDays(-DaysOfNews)
        && (message.Player.PlayerId == player || message.Players.Exists(one => one.PlayerId == player));
}
