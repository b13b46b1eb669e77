using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;

namespace Zor.Desktop;

/// <summary>Starts the window and ends with what became of it.</summary>
public static class Program
{
    /// <summary>What a machine says that was never told where it stands.</summary>
    private const string NoCountry = "IV";

    [STAThread]
    public static int Main(string[] args)
    {
        // Some machines switch culture data off for every program. It is read only now, and a game brings its own.
        Environment.SetEnvironmentVariable("DOTNET_SYSTEM_GLOBALIZATION_INVARIANT", null);
        // The build of the game runs it once without a window.
        if (args is [WorldBuildCommand.Option] && WorldFolders.Sources is { } source && WorldFolders.Built is { } target)
            return WorldBuildCommand.Run(source, target, TextWriter.Null, Console.Error);
        if (StartOptions.Parse(args) is not { } options)
        {
            LastWord.Say($"Pitchvane does not know {string.Join(' ', args)}. Usage: {StartOptions.Usage}");
            return ExitCodes.WrongUse;
        }
        // A window that only says why there is no game can do without the graphics card.
        var plain = new StartOptions(NoGl: true);
        SpareMemory.Limit();
        // The window waits for the driver of the graphics card. A worker loads it meanwhile.
        if (!options.NoGl && OperatingSystem.IsLinux())
            _ = Core.Background.Run(() => _ = LinuxDisplay.DrawsInSoftware);
        if (!Cultures.Available)
        {
            LastWord.Say(Translation.GetText("start-no-cultures"));
            return ExitCodes.MachineLacks;
        }
        var language = SystemLanguages.Of(CultureInfo.InstalledUICulture);
        Translation.DeviceLanguage = GameFonts.CanWrite(Translation.GetJsonLanguageCodeFromSystemLanguage(language))
            ? language
            : SystemLanguage.English;
        // The country of the machine, which the game's own culture hides from here on.
        string country = RegionInfo.CurrentRegion.TwoLetterISORegionName;
        try
        {
            string folder = options.Data ?? DataFolder.Default();
            using var game = new Bootstrap(folder, TimeProvider.System, BeginAlone);
            DataFolder.Await(UserManagerProfileData.SaveFileUserProfile, Save.SlotList);
            DebugDataController.InitConfigData();
            if (country != NoCountry)
                MonetaryHelpers.SetCurrency(country);
            Game.Rand.SetSeed(Math.Max(Environment.TickCount & int.MaxValue, 1));
            DriverTrial.Prepare();
            options = options with { NoGl = options.NoGl || DriverTrial.Window!.HasFailed };
            if (!options.NoGl)
                DriverTrial.Window!.Begin();
            int code = Show(new ZorApplication { Options = options });
            DriverTrial.Window!.End();
            DriverTrial.Scene!.End();
            if (UserData.IsToGo)
                return DeleteUserData(game);
            return code == ExitCodes.Success && !Settings.Save() ? ExitCodes.Findings : code;
        }
        catch (FolderInUseException fault)
        {
            Console.Error.WriteLine(fault.Message);
            // The language that was chosen in the open one.
            Settings.Open(DataFolder.PathOf(Bootstrap.SettingsFile));
            Translation.LoadTranslationFromFile();
            Show(new ZorApplication { Options = plain, IsOpenAlready = true });
            return ExitCodes.MachineLacks;
        }
        catch (DataFolderException fault)
        {
            Console.Error.WriteLine(fault.Message);
            Show(new ZorApplication { Options = plain, Refusal = fault });
            return ExitCodes.MachineLacks;
        }
    }

    /// <summary>Where the disk lets two games into one folder, the open window keeps the second one out.</summary>
    private static void BeginAlone()
    {
        if (!DataFolder.KnowsLocks && WindowCall.Make())
            throw new FolderInUseException(DataFolder.Root);
        WarmUp.Hurry();
    }

    private static int DeleteUserData(Bootstrap game)
    {
        Game.instance?.sqLiteDataService?.CloseConnection();
        game.Dispose();
        PracticeMode.Leave();
        try
        {
            UserData.Delete();
            return ExitCodes.Success;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            LastWord.Say(Translation.GetText("your-data-left", ("Folder", DataFolder.Root), ("Reason", fault.Message)));
            return ExitCodes.Findings;
        }
    }

    private static int Show(ZorApplication application)
    {
        using var lifetime = new ClassicDesktopStyleApplicationLifetime { ShutdownMode = ShutdownMode.OnMainWindowClose };
        using var signals = new EndSignals(lifetime);
        try
        {
            AppBuilder
                .Configure(() => application)
                .UsePlatformDetect()
                .WithGameFonts()
                .WithGraphics(application.Options.NoGl)
                .SetupWithLifetime(lifetime);
            return lifetime.Start([]);
        }
        // Looked into only now: a machine may lack a file that its toolkit turns out not to need.
        catch (Exception fault) when (!application.IsShown)
        {
            // The player gets one line; the rest is for the log.
            Debug.LogWarning(fault);
            LastWord.Say(LinuxNeeds.Missing() ?? Translation.GetText("start-no-window", ("Reason", fault.Message)));
            return ExitCodes.MachineLacks;
        }
    }
}
