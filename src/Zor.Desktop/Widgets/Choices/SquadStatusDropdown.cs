namespace Zor.Desktop;

/// <summary>Picks the role in the squad that a player is promised.</summary>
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

    /// <summary>The roles on offer, in the order shown.</summary>
    public IReadOnlyList<ePlayerSquadStatus> dropdownOptions { get; private set; } = [];

    public ePlayerSquadStatus selectedSquadStatus { get; private set; }

    /// <summary>A role that he has but can no longer be promised still shows, without being on offer.</summary>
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
