namespace Zor.Desktop;

/// <summary>
/// Stores the badges and colours of the clubs in saved careers, so that the first page can show them without loading a world.
/// </summary>
public static class SlotLooks
{
    private const string Key = "slotlook";

    public static void Start() => Save.OnSaveSuccess += Keep;

    /// <summary>
    /// The look of a career's club. It is grey for a career that was saved on another computer, unless the file contains the badge.
    /// </summary>
    public static ClubLook Of(int slot, SaveMetadata save) =>
        StoredSettingSerializer.Load<ClubLook>(Key + slot) is { } look && (look.Id == save.ClubID || save.Name == "")
            ? look
            : ClubLook.None with
            {
                Id = save.ClubID,
                Name = save.Name != "" ? save.Name : Translation.GetText("save-without-name"),
                Photo = save.CreateAClubSave ? ImageController.Instance.LoadCreateClubBadge(save.ClubBadge) : null,
            };

    private static void Keep()
    {
        StoredSettingSerializer.Save(Key + Save.CurrentSlot, Looks.Club(Game.LastUserClub!.ClubID));
        // Saved at once: if the game were killed now, the first page would show an older club for this career.
        Settings.Save();
    }
}
