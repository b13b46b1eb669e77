namespace Zor.Desktop;

/// <summary>Invented clubs for pages that show pictures.</summary>
public static class SampleClubs
{
    private static readonly string[] Beginnings =
        "Lark Brom Wither Hazel Copper Marsh Elder Stan Penn Quill Rother Tans Winter Ald Fern Gors Hollin Kes Lint Moss".Split(' ');
    private static readonly string[] Endings = "port,moor,mill,wood,ford,bay,dale,ton,gate,hill,ham,wick,castle,bridge,field".Split(',');
    private static readonly string[] Seconds = "Town,City,Rovers,United,Albion,Athletic,Wanderers".Split(',');

    private static readonly (string First, string Second)[] Colours =
    [
        ("#C4122F", "#FFFFFF"),
        ("#1B3F8B", "#F2C230"),
        ("#0C6A3C", "#F4F4F0"),
        ("#15171A", "#F4F4F0"),
        ("#6CB8E8", "#FFFFFF"),
        ("#F2C230", "#15171A"),
        ("#7A1534", "#8FD0F5"),
        ("#E4082F", "#1B2A4E"),
        ("#F4F4F0", "#C4122F"),
        ("#5B2BB5", "#FFFFFF"),
        ("#F0671F", "#15171A"),
        ("#0B8F8A", "#F2C230"),
        ("#1D4FD8", "#E4082F"),
        ("#1D4FD8", "#FFFFFF"),
    ];

    /// <summary>A league of twenty with names, colours and shirts chosen to differ.</summary>
    public static IReadOnlyList<ClubLook> League { get; } =
    [
        new(1, "Elland Vale", "#1D4FD8", "#FFFFFF", ClubKitStyle.Sleeves, "#F2C230", "#14213D"),
        new(2, "Harrowgate Town", "#F0A01E", "#15171A", ClubKitStyle.Stripes, "#F4F4F0", "#15171A"),
        new(3, "Saltmere Athletic", "#0B8F8A", "#FFFFFF", ClubKitStyle.Hoops),
        new(4, "Kingsbourne", "#5B2BB5", "#F3F0FF"),
        new(5, "Port Ardley", "#C4122F", "#FFFFFF", ClubKitStyle.Stripes, "#14213D", "#C4122F"),
        new(6, "Thornwick Rovers", "#0C6A3C", "#FFFFFF", ClubKitStyle.HalfHalf),
        new(7, "Millbrook Albion", "#7A1534", "#8FD0F5", ClubKitStyle.Sleeves),
        new(8, "Ravensport City", "#1B1E23", "#E63B2E", ClubKitStyle.HalfHalf),
        new(9, "Ashcombe United", "#F4F4F0", "#18295C"),
        new(10, "Dunmoor", "#8A1C2B", "#F2C230"),
        new(11, "Castlebridge", "#18295C", "#F2C230"),
        new(12, "Wexcombe Wanderers", "#F2D230", "#0C6A3C", ClubKitStyle.Sleeves),
        new(13, "Stonecross Park", "#E9EDF0", "#C4122F", ClubKitStyle.Hoops),
        new(14, "Brackwater", "#1688C9", "#0E1B2C", ClubKitStyle.Stripes),
        new(15, "Hollins Green", "#43B649", "#FFFFFF"),
        new(16, "Fenwick Dock", "#F0671F", "#14213D", ClubKitStyle.HalfHalf),
        new(17, "Tarn Borough", "#E4082F", "#FFFFFF", ClubKitStyle.Sleeves),
        new(18, "Caldermoor", "#F4F4F0", "#15171A", ClubKitStyle.Stripes),
        new(19, "Whitsand Bay", "#F59FB6", "#18295C"),
        new(20, "St Aldan’s", "#2B1B3D", "#D9A441", ClubKitStyle.Hoops),
    ];

    /// <summary>Names in scripts that the game's main font lacks, or whose letters join.</summary>
    public static IReadOnlyList<ClubLook> OtherScripts { get; } =
    [
        new(31, "نجوم النيل", "#C4122F", "#FFFFFF"),
        new(32, "สิงห์เหนือ", "#1B3F8B", "#F2C230"),
        new(33, "青葉グリーンズ", "#0C6A3C", "#FFFFFF"),
        new(34, "한빛 유나이티드", "#5B2BB5", "#FFFFFF"),
        new(35, "Звезда Севера", "#15171A", "#F4F4F0"),
        new(36, "Άνεμος", "#6CB8E8", "#FFFFFF"),
    ];

    /// <summary>Makes up a club for any id.</summary>
    public static ClubLook Of(int id)
    {
        var (first, second) = Colours[id * 5 % Colours.Length];
        return new ClubLook(
            id,
            Beginnings[id * 7 % Beginnings.Length] + Endings[id * 4 % Endings.Length] + " " + Seconds[id % Seconds.Length],
            first,
            second,
            (ClubKitStyle)(id * 3 % 5)
        );
    }
}
