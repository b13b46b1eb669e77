/*
 * Checks that very young players are rare in the strongest elevens and absent from the top of a
 * country. All ages are taken on one day, the earliest career start of any region, when the
 * players are at their youngest. Clubs are ranked one by one first, then pooled by association.
 */
namespace Zor.World;

/// <summary>Men play football: boys are seldom good enough on the first day of a career, wherever it begins, and never the best of a country.</summary>
public sealed class BoysRule() : Rule(StaticDataParser.DataFileName)
{
    private const int YoungestStarter = 17,
        YoungestStar = 18,
        YoungestStarInGoal = 20,
        Stars = 20,
        ElevensForBoy = 30;

    protected override void Test(Game game)
    {
        var first = CalendarRegion.All.Min(region => region.SeasonStart(CalendarRegion.FirstSeason));
        int youngest = game.g_PlayerData.Values.Min(AgeThen);
        Expect(youngest >= AgeDraw.Youngest, "players", $"are {youngest} years old on {first:yyyy-MM-dd}");
        var clubs = game.g_PlayerData.Values.Where(player => player.HasClub).GroupBy(player => player.ClubId).ToList();
        var boys = clubs.SelectMany(club => Best(club, Team.Starters)).Where(player => AgeThen(player) <= YoungestStarter).ToList();
        foreach (var boy in boys.Where(boy => AgeThen(boy) < YoungestStarter))
            Expect(false, Of(boy), $"is {AgeThen(boy)} and among the best eleven of his club");
        // Multiplied out to avoid a division: 600 clubs allow 20 boys, as 21 times 30 is 630.
        Expect(
            boys.Count * ElevensForBoy <= clubs.Count,
            "players",
            $"of {YoungestStarter} are among the best eleven of {boys.Count} of {clubs.Count} clubs"
        );
        // A country here is that of the club, not the player's nationality.
        foreach (var country in clubs.GroupBy(club => Club.GetAssociationID(club.Key)))
        foreach (var star in Best(country.SelectMany(club => club), Stars))
            Expect(
                AgeThen(star) >= (star.IsGoalKeeper ? YoungestStarInGoal : YoungestStar),
                Of(star),
                $"is {AgeThen(star)} and among the best {Stars} of his country"
            );

        int AgeThen(PlayerData player) => player.AgeAtDate(first);
        // On equal ratings the older player goes first, so a boy needs a higher rating to displace
        // him.
        static IEnumerable<PlayerData> Best(IEnumerable<PlayerData> players, int count) =>
            players.OrderByDescending(player => player.StartRating).ThenByDescending(player => player.Age).Take(count);
    }
}
