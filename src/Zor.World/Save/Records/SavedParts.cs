namespace Zor.World;

/// <summary>
/// The largest parts of a career: its players, who are four fifths of it, and its season. They have their own records in the file, so that
/// several threads can read them at the same time.
/// </summary>
internal sealed class SavedParts
{
    /// <summary>The first versions in which players and season have their own records.</summary>
    public const int FirstWithPlayers = 23;
    public const int FirstWithSeason = 24;

    private const string SeasonTag = "season";
    private const int Shares = 8;

    private readonly Task<Season> season;
    private readonly Task<PlayerData[]>[] players;

    /// <summary>
    /// Begins to read these parts in the background. The code that does so must not use the rest of the career, which does not exist yet.
    /// </summary>
    public SavedParts(string path)
    {
        season = Background.Ahead(() =>
        {
            var season = Read<Season>(SaveFile.Read(path, SeasonTag));
            // The index is always needed as soon as a career is open, so it is built here too.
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

    /// <summary>Puts the parts into the career, with the players in their old order.</summary>
    /// <param name="version">The version of the file.</param>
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

    /// <summary>
    /// Writes and reads a player with statistics and concerns, so that the runtime compiles this code before the first load.
    /// </summary>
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
