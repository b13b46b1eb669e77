namespace Zor.Desktop;

/// <summary>Keeps how the clubs of saved careers look, so that the title page can show them before any world is open.</summary>
public static class SlotLooks
{
    private const string Key = "slotlook";

    public static void Start() => Save.OnSaveSuccess += Keep;

    /// <summary>Grey for a save from another machine, unless the badge came with it.</summary>
    public static ClubLook Of(int slot, SaveMetadata save) =>
        StoredSettingSerializer.Load<ClubLook>(Key + slot) is { } look && (look.Id == save.ClubID || save.Name == "")
            ? look
            : ClubLook.None with
            {
                Id = save.ClubID,
                Name = save.Name != "" ? save.Name : Translation.GetText("save-without-name"),
                Photo = save.CreateAClubSave ? ImageController.Instance.LoadCreateClubBadge(save.ClubBadge) : null,
            };

    // The world belongs to the thread that has just saved it; the settings belong to the window.
    private static void Keep()
    {
        var (slot, look) = (Save.CurrentSlot, Looks.Club(Game.LastUserClub!.ClubID));
        Shell.Current.Post(() =>
        {
            StoredSettingSerializer.Save(Key + slot, look);
            // The save is on disk already; the title page must not show an older club if the game is killed.
            Settings.Save();
        });
    }
}
