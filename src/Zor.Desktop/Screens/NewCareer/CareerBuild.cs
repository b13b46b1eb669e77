namespace Zor.Desktop;

/// <summary>Makes the career that the user has chosen, and opens it.</summary>
public sealed class CareerBuild : LoadingPage
{
    /// <summary>Asks for a slot first.</summary>
    public static void Start(ClubChoice choice) => SaveLoadScreen.ShowNew(slot => Start(choice, slot));

    private static void Start(ClubChoice choice, int slot)
    {
        Save.CurrentSlot = slot;
        Save.ResetSlot(slot);
        var page = new CareerBuild();
        var (club, countries) = (choice.Club.ID, choice.Countries.ToList());
        Stage.Current!.Back = null;
        Stage.Current.Page.Show(page, from: 1);
        _ = Core.Background.Watch(page.Build(club, countries));
    }

    private async Task Build(short club, List<int> countries)
    {
        string? fault = null;
        // From here on the worker owns the world, until the career is made.
        await Core.Background.Run(() =>
        {
            try
            {
                var game = Game.GetInstance();
                game.ChosenCountries = countries;
                game.InitialiseAll(club, seed: -1, gameLoading: false);
            }
            catch (Exception cause)
            {
                // The player must not be left before a bar that never moves.
                Debug.LogException(cause);
                fault = cause.Message;
            }
        });
        if (fault == null)
            OpenCareer.Show();
        else
        {
            Save.KeepOldCareer();
            Refuse(fault);
        }
    }
}
