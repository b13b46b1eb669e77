using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>The handbook: its topics on the left, the text of one of them beside it, and a search over all.</summary>
public class ManagerHandbookModal : Border
{
    private static readonly ModalRow Row = new("Modals/ManagerHandbookModal", "manager-handbook");

    private ManagersHandbookEntry read = Handbook.Topics[0];

    /// <summary>Opens the handbook at a topic; without one, at the topic of the open page or dialog.</summary>
    public static void Open(TextKey? topic = null)
    {
        int page = ModalController.Instance.Top switch
        {
            ShopModalController => Constants.SHOP_HOME_SCREEN,
            DealModal => Constants.CLUB_TRANSFERS_SCREEN,
            _ => UI.Current?.g_currentscreen ?? 0,
        };
        if (!ModalController.Instance.IsModalActive(Row.Name))
        {
            AnalyticsController.LogEvent("FAQ", ("gameLanguage", Helpers.GetLanguageNameFromLocale(AppState.CustomerLang)));
            ModalController.Instance.Show<ManagerHandbookModal>(Row).Fill();
        }
        var open = (ManagerHandbookModal)ModalController.Instance.FindModal(Row.Name)!;
        open.Show(Handbook.Topics.FirstOrDefault(entry => entry.Topic == topic) ?? Handbook.Of(page));
    }

    private IEnumerable<Button> TopicButtons => this.Node<StackPanel>("BottomPanel/InfoPanel").Children.OfType<Button>();

    private TextBox Field => this.Node<TextBox>("BottomPanel/InputField");

    private void Fill()
    {
        var topics = this.Node<StackPanel>("BottomPanel/InfoPanel");
        foreach (var topic in Handbook.Topics)
        {
            var button = new Button
            {
                Classes = { "quiet", "rail" },
                Content = topic.Name,
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Left,
                Height = 36,
            }.Id(topic.Topic.Name);
            button.OnPress(() => Show(topic));
            topics.Children.Add(button);
        }
        Field.PlaceholderText = Translation.GetText("handbook-find");
        Field.TextChanged += (_, _) => Find();
        Field.Focus();
    }

    private void Show(ManagersHandbookEntry topic)
    {
        read = topic;
        Field.Text = "";
        Find();
    }

    /// <summary>Shows the questions that contain the words in the search field; when it is empty, the open topic.</summary>
    private void Find()
    {
        string[] words = (Field.Text ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        bool isSearch = words.Length > 0;
        var found = Handbook
            .Topics.Where(topic => isSearch || topic == read)
            .SelectMany(topic => topic.Questions.Where(question => question.Has(words)).Select(question => (topic, question)))
            .ToList();
        foreach (var button in TopicButtons)
        {
            bool isLit = found.Exists(answer => answer.topic.Topic.Name == Node.GetId(button));
            button.Classes.Set("lit", isLit);
            if (isLit && !isSearch)
                Dispatcher.UIThread.Post(button.BringIntoView, DispatcherPriority.Loaded);
        }
        var page = this.Node<StackPanel>("BottomPanel/QuestionsView");
        page.Children.Clear();
        foreach (var (topic, question) in found.DistinctBy(answer => answer.question.sectionText))
            page.Children.Add(Write(question, isSearch ? topic : null));
        if (found.Count == 0)
            page.Children.Add(Pose.Text(Translation.GetText("handbook-nothing"), "t2", "wrap"));
        (page.Parent as ScrollViewer)?.ScrollToHome();
    }

    /// <param name="from">The topic in which the search has found the question, as a link; null without a search.</param>
    private StackPanel Write(HandbookQuestion question, ManagersHandbookEntry? from)
    {
        Control title = Pose.Text(question.sectionTitle, "sub");
        if (from != null)
        {
            var more = Pose.Button("", () => Show(from), "quiet", "small");
            more.Content = Pose.Row(4, Pose.Text(from.Name), new GameIcon { Icon = "ChevronRight", Size = 16 });
            AutomationProperties.SetName(more, from.Name);
            DockPanel.SetDock(more, Dock.Right);
            title = new DockPanel { Children = { more, title } };
        }
        return Pose.Column(
            6,
            title,
            new RichText
            {
                Text = question.sectionText,
                Foreground = Paint.T2,
                FontSize = 15,
            }
        );
    }
}
