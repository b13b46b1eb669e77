using Avalonia.Controls;
using Avalonia.Input.Platform;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>Pieces of drawing that many screens share.</summary>
public static partial class ScreenHelpers
{
    extension(Helpers)
    {
        /// <summary>Marks recent results, one child for each letter of the form; children beyond it stay as they are.</summary>
        public static void DrawForm(Panel formContainer, string fullForm)
        {
            for (int i = 0; i < fullForm.Length; i++)
            {
                var mark = (Border)formContainer.Children[i];
                mark.IsVisible = true;
                mark.Background = fullForm[i] switch { 'W' => Paint.FormWin, 'D' => Paint.FormDraw, _ => Paint.FormLoss };
                if (mark.Child is TextBlock letter)
                    letter.Text = fullForm[i].ToString();
            }
        }

        /// <summary>Puts a competition's badge into a picture. The world cup of clubs and unknown kinds leave it as it is.</summary>
        public static void LoadCompetitionImage(int competitionType, int competitionID, Picture image)
        {
            switch ((CompetitionType)competitionType)
            {
                case CompetitionType.InternationalFriendly or CompetitionType.Friendly or CompetitionType.PreSeasonComp:
                    image.Recipe = PackagedPictures.Find("IconImages/icon_friendly");
                    break;
                case CompetitionType.International:
                    ImageController.Instance.LoadImage(competitionID, image, ImageType.InternationalCup);
                    break;
                case CompetitionType.League or CompetitionType.PromotionPlayoff or CompetitionType.RelegationPlayoff:
                    ImageController.Instance.LoadImage(competitionID, image, ImageType.League);
                    break;
                case CompetitionType.Cup:
                    ImageController.Instance.LoadImage(competitionID, image, ImageType.Cup);
                    break;
                case CompetitionType.Continental:
                    ImageController.Instance.LoadImage(competitionID, image, ImageType.ContiComp);
                    break;
            }
        }

        public static void SetChildrenActive(bool active, Panel? parent)
        {
            foreach (var child in parent?.Children ?? [])
                child.IsVisible = active;
        }

        public static void CopyToClipboard(string textToCopy)
        {
            if (Stage.Current is { } stage && TopLevel.GetTopLevel(stage)?.Clipboard is { } clipboard)
                _ = Background.Watch(clipboard.SetTextAsync(textToCopy));
        }

        /// <summary>Six digits for a colour; how much shows through is left out.</summary>
        public static string ToHex(Color colour) => $"{colour.R:X2}{colour.G:X2}{colour.B:X2}";
    }
}
