namespace Zor.World;

/// <summary>What the assistant has said in this match, one remark at a time, for a panel that can go back and forth through it.</summary>
public sealed class AssistantManager_UI2
{
    private readonly List<AssistantManagerAction> actions = [];
    private bool isHeld,
        hasMore;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<AssistantManagerAction> actionsShowing => actions;

    public int renderingIndex { get; private set; }

    /// <summary>What is to be read now; nothing before he has spoken.</summary>
    public AssistantManagerAction? Shown => actions.Count > 0 ? actions[renderingIndex] : null;

    public bool HasPrevious => renderingIndex > 0;

    public bool HasNext => renderingIndex < actions.Count - 1;

    /// <summary>Which of how many it is.</summary>
    public string Counter => string.Create(CultureInfo.InvariantCulture, $"{renderingIndex + 1}/{actions.Count}");

    /// <summary>The newest remark is shown at once, whatever was being read.</summary>
    /// <param name="clock">By the match clock, in seconds.</param>
    public void RenderAction(AssistantManagerAction toRender, float clock)
    {
        toRender.TimeSuggested = clock;
        actions.Add(toRender);
        if (isHeld)
            hasMore = true;
        else
            renderingIndex = actions.Count - 1;
    }

    /// <summary>While the pointer is on a remark it stays, or its button would become another one under the user's hand. What came meanwhile is shown afterwards.</summary>
    public void Hold(bool isPointedAt)
    {
        isHeld = isPointedAt;
        if (isHeld || !hasMore)
            return;
        hasMore = false;
        renderingIndex = Math.Max(0, actions.Count - 1);
    }

    /// <summary>Takes back what no longer holds.</summary>
    public void RemoveAction(AssistantManagerAction action)
    {
        if (!actions.Contains(action))
            return;
        var shown = Shown;
        actions.Remove(action);
        // Whoever reads another remark goes on reading it.
        renderingIndex = shown == action ? Math.Max(0, actions.Count - 1) : actions.IndexOf(shown!);
    }

    /// <summary>The user has read it. The assistant does not say it again.</summary>
    public void DismissAdvice()
    {
        if (Shown == null)
            return;
        actions.RemoveAt(renderingIndex);
        renderingIndex = Math.Clamp(renderingIndex, 0, Math.Max(0, actions.Count - 1));
    }

    public void OnPreviousShoutClick() => renderingIndex -= HasPrevious ? 1 : 0;

    public void OnNextShoutClick() => renderingIndex += HasNext ? 1 : 0;

    /// <summary>Minutes and seconds; hours count as minutes.</summary>
    public static string FormatTime(float seconds)
    {
        int whole = (int)MathF.Round(seconds, 3);
        return string.Create(CultureInfo.InvariantCulture, $"{whole / 60}:{whole % 60:00}");
    }
}
