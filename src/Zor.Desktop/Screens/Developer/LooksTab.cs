using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>One footballer from near, whose skin, hair and beard can be changed.</summary>
public sealed class LooksTab : DeveloperTab
{
    private const int Skins = 6,
        HairColours = 8,
        Hairs = 12,
        Beards = 6;

    public override string Name => "Looks";

    public override Control Draw()
    {
        var players = (World.Game.CurrentUserClubData?.squad.playerData ?? [.. Game.g_PlayerData.Values.Take(30)]).ToList();
        var player = players[0];
        var room = new FittingRoom(Looks.Club(player.ClubId));
        var stage = new FittingStage(room, () => new Picture(Looks.Player(player), 320, 400));
        var codes = new Panel();
        var views = Choice("Seen", Enum.GetNames<CreationCameraType>(), 0, at => room.View = (CreationCameraType)at);
        Show(0);
        var side = Pose.Box("Footballer", Choice("Player", players.Select(one => one.ShortName), 0, Show), codes, views);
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

        void Dress()
        {
            room.Dress(new Footballer(new ManSheet(Outfit.Of(Looks.Club(player.ClubId)), Looks.Player(player)), isNear: true));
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
