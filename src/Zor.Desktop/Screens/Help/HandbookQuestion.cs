namespace Zor.Desktop;

/// <summary>A question of the handbook and the paragraphs that answer it, as keys.</summary>
public sealed record HandbookQuestion(TextKey Title, params TextKey[] Answers)
{
    /// <summary>The paragraphs for a user who has founded his club, if they are others.</summary>
    public TextKey[]? AnswersForFounder { get; init; }

    public string sectionTitle => Translation.GetText(Title);

    /// <summary>The answer. A question without paragraphs of its own is answered by the glossary.</summary>
    public string sectionText =>
        Answers.Length == 0
            ? Glossary.Text
            : string.Join(
                "\n\n",
                (Game.GetInstance().IsCreateClubSave ? AnswersForFounder ?? Answers : Answers).Select(answer =>
                    TutorialController.Say(answer)
                )
            );

    /// <summary>Whether the question and its answer together contain all these words.</summary>
    public bool Has(string[] words)
    {
        string all = Plain($"{sectionTitle}\n{sectionText}");
        return Array.TrueForAll(words, word => all.Contains(Plain(word), StringComparison.Ordinal));

        // Many write "playoff" for "play-off".
        static string Plain(string text) => Helpers.ForSearch(text.Replace("-", "", StringComparison.Ordinal));
    }
}
