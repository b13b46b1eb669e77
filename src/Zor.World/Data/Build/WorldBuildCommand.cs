using System.Globalization;

namespace Zor.World;

/// <summary>The command that makes the world's files. People run it from the tools, and the build of the game runs it too.</summary>
public static class WorldBuildCommand
{
    public const string Option = "--build-world";

    public static int Run(string source, string target, TextWriter output, TextWriter errors)
    {
        try
        {
            foreach (var file in WorldBuilder.Build(source, target))
            {
                string path = Path.Combine(target, file.Name);
                long bytes = new FileInfo(path).Length;
                output.WriteLine(
                    string.Create(
                        CultureInfo.InvariantCulture,
                        $"{file.Name, -48} {file.Rows, 8:N0} rows {bytes, 12:N0} bytes  {WorldBuilder.HashOf(path)}"
                    )
                );
            }
            return ExitCodes.Success;
        }
        catch (WorldSourceException error)
        {
            foreach (string fault in error.Faults)
                errors.WriteLine(fault);
            return ExitCodes.Findings;
        }
    }
}
