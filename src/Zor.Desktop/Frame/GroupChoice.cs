namespace Zor.Desktop;

/// <summary>What the user looks at on all pages of a group, until he leaves them for another page.</summary>
public sealed class GroupChoice(Constants.ScreenGroup group)
{
    /// <summary>He has not chosen yet. There is a cup with the id 0.</summary>
    public const int None = -1;

    private (UI? Hub, int Id) choice;

    public int Id
    {
        get => choice.Hub == UI.Current ? choice.Id : None;
        set
        {
            var hub = UI.GetInstance();
            if (choice.Hub != hub)
                hub.OnScreenChanged += screen => choice.Id = Constants.IsMemberOfScreenGroup(screen, group) ? choice.Id : None;
            choice = (hub, value);
        }
    }
}
