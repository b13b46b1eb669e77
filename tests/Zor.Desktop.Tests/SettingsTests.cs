using System.IO.Compression;
using Avalonia.Controls;
using Avalonia.Headless.XUnit;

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
        ((Button)career.Test.Modals.Top!.FindShown("Select")!).Press();
        career.Test.Press(Avalonia.Input.PhysicalKey.Escape);
        Wait();
        Assert.IsType<SettingsModal>(career.Test.Modals.Top);

        void Wait()
        {
            do career.Test.Settle();
            while (career.Test.Modals.waitingForAjaxRequest);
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
            window.Modals.Top!.Node<Button>("BottomPanel/Help/BugBtn").Press();
            var dialog = (BugReportModal)window.Modals.Top!;
            var write = dialog.Node<Button>("BottomPanel/SubmitBtn");
            Assert.False(write.IsEnabled);
            dialog.Node<TextBox>("BottomPanel/InputField").Text = "The page is empty";
            window.Settle();
            write.Press();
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
