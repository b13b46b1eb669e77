using System.Globalization;
using System.Runtime.InteropServices;
using Zor.Core;

namespace Zor.World;

/// <summary>Shows short messages to the player from anywhere in the rules of the world.</summary>
public static class ShellHelpers
{
    /// <summary>The smallest size of a first team, as the message about a full reserve team names it.</summary>
    private const int FirstTeamMinimum = 20;

    extension(Helpers)
    {
        public static void ShowToast(string text, ToastKind kind = ToastKind.News) => Shell.Current.ShowToast(text, kind);

        public static void ShowSaveToast() => Shell.Current.ShowSaveToast();

        public static void ShowSaveToastDone() => Shell.Current.ShowSaveToastDone();

        public static void ShowSaveToastFailed() => Shell.Current.ShowSaveToastFailed();

        public static void FirstTeamMinToast() =>
            Helpers.ShowToast(
                Translation.GetText("first-team-min", ("Num Players", FirstTeamMinimum.ToString(CultureInfo.InvariantCulture))),
                ToastKind.Bad
            );
    }
}
