namespace Zor.World;

/// <remarks>Replaces players of the line-up who cannot play in the next match.</remarks>
public static partial class TacticsController
{
    private const int Elsewhere = 15;

    /// <summary>How many points weaker a replacement must be for a man to be missed.</summary>
    private const int Missed = 7;

    /// <summary>The match for which the user prepares his team: that of his club, or of his national team while he manages that.</summary>
    public static Fixture? NextMatch =>
        Country == null
            ? FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture
            : Country.Data!.NextFixure;

    /// <summary>The players in the line-up who cannot play, and why.</summary>
    public static IEnumerable<Absence> Absent => AbsentAmong(LineUp);

    /// <summary>The same for the eleven, without the bench.</summary>
    public static IEnumerable<Absence> AbsentStarters => AbsentAmong(LineUp.Take(Team.Starters));

    /// <summary>Whether a man of the eleven cannot play in the next match, and nobody who can replace him is about as good.</summary>
    public static bool IsStarterMissed
    {
        get
        {
            var next = NextMatch;
            var fit = Squad.playerData.Where(player => CanPlay(player, next)).ToList();
            foreach (int place in Enumerable.Range(0, Team.Starters).Where(IsOpen))
            {
                var absent = Game.playerData(LineUp[place]);
                if (FindBest(fit, place) is not { } best || Worth(absent, place, absent) >= Worth(best, place, absent) + Missed)
                    return true;
                // He cannot replace a second one.
                fit.Remove(best);
            }
            return false;
        }
    }

    /// <summary>
    /// Replaces players who cannot play by the best available ones. All others keep their places, so that it stays the user's team, unless
    /// his country has too few men left for a full bench. A side that he has left to the assistant is picked anew.
    /// </summary>
    public static void ReplaceAbsent()
    {
        var next = NextMatch;
        if (Country == null)
            Game.CurrentUserClubData!.SquadHealthCheck(next, false);
        RefreshPick();
        var fit = Squad.playerData.Where(player => CanPlay(player, next)).ToList();
        // Whoever is out of position in one place may be the best for another, so the places that suit their men are filled first.
        var eleven = Enumerable
            .Range(0, Team.Starters)
            .Where(IsOpen)
            .OrderBy(place => FindBest(fit, place) is { } best ? GetOutOfPosition(best, place) : 0);
        // If a substitute moves into the eleven, his place on the bench comes later in this loop and is filled then.
        foreach (int place in eleven.Concat(Enumerable.Range(Team.Starters, LineUp.Length - Team.Starters).Where(IsOpen)))
        {
            if (FindBest(fit, place) is not { } best)
                continue;
            int id = LineUp[place];
            if (Array.IndexOf(LineUp, best.Id) is >= 0 and var bench)
                LineUp[bench] = id;
            LineUp[place] = best.Id;
            LendDuties(id, place);
        }
        // A club signs newcomers, or its men come back before the match. For a country, only the pick leaves places empty.
        if (Country != null && Enumerable.Range(0, LineUp.Length).Any(IsOpen))
            AutoPickTeam();
        NameTakers();
    }

    internal static IEnumerable<Absence> AbsentAmong(IEnumerable<int> men) =>
        men.Where(id => id > 0).Select(id => Game.playerData(id).AbsenceFromNextMatch(Shell.Mode)).OfType<Absence>();

    /// <summary>Whether the man in a place cannot play in the next match.</summary>
    private static bool IsOpen(int place) => LineUp[place] is > 0 and var id && !CanPlay(Game.playerData(id), NextMatch);

    /// <summary>The best of those who could take an absent man's place; null when nobody is free.</summary>
    private static PlayerData? FindBest(List<PlayerData> fit, int place)
    {
        var absent = Game.playerData(LineUp[place]);
        return fit.Where(IsFree)
            .MaxBy(player =>
                (
                    player.IsGoalKeeper == absent.IsGoalKeeper,
                    Country != null || player.IsFirstTeam,
                    place < Team.Starters ? Claim(player, place) : 0,
                    Worth(player, place, absent)
                )
            );

        bool IsFree(PlayerData player) =>
            (place >= Team.Starters || player.IsGoalKeeper == absent.IsGoalKeeper)
            && Array.IndexOf(LineUp, player.Id) is var now
            && (now < 0 || place < Team.Starters && now >= Team.Starters);
    }

    /// <summary>
    /// Whoever was promised a place comes before all others if he can play there, and whoever was promised a rest after them.
    /// </summary>
    private static int Claim(PlayerData player, int place) =>
        EventSystemController.PromiseOfNextMatch(player.Id) switch
        {
            true when GetOutOfPosition(player, place) < Lost => 1,
            false => -1,
            _ => 0,
        };

    /// <summary>
    /// How well a player would replace an absent one. On the pitch it costs points to play out of position; on the bench he should be able
    /// to play where the absent one does.
    /// </summary>
    private static int Worth(PlayerData player, int place, PlayerData absent) =>
        player.DisplayRating
        - (
            place < Team.Starters ? GetOutOfPosition(player, place)
            : (player.Position & absent.Position) == 0 ? Elsewhere
            : 0
        );
}
