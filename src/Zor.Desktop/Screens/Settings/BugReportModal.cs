using System.Runtime.InteropServices;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Media.Imaging;
using Avalonia.Platform.Storage;

namespace Zor.Desktop;

/// <summary>Puts all that helps to find a fault into one file, and says what is in it and where it lies.</summary>
public class BugReportModal : Border
{
    private const int LeastWords = 10;

    // A press beside the dialog does not close it, because the user would lose what he has written.
    private static readonly ModalRow Row = new("Modals/BugReportModal", "report-a-bug") { ClosesByPressBeside = false };

    /// <summary>What the user has written but not put into a file. A slip on Escape must not cost him that.</summary>
    private static string draft = "";

    private string fault = "";

    public static void Show() => Show("", "");

    /// <param name="words">What the user has already written about the fault.</param>
    /// <param name="fault">The game's own error message. With one, the user need not write anything.</param>
    public static void Show(string words, string fault)
    {
        var modal = ModalController.Instance.Show<BugReportModal>(Row);
        modal.fault = fault;
        modal.Ask(words);
    }

    private void Ask(string known)
    {
        this.Node<RichText>("BottomPanel/ModalText").Text = Translation.GetText("bug-report-holds");
        var words = this.Node<TextBox>("BottomPanel/InputField");
        words.PlaceholderText = Translation.GetText("bug-report-words");
        words.Text = known != "" ? known : draft;
        words.CaretIndex = words.Text.Length;
        var submit = this.Node<Button>("BottomPanel/SubmitBtn");
        submit.Content = Translation.GetText("bug-report-write");
        ToolTip.SetShowOnDisabled(submit, true);
        words.TextChanged += (_, _) =>
        {
            draft = words.Text ?? "";
            Check();
        };
        Check();
        submit.OnPress(() => Write(words.Text ?? ""));
        var cancel = this.Node<Button>("BottomPanel/CancelBtn");
        cancel.Content = Translation.GetText("cancel");
        cancel.OnPress(ModalController.Instance.CloseModal);
        words.Focus();

        void Check()
        {
            submit.IsEnabled = fault != "" || (words.Text ?? "").Trim().Length >= LeastWords;
            ToolTip.SetTip(submit, submit.IsEnabled ? null : Translation.GetText("bug-report-words"));
        }
    }

    private void Write(string words)
    {
        string path;
        try
        {
            path = BugReport.Write(words, Machine(), TakePicture);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning(fault);
            Helpers.ShowToast(Translation.GetText("file-not-written", ("Reason", fault.Message)), ToastKind.Bad);
            return;
        }
        draft = "";
        this.Node<RichText>("BottomPanel/ModalText").Text = Translation.GetText("bug-report-lies", ("File", path));
        this.Node("BottomPanel/InputField").IsVisible = false;
        this.Node<Button>("BottomPanel/CancelBtn").Content = Translation.GetText("close");
        var open = this.Node<Button>("BottomPanel/SubmitBtn");
        open.Content = Translation.GetText("open-folder");
        open.OnPress(() =>
            _ = Core.Background.Watch(
                TopLevel.GetTopLevel(this)!.Launcher.LaunchDirectoryInfoAsync(new DirectoryInfo(Path.GetDirectoryName(path)!))
            )
        );
    }

    private IEnumerable<string> Machine()
    {
        if (fault != "")
            yield return $"Error: {fault}";
        yield return $"System: {ErrorReports.SystemName}";
        yield return $".NET: {RuntimeInformation.FrameworkDescription}";
        yield return $"Processors: {Environment.ProcessorCount}, memory: {GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20} MB, in use: {Environment.WorkingSet >> 20} MB";
        if (TopLevel.GetTopLevel(this) is { } window)
            yield return $"Window: {window.ClientSize} at {window.RenderScaling}, text size {Comfort.TextSize}%";
        yield return $"3D: {Stage.Current?.Scene.WhyFlat ?? "yes"}";
    }

    /// <summary>The page, without the dialogs over it.</summary>
    private static void TakePicture(Stream file)
    {
        var page = Stage.Current!.Page;
        var size = PixelSize.FromSize(page.Bounds.Size, 1);
        using var picture = new RenderTargetBitmap(size);
        picture.Render(page);
        // Pages have no background of their own, so it is drawn first.
        using var whole = new RenderTargetBitmap(size);
        using (var drawing = whole.CreateDrawingContext())
        {
            var all = new Rect(size.ToSize(1));
            drawing.FillRectangle(Paint.Bg, all);
            drawing.DrawImage(picture, all);
        }
        whole.Save(file, PngBitmapEncoderOptions.Default);
    }
}
