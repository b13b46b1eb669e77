using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Input;
using Avalonia.Interactivity;

namespace Zor.Desktop;

/// <summary>Gives every button and every tab its sound, at the moment of the press and not of the release.</summary>
public static class ButtonSounds
{
    public static readonly AttachedProperty<ButtonSound> SoundProperty = AvaloniaProperty.RegisterAttached<Control, ButtonSound>(
        "Sound",
        typeof(ButtonSounds)
    );

    public static ButtonSound GetSound(Control button) => button.GetValue(SoundProperty);

    public static void SetSound(Control button, ButtonSound sound) => button.SetValue(SoundProperty, sound);

    /// <summary>Listens to all buttons, tabs and lists that drop down, from now on.</summary>
    public static void Listen()
    {
        // Buttons mark a press as handled before it reaches these handlers.
        InputElement.PointerPressedEvent.AddClassHandler<Button>(
            (button, _) => Play(button),
            RoutingStrategies.Bubble,
            handledEventsToo: true
        );
        InputElement.PointerPressedEvent.AddClassHandler<ComboBox>(
            (list, _) => Play(list),
            RoutingStrategies.Bubble,
            handledEventsToo: true
        );
        InputElement.PointerPressedEvent.AddClassHandler<TabStripItem>(
            (tab, _) => Play(tab),
            RoutingStrategies.Bubble,
            handledEventsToo: true
        );
        InputElement.KeyDownEvent.AddClassHandler<Button>(
            (button, press) =>
            {
                if (press.Key is Key.Enter or Key.Space)
                    Play(button);
            },
            RoutingStrategies.Bubble,
            handledEventsToo: true
        );
    }

    /// <summary>The sound that a press makes.</summary>
    public static ButtonSound SoundOf(Control button) =>
        GetSound(button) is var own and not ButtonSound.ById
            ? own
            : Node.GetId(button) switch
            {
                _ when button is ContentControl { Content: GameIcon { Icon: "Plus" } } => ButtonSound.Tiny,
                "ButtonRed" or "CrossButton" or "CloseBtn" or "DropDownButton" => ButtonSound.Close,
                _ => button is ComboBox || button.Classes.Contains("danger") ? ButtonSound.Close : ButtonSound.Click,
            };

    private static void Play(Control button)
    {
        var audio = AudioController.Instance;
        switch (SoundOf(button))
        {
            case ButtonSound.Click:
                audio.PlayButtonOnclick();
                break;
            case ButtonSound.Close:
                audio.PlayDropDownCLick();
                break;
            case ButtonSound.Tiny:
                audio.PlayTinyClick();
                break;
        }
    }
}
