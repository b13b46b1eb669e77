using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The languages of the game, each by its own name. A choice changes the whole game at once.</summary>
public sealed class LanguageModal : Border
{
    private const int Columns = 3;

    private static readonly ModalRow Row = new("Modals/LanguageModal", "language");

    /// <summary>
    /// The codes of the languages that have texts and letters to show them. The present one is among them in any case, and a single one
    /// leaves no choice.
    /// </summary>
    public static IReadOnlyList<string> Offered =>
        [
            .. Constants.AVAILABLE_LANGUAGES.Keys.Where(language =>
                Translation.HasTexts(language) && (language == AppState.CustomerLang || GameFonts.CanWrite(language))
            ),
        ];

    public static void Open() => Open(Offered);

    public static void Open(IReadOnlyList<string> languages)
    {
        var picker = new PickerList(Columns)
        {
            Choices = [.. languages.Select(language => new ChoiceView(Constants.AVAILABLE_LANGUAGES[language]))],
        };
        picker.Selected = picker.Choices.FirstOrDefault(choice => choice.Text == Constants.AVAILABLE_LANGUAGES[AppState.CustomerLang]);
        picker.Chosen += choice => ChangeLanguage(languages.First(language => Constants.AVAILABLE_LANGUAGES[language] == choice.Text));
        ModalController.Instance.Show<LanguageModal>(Row).Node<Panel>("BottomPanel").Children.Add(picker);
    }

    /// <summary>Changes the language and opens the first page anew, because texts that are already on a page stay as they are.</summary>
    private static void ChangeLanguage(string code)
    {
        Translation.ChangeLanguage(code);
        AnalyticsController.LogEvent("languageSettings", EventParam.GameLanguage);
        Stage.Current?.TakeDirection();
        LeaveCareer.ExitGame();
    }
}
