/*
 * Explains one trait in a modal and offers the pressed level for purchase. Open finds the trait by
 * the level's TraitID, and Fill builds the icon, the description, the list of levels and the foot.
 * Foot decides between owned, available, waiting for an earlier step and waiting for a badge, and
 * asks UserManagerProfileController for the state. The changed callback travels from Open down to
 * the buttons, so that the caller can redraw after a purchase.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What a trait does, what each of its levels gives, and how the user gets the one that he has pressed.</summary>
public class ManagerTraitModal : Border
{
    private static readonly ModalRow Row = new("Modals/ManagerTraitModal");

    public static void Open(ManagerTraitLevelDrawable level, Action changed)
    {
        // TraitID is used directly as the index, so the order of StaticTraits has to agree with
        // the ids.
        var trait = UserManagerProfileController.StaticTraits[level.TraitID];
        // The title is the trait's name, known only at run time, so it is passed here and not set
        // in Row. TextKey.Unchecked turns that name from the data into a key.
        var modal = (ManagerTraitModal)ModalController.Instance.DisplayModal(Row, Translation.GetText(TextKey.Unchecked(trait.TraitName)));
        modal.Fill(trait, level, changed);
    }

    /// <summary>
    /// Adds to the modal's panel without clearing it, so it should run once for each modal shown.
    /// </summary>
    private void Fill(ManagerTrait trait, ManagerTraitLevelDrawable level, Action changed)
    {
        var icon = new Border
        {
            Classes = { "club" },
            Width = 72,
            Height = 72,
            CornerRadius = new CornerRadius(6),
            VerticalAlignment = VerticalAlignment.Top,
            Child = new GameIcon
            {
                Icon = ManagerTraitLevelDrawable.GetImageString(trait.TraitID),
                Size = 40,
                Foreground = Paint.ClubOn,
                HorizontalAlignment = HorizontalAlignment.Center,
                VerticalAlignment = VerticalAlignment.Center,
            },
        };
        var words = Pose.Column(4, Pose.Text(TraitTexts.Kind(trait), "caption"), Pose.Text(TraitTexts.Describe(trait), "reading"));
        var content = Pose.Column(20, new DockPanel { HorizontalSpacing = 18, Children = { icon, words } });
        // A trait whose levels all have an amount of 0 has nothing to compare, so the list is left
        // out.
        if (trait.Levels.Exists(entry => entry.AffectAmount != 0))
            content.Children.Add(Levels(trait, level));
        content.Children.Add(Foot(trait, level, changed));
        this.Node<Panel>("BottomPanel").Children.Add(content);
    }

    private static StackPanel Levels(ManagerTrait trait, ManagerTraitLevelDrawable pressed)
    {
        var lines = new StackPanel().Id("BenefitContainer");
        foreach (var (number, level) in trait.Levels.Index())
        {
            // Levels count from 0 here and in CurrentTraitLevel. With a current level of 1,
            // entries 0 and 1 are ticked, and the user reads them as levels 1 and 2. Without a
            // trait in this area the comparison with null is false, so nothing is ticked.
            bool isOwned = UserManagerProfileController.GetUserTrait(trait.Area)?.CurrentTraitLevel >= number;
            var name = Pose.Text(Translation.GetText("level-number", ("Level", $"{number + 1}")), number == pressed.Level ? "bold" : "t2");
            var mark = new GameIcon
            {
                Icon = isOwned ? "CheckBold" : "Minus",
                Size = 16,
                Foreground = isOwned ? Paint.Pos : Paint.T3,
                VerticalAlignment = VerticalAlignment.Center,
            };
            var benefit = Pose.Text(TraitTexts.Explain(level, trait, number), "bold");
            benefit[DockPanel.DockProperty] = Dock.Right;
            // The name comes last because the last child of a DockPanel fills what the mark on the
            // left and the benefit on the right leave over.
            lines.Children.Add(
                new Border
                {
                    Background = number == pressed.Level ? Paint.Raise : null,
                    CornerRadius = new CornerRadius(4),
                    Padding = new Thickness(12, 7),
                    Child = new DockPanel { HorizontalSpacing = 10, Children = { mark, benefit, name } },
                }
            );
        }
        return lines;
    }

    /// <summary>
    /// The order of the checks matters, as each case relies on the ones before it having failed:
    /// owned, then purchasable, then badge reached, and last badge missing.
    /// </summary>
    private static Control Foot(ManagerTrait trait, ManagerTraitLevelDrawable level, Action changed)
    {
        var profile = UserManagerProfileController.GetUserManagerProfileCurrent();
        if (UserManagerProfileController.TraitLevelIsUnlocked(level))
            return Sentence("CheckCircle", Translation.GetText("trait-owned"), Paint.Pos).Id("UnlockedObj");
        if (UserManagerProfileController.TraitIsAvailable(level))
        {
            var buy = new Button
            {
                Classes = { "primary", "large" },
                HorizontalAlignment = HorizontalAlignment.Right,
                Content = Translation.GetText("get-trait"),
            }.Id("ConfirmBtn");
            buy.OnPress(() =>
            {
                // A refused purchase changes nothing and leaves the modal open. The call is given
                // the area and not the pressed level, so the controller itself settles which level
                // is bought.
                if (!UserManagerProfileController.PurchaseTrait(trait.Area))
                    return;
                UserManagerProfileController.SetBaseManager();
                AudioController.Instance.PlaySmallPurchaseSFX();
                // The modal is closed before changed runs, so the caller redraws with the purchase
                // already made.
                ModalController.Instance.CloseModal();
                changed();
            });
            // A free level gets its own sentence. Otherwise the price stands beside the points he
            // has: a cost of 2 with 5 points passes 2 and 5.
            var left = Pose.Text(
                level.LevelCost == 0
                    ? Translation.GetText("costs-nothing")
                    : Translation.GetText("costs-points", ("Number", $"{level.LevelCost}"), ("Total", $"{profile.ManagerPoints}")),
                "t2"
            );
            left.VerticalAlignment = VerticalAlignment.Center;
            buy[DockPanel.DockProperty] = Dock.Right;
            return new DockPanel { Children = { buy, left } };
        }
        // He has the badge but still cannot buy, so the text points to the level before this one.
        if (UserManagerProfileController.HasBadgeFor(level))
            return Sentence("LockOutline", Translation.GetText("trait-level-before"), Paint.T2).Id("LockedObj");
        var badge = (ManagerBadge)level.RequiredBadgeLevel;
        // Badges count from 1 and the list of levels from 0, so a required badge of 3 reads entry
        // 2. The badge must be at least 1 here. Traits that come by themselves get a different
        // sentence, but the same number.
        string wait = Translation.GetText(
            TraitTexts.ComesByItself(trait) ? "trait-comes-at-level" : "available-at-level",
            ("number", $"{UserManagerReputation.ManagerBadgeLevels[level.RequiredBadgeLevel - 1]}")
        );
        var sooner = new Button
        {
            Content = Translation.GetText(
                "buy-badge-for-credits",
                ("Badge", UserManagerReputation.GetBadgeName(badge)),
                ("Credits", $"{UserManagerReputation.PriceOf(badge)}")
            ),
            HorizontalAlignment = HorizontalAlignment.Right,
        }.Id("BuyBadgesBtn");
        // This modal makes way before the badge purchase begins; changed is passed on, so the page
        // is redrawn from there.
        sooner.OnPress(() =>
        {
            ModalController.Instance.CloseModal();
            BadgePurchase.Buy(badge, changed);
        });
        return Pose.Column(16, Sentence("LockOutline", wait, Paint.T2), sooner).Id("LockedObj");
    }

    /// <summary>
    /// The icon docks left and the text fills the remaining width, where it can wrap.
    /// </summary>
    private static DockPanel Sentence(string icon, string text, Avalonia.Media.IBrush colour) =>
        new()
        {
            HorizontalSpacing = 10,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = 20,
                    Foreground = colour,
                    VerticalAlignment = VerticalAlignment.Top,
                },
                Pose.Text(text, "bold", "wrap"),
            },
        };
}
