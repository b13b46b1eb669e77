using static Zor.Core.PlayerPosition;
using static Zor.World.ePlayerSquadStatus;

namespace Zor.Desktop;

/// <summary>
/// Invented players for pages that show widgets: a whole squad, and players whose names or figures are difficult for a layout.
/// </summary>
public static class SampleSquad
{
    public static readonly ClubLook Club = SampleClubs.League[0];

    private static readonly DateTime Today = new(2026, 11, 13);

    public static IReadOnlyList<PlayerView> All { get; } =
    [
        Man(1, "Tomas Verhaldt", GK, 29, "BEL", 81, 82, 98, 8, 91, 11.5, 34, 7.1, 1, 5, 7, 2, KeyPlayer),
        Man(13, "Aled Tredwyn", GK, 34, "WAL", 70, 70, 100, 6, 74, .8, 12, 6.8, 1, 8, 8, 3, Backup),
        Man(2, "Danny Marsham", DR, 27, "ENG", 77, 79, 91, 7, 88, 9.2, 28, 7.0, 6, 2, 1, 2, FirstTeam),
        Man(22, "Luis Caldeiros", DR | MR, 23, "POR", 72, 80, 97, 7, 70, 6.4, 17, 6.9, 4, 1, 12, 1, Rotation),
        Man(4, "Sander Holtvik", DC, 30, "NOR", 82, 82, 88, 9, 93, 14.0, 41, 7.4, 6, 3, 7, 3, KeyPlayer),
        Man(5, "Emeka Nwoyedi", DC, 26, "NGA", 79, 83, 94, 8, 90, 13.5, 36, 7.2, 3, 1, 8, 1, FirstTeam),
        Man(15, "Piotr Zalewny", DC, 24, "POL", 73, 78, 99, 5, 66, 5.1, 16, 6.7, 1, 2, 1, 1, Rotation),
        Man(3, "Yann Duvallier", DL, 28, "FRA", 78, 78, 85, 7, 86, 9.8, 31, 7.1, 2, 1, 10, 4, FirstTeam),
        Man(21, "Kit Farrowby", DL, 19, "ENG", 66, 84, 100, 8, 58, 3.2, 6, 6.8, 1, 5, 12, 1, HotProspect),
        Man(6, "Marko Vidrin", DMC, 31, "CRO", 80, 80, 79, 7, 92, 8.6, 37, 7.2, 1, 5, 8, 6, KeyPlayer),
        Man(8, "Callum Rydale", MC, 28, "ENG", 83, 84, 90, 9, 96, 21.0, 48, 7.6, 1, 2, 7, 2, KeyPlayer, new PlayerTag("C")),
        Man(16, "Joost Veerkamp", DMC | MC, 25, "NED", 76, 80, 96, 6, 72, 8.0, 22, 6.9, 6, 3, 2, 1, Rotation),
        Man(18, "Kofi Amankrah", MC | AMC, 22, "GHA", 75, 83, 98, 7, 69, 9.1, 18, 7.0, 5, 1, 3, 1, Rotation),
        Man(7, "Rafael Orvalho", MR | AMR, 26, "BRA", 84, 86, 93, 8, 89, 31.0, 56, 7.7, 2, 1, 1, 5, KeyPlayer),
        Man(
            11,
            "Finn Gallowby",
            AML | FL,
            24,
            "IRL",
            80,
            85,
            61,
            6,
            84,
            19.5,
            33,
            7.3,
            6,
            4,
            7,
            1,
            FirstTeam,
            new PlayerTag("3 weeks", "MedicalBag", Paint.Neg)
        ),
        Man(17, "Nils Ekdahlen", ML | AML, 21, "SWE", 73, 84, 97, 8, 67, 7.7, 13, 7.1, 6, 7, 12, 1, HotProspect),
        Man(10, "Mateo Vallorin", AMC, 25, "ARG", 85, 88, 95, 9, 94, 38.0, 62, 8.0, 4, 5, 2, 2, KeyPlayer),
        Man(9, "Idris Okonjolu", FC, 23, "ENG", 86, 91, 96, 10, 95, 52.0, 68, 8.2, 3, 1, 8, 5, KeyPlayer),
        Man(
            19,
            "Bruno Ferrantes",
            FC,
            32,
            "ITA",
            76,
            76,
            92,
            3,
            78,
            3.4,
            30,
            6.8,
            4,
            1,
            7,
            3,
            Backup,
            new PlayerTag("Listed", "ArrowTopRight", Paint.Info)
        ),
        Man(20, "Jamal Prewitt", FR | FL, 25, "JAM", 77, 81, 99, 7, 77, 10.2, 24, 7.0, 5, 1, 10, 1, FirstTeam),
        Man(29, "Theo Larkspur", FC, 18, "ENG", 64, 87, 100, 9, 49, 2.6, 4, 6.6, 1, 3, 12, 1, HotProspect),
        Man(31, "Reece Aldousby", DRC, 20, "ENG", 65, 77, 98, 6, 52, 1.1, 5, 0, 5, 1, 9, 1, Youngster),
        Man(27, "Harvey Lislewood", MC, 19, "ENG", 63, 81, 100, 7, 50, 1.4, 4, 0, 1, 2, 1, 1, Youngster),
    ];

    /// <summary>A player without a club, a number, a status or a known rating.</summary>
    public static PlayerView FreeAgent { get; } =
        Of(9) with
        {
            Id = 901,
            FullName = "Sandor Kelemvary",
            Surname = "Kelemvary",
            ShortName = "S. Kelemvary",
            Club = null,
            Face = new FaceRecipe(901, 33),
            Country = "HUN",
            SquadNo = 0,
            Rating = .9f,
            Chemistry = null,
            Fitness = 0,
            Morale = 4,
            Value = 0,
            Wage = 0,
            Average = null,
            ContractMonths = 0,
            Trend = RatingTrend.Falling,
            Potential = null,
            SquadStatus = None,
            Tags = [],
            Age = 33,
            DateOfBirth = new DateTime(1993, 2, 8),
        };

    /// <summary>A player whose name has thirty letters, most of them in one word.</summary>
    public static PlayerView LongName { get; } =
        Of(15) with
        {
            Id = 902,
            FullName = "Maximilian Oberhollerberger-Wy",
            Surname = "Oberhollerberger-Wy",
            ShortName = "M. Oberhollerberger-Wy",
            Position = (int)(DR | DL | DC | DMC),
            Fitness = 60,
            Morale = 7,
            Club = SampleClubs.League[11],
            Face = new FaceRecipe(902, 24, Club: SampleClubs.League[11]),
            Tags = [new PlayerTag("12 months", "MedicalBag", Paint.Neg)],
        };

    public static PlayerView Of(int number) => All.First(player => player.SquadNo == number);

    /// <summary>As many men as asked for, each with a club.</summary>
    public static IReadOnlyList<PlayerView> Many(int count) =>
        [
            .. Enumerable
                .Range(0, count)
                .Select(i =>
                {
                    var model = All[i * 7 % All.Count];
                    var club = SampleClubs.Of(1 + i % 60);
                    string surname = All[i * 11 % All.Count].Surname;
                    return model with
                    {
                        Id = 1000 + i,
                        FullName = model.FullName.Split(' ')[0] + " " + surname,
                        Surname = surname,
                        Club = club,
                        Face = model.Face with { Id = 1000 + i, Club = club },
                        Rating = 45 + i * 13 % 47,
                        Age = 17 + i * 5 % 19,
                        Fitness = 100 - i * 17 % 45,
                        Tags = [],
                    };
                }),
        ];

    private static PlayerView Man(
        int number,
        string name,
        PlayerPosition position,
        int age,
        string country,
        int rating,
        int potential,
        int fitness,
        int morale,
        int chemistry,
        double millions,
        double thousands,
        double average,
        byte skin,
        byte hairColour,
        byte hair,
        byte beard,
        ePlayerSquadStatus status,
        params PlayerTag[] tags
    ) =>
        new()
        {
            Id = number,
            FullName = name,
            Surname = name[(name.LastIndexOf(' ') + 1)..],
            ShortName = name[0] + ". " + name[(name.LastIndexOf(' ') + 1)..],
            Club = Club,
            Face = new FaceRecipe(number * 131 + 7, age, skin, hairColour, hair, beard, Club),
            Country = country,
            Age = age,
            DateOfBirth = Today.AddYears(-age).AddDays(-number * 9),
            Rating = rating,
            Trend =
                potential > rating ? RatingTrend.Rising
                : age > 31 ? RatingTrend.Falling
                : RatingTrend.Peak,
            Potential = potential > rating ? (Math.Max(rating, potential - 5), potential) : null,
            Position = (int)position,
            Description = position switch
            {
                GK => Constants.DescKeeper,
                FC => Constants.DescFinisher,
                DC => Constants.DescStopper,
                AMC => Constants.DescAdvPlaymaker,
                _ => Constants.DescGeneralMid,
            },
            Foot = number % 3,
            Height = 172 + number % 20,
            Weight = 68 + number % 17,
            Value = millions * 1_000_000,
            Wage = thousands * 1_000,
            ContractMonths = 7 + number,
            SquadNo = number,
            Fitness = fitness,
            Morale = morale,
            Chemistry = chemistry,
            Average = average > 0 ? average : null,
            SquadStatus = status,
            Tags = tags,
        };
}
