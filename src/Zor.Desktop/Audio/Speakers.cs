using SoundFlow.Abstracts;
using SoundFlow.Abstracts.Devices;
using SoundFlow.Backends.MiniAudio;
using SoundFlow.Enums;
using SoundFlow.Structs;

namespace Zor.Desktop;

/// <summary>Sends what the desk mixes to the computer's sound device. A computer without one stays silent, and the log says so once.</summary>
public sealed class Speakers : IDisposable
{
    private readonly SoundDesk desk;
    private readonly Task<(AudioEngine Engine, AudioPlaybackDevice Device)?> opening;

    /// <summary>Opens the device on a worker: some systems take a second to find out that they have none.</summary>
    public Speakers(SoundDesk desk)
    {
        this.desk = desk;
        opening = Task.Run(Open);
    }

    /// <summary>Tells, as soon as it is known, whether anything can be heard.</summary>
    public async Task<bool> IsOpen() => await opening != null;

    public void Dispose()
    {
        if (opening.Result is not { } open)
            return;
        open.Device.Stop();
        open.Device.Dispose();
        open.Engine.Dispose();
    }

    private (AudioEngine, AudioPlaybackDevice)? Open()
    {
        AudioEngine? engine = null;
        try
        {
            AlsaChatter.Silence();
            engine = new MiniAudioEngine();
            if (engine.PlaybackDevices.Length == 0)
                throw new InvalidOperationException("there is none");
            var format = new AudioFormat
            {
                Format = SampleFormat.F32,
                Channels = 2,
                SampleRate = Sound.Rate,
            };
            var device = engine.InitializePlaybackDevice(null, format);
            device.MasterMixer.AddComponent(new DeskLine(desk, engine, format));
            device.Start();
            desk.IsHeard = true;
            return (engine, device);
        }
        // Drivers fail in ways of their own, down to a library that is not there. None of them may keep the game from starting.
        catch (Exception fault)
        {
            engine?.Dispose();
            Debug.LogWarning($"The game is silent, no sound device could be opened: {fault.Message}");
            return null;
        }
    }

    private sealed class DeskLine(SoundDesk desk, AudioEngine engine, AudioFormat format) : SoundComponent(engine, format)
    {
        // The library calls this on a thread of its own, where an error would end the game on the spot.
        protected override void GenerateAudio(Span<float> buffer, int channels)
        {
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
