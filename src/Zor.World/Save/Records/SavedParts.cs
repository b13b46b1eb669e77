namespace Zor.World;

/// <summary>
/// The largest parts of a career: its players, who are four fifths of it, and its season. They stand in records of their own, so that several cores
/// read them while another one reads the rest.
/// </summary>
internal sealed class SavedParts
{
    /// <summary>Before these versions they stood among the rest.</summary>
    public const int FirstWithPlayers = 23;
    public const int FirstWithSeason = 24;

    private const string SeasonTag = "season";
    private const int Shares = 8;

    private readonly Task<Season> season;
    private readonly Task<PlayerData[]>[] players;

    /// <summary>Begins to read them on workers. Nothing of this looks at the rest of the career, which is not there yet.</summary>
    public SavedParts(string path)
    {
        season = Background.Ahead(() =>
        {
            var season = Read<Season>(SaveFile.Read(path, SeasonTag));
            // Whoever opens a career asks for it at once.
            _ = season.Schedule.Index;
            return season;
        });
        players = [.. PlayerTags.Select(tag => Background.Ahead(() => Read<PlayerData[]>(SaveFile.Read(path, tag))))];
    }

    private static IEnumerable<string> PlayerTags => Enumerable.Range(0, Shares).Select(share => $"players {share}");

    public static IEnumerable<(string Tag, Action<SaveWriter> Fill)> Records(Game game)
    {
        var players = game.g_PlayerData.Values.ToArray();
        return PlayerTags
            .Select((tag, share) => (tag, new Action<SaveWriter>(writer => Write(writer, players[Start(share)..Start(share + 1)]))))
            .Prepend((SeasonTag, writer => Write(writer, game.g_season)));

        int Start(int share) => players.Length * share / Shares;
    }

    /// <summary>Puts them into the career, in the order in which they were in it.</summary>
    /// <param name="version">That of the file.</param>
    /// <exception cref="SaveFileException">A record is damaged or missing.</exception>
    public void Join(Game game, int version)
    {
        if (version >= FirstWithSeason)
            game.g_season = season.GetAwaiter().GetResult();
        if (version < FirstWithPlayers)
            return;
        game.g_PlayerData = new(players.SelectMany(share => share.GetAwaiter().GetResult()));
    }

    /// <exception cref="SaveFileException">A record is damaged or missing.</exception>
    public static void Check(string path, int version)
    {
        if (version >= FirstWithSeason)
            SaveFile.Read(path, SeasonTag);
        if (version >= FirstWithPlayers)
            foreach (string tag in PlayerTags)
                SaveFile.Read(path, tag);
    }

    /// <summary>Writes and reads somebody who has played and is glad of it, for whoever wants the code to be compiled.</summary>
    public static void TryOut()
    {
        var player = new PlayerData();
        player.CareerStats.AddToStats(performance: 1, minsPlayed: 1, clubId: 1, new CompetitionStatsInfo(), isSub: false);
        player.Concerns.PlayerForm.Concern = -1;
        var writer = new SaveWriter();
        Write<PlayerData[]>(writer, [player]);
        Read<PlayerData[]>(new SaveReader(writer.Written.ToArray()));
    }

    private static void Write<T>(SaveWriter writer, T part)
    {
        writer.Write(Save.CurrentVersion);
        writer.Write(part);
    }

    private static T Read<T>(SaveReader reader)
    {
        reader.Version = SaveLayouts.Readable(reader.Read<int>());
        var part = reader.Read<T>();
        return reader.IsAtEnd ? part : throw new SaveFileException("There is more in a record than its part of a career.");
    }
}
