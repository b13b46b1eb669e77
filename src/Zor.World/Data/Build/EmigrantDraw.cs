namespace Zor.World;

/// <summary>
/// Among the players abroad, sends the best of the great football countries to the rich leagues, and the others nearer home. They only swap
/// nationalities with players of their own line, so every country keeps as many players, and every club as many foreigners.
/// </summary>
public static class EmigrantDraw
{
    private const int Rounds = 60;

    /// <summary>How much the talent of a country counts, compared with how usual it is to go from there to a league.</summary>
    private const double TalentWeight = 2.2;

    /// <summary>How much it counts against a country that the league is not worth the way from there.</summary>
    private const double TooFar = 0.5;

    /// <summary>How much chance decides, so that some players go where nobody would expect them.</summary>
    private const double Whim = 0.45;

    public static void Run(WorldSource world, Chance chance)
    {
        var talents = world.Tuning.Talents.Split(' ');
        var talent = talents
            .Select((code, i) => (code, Share: 1 - i / (double)talents.Length))
            .ToDictionary(row => row.code, row => row.Share);
        var customs = world.Tuning.Imports.ToDictionary(row => row.Key, row => Customs(row.Value.Split(' ')));
        var standing = new Dictionary<SourcePlayer, double>();
        foreach (
            var line in world
                .Players.Where(player => player.Club != null && player.Country != player.Club.Country)
                .GroupBy(player => player.Line)
                .OrderBy(line => line.Key)
        )
        {
            var abroad = line.ToList();
            foreach (var player in abroad)
                standing[player] = (player.Rating - SquadDraw.LowestRating) / (double)(SquadDraw.HighestRating - SquadDraw.LowestRating);
            for (int i = 0; i < abroad.Count * Rounds; i++)
                Swap(chance.Pick(abroad), chance.Pick(abroad));
        }

        void Swap(SourcePlayer one, SourcePlayer other)
        {
            if (one.Country == other.Club!.Country || other.Country == one.Club!.Country)
                return;
            if (
                Fit(one, other.Country) + Fit(other, one.Country)
                > Fit(one, one.Country) + Fit(other, other.Country) + chance.Bell() * Whim
            )
                (one.Country, other.Country) = (other.Country, one.Country);
        }

        double Fit(SourcePlayer player, SourceCountry country)
        {
            var club = player.Club!.Country;
            double custom =
                customs[club.Code].TryGetValue(country.Code, out double share) ? share
                : club.Continent == country.Continent ? 0
                : -2;
            bool comes = SoughtPlayer.IsWorthTheWay(country.Id, club.Id, player.Club.League.Rating);
            return custom + TalentWeight * standing[player] * talent.GetValueOrDefault(country.Code) - (comes ? 0 : TooFar);
        }
    }

    /// <summary>How usual it is to come from each country, from 1 for the first down to a half.</summary>
    private static Dictionary<string, double> Customs(string[] codes) =>
        codes.Select((code, i) => (code, Share: 1 - i / 2.0 / codes.Length)).ToDictionary(row => row.code, row => row.Share);
}
