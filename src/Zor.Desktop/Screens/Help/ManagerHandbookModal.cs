using Avalonia;
using Avalonia.Controls;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The handbook: topics on the left, what there is to know about one of them beside it, and a field that looks through all.</summary>
public class ManagerHandbookModal : Border
{
    private static readonly ModalRow Row = new("Modals/ManagerHandbookModal", Translation.Key("manager-handbook"));

    private ManagersHandbookEntry read = Handbook.Topics[0];

    /// <summary>Opens the handbook at a topic, or at that of the page in front.</summary>
    public static void Open(string topic = "")
    {
        if (!ModalController.Instance.IsModalActive(Row.Name))
            ModalController.Instance.Show<ManagerHandbookModal>(Row).Fill();
        var open = (ManagerHandbookModal)ModalController.Instance.FindModal(Row.Name)!;
        open.Show(Handbook.Topics.FirstOrDefault(entry => entry.Topic == topic) ?? Handbook.Of(UI.Current?.g_currentscreen ?? 0));
    }

    private void Fill()
    {
        var topics = this.Node<StackPanel>("BottomPanel/InfoPanel");
        foreach (var topic in Handbook.Topics)
        {
            var button = new Button
            {
                Classes = { "quiet", "rail" },
                Content = topic.Name,
                HorizontalAlignment = Avalonia.Layout.HorizontalAlignment.Stretch,
                HorizontalContentAlignment = Avalonia.Layout.HorizontalAlignment.Left,
                Height = 36,
            }.Id(topic.Topic);
            button.OnPress(() => Show(topic));
            topics.Children.Add(button);
        }
        var find = this.Node<TextBox>("BottomPanel/InputField");
        find.PlaceholderText = Translation.GetText("handbook-find");
        find.TextChanged += (_, _) => Find(find.Text ?? "");
        find.Focus();
    }

    private void Show(ManagersHandbookEntry topic)
    {
        read = topic;
        foreach (var button in this.Node<StackPanel>("BottomPanel/InfoPanel").Children)
        {
            button.Classes.Set("lit", Node.GetId(button) == topic.Topic);
            if (Node.GetId(button) == topic.Topic)
                Dispatcher.UIThread.Post(button.BringIntoView, DispatcherPriority.Loaded);
        }
        Write(topic.Questions);
    }

    private void Find(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length == 0)
        {
            Show(read);
            return;
        }
        foreach (var button in this.Node<StackPanel>("BottomPanel/InfoPanel").Children)
            button.Classes.Set("lit", false);
        Write([
            .. Handbook
                .Topics.SelectMany(topic => topic.Questions)
                .Where(question => question.Has(words))
                .DistinctBy(question => question.sectionText),
        ]);
    }

    private void Write(IReadOnlyList<HandbookQuestion> questions)
    {
        var page = this.Node<StackPanel>("BottomPanel/QuestionsView");
        page.Children.Clear();
        foreach (var question in questions)
            page.Children.Add(
                Pose.Column(
                    6,
                    Pose.Text(question.sectionTitle, "sub"),
                    new RichText
                    {
                        Text = question.sectionText,
                        Foreground = Paint.T2,
                        FontSize = 15,
                    }
                )
            );
        if (questions.Count == 0)
            page.Children.Add(Pose.Text(Translation.GetText("handbook-nothing"), "t2", "wrap"));
        (page.Parent as ScrollViewer)?.ScrollToHome();
    }
}
