namespace Zor.Desktop;

/// <summary>A choice of the role in the squad that a player is promised.</summary>
public class SquadStatusDropdown : ChoiceBox
{
    private Action<ePlayerSquadStatus> callback = _ => { };

    public SquadStatusDropdown()
    {
        Width = 208;
        Announce(Translation.GetText("squad-status"));
        Chosen += index =>
        {
            selectedSquadStatus = dropdownOptions[index];
            callback(selectedSquadStatus);
        };
    }

    /// <summary>The roles that can be chosen, in the order of the list.</summary>
    public IReadOnlyList<ePlayerSquadStatus> dropdownOptions { get; private set; } = [];

    public ePlayerSquadStatus selectedSquadStatus { get; private set; }

    /// <summary>If the player has a role that he can no longer be promised, it is shown but can't be chosen.</summary>
    public void Init(IReadOnlyList<ePlayerSquadStatus> options, ePlayerSquadStatus initialValue, Action<ePlayerSquadStatus> callback)
    {
        this.callback = callback;
        dropdownOptions = options;
        selectedSquadStatus = initialValue;
        Choices = [.. options.Select(status => new ChoiceView(PlayerSquadStatus.GetStatusString(status)))];
        SetSilently(options.ToList().IndexOf(initialValue));
        ShowLabel(PlayerSquadStatus.GetStatusString(initialValue));
    }
}
