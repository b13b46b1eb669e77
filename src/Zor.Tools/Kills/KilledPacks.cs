using System.Security.Cryptography;
using System.Text.Json;
using SkiaSharp;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Adds data packs again and again: a single file, and a folder with pictures. Their content is different each time.</summary>
public sealed class KilledPacks : IKilledWork
{
    private const int Pictures = 40;

    private static readonly string[] packs = ["Alone.json", "Illustrated"];

    public string Name => "packs";

    public void Open(KillJournal journal)
    {
        foreach (var pack in DataPackFolder.List())
            if (pack.Fault is { } fault)
                journal.Complain($"{pack.Name}: {fault}");
        foreach (string pack in packs)
            journal.Find(pack, StateOf(Path.Combine(DataPackFolder.Folder, pack)));
    }

    public bool Work(KillJournal journal)
    {
        foreach (string pack in packs)
        {
            string source = Path.Combine(DataFolder.PathOf("Sources"), pack);
            Write(source, Random.Shared.Next());
            journal.Store(
                pack,
                StateOf(source),
                () =>
                {
                    if (DataPackFolder.Add(source, replaces: true).Fault is { } refusal)
                        journal.Complain(refusal);
                }
            );
        }
        return true;
    }

    /// <summary>A check sum over the names and contents of all files.</summary>
    private static string StateOf(string pack)
    {
        if (File.Exists(pack))
            return Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(pack)));
        if (!Directory.Exists(pack))
            return KillJournal.None;
        using var sum = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string file in Directory.EnumerateFiles(pack, "*", SearchOption.AllDirectories).Order(StringComparer.Ordinal))
        {
            sum.AppendData(System.Text.Encoding.UTF8.GetBytes(Path.GetRelativePath(pack, file)));
            sum.AppendData(File.ReadAllBytes(file));
        }
        return Convert.ToHexString(sum.GetHashAndReset());
    }

    private static void Write(string pack, int edition)
    {
        bool isFolder = !Path.HasExtension(pack);
        string folder = isFolder ? pack : Path.GetDirectoryName(pack)!;
        Directory.CreateDirectory(folder);
        var clubs = Enumerable
            .Range(1, Pictures)
            .Select(id => new
            {
                ID = id,
                Name = $"Club {id} of {edition}",
                ImageURL = isFolder ? $"{id}.png" : "",
            });
        File.WriteAllText(
            isFolder ? Path.Combine(pack, DataPackFolder.PackFile) : pack,
            JsonSerializer.Serialize(new { ClubData = clubs })
        );
        if (!isFolder)
            return;
        using var picture = new SKBitmap(64, 64);
        picture.Erase(new SKColor((uint)edition | 0xFF000000));
        using var packed = picture.Encode(SKEncodedImageFormat.Png, 100);
        for (int id = 1; id <= Pictures; id++)
            File.WriteAllBytes(Path.Combine(pack, $"{id}.png"), packed.ToArray());
    }
}
