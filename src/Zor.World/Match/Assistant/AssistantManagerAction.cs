namespace Zor.World;

/// <summary>Something that the assistant could say, with what the user can do about it at a press.</summary>
public abstract class AssistantManagerAction(int weight, float timeSuggested, ShoutContent content, Mood mood)
{
    private Action? primaryAction,
        secondaryAction;

    /// <summary>Of several things the weightiest is said first.</summary>
    public int ActionWeight { get; } = weight;

    /// <summary>By the match clock, in seconds: when it is due, and later when it was said.</summary>
    public float TimeSuggested { get; set; } = timeSuggested;

    public ShoutContent warningContent { get; } = content;

    public Mood ShoutMood { get; } = mood;

    /// <summary>The number of the man of the user's side whom it is about; 0 for nobody.</summary>
    public int Man { get; init; }

    /// <summary>Above 0 it speaks for more daring, below 0 for more care.</summary>
    public int Leaning { get; init; }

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
