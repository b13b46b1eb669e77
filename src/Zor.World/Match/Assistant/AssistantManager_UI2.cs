namespace Zor.World;

/// <summary>The assistant's remarks in this match. The panel shows one at a time and can go back and forth.</summary>
public sealed class AssistantManager_UI2
{
    private readonly List<AssistantManagerAction> actions = [];
    private bool isHeld,
        hasMore;

    /// <summary>The oldest first.</summary>
    public IReadOnlyList<AssistantManagerAction> actionsShowing => actions;

    public int renderingIndex { get; private set; }

    /// <summary>The remark that is shown; null before the first one.</summary>
    public AssistantManagerAction? Shown => actions.Count > 0 ? actions[renderingIndex] : null;

    public bool HasPrevious => renderingIndex > 0;

    public bool HasNext => renderingIndex < actions.Count - 1;

    /// <summary>The number of the remark that is shown, and how many there are.</summary>
    public string Counter => string.Create(CultureInfo.InvariantCulture, $"{renderingIndex + 1}/{actions.Count}");

    /// <summary>Adds a remark and shows it at once, even if the user is reading another one.</summary>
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

    /// <summary>
    /// Keeps the remark in place while the mouse pointer is over it, so that its buttons don't change just before a click. Newer remarks
    /// are shown afterwards.
    /// </summary>
    public void Hold(bool isPointedAt)
    {
        isHeld = isPointedAt;
        if (isHeld || !hasMore)
            return;
        hasMore = false;
        renderingIndex = Math.Max(0, actions.Count - 1);
    }

    /// <summary>Removes a remark that no longer holds.</summary>
    public void RemoveAction(AssistantManagerAction action)
    {
        if (!actions.Contains(action))
            return;
        var shown = Shown;
        actions.Remove(action);
        // If the user is reading another remark, that one stays.
        renderingIndex = shown == action ? Math.Max(0, actions.Count - 1) : actions.IndexOf(shown!);
    }

    /// <summary>Removes the remark that the user has read. The assistant does not make it again.</summary>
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
