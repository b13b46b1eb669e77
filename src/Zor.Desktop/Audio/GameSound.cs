namespace Zor.Desktop;

/// <summary>Everything that is heard while the window is open.</summary>
public sealed class GameSound : IDisposable
{
    private readonly Speakers speakers;

    public GameSound()
    {
        var desk = new SoundDesk { MusicVolume = AudioController.MUSIC_VOLUME };
        speakers = new Speakers(desk);
        AudioController.Instance = new AudioController(desk);
        ButtonSounds.Listen();
        _ = StartMusic();
    }

    public void Dispose() => speakers.Dispose();

    private async Task StartMusic()
    {
        if (await speakers.IsOpen())
            await AudioController.Instance.LoadBackgroundMusic(AudioController.SoundToPlay.MENU_BACKGROUND);
    }
}
