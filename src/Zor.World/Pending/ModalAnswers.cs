namespace Zor.World;

/// <summary>Answers the dialogs that the calendar opens and that no window has yet.</summary>
[Pending("The dialogs of a career: each is answered at once, or the calendar would wait for ever.")]
public static class ModalAnswers
{
    public static void Answer(GameModal modal)
    {
        if (modal == GameModal.Experience)
            LevelUpScreen.AwardedXP = true;
        if (modal == GameModal.SquadNumbers)
            TacticsController.HandOutSquadNumbers();
    }
}
