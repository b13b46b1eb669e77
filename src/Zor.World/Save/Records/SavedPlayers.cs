namespace Zor.World;

/// <summary>Players are four fifths of a career. They stand in records of their own, so that several cores read them while another one reads the rest.</summary>
internal static class SavedPlayers
{
    /// <summary>Before it they stood among the rest.</summary>
    public const int FirstVersion = 23;

    private const int Parts = 8;

    private static IEnumerable<string> Tags => Enumerable.Range(0, Parts).Select(part => $"players {part}");

    public static IEnumerable<(string Tag, Action<SaveWriter> Fill)> Records(Game game)
    {
        var players = game.g_PlayerData.Values.ToArray();
        return Tags.Select((tag, part) => (tag, new Action<SaveWriter>(writer => Write(writer, players[Start(part)..Start(part + 1)]))));

        int Start(int part) => players.Length * part / Parts;
    }

    /// <summary>Reads them on workers. Nothing of this looks at the rest of the career, which is not there yet.</summary>
    public static Task<PlayerData[]>[] ReadAhead(string path) =>
        [.. Tags.Select(tag => Background.Ahead(() => Read(SaveFile.Read(path, tag))))];

    /// <summary>Puts them into the career in the order in which they were in it.</summary>
    /// <exception cref="SaveFileException">A record is damaged or missing.</exception>
    public static void Join(Game game, Task<PlayerData[]>[] parts)
    {
        game.g_PlayerData = new(parts.Sum(part => part.GetAwaiter().GetResult().Length));
        foreach (var part in parts)
        foreach (var player in part.GetAwaiter().GetResult())
            game.g_PlayerData.Add(player.Id, player);
    }

    /// <exception cref="SaveFileException">A record is damaged or missing.</exception>
    public static void Check(string path)
    {
        foreach (string tag in Tags)
            SaveFile.Read(path, tag);
    }

    /// <summary>Writes and reads somebody who has played and is glad of it, for whoever wants the code to be compiled.</summary>
    public static void TryOut()
    {
        var player = new PlayerData();
        player.CareerStats.AddToStats(performance: 1, minsPlayed: 1, clubId: 1, new CompetitionStatsInfo(), isSub: false);
        player.Concerns.PlayerForm.Concern = -1;
        var writer = new SaveWriter();
        Write(writer, [player]);
        Read(new SaveReader(writer.Written.ToArray()));
    }

    private static void Write(SaveWriter writer, PlayerData[] players)
    {
        writer.Write(Save.CurrentVersion);
        writer.Write(players);
    }

    private static PlayerData[] Read(SaveReader reader)
    {
        reader.Version = SaveLayouts.Readable(reader.Read<int>());
        var players = reader.Read<PlayerData[]>();
        return reader.IsAtEnd ? players : throw new SaveFileException("There is more in the file than players.");
    }
}
