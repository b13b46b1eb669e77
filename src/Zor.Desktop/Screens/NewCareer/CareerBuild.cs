namespace Zor.Desktop;

/// <summary>Makes the career that the user has chosen, and opens it.</summary>
public sealed class CareerBuild : LoadingPage
{
    /// <summary>The setting that tells whether a new user has been taken to his first match.</summary>
    public const string Landed = "NewUserLandingScreen";

    /// <summary>Starts a career with an existing club, after asking for a slot.</summary>
    public static void Start(ClubChoice choice) =>
        SaveLoadScreen.ShowNew(
            slot =>
            {
                var (club, countries) = (choice.Club.ID, choice.Countries.ToList());
                AnalyticsController.LogEvent(
                    "startChooseLeagues",
                    ("leagueName", $"leagueName_{CountryData.GetCode(choice.League.AssociationID)}Div{choice.League.Division}"),
                    ("datapack", DataPackController.GetInstance().GetSelectedDataPackName())
                );
                Start(
                    slot,
                    game =>
                    {
                        game.ChosenCountries = countries;
                        return club;
                    }
                );
            },
            isOwnClub: false
        );

    /// <summary>Starts a career with a club that the user has designed.</summary>
    public static void Start(ClubDesign design)
    {
        design.Club.BadgeName = ImageController.Instance.StoreCreateClubBadge(design.Look, design.Club.BadgeName);
        SaveLoadScreen.ShowNew(Found, isOwnClub: true);

        void Found(int slot) =>
            Start(
                slot,
                game =>
                {
                    ChosenCountriesManager.Populate((Continent)CountryData.GetContinent(LeagueData.GetAssocID(design.League)));
                    game.FoundClub(design.Club);
                    return CreateClub.GetRandomClubFromLeague(design.League);
                }
            );
    }

    /// <summary>
    /// Lets the days pass until somebody who has begun to play today picks his side for his first match. This happens once. Letters that
    /// come meanwhile wait until he has played, and only a dialog stops him before.
    /// </summary>
    private static async Task GoToFirstMatch(UI hub)
    {
        bool isDecided = Settings.HasKey(Landed);
        Settings.SetInt(Landed, 1);
        var registered = CustomerDataController.ToDateTime(CustomerDataController.CustomerDataHolder.Userdata.RegistrationDate);
        if (isDecided || registered.Date != CustomerDataController.ServerTime.Date)
            return;
        var game = Game.GetInstance();
        (DateTime, int) before;
        do
        {
            // An unread question would keep the days from passing.
            Game.LastUserClub?.messages.ForEach(letter => letter.Read = true);
            before = (game.CurrentDate, hub.g_currentscreen);
            await hub.ContinueButtonClick();
        } while (
            UI.Current == hub
            && hub.g_currentscreen is not (Constants.TACTICS_SCREEN or Constants.MATCH_PREVIEW_SCREEEN)
            && ModalController.IsWindowFree
            && before != (game.CurrentDate, hub.g_currentscreen)
        );
        Game.LastUserClub?.messages.ForEach(letter => letter.Read = false);
        // If all his men can play, the match day begins with the next page.
        if (hub.g_currentscreen == Constants.MATCH_PREVIEW_SCREEEN)
            hub.ChangeScreen(Constants.TACTICS_SCREEN);
        hub.Frame.Refresh();
        TutorialController.ClearTutorialHistoryForScreen(Constants.CLUB_OVERVIEW_SCREEN);
    }

    /// <param name="choose">Sets up what the career begins with, and returns the id of the club.</param>
    private static void Start(int slot, Func<Game, short> choose)
    {
        Save.CurrentSlot = slot;
        Save.ResetSlot(slot);
        var page = new CareerBuild();
        Stage.Current!.Back = null;
        Stage.Current.Page.Show(page, from: 1);
        _ = Core.Background.Watch(page.Build(choose));
    }

    private async Task Build(Func<Game, short> choose)
    {
        string? fault = null;
        // Only this worker thread may use the world until the career has been created.
        await Core.Background.Run(() =>
        {
            try
            {
                var game = Game.GetInstance();
                game.InitialiseAll(choose(game), seed: -1, gameLoading: false);
            }
            catch (Exception cause)
            {
                // Any error has to end the loading page, or the user would wait for it forever.
                Debug.LogException(cause);
                fault = cause.Message;
            }
        });
        if (fault == null)
            await GoToFirstMatch(OpenCareer.Show());
        else
        {
            Save.KeepOldCareer();
            Refuse(fault);
        }
    }
}
