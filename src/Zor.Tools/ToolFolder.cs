using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Gives each run of a tool a data folder that is not the player's, and clears it away afterwards.</summary>
internal sealed class ToolFolder : ICommandInterceptor, IDisposable
{
    private string? temporary;

    public void Intercept(CommandContext context, CommandSettings settings)
    {
        string? chosen = (settings as VerbOptions)?.Data;
        DataFolder.Open(chosen ?? (temporary = Directory.CreateTempSubdirectory("zor24-").FullName));
    }

    public void Dispose()
    {
        if (temporary != null)
            Directory.Delete(temporary, recursive: true);
    }
}
