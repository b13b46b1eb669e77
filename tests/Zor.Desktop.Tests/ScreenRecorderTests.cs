using Avalonia;
using Avalonia.Headless.XUnit;

namespace Zor.Desktop.Tests;

public class ScreenRecorderTests
{
    [Fact]
    public void EachThirtiethOfASecondHasItsPicture()
    {
        var folder = Directory.CreateTempSubdirectory("zor24-frames-");
        var recorder = new ScreenRecorder(Path.Combine(folder.FullName, "match"));
        foreach (double time in (double[])[0, .01, .04, .14])
            recorder.OnRenderImage(time, new PixelSize(2, 1), () => [1, 2, 3, 0, 4, 5, 6, 0]);
        recorder.StopRecording();
        recorder.EncoderThread!.Join();
        string[] files = Directory.GetFiles(recorder.Folder);
        // The last picture stands for three moments.
        Assert.Equal(["frame0.bmp", "frame1.bmp", "frame2.bmp", "frame3.bmp"], files.Select(file => Path.GetFileName(file)).Order());
        byte[] picture = File.ReadAllBytes(files[0]);
        Assert.Equal((62, 62, 54), (picture.Length, picture[2], picture[10]));
        Assert.Equal([3, 2, 1, 255, 6, 5, 4, 255], picture[54..]);
        folder.Delete(recursive: true);
    }

    [AvaloniaFact]
    public void ARecordingIsStoredAtTheEndOfItsMatchOrWaitsForRoomOnTheDisk()
    {
        using var window = new CareerWindow();
        CareerWindow.Begin();
        var match = new WatchedMatch(MatchGalleryPage.Begin(1));
        MatchRecordings.Begin(match);
        string name = Path.GetFileName(match.Frames!.Folder);
        // A folder in its place keeps the file from being written, like a full disk.
        var barrier = Directory.CreateDirectory(match.Frames.Folder + ".match");
        match.LeaveStadium();
        Assert.False(match.Frames.IsRecording);
        barrier.Delete();
        match.LeaveStadium();
        Assert.Null(match.Recording);
        Assert.Equal([name], MatchRecordings.Names);
    }
}
