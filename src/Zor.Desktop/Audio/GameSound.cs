using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Everything that is heard while the window is open.</summary>
public sealed class GameSound : IDisposable
{
    // How many milliseconds ahead sounds are mixed. Presses must be heard at once; lasting sounds may come late, but without holes.
    private const uint Soon = 40,
        Steady = 350;

    private readonly Speakers speakers;

    public GameSound()
    {
        var desk = new SoundDesk { MusicVolume = AudioController.MUSIC_VOLUME };
        var presses = new SoundDesk();
        var audio = AudioController.Instance = new AudioController(desk, presses);
        ButtonSounds.Listen();
        speakers = new Speakers(() => Dispatcher.UIThread.Post(audio.Listen), new(desk, Steady), new(presses, Soon));
    }

    public void Dispose() => speakers.Dispose();
}
