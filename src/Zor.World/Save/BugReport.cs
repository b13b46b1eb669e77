using System.IO.Compression;
using System.Text;

namespace Zor.World;

/// <summary>
/// Writes one file with all that helps to find a fault: the user's description, the last save of the career with its history, the latest
/// log messages, facts about the computer and a picture.
/// </summary>
public static class BugReport
{
    private const string FactsName = "report.txt";

    private static readonly string[] Logs = [LogFile.Name, LogFile.PreviousName];

    /// <param name="comment">What went wrong, in the user's words.</param>
    /// <param name="machine">Facts about the computer, one on each line.</param>
    /// <param name="picture">Writes a picture of the window.</param>
    /// <returns>The path of the file.</returns>
    /// <exception cref="IOException">The disk is full, or a part cannot be read.</exception>
    public static string Write(string comment, IEnumerable<string> machine, Action<Stream>? picture)
    {
        var now = AppState.Clock.GetLocalNow();
        string folder = DataFolder.PathOf(ErrorReports.FolderName),
            moment = now.ToString("yyyy-MM-dd HHmmss", CultureInfo.InvariantCulture),
            path = Path.Combine(folder, $"Pitchvane bug {moment}.zip");
        if (File.Exists(folder))
            DamagedFiles.PutAside(folder);
        Directory.CreateDirectory(folder);
        for (int i = 2; File.Exists(path); i++)
            path = Path.Combine(folder, $"Pitchvane bug {moment} {i}.zip");
        try
        {
            using var report = ZipFile.Open(path, ZipArchiveMode.Create);
            using (var text = new StreamWriter(report.CreateEntry(FactsName).Open(), new UTF8Encoding()))
            {
                text.WriteLine(PrivateDetails.Hide(comment.Trim()));
                text.WriteLine();
                text.WriteLine(string.Create(CultureInfo.InvariantCulture, $"Time: {now:yyyy-MM-dd HH:mm:ss zzz}"));
                text.WriteLine($"Version: {Save.buildVersion}");
                foreach (string fact in machine.Concat(Career()))
                    text.WriteLine(PrivateDetails.Hide(fact));
            }
            if (picture != null)
                using (var entry = report.CreateEntry("window.png", CompressionLevel.NoCompression).Open())
                    picture(entry);
            foreach (string name in Files())
                Add(report, name);
        }
        catch
        {
            // An incomplete report must not be taken for a complete one.
            GameFiles.Delete(path);
            throw;
        }
        return path;
    }

    /// <summary>The settings, the open career, and its date.</summary>
    public static IEnumerable<string> Career()
    {
        yield return $"Language: {AppState.CustomerLang}, graphics: {Settings.GetInt(Constants.PREFS_MATCH_GRAPHICS_QUALITY_LEVEL)}, ultimate edition: {CustomerDataController.CustomerDataHolder.Userdata.VIP}";
        if (Game.instance is not { } game || Game.LastUserClub is not { ClubID: not 0, Club: var club })
            yield break;
        yield return $"Career: {Save.saveUID}, slot {Save.CurrentSlot}, saved by {Save.LoadMetaData(Save.CurrentSlot)?.BuildVersion}, seed {game.Seed}";
        yield return string.Create(CultureInfo.InvariantCulture, $"Date: {game.CurrentDate:yyyy-MM-dd HH:mm}");
        if (game.IsChangedByDeveloper)
            yield return "A developer has changed this career by hand.";
        yield return $"Club: {club.Name} ({club.ID}), {LeagueData.GetName(club.LeagueID)}, {CountryData.GetCode(club.AssociationID)}";
        if (game.CurrentManagedAssociationId > 0)
            yield return $"National team: {CountryData.GetCode(game.CurrentManagedAssociationId)}";
        yield return $"Mode: {Shell.Mode}";
    }

    /// <summary>The logs of this run and the last, and the files of the open career, or of the one that would be continued next.</summary>
    private static IEnumerable<string> Files()
    {
        int slot = Save.CurrentSlot >= 0 ? Save.CurrentSlot : Save.LastSelectedSaveSlot;
        IEnumerable<string> names = Logs;
        if (slot >= 0 && Save.FaultOf(slot) != SaveFault.OutOfReach)
            names = names.Append(Save.SaveFileName(slot)).Append(Save.SaveDatabaseFileName(slot));
        return names.Where(name => File.Exists(DataFolder.PathOf(name)));
    }

    private static void Add(ZipArchive report, string name)
    {
        // The log is still open for writing, so it has to be opened in a way that allows this.
        using var source = GameFiles.OpenRead(DataFolder.PathOf(name));
        using var entry = report.CreateEntry(name).Open();
        if (!Logs.Contains(name))
        {
            source.CopyTo(entry);
            return;
        }
        // An earlier version of the game, which did not leave out private details, may have written the previous log.
        using var text = new StreamWriter(entry, new UTF8Encoding());
        text.Write(PrivateDetails.Hide(new StreamReader(source).ReadToEnd()));
    }
}
