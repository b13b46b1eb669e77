namespace Zor.World;

public sealed partial class DataFileWriter
{
    private const int LeastRankedRating = 75;

    private static List<string> Players(WorldSource world) =>
        world.Players.ConvertAll(p =>
            Row(
                p.Id,
                0,
                0,
                (int)p.Position,
                (int)p.Preferred,
                p.Country.Id,
                p.Rating,
                p.Born,
                p.Foot,
                "",
                p.Height,
                p.Weight,
                p.Potential,
                p.InDecline ? -1 : 0,
                p.Type,
                0,
                p.DataId,
                p.HairColour,
                p.HairStyle,
                p.Skin,
                p.Beard,
                p.LastTransfer,
                p.ShirtNumber,
                p.Loyalty
            )
        );

    private static List<string> Squads(WorldSource world) =>
        [.. world.Players.Where(p => p.Club != null).Select(p => Row(p.Id, p.Club!.Id, p.LoanClub?.Id ?? 0))];

    private static List<string> CalledUp(WorldSource world) =>
        [.. world.NationalTeams.SelectMany(t => t.Players).Select(p => Row(p.Id, 0))];

    private static List<string> RetiredInternationals(WorldSource world) => NationalTeamDraw.Retired(world).ConvertAll(p => Row(p.Id, 0));

    private static List<string> Managers(WorldSource world) =>
        world.Managers.ConvertAll(m => Row(m.Id, 0, 0, m.Country.Id, m.Born, m.Club?.Id ?? 0, 0, m.DataId, m.Rating, m.Formation, 0));

    private static List<string> AttributeRanks(WorldSource world)
    {
        var chance = world.Chance("attribute ranks");
        return
        [
            .. world
                .Players.Where(p => p.Rating >= LeastRankedRating)
                .Select(p => Row(p.Id, chance.Between(12, 12 + (p.Rating - 70) * 8), string.Join(',', AttributeRanking.Next(p, chance)))),
        ];
    }

    private static List<string> NationalTeams(WorldSource world) =>
        world.NationalTeams.ConvertAll(t =>
            Row(
                t.Country.Id,
                t.Formation,
                t.Style[0],
                t.Style[1],
                t.Style[2],
                t.Style[3],
                t.Style[4],
                t.Style[5],
                t.Manager?.DataId ?? 0,
                t.Home.First,
                t.Home.Second,
                t.Away.First,
                t.Away.Second,
                t.Home.Design,
                t.Away.Design,
                "",
                "",
                t.Stadium.Id
            )
        );
}
