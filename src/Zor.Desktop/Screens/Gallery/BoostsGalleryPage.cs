namespace Zor.Desktop;

/// <summary>Everywhere that boosts are spent.</summary>
public sealed class BoostsGalleryPage() : CareerPage("Spending boosts", Constants.TACTICS_SCREEN, 220)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("tactics", () => UI.GetInstance().Frame.Node<Avalonia.Controls.Button>("BoostsButton").Press(), .5),
            new(
                "squad",
                () =>
                {
                    BoostSquadModal.Open(PlayerBoosts.Squad, () => { });
                    var dialog = ModalController.Instance.Top!;
                    dialog.UpdateLayout();
                    PlayerBoosts
                        .Squad.Select(player => dialog.FindShown($"BoostAll{player.Id}"))
                        .OfType<Avalonia.Controls.Button>()
                        .First()
                        .Press();
                },
                .5
            ),
            new(
                "profile",
                () =>
                {
                    ModalController.Instance.CloseAllModals();
                    var frame = UI.GetInstance().Frame;
                    var hurt = PlayerBoosts.Squad.FirstOrDefault(player => player.IsInjured) ?? PlayerBoosts.Squad[3];
                    UI.GetInstance().ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, hurt.Id);
                    frame.Node<Avalonia.Controls.Button>("OpenBoosts").Press();
                    (frame.FindShown($"{BoostType.Injury}Plus") as Avalonia.Controls.Button)?.Press();
                },
                .5
            ),
        ];
}
