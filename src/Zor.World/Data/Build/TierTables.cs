using SQLite;

namespace Zor.World;

/// <summary>
/// What clubs of each wealth buy, pay and hold. The rules are measured from the squads as they are, because invented ones would refuse
/// every player.
/// </summary>
public sealed class TierTables : IStaticTable
{
    /// <summary>
    /// One player in this many is worse than what his club looks for. With more exceptions, clubs would refuse the newcomers who replace
    /// their own players.
    /// </summary>
    private const int Exceptions = 50;

    /// <summary>
    /// How much the rules allow beyond the squads of the first day. During a career squads grow, and become older, younger and more
    /// expensive; without this room, such clubs would stop buying.
    /// </summary>
    private const int GrowthOfSquads = 8,
        YearsOfChange = 2;

    private const double GrowthOfValue = 1.5;

    private const int Under21 = 21,
        Under23 = 23,
        Over29 = 30;

    public int Write(SQLiteConnection database, WorldSource world)
    {
        var squads = TierMeasure.Squads(world);
        int rows = StaticDataWriter.WithIds(database, world.Tiers.ConvertAll(tier => Rules(world, tier, squads)));
        database.CreateTable<SquadCompositionRec>();
        database.CreateTable<SquadU21CompositionRec>();
        var compositions = new SquadCompositionTbl(database);
        var youth = new SquadU21CompositionTbl(database);
        foreach (var tier in world.Tiers)
        {
            var composition = Measure(tier.Id == 0 ? world.Tiers[1] : tier, squads);
            compositions.Add(tier.Id, composition);
            youth.Add(tier.Id, composition.SquadU21Composition);
        }
        return rows + world.Tiers.Count * 2;
    }

    private static TransferTierRec Rules(WorldSource world, SourceTier tier, Dictionary<SourceClub, List<SourcePlayer>> squads)
    {
        // Tier 0 is a placeholder with the rules of the richest tier.
        var clubs = (tier.Id == 0 ? world.Tiers[1] : tier).Clubs;
        var players = clubs.SelectMany(c => squads[c]).ToList();
        var ratings = players.Select(p => p.Rating).Order().ToList();
        var potentials = players.Select(p => p.Potential).Order().ToList();
        int Dearest(Func<SourcePlayer, bool> among) =>
            (int)Math.Min(int.MaxValue, players.Where(among).Select(p => (long)TierMeasure.ValueOf(p)).Max() * 5 / 4);
        bool first = tier.Id <= 1,
            last = tier.Id == world.Tiers.Count - 1;
        return new()
        {
            Id = tier.Id,
            MinimumSkill = Math.Max(60, ratings[ratings.Count / 5] - (last ? 5 : 0)),
            MaximumSkill = first ? 99 : ratings[^1] + 1,
            MaximumSquadSize = 32,
            GoalkeeperCount = 3,
            DefenderCount = 9,
            MidfielderCount = 9,
            AttackerCount = 6,
            Under23Count = clubs.Max(c => squads[c].Count(p => p.Age < Under23)) + 1,
            Over30Count = clubs.Max(c => squads[c].Count(p => p.Age >= Over29)) + 1,
            MinimumPotential = last ? 60 : potentials[potentials.Count / Exceptions],
            MaximumPotential = first ? 99 : potentials[^(potentials.Count / 50 + 1)],
            MaxU23Value = Dearest(p => p.Age < Under23),
            MaxU30Value = Dearest(p => p.Age is >= Under23 and < Over29),
            MaxO29Value = Dearest(p => p.Age >= Over29),
            MinSquadValue = tier.MinSquadValue,
            SeasonTransferBudget = (int)(clubs.Average(c => squads[c].Sum(p => (double)TierMeasure.ValueOf(p))) * 0.12 / 1000) * 1000,
            ClubManagerTier = tier.ManagerRating,
        };
    }

    private static SquadComposition Measure(SourceTier tier, Dictionary<SourceClub, List<SourcePlayer>> squads)
    {
        var composition = new SquadComposition();
        foreach (var club in tier.Clubs)
        {
            var squad = squads[club];
            var best = squad.OrderByDescending(p => p.Rating).ToList();
            var side = best.Where(p => p.IsKeeper).Take(1).Concat(best.Where(p => !p.IsKeeper).Take(10)).ToList();
            composition.SquadSize.AddValue(squad.Count);
            composition.TeamAge.AddValue(side.Sum(p => p.Age) / 11);
            composition.TeamValue.AddValue((int)Math.Min(int.MaxValue, side.Sum(p => (long)TierMeasure.ValueOf(p))));
            composition.TeamRating.AddValue(side.Sum(p => p.Rating) / 11);
            composition.TeamPotential.AddValue(side.Sum(p => p.Potential) / 11);
            composition.AverageLoanedOutNumber.Add(club.Players.Count(p => p.LoanClub != null));
            composition.AverageLoanedInNumber.Add(squad.Count(p => p.LoanClub != null));
            composition.OldestInTeam = Math.Max(composition.OldestInTeam, squad.Max(p => p.Age));
            composition.WeakestInTeam = Math.Min(composition.WeakestInTeam, squad.Min(p => p.Rating));

            var young = squad.Where(p => p.Age < Under21).ToList();
            var youth = composition.SquadU21Composition;
            youth.AverageCount.AddValue(young.Count);
            if (young.Count > 0)
                youth.SquadPotential.AddValue(young.Sum(p => p.Potential) / young.Count);
            foreach (var player in young)
                youth.Potential.AddValue(player.Potential);
            youth.AverageLoanedOutNumber.Add(club.Players.Count(p => p.LoanClub != null && p.Age < Under21));
            youth.AverageLoanedInNumber.Add(young.Count(p => p.LoanClub != null));
        }
        composition.SquadSize.maxValue += GrowthOfSquads;
        composition.TeamAge.minValue -= YearsOfChange;
        composition.TeamAge.maxValue += YearsOfChange;
        composition.TeamValue.maxValue = (int)Math.Min(int.MaxValue, composition.TeamValue.maxValue * GrowthOfValue);
        return composition;
    }
}
