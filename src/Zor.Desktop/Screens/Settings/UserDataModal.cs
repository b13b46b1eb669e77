using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.ApplicationLifetimes;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Copies all that the game keeps of its user to a folder, or deletes it.</summary>
public class UserDataModal : Border
{
    private static readonly ModalRow Row = new("Modals/UserDataModal", "your-data");

    public static void Show() => Show(DataFolder.Root);

    /// <param name="kept">The folder that the dialog names as the place of the user's data.</param>
    public static void Show(string kept) => ModalController.Instance.Show<UserDataModal>(Row).Init(kept);

    private void Init(string kept)
    {
        this.Node<RichText>("BottomPanel/CopyText").Text = Translation.GetText("your-data-copy", ("Folder", kept));
        var folder = this.Node<TextBox>("BottomPanel/InputField");
        folder.Text = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        AutomationProperties.SetName(folder, Translation.GetText("copy-to-folder"));
        var copy = this.Node<Button>("BottomPanel/CopyBtn");
        copy.Content = Translation.GetText("copy-to-folder");
        copy.OnPress(() => SaveAndCopy(folder.Text ?? ""));
        folder.TextChanged += (_, _) => copy.IsEnabled = !string.IsNullOrWhiteSpace(folder.Text);

        this.Node<RichText>("BottomPanel/DeleteText").Text = Translation.GetText("your-data-delete");
        this.Node<TextBlock>("BottomPanel/Label").Text = Translation.GetText("your-data-sure");
        var delete = this.Node<Button>("BottomPanel/DeleteBtn");
        delete.Content = Translation.GetText("delete-everything");
        delete.IsEnabled = false;
        var sure = this.Node<Switch>("BottomPanel/Toggle");
        AutomationProperties.SetName(sure, Translation.GetText("your-data-sure"));
        sure.IsCheckedChanged += (_, _) => delete.IsEnabled = sure.IsChecked == true;
        delete.OnPress(() =>
        {
            // Some files are in use until the game ends, so everything is deleted then.
            UserData.IsToGo = true;
            AnalyticsController.LogEvent("gdprDataDeletionSuccess");
            (Avalonia.Application.Current?.ApplicationLifetime as IControlledApplicationLifetime)?.Shutdown();
        });
    }

    /// <summary>
    /// Saves the open career first, since only files are copied. If that fails, as on a full disk, the rest is still worth copying.
    /// </summary>
    private static void SaveAndCopy(string folder)
    {
        if (!UI.CanKeepCareer)
        {
            Copy(folder);
            return;
        }
        var hub = UI.GetInstance();
        hub.SaveCareer();
        // The save begins as late as this.
        Dispatcher.UIThread.Post(() => hub.WhenFree(() => Copy(folder)));
    }

    private static void Copy(string folder)
    {
        try
        {
            Helpers.ShowToast(Translation.GetText("your-data-copied", ("Folder", UserData.CopyTo(folder))), ToastKind.Good);
            AnalyticsController.LogEvent("gdprDataRequestSuccess");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException)
        {
            AnalyticsController.LogEvent("gdprDataRequestFailed");
            Debug.LogWarning(fault);
            Helpers.ShowToast(Translation.GetText("file-not-written", ("Reason", fault.Message)), ToastKind.Bad);
        }
    }
}
