namespace Zor.World;

/// <summary>
/// Checks the first season of a career: what the user finds on the first day, and how his club fares if he signs a sponsor and does nothing
/// else.
/// </summary>
public sealed class FirstSeasonWatch
{
    private const int YoungestStarter = 17,
        BestTakers = 3,
        Months = 11,
        DaysToFillGaps = 14;

    private readonly Game game;
    private readonly Action<FormattableString> find;
    private readonly SensibleUser user;
    private readonly List<DateTime> departures = [];
    private HashSet<int> squad;
    private bool wasInDebt;
    private int nextLetter;

    public FirstSeasonWatch(Game game, List<RunFinding> findings)
    {
        this.game = game;
        find = text => findings.Add(new(game.CurrentDate, FormattableString.Invariant(text)));
        user = new(game) { OnlySigns = true, Findings = findings };
        squad = [.. Game.CurrentUserClubData!.squad.players];
        End = game.CurrentDate.Date.AddMonths(Months);
        CheckSide();
    }

    /// <summary>The last day of the season, before contracts run out.</summary>
    public DateTime End { get; }

    /// <summary>Called at the end of each day.</summary>
    public void EndDay()
    {
        if (Game.CurrentUserClub is not { } club)
            return;
        user.Act();
        if (club.Balance < 0 && !wasInDebt)
            find($"{Game.CurrentUserClubData!.Name} is in debt, though its user has signed a sponsor and bought nobody");
        wasInDebt |= club.Balance < 0;
        CheckEmergencies(club);
    }

    /// <summary>Called when the season has been played.</summary>
    public void CheckCalendar()
    {
        if (Game.CurrentUserClubData is not { } club)
            return;
        var matches = club.Schedule.Select(entry => entry.Fixture).OfType<Fixture>().OrderBy(match => match.Time).ToList();
        // Where a league has conferences, its title is decided in a knockout, so its clubs need not play in a cup.
        if (club.LeagueID != ChosenLeague.ConferenceLeague && !matches.Exists(match => IsOfCup(match, club)))
            find($"{club.Name} has played in no cup of its country");
        var league = matches.FindAll(match => match.Occasion == CompetitionType.League);
        for (var month = league[0].Time; month < league[^1].Time; month = month.AddMonths(1))
            if (!matches.Exists(match => (match.Time.Year, match.Time.Month) == (month.Year, month.Month)))
                find($"{club.Name} has played no match in {month:yyyy-MM}");
    }

    private static bool IsOfCup(Fixture match, Club club) =>
        match.Occasion == CompetitionType.Cup
        || match.Occasion == CompetitionType.Continental
            && CompetitionRules.Of(match.CompetitionID).Domestic?.Country == club.AssociationID;

    private void CheckSide()
    {
        var tactics = Game.CurrentUserClub!.currentTactics;
        var (inst, eleven) = (tactics.inst!, tactics.lineUp.Take(Team.Starters).ToList());
        foreach (var boy in eleven.Select(Game.playerData).Where(player => player.Age < YoungestStarter))
            find($"{boy.Name}, {boy.Age}, stands in the first eleven");
        int captain = eleven[inst.captain.value];
        if (captain != tactics.captain || captain != inst.captainid)
            find($"{Game.playerData(captain).Name} wears the armband, and {Game.playerData(tactics.captain).Name} is said to");
        CheckDuty(TacticsInstructionRole.CAPTAIN, 1);
        CheckDuty(TacticsInstructionRole.PEN_TAKER, BestTakers);
        CheckDuty(TacticsInstructionRole.FK_LEFT, BestTakers);
        CheckDuty(TacticsInstructionRole.FK_RIGHT, BestTakers);
        CheckDuty(TacticsInstructionRole.CORNER_LEFT, BestTakers);
        CheckDuty(TacticsInstructionRole.CORNER_RIGHT, BestTakers);
    }

    /// <summary>Checks that a duty such as taking corners has gone to one of the best of the ten outfield players.</summary>
    private void CheckDuty(TacticsInstructionRole role, int best)
    {
        int place = TacticsController.GetPlayerInstructionIndex(role);
        int better = Enumerable
            .Range(1, Team.Starters - 1)
            .Count(other => TacticsController.GetDutyRating(role, other) > TacticsController.GetDutyRating(role, place));
        if (better >= best)
            find($"{better} of the eleven would be better at {role} than who does it");
    }

    /// <summary>Checks that the chairman signs players in a hurry only when others are hurt or have left.</summary>
    private void CheckEmergencies(ManagedClub club)
    {
        var players = Game.CurrentUserClubData!.squad;
        departures.AddRange(squad.Except(players.players).Select(_ => game.CurrentDate));
        departures.RemoveAll(day => (game.CurrentDate - day).Days > DaysToFillGaps);
        squad = [.. players.players];
        int letters = club.messages.Count(letter => letter.Id >= nextLetter && letter.TemplateID == MessageID.Chairman_Signs_Player);
        nextLetter = club.MessageCounter;
        int missing = departures.Count + players.playerData.Count(player => player.IsInjured);
        if (letters > missing)
            find($"the chairman brings {letters} players, and only {missing} are hurt or gone");
    }
}
