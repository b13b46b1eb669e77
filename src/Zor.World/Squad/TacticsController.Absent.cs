namespace Zor.World;

/// <remarks>Men of the line-up who cannot play in the next match.</remarks>
public static partial class TacticsController
{
    private const int Elsewhere = 15;

    /// <summary>The match for which the side is made: that of the club, or of the country while the user looks after it.</summary>
    public static Fixture? NextMatch =>
        Country == null
            ? FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)?.fixture
            : Country.Data!.NextFixure;

    /// <summary>Gives the places of those who cannot play to the best who can. Everybody else keeps his, so that the side stays the user's own.</summary>
    public static void ReplaceAbsent()
    {
        var next = NextMatch;
        if (Country == null)
            Game.CurrentUserClubData!.SquadHealthCheck(next, false);
        var fit = Squad.playerData.Where(player => CanPlay(player, next)).ToList();
        // A substitute who moves into the eleven leaves a place that comes later.
        for (int place = 0; place < LineUp.Length; place++)
        {
            if (LineUp[place] is not (> 0 and var id) || CanPlay(Game.playerData(id), next))
                continue;
            var absent = Game.playerData(id);
            var best = fit.Where(IsFree)
                .MaxBy(player =>
                    (player.IsGoalKeeper == absent.IsGoalKeeper, Country != null || player.IsFirstTeam, Worth(player, place, absent))
                );
            if (best == null)
                continue;
            if (Array.IndexOf(LineUp, best.Id) is >= 0 and var bench)
                LineUp[bench] = id;
            LineUp[place] = best.Id;
            if (Country == null)
                best.SetFirstTeam();

            bool IsFree(PlayerData player) =>
                (place >= Team.Starters || player.IsGoalKeeper == absent.IsGoalKeeper)
                && Array.IndexOf(LineUp, player.Id) is var now
                && (now < 0 || place < Team.Starters && now >= Team.Starters);
        }
        NameTakers();
    }

    /// <summary>On the pitch a man counts for less where he does not belong; on the bench he should play where the other does.</summary>
    private static int Worth(PlayerData player, int place, PlayerData absent) =>
        player.DisplayRating
        - (
            place < Team.Starters ? GetOutOfPosition(player, place)
            : (player.Position & absent.Position) == 0 ? Elsewhere
            : 0
        );
}
