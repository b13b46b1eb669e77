using ME;

namespace Zor.World;

/// <summary>
/// Draws the players with whom a new club of a country begins. They belong to no club and are not among the world's players.
/// </summary>
public sealed class FoundersWriter : IWorldFile
{
    /// <summary>By how many ranks a player's attributes rise that his country teaches.</summary>
    private const int Lesson = 7;

    public IEnumerable<BuiltFile> Write(WorldSource world, string folder)
    {
        Directory.CreateDirectory(Path.Combine(folder, CreateClubPlayerCollection.Folder));
        var names = world.Players.Select(player => player.Forename + " " + player.Surname).ToHashSet();
        foreach (var founders in world.Founders)
            yield return PackWriter.Write(
                folder,
                CreateClubPlayerCollection.PathOf(founders.Country),
                (nameof(CreateClubPlayerCollection.CreatedPlayers), Draw(world, founders, names))
            );
    }

    private static List<CreateClubPlayer> Draw(WorldSource world, SourceFounders founders, HashSet<string> names)
    {
        var chance = world.Chance("founders " + founders.Country);
        var squad = new List<CreateClubPlayer>();
        // One of the eleven is better than his league.
        int star = chance.Between(1, 10);
        foreach (var (i, place) in founders.Eleven.Split(' ').Index())
            Add(place, chance.Between(23, 32), i == star ? (2, 4) : (-2, 1), (0, 4));
        foreach (string place in founders.Bench.Split(' '))
            Add(place, chance.Between(21, 34), (-5, -2), (0, 3));
        foreach (string place in founders.Boys.Split(' '))
            Add(place, chance.Between(17, 20) - founders.Age, (-6, -5), (2, 9));
        return squad;

        void Add(string place, int age, (int Least, int Most) rating, (int Least, int Most) potential)
        {
            var position = Enum.Parse<PlayerPosition>(place);
            var player = new SourcePlayer
            {
                Club = null,
                Country = world.CountryByCode[founders.Country],
                Preferred = position,
                Position = PositionDraw.Next(position, chance),
                Age = Math.Max(AgeDraw.Youngest + 1, age + founders.Age),
            };
            LooksDraw.Draw(world, player, chance);
            (player.Forename, player.Surname) = NameDraw.Next(world, player, names, chance);
            squad.Add(
                new CreateClubPlayer
                {
                    Forename = player.Forename,
                    Surname = DutchSurnames.AfterForename(player.Surname, player.Country.Id),
                    Age = player.Age,
                    Nationality = (short)player.Country.Id,
                    PrimaryPos = (int)position,
                    SecondryPos = (int)(player.Position & ~position),
                    Role = (byte)PositionDraw.TypeOf(position, chance),
                    Attributes = string.Join(',', Taught(AttributeRanking.Next(player, chance), founders)),
                    MinRating = (sbyte)rating.Least,
                    MaxRating = (sbyte)rating.Most,
                    MinPotential = (byte)potential.Least,
                    MaxPotential = (byte)potential.Most,
                    Contract = chance.Between(1, player.Age < 30 ? 4 : 2),
                    Loyalty = (byte)chance.Between(4, 10),
                    Pressure = (byte)chance.Between(2, 9),
                    Ambition = (byte)chance.Between(2, 8),
                    SquadNo = (byte)(squad.Count + 1),
                    Height = (byte)player.Height,
                    Weight = (byte)player.Weight,
                    HairColour = (byte)player.HairColour,
                    HairStyle = (byte)player.HairStyle,
                    SkinColour = (byte)player.Skin,
                    FacialHair = (byte)player.Beard,
                    MatchingColourCode = chance.Happens(0.7),
                    Foot = (byte)player.Foot,
                }
            );
        }
    }

    private static int[] Taught(int[] ranks, SourceFounders founders)
    {
        foreach (string strength in founders.Strengths.Split(' '))
        {
            int attribute = (int)Enum.Parse<AttributeType>(strength),
                rank = ranks[attribute];
            if (rank <= 1)
                continue;
            int better = Math.Max(1, rank - Lesson),
                other = Array.IndexOf(ranks, better);
            (ranks[attribute], ranks[other]) = (better, rank);
        }
        return ranks;
    }
}
