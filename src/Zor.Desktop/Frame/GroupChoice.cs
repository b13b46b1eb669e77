namespace Zor.Desktop;

/// <summary>What the user looks at on all pages of a group, until he leaves them for another page.</summary>
public sealed class GroupChoice(Constants.ScreenGroup group)
{
    private (UI? Hub, int Id) choice;

    /// <summary>0 until he has chosen.</summary>
    public int Id
    {
        get => choice.Hub == UI.Current ? choice.Id : 0;
        set
        {
            var hub = UI.GetInstance();
            if (choice.Hub != hub)
                hub.OnScreenChanged += screen => choice.Id = Constants.IsMemberOfScreenGroup(screen, group) ? choice.Id : 0;
            choice = (hub, value);
        }
    }
}
