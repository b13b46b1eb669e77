using SoundFlow.Abstracts;
using SoundFlow.Abstracts.Devices;
using SoundFlow.Backends.MiniAudio;
using SoundFlow.Backends.MiniAudio.Devices;
using SoundFlow.Enums;
using SoundFlow.Structs;

namespace Zor.Desktop;

/// <summary>
/// Plays what the desks mix on the computer's sound device. If the device is gone, looks for one again. A computer without a device stays
/// silent, and the log says so once.
/// </summary>
public sealed class Speakers : IDisposable
{
    /// <summary>
    /// A desk, and how many milliseconds ahead it is mixed. More of them make its sounds come later, but allow for longer delays on a busy
    /// computer.
    /// </summary>
    public readonly record struct Outlet(SoundDesk Desk, uint Buffer);

    // Makes up for the library, which plays sounds in the middle at 1 / sqrt 2 on each side, twice: here and in its mixer.
    private const float Centre = 2;

    private const uint Periods = 2;

    // A sound server that restarts is back soon. On a computer without one, each attempt makes the system library open a file that it never
    // closes, so the attempts become rarer.
    private static readonly TimeSpan Glance = TimeSpan.FromSeconds(1),
        FirstPause = TimeSpan.FromSeconds(2),
        LongestPause = TimeSpan.FromMinutes(5);

    /// <summary>A device counts as gone when it has asked for no samples at this many checks.</summary>
    private const int MostSilent = 3;

    private readonly Outlet[] outlets;
    private readonly Action opened;
    private readonly CancellationTokenSource closing = new();
    private readonly Task watching;
    private bool hasComplained;

    /// <summary>Opens the device on a worker: some systems take a second to find out that they have none.</summary>
    /// <param name="opened">Called on that worker whenever a device has been opened.</param>
    public Speakers(Action opened, params Outlet[] outlets)
    {
        (this.opened, this.outlets) = (opened, outlets);
        watching = Task.Run(Watch);
    }

    /// <summary>Lets all sounds fade out, then closes the device.</summary>
    public void Dispose()
    {
        closing.Cancel();
        watching.Wait();
        closing.Dispose();
    }

    private async Task Watch()
    {
        var pause = FirstPause;
        while (!closing.IsCancellationRequested)
        {
            if (Open() is { } open)
            {
                opened();
                await Follow(open.Lines);
                Close(open.Engine, open.Lines);
                pause = FirstPause;
            }
            await Wait(pause);
            pause = pause * 5 < LongestPause ? pause * 5 : LongestPause;
        }
    }

    /// <summary>Watches the open device until the game ends, or until the device asks for nothing more.</summary>
    private async Task Follow(List<(AudioPlaybackDevice Device, DeskLine Line)> lines)
    {
        int silent = 0,
            taken = -1;
        while (silent < MostSilent && await Wait(Glance))
        {
            int now = lines.Min(line => line.Line.Taken);
            silent = now == taken ? silent + 1 : 0;
            taken = now;
        }
        if (!closing.IsCancellationRequested)
            return;
        foreach (var outlet in outlets)
            outlet.Desk.IsHeld = true;
        await Task.Delay((int)outlets.Max(outlet => outlet.Buffer) + 200);
    }

    /// <returns>Whether the game goes on.</returns>
    private async Task<bool> Wait(TimeSpan time)
    {
        await Task.Delay(time, closing.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        return !closing.IsCancellationRequested;
    }

    private (AudioEngine Engine, List<(AudioPlaybackDevice, DeskLine)> Lines)? Open()
    {
        AudioEngine? engine = null;
        var lines = new List<(AudioPlaybackDevice, DeskLine)>();
        try
        {
            SoundChatter.Silence();
            engine = new MiniAudioEngine();
            if (engine.PlaybackDevices.Length == 0)
                throw new InvalidOperationException("there is none");
            var format = new AudioFormat
            {
                Format = SampleFormat.F32,
                Channels = 2,
                SampleRate = Sound.Rate,
            };
            foreach (var outlet in outlets)
            {
                // Linux' sound servers mix one period ahead, other systems all periods.
                uint period = OperatingSystem.IsLinux() ? outlet.Buffer : outlet.Buffer / Periods;
                var config = new MiniAudioDeviceConfig { PeriodSizeInMilliseconds = period, Periods = Periods };
                var device = engine.InitializePlaybackDevice(null, format, config);
                var line = new DeskLine(outlet.Desk, engine, format) { Volume = Centre };
                lines.Add((device, line));
                device.MasterMixer.AddComponent(line);
                device.Start();
                outlet.Desk.IsHeard = true;
            }
            return (engine, lines);
        }
        // Drivers fail in ways of their own, down to a library that is not there. None of them may keep the game from starting.
        catch (Exception fault)
        {
            // Some devices play only one desk at a time; the first one has it then.
            if (lines.Count > 0)
                return (engine!, lines);
            engine?.Dispose();
            if (!hasComplained)
                Debug.LogWarning($"The game is silent, no sound device could be opened: {fault.Message}");
            hasComplained = true;
            return null;
        }
    }

    private void Close(AudioEngine engine, List<(AudioPlaybackDevice Device, DeskLine Line)> lines)
    {
        foreach (var outlet in outlets)
            outlet.Desk.IsHeard = false;
        try
        {
            foreach (var (device, _) in lines)
            {
                device.Stop();
                device.Dispose();
            }
            engine.Dispose();
        }
        catch (Exception fault)
        {
            Debug.LogWarning(fault);
        }
    }

    private sealed class DeskLine(SoundDesk desk, AudioEngine engine, AudioFormat format) : SoundComponent(engine, format)
    {
        private int taken;

        /// <summary>How often the device has asked for samples.</summary>
        public int Taken => Volatile.Read(ref taken);

        // The library calls this on a thread of its own, where an error would end the game on the spot.
        protected override void GenerateAudio(Span<float> buffer, int channels)
        {
            Interlocked.Increment(ref taken);
            try
            {
                desk.Mix(buffer);
            }
            catch (Exception fault)
            {
                buffer.Clear();
                Debug.LogWarning(fault);
            }
        }
    }
}
