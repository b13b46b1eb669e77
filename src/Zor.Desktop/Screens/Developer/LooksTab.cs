using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Shows one footballer from near, and lets the developer change his skin, hair and beard.</summary>
public sealed class LooksTab : DeveloperTab
{
    private const int Skins = 6,
        HairColours = 8,
        Hairs = 12,
        Beards = 6;

    /// <summary>The codes of skin, hair colour, hair and beard for a few men who differ at a glance.</summary>
    private static readonly (string Name, byte[] Codes)[] readyMade =
    [
        ("Veteran", [2, 6, 3, 4]),
        ("Schoolboy", [1, 4, 7, 1]),
        ("Redhead", [1, 5, 5, 2]),
        ("Blond winger", [2, 3, 9, 1]),
        ("Bald stopper", [4, 1, 1, 5]),
        ("Curls", [5, 1, 8, 3]),
        ("Long hair", [3, 2, 11, 4]),
        ("Dark and shaved", [6, 1, 2, 1]),
        ("Full beard", [3, 1, 4, 6]),
    ];

    public override string Name => "Looks";

    public override Control Draw()
    {
        var players = (World.Game.CurrentUserClubData?.squad.playerData ?? [.. Game.g_PlayerData.Values.Take(30)]).ToList();
        var player = players[0];
        var room = new FittingRoom(Looks.Club(player.ClubId));
        var stage = new FittingStage(room, () => new Picture(Looks.Player(player), 320, 400));
        var codes = new Panel();
        var views = Choice("Seen", Enum.GetNames<CreationCameraType>(), 0, at => room.View = (CreationCameraType)at);
        var kit = KitKind.Home;
        var kits = Choice(
            "Dressed",
            Enum.GetNames<KitKind>(),
            0,
            at =>
            {
                kit = (KitKind)at;
                Dress();
            }
        );
        Show(0);
        var looks = Choice("Ready-made", readyMade.Select(look => look.Name).Prepend("his own"), 0, Try);
        var side = Pose.Box("Footballer", Choice("Player", players.Select(one => one.ShortName), 0, Show), looks, codes, kits, views);
        DockPanel.SetDock(side, Dock.Left);
        side.Width = 360;
        return new DockPanel { Children = { side, stage } };

        void Show(int at)
        {
            player = players[at];
            codes.Children.Clear();
            codes.Children.Add(
                Pose.Column(
                    12,
                    Code("Skin", Skins, player.SkinColour, code => player.SkinColour = code),
                    Code("Colour of the hair", HairColours, player.HairColour, code => player.HairColour = code),
                    Code("Hair", Hairs, player.HairStyle, code => player.HairStyle = code),
                    Code("Beard", Beards, player.FacialHair, code => player.FacialHair = code)
                )
            );
            Dress();
        }

        void Try(int at)
        {
            if (at == 0)
                return;
            byte[] look = readyMade[at - 1].Codes;
            Game.IsChangedByDeveloper = true;
            (player.SkinColour, player.HairColour, player.HairStyle, player.FacialHair) = (look[0], look[1], look[2], look[3]);
            Show(players.IndexOf(player));
        }

        void Dress()
        {
            var outfit = Outfit.Of(Looks.Club(player.ClubId), kit) with { Gloves = kit == KitKind.Keeper };
            room.Dress(new Footballer(new ManSheet(outfit, Looks.Player(player)), isNear: true));
            stage.Refresh();
        }

        StepBar Code(string name, int count, byte code, Action<byte> set) =>
            new(
                name,
                [.. Enumerable.Range(0, count + 1).Select(step => step == 0 ? "by chance" : $"{step}")],
                code <= count ? code : 0,
                step =>
                {
                    Game.IsChangedByDeveloper = true;
                    set((byte)step);
                    Dress();
                }
            );
    }
}
