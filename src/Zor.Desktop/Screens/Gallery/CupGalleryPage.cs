namespace Zor.Desktop;

/// <summary>A cup that is decided: its last rounds and its winner.</summary>
public sealed class CupGalleryPage() : CareerPage("Domestic cup", Constants.DOMESTICCUP_SCHEDULE_SCREEN, 216)
{
    protected override object? Subject =>
        Association.GetAllCups(Association.EnglandID).Find(cup => cup is { NumRounds: > 1, InCup.Count: 1 });
}
