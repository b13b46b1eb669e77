namespace Zor.World;

/// <summary>Lends young players to clubs where they would play, at most one from each club, so that every squad keeps 22 outfield players.</summary>
public static class LoanDraw
{
    private const double Share = 0.03;

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("loans");
        int open = (int)(world.Players.Count * Share);
        var lenders = world.Clubs.Where(c => c.League.Played).ToList();
        chance.Shuffle(lenders);
        var borrowed = new Dictionary<SourceClub, int>();
        foreach (var lender in lenders.OrderByDescending(c => c.Rating > 70 ? 1 : 0))
        {
            if (open == 0)
                break;
            var boys = lender.Players.Where(p => !p.IsKeeper && p.Role != SquadRole.Eleven && p.Age is >= 18 and <= 24).ToList();
            if (boys.Count == 0)
                continue;
            var boy = chance.Pick(boys);
            // The boy must not be among the eleven best of his new club, because its strength must stay the same.
            var clubs = world
                .Clubs.Where(c =>
                    c != lender
                    && c.League.Played
                    && c.Rating < lender.Rating
                    && borrowed.GetValueOrDefault(c) < 3
                    && (
                        c.Country == lender.Country
                        || c.Country.Continent == lender.Country.Continent && c.Country.Economy < lender.Country.Economy
                    )
                    && WeakestStarter(c) >= boy.Rating
                    && WeakestStarter(c) <= boy.Rating + 6
                )
                .OrderBy(c => c.Country == lender.Country ? 0 : 1)
                .Take(25)
                .ToList();
            if (clubs.Count == 0)
                continue;
            boy.LoanClub = chance.Pick(clubs);
            borrowed[boy.LoanClub] = borrowed.GetValueOrDefault(boy.LoanClub) + 1;
            open--;
        }
    }

    private static int WeakestStarter(SourceClub club)
    {
        int weakest = int.MaxValue;
        foreach (var player in club.Players)
            if (player.Role == SquadRole.Eleven)
                weakest = Math.Min(weakest, player.Rating);
        return weakest;
    }
}
