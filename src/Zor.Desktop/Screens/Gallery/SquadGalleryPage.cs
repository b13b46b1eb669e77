namespace Zor.Desktop;

/// <summary>The user's squad.</summary>
public sealed class SquadGalleryPage() : CareerPage("Squad", Constants.SQUAD_LIST_SCREEN, 211)
{
    public override IReadOnlyList<GalleryScene> Scenes =>
        [
            new("season", () => Choose(1)),
            new("technical", () => Choose(3)),
            new("physical", () => Choose(4)),
            new("mental", () => Choose(5)),
        ];

    private static void Choose(int content) => ((ChoiceBox)((OptionsBar)Node.Find("SquadOptions")!).Children[0]).Choose(content);
}
