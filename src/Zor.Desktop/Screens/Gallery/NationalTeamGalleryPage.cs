namespace Zor.Desktop;

/// <summary>A national team between two tournaments.</summary>
public sealed class NationalTeamGalleryPage() : CareerPage("National team", Constants.INTERNATIONAL_SQUAD_SCREEN, 222)
{
    protected override object? Subject => (short)Association.EnglandID;
}
