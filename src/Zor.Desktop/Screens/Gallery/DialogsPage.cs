using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Everything that opens over a page: questions, a tutorial that points at this page, messages, and what happens after a fault.</summary>
public sealed class DialogsPage : IGalleryPage
{
    private static readonly ModalRow Demand = new("Modals/ConfirmModal")
    {
        Name = "Demand",
        ClosesByPressBeside = false,
        ClosesByEscape = false,
    };

    private static readonly TutorialStep[] Steps =
    [
        new(
            "The training of the week is planned here. The button can be pressed while this page is open.",
            TutorialPosition.BottomRight,
            ["Training/PlanTraining"]
        ),
        new("A tutorial can point at several things at once.", TutorialPosition.BottomRight, ["Training/PlanTraining", "Questions"]),
        new("That was all. <b>Good luck!</b>", TutorialPosition.MiddleCentreSmall),
    ];

    public string Name => "Dialogs";

    public int Order => 10;

    public IReadOnlyList<GalleryScene> Scenes =>
        [
            new("question", AskToRelease),
            new(
                "question over a dialog",
                () =>
                {
                    OpenPicker();
                    AskToRelease();
                }
            ),
            new("tutorial", StartTutorial),
            new(
                "tutorial end",
                () =>
                {
                    StartTutorial();
                    ((TutorialHolderPanel)Dialogs.Top!).ShowStep(2);
                }
            ),
            new("fault", ShowFault),
            new("message", () => Say("Bid sent to Brackwater", ToastKind.Good)),
            new("saving", () => Messages.ShowSaveToast()),
            new(
                "saved",
                () =>
                {
                    Messages.ShowSaveToast();
                    Messages.ShowSaveToastDone();
                },
                2.5
            ),
        ];

    private static ModalController Dialogs => ModalController.Instance;

    private static ToastController Messages => ToastController.Instance;

    public Control Wide() =>
        Pose.Page(
            [
                Named(
                    "Questions",
                    Pose.Box(
                        "Questions",
                        Pose.Button("Release a player", AskToRelease),
                        Pose.Button("Choose a language", OpenPicker),
                        Pose.Button("Quit the game", () => Dialogs.ConfirmCloseApp())
                    )
                ),
                Pose.Box(
                    "Dialogs that stay",
                    Pose.Button("Wants an answer", WantAnswer),
                    Pose.Button("Waits for a reply, 3 seconds at most", WaitForReply)
                ),
            ],
            [
                Named(
                    "Training",
                    Pose.Box(
                        "Tutorial",
                        Pose.Button("Start the tutorial", StartTutorial),
                        Named("PlanTraining", Pose.Button("Plan the training", () => Say("The training is planned", ToastKind.Good)))
                    )
                ),
                Pose.Box(
                    "After a fault",
                    Pose.Button("Fail", () => throw new InvalidOperationException("This button always fails")),
                    Pose.Button("Ask for a report", ShowFault),
                    Pose.Button("Write a line over the game", () => InGameErrorDisp.Instance().AppendText("A line for developers"))
                ),
            ],
            [
                Pose.Box(
                    "Messages",
                    Pose.Button("News", () => Say("Kingsbourne have appointed a new manager", ToastKind.News)),
                    Pose.Button("Good news", () => Say("Bid sent to Brackwater", ToastKind.Good)),
                    Pose.Button("Bad news", () => Say("The transfer window is closed", ToastKind.Bad))
                ),
                Pose.Box(
                    "Saving",
                    Pose.Button("Save", () => Messages.ShowSaveToast()),
                    Pose.Button("It works", () => Messages.ShowSaveToastDone()),
                    Pose.Button("It fails", () => Messages.ShowSaveToastFailed())
                ),
            ]
        );

    private static void Say(string text, ToastKind kind) => Messages.ShowToast(text, kind);

    private static void AskToRelease() =>
        Dialogs.ShowConfirmModal(
            "Release Bruno Ferrantes?",
            "You pay the rest of his contract: <b>£410,000</b>.",
            () =>
            {
                Dialogs.CloseModal();
                Say("Bruno Ferrantes has left the club", ToastKind.News);
            },
            "Release",
            isDanger: true
        );

    private static void OpenPicker()
    {
        var grid = Dialogs
            .ShowCustomDropdownGridModal(Translation.GetText("language"))
            .Node<Avalonia.Controls.Primitives.UniformGrid>("BottomPanel/Grid");
        foreach (string language in Constants.AVAILABLE_LANGUAGES.Values)
            grid.Children.Add(Pose.Button(language, AskToRelease));
    }

    private static void WantAnswer() =>
        ((ConfirmModal)Dialogs.DisplayModal(Demand, "Who takes the penalty?")).Populate(
            "Neither Escape nor a press beside closes this.",
            () => Dialogs.CloseModal(),
            "Gallowby",
            hideCloseButtons: true
        );

    private static void WaitForReply()
    {
        AskToRelease();
        Dialogs.WaitForReply(3);
    }

    private static void StartTutorial() => Dialogs.ShowTutorialModal(Steps, "Your first week", overAnotherModal: false);

    private static void ShowFault() =>
        Dialogs.ShowAutomatedErrorModal(
            comment =>
            {
                Dialogs.CloseModal();
                Say($"Thank you for your {comment.Length} letters", ToastKind.Good);
            },
            () => Dialogs.CloseModal(),
            "ClubObjectivesJson cannot be read: a bracket is missing in line 12."
        );

    private static T Named<T>(string id, T control)
        where T : Control
    {
        Node.SetId(control, id);
        return control;
    }
}
