using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.VisualTree;
using SkiaSharp;

namespace Zor.Desktop;

/// <summary>
/// The page where the user chooses his skin, hair, beard and clothes. A 3D figure wears them, which he can turn and zoom.
/// </summary>
[Screen(Constants.MANAGER_CREATION_SCREEN)]
public sealed class ManagerCreationPage : GamePage
{
    /// <summary>The picture is taken larger than it is kept, or its edges would be steps.</summary>
    private const int PictureSize = 256,
        TakenSize = PictureSize * 4;

    private ManagerCreationSaveData look = new();
    private CustomisationType? edited;
    private bool isChanged;
    private FittingRoom? room;

    /// <summary>What the man in the room looks like, and the picture of it that the card has.</summary>
    private (ClothesSheet Sheet, Surface Picture)? worn;
    private FittingStage? stage;
    private Decorator rows = new(),
        choices = new();

    /// <summary>Whether the user is on the page and has chosen something that he has not confirmed.</summary>
    public static bool IsAtStake => Stage.Current?.FindDescendantOfType<ManagerCreationPage>() is { isChanged: true };

    public static CreationCameraType GetCameraType(CustomisationType? type) =>
        type switch
        {
            CustomisationType.Hair or CustomisationType.FacialHair => CreationCameraType.Head,
            CustomisationType.Torso => CreationCameraType.Torso,
            CustomisationType.Legs => CreationCameraType.Legs,
            CustomisationType.Shoes => CreationCameraType.Shoes,
            _ => CreationCameraType.Default,
        };

    protected override void OnOpened()
    {
        // Who went to another page without confirming his choices finds them again.
        if (!isChanged)
            look = new(Game.GetInstance().managerCreationSaveData);
        (edited, room) = (null, null);
    }

    protected override void LetGo() => (room, worn, stage, rows, choices) = (null, null, null, new Decorator(), new Decorator());

    protected override Control Draw(bool compact)
    {
        room ??= new FittingRoom(Looks.Own());
        stage = new FittingStage(room, () => Drawn(compact)) { [Grid.ColumnProperty] = 1 };
        rows = new() { VerticalAlignment = VerticalAlignment.Top };
        choices = new() { VerticalAlignment = VerticalAlignment.Top, [Grid.ColumnProperty] = 2 };
        Dress();
        room.Jump();
        Edit(edited);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "304,*,304" : "400,*,400"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children = { rows, stage, choices },
        };
    }

    /// <summary>The manager without 3D: his portrait, and below it the trousers and shoes that it does not show.</summary>
    private StackPanel Drawn(bool compact)
    {
        double size = compact ? 320 : 480;
        var rest = Pose.Row(24, Garment(new(Legs: look.LegsID)), Garment(new(Shoes: look.ShoesID)));
        rest.HorizontalAlignment = HorizontalAlignment.Center;
        var column = Pose.Column(16, new Picture(Looks.User(look), size), rest);
        (column.HorizontalAlignment, column.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
        return column;

        // Black shoes need something brighter behind them.
        Border Garment(GarmentRecipe recipe) =>
            new()
            {
                Background = Paint.Raise,
                CornerRadius = new CornerRadius(6),
                Child = new Picture(recipe, size / 3),
            };
    }

    /// <summary>Opens the choices for a part of the look, and moves the camera to it.</summary>
    private void Edit(CustomisationType? type)
    {
        edited = type;
        room!.View = GetCameraType(type);
        choices.Child = type is { } part ? new LookChoices(part, look, Stage.GetCompact(this), Changed) : null;
        BackButtonAction.SetBackBtnFunction(type == null ? Leave : () => Edit(null));
        FillRows();
    }

    /// <summary>Goes back, but asks first if the user has chosen something that he has not confirmed.</summary>
    private void Leave()
    {
        if (!isChanged)
        {
            Hub.BackButton();
            return;
        }
        BackButtonAction.SetBackBtnFunction(Leave);
        ConfirmModal.AskToLoseChanges(
            "manager-your-look",
            () =>
            {
                isChanged = false;
                Hub.BackButton();
            }
        );
    }

    private void Changed()
    {
        Dress();
        ChangedWords();
    }

    private void ChangedWords()
    {
        isChanged = true;
        FillRows();
    }

    private void FillRows() => rows.Child = new LookRows(look, edited, Stage.GetCompact(this), Edit, ChangedWords, Confirm);

    private void Dress()
    {
        var sheet = new ClothesSheet(Looks.User(look));
        var man = new Footballer(sheet, isNear: true);
        worn = (sheet, man.Model.Surface);
        room!.Dress(man);
        stage!.Refresh();
    }

    private void Confirm() =>
        Hub.WhenFree(() =>
        {
            // The second press of a double click waits until the career is saved. By then the page has been left.
            if (room == null)
                return;
            Game.GetInstance().SaveManagerCreationChanges(look);
            isChanged = false;
            var sheet = new ClothesSheet(Looks.User(look));
            var man = new Footballer(sheet, isNear: true);
            // To draw the same picture again would take a while. It is another one if he has changed his age, for instance.
            if (worn is { } inRoom && inRoom.Sheet == sheet)
                man.Model.Surface = inRoom.Picture;
            var portrait = new PortraitScene(man);
            // Without 3D no photo can be taken. The old one is removed then, because it would show the old look.
            if (!Stage.Current!.Scene.Photograph(portrait, TakenSize, Finish))
                Finish(null);
        });

    private void Finish(SKBitmap? picture)
    {
        var small = picture?.Resize(
            new SKImageInfo(PictureSize, PictureSize, SKColorType.Bgra8888, SKAlphaType.Premul),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        Hub.SaveCareer(before: () =>
        {
            using (small)
                ImageController.Instance.StoreManagerCreationImage(Save.saveUID, small);
        });
        Hub.Frame.Refresh();
        Helpers.ShowToast(Translation.GetText("manager-look-kept"), ToastKind.Good);
        Avalonia.Threading.Dispatcher.UIThread.Post(() =>
            Hub.ChangeScreen(UI.IsClubMode ? Constants.MANAGER_SCREEN : Constants.INTERNATIONAL_MANAGER_SCREEN)
        );
    }
}
