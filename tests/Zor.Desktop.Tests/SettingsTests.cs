using System.Diagnostics;
using System.IO.Compression;
using Avalonia.Controls;
using Avalonia.Headless;
using Avalonia.Headless.XUnit;
using Avalonia.Input;

namespace Zor.Desktop.Tests;

public class SettingsTests
{
    [AvaloniaFact]
    public void EscapeWhileAPackIsReadDoesNotCloseTheSettingsAsWell()
    {
        using var career = new CareerWindow();
        SettingsModal.Show();
        DataPackModal.Open();
        Wait();
        var packs = career.Test.Modals.Top!;
        ((Button)packs.FindShown("Select")!).Press();
        // The key comes before the window can notice that the pack has been read, however fast that was.
        packs.RaiseEvent(new KeyEventArgs { RoutedEvent = InputElement.KeyDownEvent, Key = Key.Escape });
        while (!packs.IsEnabled)
            career.Test.Settle();
        Assert.IsType<SettingsModal>(career.Test.Modals.Top);

        void Wait()
        {
            do career.Test.Settle();
            while (career.Test.Modals.waitingForAjaxRequest);
        }
    }

    [AvaloniaFact]
    public void WhoeverHasNeverChosenNamesGoesOnByEnter()
    {
        using var career = new CareerWindow();
        UserManagerProfileData.Forget();
        bool isChosen = false;
        DataPackModal.Open(() => isChosen = true, isFirst: true);
        // Whoever hammers on the key while the packs are still being read gets no further.
        Wait(() => career.Test.Modals.Top!.FindShown("Select")?.IsFocused == true);
        career.Test.Press(PhysicalKey.Enter);
        Wait(() => isChosen);

        void Wait(Func<bool> isDone)
        {
            var clock = Stopwatch.StartNew();
            while (!isDone())
            {
                Assert.True(clock.Elapsed.TotalSeconds < 30);
                career.Test.Settle();
            }
        }
    }

    [AvaloniaFact]
    public void APackThatWasMendedMeanwhileCanBeUsed()
    {
        using var career = new CareerWindow();
        string file = DataPackWriter.Write("Mended"),
            text = File.ReadAllText(file);
        File.WriteAllText(file, text[..^9]);
        DataPackModal.Open();
        Wait(false);
        File.WriteAllText(file, text);
        career.Test.Window.Activate();
        Wait(true);
        Directory.Delete(Path.GetDirectoryName(file)!, recursive: true);

        void Wait(bool isWhole)
        {
            var clock = Stopwatch.StartNew();
            while (career.Test.Modals.Top!.FindShown("Mended")?.FindShown("Select")?.IsEnabled != isWhole)
            {
                Assert.True(clock.Elapsed.TotalSeconds < 30);
                career.Test.Settle();
            }
        }
    }

    [AvaloniaFact]
    public void WhoeverIsNotQuiteHappySaysWhatCouldBeBetter()
    {
        var folder = Directory.CreateTempSubdirectory("zor24-feedback-");
        DataFolder.Open(folder.FullName);
        Settings.SetInt(Constants.PREFS_SESSIONS, 1);
        Settings.SetInt(Constants.PREFS_MATCHES_SINCE_REVIEW, 7);
        try
        {
            using var window = new TestWindow(new TextBlock { Text = "A page" });
            Assert.False(EnjoymentModal.LaunchIfRequired());
            Settings.SetInt(Constants.PREFS_MATCHES_SINCE_REVIEW, 8);
            Assert.True(EnjoymentModal.LaunchIfRequired());
            Press("No");
            Press("ConfirmBtn");
            var words = (TextBox)window.Modals.Top!.FindShown("InputField")!;
            words.Text = "More";
            Press("SubmitBtn");
            words.Text += " rain";
            Press("SubmitBtn");
            Assert.False(window.Modals.IsModalDisplayed);
            Assert.EndsWith("\nMore rain\n\n", File.ReadAllText(DataFolder.PathOf(LocalGameServer.FeedbackFile)), StringComparison.Ordinal);
            Assert.False(EnjoymentModal.LaunchIfRequired());

            void Press(string button)
            {
                ((Button)window.Modals.Top!.FindShown(button)!).Press();
                window.Settle();
            }
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    [AvaloniaFact]
    public void ABugReportIsWrittenWithAPictureAndSaysWhereItLies()
    {
        var folder = Directory.CreateTempSubdirectory("zor24-report-");
        DataFolder.Open(folder.FullName);
        try
        {
            using var window = new TestWindow(new TextBlock { Text = "A page" });
            SettingsModal.Show();
            var open = window.Modals.Top!.Node<Button>("BottomPanel/Help/BugBtn");
            open.Press();
            Assert.False(window.Modals.Top!.Node("BottomPanel/SubmitBtn").IsEnabled);
            window.Modals.Top!.Node<TextBox>("BottomPanel/InputField").Text = "The page is empty";
            window.Settle();
            // What he has written is still there after a slip, and he can go on writing.
            window.Press(PhysicalKey.Escape);
            open.Press();
            var dialog = (BugReportModal)window.Modals.Top!;
            window.Window.KeyTextInput(" now");
            Assert.Equal("The page is empty now", dialog.Node<TextBox>("BottomPanel/InputField").Text);
            dialog.Node<Button>("BottomPanel/SubmitBtn").Press();
            string file = Assert.Single(Directory.GetFiles(DataFolder.PathOf(ErrorReports.FolderName), "*.zip"));
            Assert.Contains(file, dialog.Node<RichText>("BottomPanel/ModalText").Text);
            using var report = ZipFile.OpenRead(file);
            Assert.True(report.GetEntry("window.png")!.Length > 100);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
