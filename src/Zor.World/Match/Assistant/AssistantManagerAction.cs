namespace Zor.World;

/// <summary>A remark that the assistant could make, with buttons for what the user can do about it.</summary>
public abstract class AssistantManagerAction(int weight, float timeSuggested, ShoutContent content, Mood mood)
{
    private Action? primaryAction,
        secondaryAction;

    /// <summary>The importance. The most important remark is made first.</summary>
    public int ActionWeight { get; } = weight;

    /// <summary>The match clock in seconds: first when the remark is due, later when it was made.</summary>
    public float TimeSuggested { get; set; } = timeSuggested;

    public ShoutContent warningContent { get; } = content;

    public Mood ShoutMood { get; } = mood;

    /// <summary>The number of the user's player whom the remark is about; 0 for none.</summary>
    public int Man { get; init; }

    /// <summary>The number of the substitute whom its button would bring on; 0 for none.</summary>
    public int Substitute { get; set; }

    public string primaryActionText { get; private set; } = "";

    public string secondaryActionText { get; private set; } = "";

    public bool HasPrimaryAction => primaryAction != null;

    public bool HasSecondaryAction => secondaryAction != null;

    public abstract string GetMessageToDisplay();

    public void SetPrimaryAction(string text, Action toPerform) => (primaryActionText, primaryAction) = (text, toPerform);

    public void SetSecondaryAction(string text, Action toPerform) => (secondaryActionText, secondaryAction) = (text, toPerform);

    public void PerformPrimaryAction() => primaryAction?.Invoke();

    public void PerformSecondaryAction() => secondaryAction?.Invoke();
}
