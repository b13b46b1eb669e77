namespace Zor.Desktop;

/// <summary>Looks up in the handbook what it is asked, and says so when there is nothing.</summary>
public sealed class PracticeDesk : ISupportDesk
{
    /// <summary>Shorter words stand everywhere.</summary>
    private const int LeastLetters = 4;

    /// <summary>What a question is about tells more than what is said under it.</summary>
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
        // A word that many answers have says little about which of them is meant.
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
