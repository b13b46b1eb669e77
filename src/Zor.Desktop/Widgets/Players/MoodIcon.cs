using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A player's morale from 0 to 10 as a face, for rows.</summary>
public class MoodIcon : GameIcon
{
    public static readonly StyledProperty<int> MoraleProperty = AvaloniaProperty.Register<MoodIcon, int>(nameof(Morale), -1);

    public int Morale
    {
        get => GetValue(MoraleProperty);
        set => SetValue(MoraleProperty, value);
    }

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != MoraleProperty)
            return;
        (Foreground, Icon) = Bands.Morale(Morale);
        string? words = Morale < 0 ? null : Written.List([Player.MoraleValueToString(Morale), $"{Morale} / {PlayerData.MoraleMax}"]);
        AutomationProperties.SetName(this, words);
        ToolTip.SetTip(this, words);
    }
}
