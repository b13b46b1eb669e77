namespace Zor.World;

/// <remarks>
/// Saves without being asked, after events that the user would not want to lose, such as a purchase, a new building or a dismissal.
/// </remarks>
public static partial class Save
{
    /// <summary>Called when the calendar stops. A save in the middle of an hour would lose the rest of that hour's work.</summary>
    internal static void SaveIfDue()
    {
        var app = Game.GetInstance().App;
        if (!app.SaveNextContinue || App.DEBUG_TOOLS_PROCESSING)
            return;
        SaveData(CurrentSlot, showAnimation: false, firstSave: false);
        app.SaveNextContinue = false;
    }
}
