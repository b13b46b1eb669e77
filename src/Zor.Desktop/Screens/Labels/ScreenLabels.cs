using Avalonia.Controls;
using Avalonia.LogicalTree;

namespace Zor.Desktop;

/// <summary>Writes the fixed labels of six large screens in the user's language, from tables of paths and keys.</summary>
public static partial class ScreenLabels
{
    // Columns of the position zones with their sides, and the lines in each from back to front.
    private static readonly (int Column, string Side)[] Sides = [(1, "pos-L"), (4, "pos-C"), (7, "pos-R")];
    private static readonly (int Row, string Line)[] Lines = [(1, "pos-D"), (2, "pos-DM"), (3, "pos-M"), (5, "pos-AM"), (7, "pos-F")];

    extension(Translation)
    {
        public static void TranslateSquadScreen(Control screen) => Write(screen, Squad);

        public static void TranslateFinancesScreen(Control screen) => Write(screen, Finances);

        public static void TranslateTacticInstructionScreen(Control screen) => Write(screen, Instructions);

        public static void TranslateClubTransfersScreen(Control screen) => Write(screen, ClubTransfers);

        public static void TranslateTransferScreen(Control screen) => Write(screen, TransferList);

        public static void TranslateTacticsScreen(Control screen, bool isMatchTactics)
        {
            var content = screen.Node("ScreenContainer/ScreenContent");
            Write(screen, isMatchTactics ? TacticsInMatch : TacticsAtClub);
            Write(screen, Tactics);
            if (!isMatchTactics)
                TextIn(content.Node("LeftOptionsPanel/AutoPickButton/Tooltip-tactics")).Text = Translation.GetText("auto-pick");
            TextIn(content.Node("LeftOptionsPanel/RolesButton/Tooltip-tactics")).Text = Translation.GetText("tactice-roles");
            foreach (var slot in content.Node<Panel>("ModalPanel/FormationSlide/Container").Children.Take(3))
                slot.Node<TextBlock>("Title").Text = Caption.Of(Translation.GetText("empty"));
            var zones = content.Node<Panel>("PosZones").Children;
            foreach (var (column, side) in Sides)
            {
                foreach (var (row, line) in Lines)
                    ((Panel)zones[column]).Children[row].Node<TextBlock>("TacticsPosText/Text").Text =
                        Translation.Upper(Translation.GetText(line)) + Translation.Upper(Translation.GetText(side));
            }
        }
    }

    private static void Write(Control screen, ScreenLabel[] labels)
    {
        foreach (var label in labels)
        {
            string text = Translation.GetText(label.Key);
            if (label.Second != null)
                text += " - " + Translation.GetText(label.Second);
            screen.Node<TextBlock>(label.Path).Text = label.Heading ? Caption.Of(text) : text;
        }
    }

    private static TextBlock TextIn(Control part) => part as TextBlock ?? part.GetLogicalDescendants().OfType<TextBlock>().First();
}
