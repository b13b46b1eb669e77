using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Gives each run of a tool a data folder that is not the player's, and clears it away afterwards.</summary>
internal sealed class ToolFolder : ICommandInterceptor, IDisposable
{
    private string? temporary;
    private Bootstrap? opened;

    public void Intercept(CommandContext context, CommandSettings settings)
    {
        if (settings is VerbOptions { OpensData: false })
            return;
        string? chosen = (settings as VerbOptions)?.Data;
        opened = new Bootstrap(chosen ?? (temporary = Directory.CreateTempSubdirectory("zor24-").FullName), TimeProvider.System);
        if (settings is VerbOptions { Spoken: { } language })
            Speak(language);
        DebugDataController.InitConfigData();
    }

    private static void Speak(string language)
    {
        if (MadeUpLanguage.Find(language) is not { } madeUp)
        {
            Translation.ChangeLanguage(language);
            return;
        }
        var files = Translation.Files;
        string texts = madeUp.WriteFile(files(Translation.DefaultLanguage)!);
        Translation.Files = code => code == madeUp.Code ? texts : files(code);
        Translation.ChangeLanguage(madeUp.Code);
    }

    public void Dispose()
    {
        opened?.Dispose();
        if (temporary == null)
            return;
        try
        {
            Directory.Delete(temporary, recursive: true);
        }
        // The work is done, and its result must not be lost because somebody else has tidied up here, or is about to.
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            if (Directory.Exists(temporary))
                Console.Error.WriteLine($"{temporary} stays behind: {fault.Message}");
        }
    }
}
