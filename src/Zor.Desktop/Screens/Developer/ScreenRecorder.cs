using System.Threading.Channels;
using Avalonia;

namespace Zor.Desktop;

/// <summary>Writes what the camera of a match sees into a folder, thirty pictures for each second.</summary>
/// <remarks>A thread of its own writes them, so that the match keeps its frame rate.</remarks>
/// <param name="path">The folder, which is made with the first picture.</param>
public sealed class ScreenRecorder(string path)
{
    private const int FrameRate = 30;

    /// <summary>How many pictures a recording has at most. In a large window they take five gigabytes.</summary>
    private const int MaxFrames = 20 * FrameRate;

    /// <summary>How many pictures may wait for the disk. Each takes up to eight megabytes.</summary>
    private const int MostWaiting = 16;

    private readonly Channel<(byte[] Pixels, int Times)> frameQueue = Channel.CreateBounded<(byte[], int)>(MostWaiting);
    private PixelSize screen;
    private int frameNumber;
    private double lastFrameTime;

    public string Folder => path;

    public bool IsRecording { get; private set; } = true;

    /// <summary>The thread that writes; null before the first picture.</summary>
    internal Thread? EncoderThread { get; private set; }

    /// <summary>Ends the recording. What still waits is written.</summary>
    public void StopRecording()
    {
        IsRecording = false;
        frameQueue.Writer.TryComplete();
    }

    /// <summary>Takes the picture if it is time for one.</summary>
    /// <param name="now">The time in the scene.</param>
    /// <param name="read">Gives red, green, blue and opacity of each pixel, from the bottom row on.</param>
    public void OnRenderImage(double now, PixelSize size, Func<byte[]> read)
    {
        if (!IsRecording)
            return;
        if (EncoderThread == null)
        {
            (screen, lastFrameTime) = (size, now);
            EncoderThread = new Thread(EncodeAndSave) { IsBackground = true, Name = "Recorder" };
            EncoderThread.Start();
        }
        if (size != screen)
        {
            StopRecording();
            while (frameQueue.Reader.TryRead(out _)) { }
            Debug.LogError("ScreenRecorder render target size has changed!");
            return;
        }
        int due = Math.Min((int)(now * FrameRate) - (int)(lastFrameTime * FrameRate), MaxFrames - frameNumber);
        // While the disk is behind, the next picture also stands for those that are left out.
        if (due <= 0 || frameQueue.Reader.Count == MostWaiting)
            return;
        frameQueue.Writer.TryWrite((read(), due));
        (frameNumber, lastFrameTime) = (frameNumber + due, now);
        if (frameNumber == MaxFrames)
            StopRecording();
    }

    private void EncodeAndSave()
    {
        int savingFrameNumber = 0;
        try
        {
            Directory.CreateDirectory(path);
            while (frameQueue.Reader.WaitToReadAsync().AsTask().GetAwaiter().GetResult())
            while (frameQueue.Reader.TryRead(out var frame))
                for (int i = 0; i < frame.Times; i++)
                    BitmapEncoder.WriteBitmap(
                        File.Create(Path.Combine(path, $"frame{savingFrameNumber++}.bmp")),
                        screen.Width,
                        screen.Height,
                        frame.Pixels
                    );
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            StopRecording();
            Debug.LogError($"The pictures of the match are incomplete: {fault.Message}");
        }
    }
}
