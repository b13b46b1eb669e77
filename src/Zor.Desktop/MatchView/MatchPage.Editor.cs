using Avalonia.Controls;

namespace Zor.Desktop;

/// <remarks>For developers: a free camera over the match, which stands still meanwhile.</remarks>
public sealed partial class MatchPage
{
    private readonly Decorator editor = new();

    private void OpenMatchEditor()
    {
        if (match == null || scene is not StadiumMatchScene stadium)
        {
            Helpers.ShowToast("Only the picture in 3D can be edited", ToastKind.Bad);
            return;
        }
        match.Controller.PauseGame();
        panels.IsVisible = false;
        editor.Child = new MatchEditor(match, stadium, CloseMatchEditor);
        BackButtonAction.SetBackBtnFunction(CloseMatchEditor);
    }

    private void CloseMatchEditor()
    {
        editor.Child = null;
        panels.IsVisible = true;
        (scene as StadiumMatchScene)?.Edit(null);
        BackButtonAction.ResetBackBtnFunction();
        match?.Controller.UnPauseGame();
    }
}
