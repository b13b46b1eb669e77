namespace Zor.World;

/// <summary>What a career keeps about the football of national teams.</summary>
public partial class InternationalController
{
    public static InternationalController Instance => Game.GetInstance().InternationalController;

    public ManagedAssociation ManagedAssociation { get; set; } = new();

    public InternationalPlayerController PlayerController { get; set; } = new();

    public InternationalManagerController ManagerController { get; set; } = new();
}
