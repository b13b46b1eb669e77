namespace Zor.Desktop;

/// <summary>The sounds of the interface, calculated when one is first needed.</summary>
public static class Clips
{
    private static readonly Dictionary<string, Lazy<Sound>> All = new()
    {
        // Presses sound like wood, short and dry, so that the hundredth is as welcome as the first.
        [nameof(ButtonOnclick)] = new(() => new Tape(.09).Tone(0, 760, 540, .016, 1, .25).Tone(0, 2300, 1900, .004, .35).Cut(.8f)),
        [nameof(DropDownClick)] = new(() => new Tape(.13).Tone(0, 520, 430, .014, 1, .3).Tone(.045, 380, 300, .02, .9, .3).Cut(.7f)),
        [nameof(TinyClick)] = new(() => new Tape(.05).Tone(0, 1650, 1400, .007, 1).Cut(.5f)),
        [nameof(PlayerDrop)] = new(() =>
            new Tape(.19).Tone(0, 210, 92, .045, 1, .2, slide: 45).Air(0, .08, 1500, 600, .5, .8f, .05).Cut(.9f)
        ),

        // Movements sound like air.
        [nameof(ModalShow)] = new(() =>
            new Tape(.34).Air(0, .2, 500, 1900, .3).Tone(.05, 392, 392, .07, .5, .1, .03).Tone(.1, 587, 587, .08, .5, .1, .03).Cut(.55f)
        ),
        [nameof(ScreenSwipe)] = new(() => new Tape(.24).Air(0, .22, 700, 3400, 1, .35f, .45).Cut(.45f)),
        [nameof(Sidebarslide)] = new(() => new Tape(.24).Air(0, .22, 1500, 420, 1, .4f, .3).Tone(.15, 200, 150, .02, .25).Cut(.45f)),

        // Money sounds like metal.
        [nameof(CashRegister)] = new(() =>
            new Tape(.8)
                .Air(0, .05, 2600, 1800, 1.2, .7f, .1)
                .Air(.07, .05, 1700, 1300, 1, .7f, .1)
                .Tone(.07, 190, 120, .03, .5)
                .Bell(.15, 2093, .2, .6)
                .Bell(.155, 2637, .24, .5)
                .Cut(.75f)
        ),
        [nameof(SmallPurchase)] = new(() => new Tape(.5).Bell(0, 1976, .05, .7, 2.76, .8).Bell(.075, 2637, .14, .8, 2.76, .8).Cut(.65f)),
        [nameof(BigPurchase)] = new(() =>
            new Tape(1.1)
                .Bell(0, 1568, .07, .7, 2.76, .8)
                .Bell(.08, 1976, .07, .7, 2.76, .8)
                .Bell(.16, 2349, .08, .7, 2.76, .8)
                .Bell(.24, 3136, .3, .8, 2.76, .8)
                .Bell(.3, 1568, .34, .35, 2.76, .5)
                .Tone(.24, 392, 392, .2, .3, .2, .01)
                .Cut(.75f)
        ),

        // Rewards are chords that rise.
        [nameof(LevelUp)] = new(() =>
            new Tape(1.7)
                .Tones(0, .11, .16, .5, .45, 392, 523.25, 659.26)
                .Tones(.33, .012, .5, .5, .4, 523.25, 659.26, 783.99, 1046.5)
                .Bell(.34, 2093, .4, .2, 2.76, .7)
                .Tone(.33, 130.8, 130.8, .45, .5, .3, .01)
                .Cut(.85f)
        ),
        [nameof(RewardsShow)] = new(() =>
            new Tape(1.5)
                .Tones(0, .065, .32, .4, .15, 523.25, 587.33, 698.46, 783.99, 880, 1046.5, 1174.66, 1396.91, 1567.98)
                .Bell(.58, 2093, .4, .3, 2.76, .6)
                .Cut(.7f)
        ),
        [nameof(Particles)] = new(() =>
            new Tape(.75)
                .Bell(0, 2793, .06, .5, 2, .5)
                .Bell(.05, 3520, .05, .4, 2, .5)
                .Bell(.11, 3136, .06, .5, 2, .5)
                .Bell(.19, 4186, .07, .35, 2, .5)
                .Bell(.26, 3520, .08, .35, 2, .5)
                .Bell(.36, 4698, .1, .25, 2, .5)
                .Cut(.4f)
        ),

        // Reveals: their sounds fall on the key frames of the animations.
        [nameof(PlayerBoostSound)] = new(() =>
            new Tape(.95)
                .Tone(0, 220, 880, .5, .6, .35, .18, 4)
                .Air(0, .55, 500, 4200, .8, .4f, .85)
                .Bell(.5, 1760, .2, .45, 2, .7)
                .Cut(.7f)
        ),
        [nameof(PlayerCardShow)] = new(() =>
            new Tape(.85)
                .Air(0, .24, 400, 2600, 1, .5f, .85)
                .Tone(.22, 170, 64, .12, 1.1, .2, slide: 40)
                .Tones(.24, .01, .2, .25, .2, 523.25, 783.99)
                .Cut(.8f)
        ),
        [nameof(ListOfItems)] = new(() =>
            new Tape(.46)
                .Tone(0, 700, 660, .012, .7)
                .Tone(.07, 785, 740, .012, .75)
                .Tone(.14, 880, 830, .012, .8)
                .Tone(.21, 1046, 988, .012, .9)
                .Tone(.28, 1174, 1108, .03, 1, .1)
                .Cut(.55f)
        ),
    };

    public static IEnumerable<string> Names => All.Keys;

    public static Sound ButtonOnclick => Get(nameof(ButtonOnclick));
    public static Sound DropDownClick => Get(nameof(DropDownClick));
    public static Sound TinyClick => Get(nameof(TinyClick));
    public static Sound PlayerDrop => Get(nameof(PlayerDrop));
    public static Sound ModalShow => Get(nameof(ModalShow));
    public static Sound ScreenSwipe => Get(nameof(ScreenSwipe));
    public static Sound Sidebarslide => Get(nameof(Sidebarslide));
    public static Sound CashRegister => Get(nameof(CashRegister));
    public static Sound SmallPurchase => Get(nameof(SmallPurchase));
    public static Sound BigPurchase => Get(nameof(BigPurchase));
    public static Sound LevelUp => Get(nameof(LevelUp));
    public static Sound RewardsShow => Get(nameof(RewardsShow));
    public static Sound Particles => Get(nameof(Particles));
    public static Sound PlayerBoostSound => Get(nameof(PlayerBoostSound));
    public static Sound PlayerCardShow => Get(nameof(PlayerCardShow));
    public static Sound ListOfItems => Get(nameof(ListOfItems));

    public static Sound Get(string name) => All[name].Value;
}
