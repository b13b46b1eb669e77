using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Gives each run of a tool its own data folder, so that the player's is not touched, and deletes it afterwards.</summary>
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
        // If the folder cannot be deleted, or is gone already, the result of the work should still count.
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            if (Directory.Exists(temporary))
                Console.Error.WriteLine($"{temporary} stays behind: {fault.Message}");
        }
    }
}
