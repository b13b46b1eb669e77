namespace Zor.Desktop;

/// <summary>A support desk that answers with the text of the handbook that suits the question best, or says that there is none.</summary>
public sealed class PracticeDesk : ISupportDesk
{
    /// <summary>Shorter words appear in nearly every text, so they are ignored.</summary>
    private const int LeastLetters = 4;

    /// <summary>A word in the title of an answer counts more than one in its text.</summary>
    private const int WeightOfTitle = 3;

    public string Answer(string question)
    {
        string[] words =
        [
            .. question
                .Split([.. question.Where(letter => !char.IsLetterOrDigit(letter)).Distinct()], StringSplitOptions.RemoveEmptyEntries)
                .Where(word => word.Length >= LeastLetters)
                .Distinct(StringComparer.CurrentCultureIgnoreCase),
        ];
        List<(ManagersHandbookEntry Topic, HandbookQuestion Question)> all =
        [
            .. Handbook.Topics.SelectMany(topic => topic.Questions.Select(known => (topic, known))),
        ];
        // A word that occurs in many answers counts less, because it does not tell them apart.
        double[] weights = [.. words.Select(word => 1.0 / Math.Max(1, all.Count(known => known.Question.Has([word]))))];
        var (best, score) = all.Select(known => (known, Score(known.Question))).MaxBy(known => known.Item2);
        return score == 0
            ? Translation.GetText("desk-nothing")
            : Translation.GetText(
                "desk-answer",
                ("Place", Written.List(new[] { best.Topic.Name, best.Question.sectionTitle }.Distinct())),
                ("Answer", best.Question.sectionText)
            );

        double Score(HandbookQuestion known) =>
            words
                .Zip(weights)
                .Sum(word =>
                    !known.Has([word.First]) ? 0
                    : known.sectionTitle.Contains(word.First, StringComparison.CurrentCultureIgnoreCase) ? 1 + word.Second * WeightOfTitle
                    : 1 + word.Second
                );
    }
}
