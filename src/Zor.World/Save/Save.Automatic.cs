namespace Zor.World;

/// <remarks>Saving without being asked: after what nobody wants to lose, such as a purchase, a new building or a sacking.</remarks>
public static partial class Save
{
    /// <summary>Called when the calendar stands still. In the middle of an hour a career is not whole: what is still to do would be missing after a load.</summary>
    internal static void SaveIfDue()
    {
        var app = Game.GetInstance().App;
        if (!app.SaveNextContinue || App.DEBUG_TOOLS_PROCESSING)
            return;
        SaveData(CurrentSlot, showAnimation: false, firstSave: false);
        app.SaveNextContinue = false;
    }
}
