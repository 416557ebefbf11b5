using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Kit;

/// <summary>A small game that is played over the level and can be lost: a <see cref="SmallGame"/> on its field, and pictures.</summary>
public abstract class MiniGameDesign : BoardDesign
{
    /// <summary>What the player has three of, or more.</summary>
    public virtual Painting Heart => Hearts.Red;

    public virtual int HeartCount => 3;

    /// <summary>What the button says that begins again after a loss, if that isn't from the start.</summary>
    protected virtual string? Again => null;

    /// <summary>Connects it with what surrounds it.</summary>
    public void Join(MiniGameFrame frame, Picture heart)
    {
        var game = Field.Require<SmallGame>();
        game.Join(frame.Manager);
        game.Way = frame.Way;
        if (Again is { } again)
            frame.Manager.ResetButtons[^1].Object.GetBelow<LocalizeText>()!.LocalizationKey = again;
        frame.Stand.SelfShown = HeartCount > 0 || game.Waves > 1 || game.Seconds > 0;
        if (HeartCount > 0 && Heart != Hearts.Red)
        {
            var more = frame.Manager.OutOfMovesBuyWithHintButton!.Object;
            more.GetBelow<LocalizeText>()!.LocalizationKey = "Game_OneMore";
            var what = more.AddChild("of what").At(Side.Start, 36, 0, Hearts.Size, Hearts.Size).Add<Image>();
            (what.Picture, what.TakesHits) = (heart, false);
            frame.Manager.OutOfMovesBuyWithAdsButton!.Object.AllBelow<LocalizeText>().Last().LocalizationKey = "Game_AllAgain";
        }
        if (HeartCount == 0)
        {
            frame.Stand.At(Side.Top, 0, 12, 354, 72);       // the bar alone, with its margins
            frame.Manager.OutOfMovesBuyWithHintButton!.Object.GetBelow<LocalizeText>()!.LocalizationKey = "Speech_Close";
            // Without waves or time nothing was reached that could be kept: to go on is to start over.
            frame.Manager.OutOfMovesBuyWithHintButton.Object.SelfShown = frame.Stand.SelfShown;
            frame.Manager.OutOfMovesBuyWithAdsButton!.Object.AllBelow<LocalizeText>().Last().LocalizationKey = "Game_Slower";
        }
        for (var i = 1; i < game.Waves; i++)
            Mark(frame.Way.Object, (float)i / game.Waves);
        for (var i = 0; i < HeartCount; i++)
        {
            var place = frame.Hearts.Put<Image>($"heart {i}").Sized(Hearts.Size, Hearts.Size);
            (place.Picture, place.Colour) = (heart, new(0, 0, 0.1f, 0.45f));
            var full = place.Object.Put<Image>("full").Filling();
            full.Picture = heart;
            game.Hearts.Add(full);
        }
    }

    /// <summary>Between two waves.</summary>
    private static void Mark(SceneObject way, float share)
    {
        var mark = way.Put<Image>($"mark {share:0.00}");
        (mark.Colour, mark.TakesHits) = (Palette.Brass300, false);
        var box = mark.Object.AddBox();
        (box.AnchorMin, box.AnchorMax, box.SizeDelta) = (new(share, 0), new(share, 1), new(3, -6));
    }
}
