using static Zor.Core.Translation;

namespace Zor.Desktop;

public static partial class ScreenLabels
{
    private static readonly ScreenLabel[] TacticsInMatch =
    [
        new("ScreenContainer/ScreenContent/LeftOptionsPanel/InstructionsBtn/Text", Key("tactics-instructions")),
        new("ScreenContainer/ScreenContent/LeftOptionsPanel/ViewOppBtn/Text", Key("opposition")),
    ];

    private static readonly ScreenLabel[] TacticsAtClub =
    [
        new("ScreenContainer/ScreenContent/Squad/Heading/Text", Key("Squad-Squad")),
        new("ScreenContainer/ScreenContent/LeftOptionsPanel/AutoPickButton/Text", Key("auto-pick")),
        new("ScreenContainer/ScreenContent/LeftOptionsPanel/SaveFormation/Text", Key("save-tactics")),
        new("ScreenContainer/ScreenContent/LeftOptionsPanel/BoostButton/Box/Text", Key("boosts")),
    ];

    private static readonly ScreenLabel[] Tactics =
    [
        new("ScreenContainer/ScreenContent/LeftOptionsPanel/TeamChemistry/Box/ContentHeader/Text", Key("team-chemistry")),
        new("ScreenContainer/ScreenContent/LeftOptionsPanel/RolesButton/Text", Key("player-roles")),
        new("ScreenContainer/ScreenContent/ModalPanel/FormationSlide/ModalHeader/Text", Key("Formation")),
    ];

    // csharpier-ignore
    private static readonly ScreenLabel[] Instructions =
    [
        new("ScreenContainer/ScrollView/Viewport/Container/General/ContentHeader/Text", Key("general")),
        new("ScreenContainer/ScrollView/Viewport/Container/General/Width/ContentTextGray", Key("tactics-width"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/General/Mentality/ContentTextGray", Key("inst-mentality"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/General/Tempo/ContentTextGray", Key("inst-tempoid"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/General/Creativity/ContentTextGray", Key("tactics-creativity"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/General/FormationFluidity/ContentTextGray", Key("tactical-option-formation-fluidity"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/General/WorkRate/ContentTextGray", Key("tactical-option-workrate"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/ContentHeader/Text", Key("tactics-attack")),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/PassingStyle/ContentTextGray", Key("inst-passingstyleid"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/AttStyle/ContentTextGray", Key("inst-attackingstyle"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/Forwards/ContentTextGray", Key("tactics-forwards"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/Wingers/ContentTextGray", Key("wide-play"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/Midfielders/ContentTextGray", Key("tactics-midfielders"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/BuildUpPlay/ContentTextGray", Key("tactical-option-build-up-play"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Attacking/CounterAttack/ContentTextGray", Key("tactical-option-counter-attack"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Defence/ContentHeader/Text", Key("tactics-defence")),
        new("ScreenContainer/ScrollView/Viewport/Container/Defence/Pressing/ContentTextGray", Key("inst-pressingid"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Defence/TacklingStyle/ContentTextGray", Key("inst-tacklingstyle"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Defence/Backline/ContentTextGray", Key("tactics-backline"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Defence/SweeperKeeper/ContentTextGray", Key("tactical-option-sweeper-keeper"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Defence/TimeWasting/ContentTextGray", Key("tactical-option-time-wasting"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Roles/ContentHeader/Text", Key("tactics-instructions")),
        new("ScreenContainer/ScrollView/Viewport/Container/Roles/Captain/ContentTextGray", Key("inst-captain"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Roles/PenaltyTaker/ContentTextGray", Key("inst-penaltytaker"), Heading: false),
        new("ScreenContainer/ScrollView/Viewport/Container/Roles/FKLeft/ContentTextGray", Key("inst-deadballtaker"), Heading: false, Second: Key("left")),
        new("ScreenContainer/ScrollView/Viewport/Container/Roles/FKRIGHT/ContentTextGray", Key("inst-deadballtaker"), Heading: false, Second: Key("right")),
        new("ScreenContainer/ScrollView/Viewport/Container/Roles/CornerLeft/ContentTextGray", Key("inst-cornertaker"), Heading: false, Second: Key("left")),
        new("ScreenContainer/ScrollView/Viewport/Container/Roles/CornerRight/ContentTextGray", Key("inst-cornertaker"), Heading: false, Second: Key("right")),
    ];
}
