using System.Security.Cryptography;

namespace Zor.World;

/// <summary>Makes the built world from its sources: reads them, draws clubs and people, and writes every file.</summary>
public static class WorldBuilder
{
    /// <summary>The steps in their order: each uses what the ones before it have drawn.</summary>
    // csharpier-ignore
    private static readonly Action<WorldSource>[] Steps =
    [
        ClubDraw.Run, RivalDraw.Run, StadiumDraw.Run, SquadDraw.Run, AgeDraw.Run, PotentialDraw.Run, NationalityDraw.Run, LooksDraw.Run, LoanDraw.Run,
        PlayerIdDraw.Run, TierMeasure.Run, NationalTeamDraw.Run, ManagerDraw.Run, HonoursDraw.Run, EntrantDraw.Run, ArchetypeDraw.Run, NameDraw.Run, CupRoundDraw.Run,
        FixtureDraw.Run,
    ];

    /// <summary>A new kind of file is one class and one entry here.</summary>
    private static readonly IWorldFile[] Files =
    [
        new DataFileWriter(),
        new StaticDataWriter(),
        new DefaultPackWriter(),
        new CompetitionPackWriter(),
        new SponsorWriter(),
        new TopPlayersWriter(),
        new TemplateWriter(),
        new TournamentWriter(),
        new FoundersWriter(),
    ];

    public static WorldSource Draw(string sourceFolder)
    {
        var world = WorldSourceReader.Read(sourceFolder);
        foreach (var step in Steps)
            step(world);
        return world;
    }

    public static List<BuiltFile> Build(string sourceFolder, string targetFolder) => Write(Draw(sourceFolder), targetFolder);

    /// <summary>
    /// Writes a drawn world into a folder. The files are made beside it first: a fault on the way leaves the last good ones alone.
    /// </summary>
    public static List<BuiltFile> Write(WorldSource world, string targetFolder)
    {
        string draft = targetFolder.TrimEnd(Path.DirectorySeparatorChar) + ".draft";
        if (Directory.Exists(draft))
            GameFiles.DeleteFolder(draft);
        Directory.CreateDirectory(draft);
        try
        {
            var built = Files.SelectMany(file => file.Write(world, draft)).ToList();
            foreach (var file in built)
            {
                string target = Path.Combine(targetFolder, file.Name);
                Directory.CreateDirectory(Path.GetDirectoryName(target)!);
                GameFiles.Move(Path.Combine(draft, file.Name), target);
            }
            return built;
        }
        finally
        {
            GameFiles.DeleteFolder(draft);
        }
    }

    public static string HashOf(string file)
    {
        using var stream = GameFiles.OpenRead(file);
        return Convert.ToHexStringLower(SHA256.HashData(stream));
    }
}
