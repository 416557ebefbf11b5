using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes what stands over a scene or leads to one: speech, captions, cards and the levels of a path.</summary>
public static class Scenes
{
    public static SpeechFrame Speech(this SceneObject parent, string next, string back, string skip)
    {
        // Low and wide, so that the people who speak are seen above it.
        var panel = parent.Panel(1580, 240, isPaper: true).At(Side.Bottom, 0, 26, 1580, 240);
        var speech = panel.Object.Add<SpeechFrame>();
        var field = panel.Field!;

        var oval = panel.Object.Surface(Skins.Cameo).At(Side.TopStart, 42, -168, 292, 376);
        speech.Portrait = oval.Object.Put<Image>("portrait").Filling(14);
        (speech.Portrait.TakesHits, speech.Portrait.KeepsProportions) = (false, true);
        speech.Speaker = panel.Object.TitlePlate("", widest: 360).At(Side.BottomStart, 28, 16, 320, 76).Text!;

        speech.View = field.ScrollingColumn().At(Side.TopStart, 376, 22, SpeechFrame.TextWidth, SpeechFrame.TextHeight);
        speech.Text = speech.View.Content!.Write("", TextStyles.Body.At(SpeechFrame.Usual), Palette.Ink).FittingHeight();
        field.BarFor(speech.View).At(Side.TopEnd, 276, 22, 14, SpeechFrame.TextHeight);

        speech.Next = field.Button(next, Signs.Next, Plate.Main).At(Side.TopEnd, 20, 22, 236, 76).Sounding(Sounds.PageTurn).GoingBack();
        speech.Back = field.Button(back).At(Side.TopEnd, 20, 112, 236, 76).Sounding(Sounds.PageTurn);
        speech.Skip = panel.Object.Button(skip, Signs.Skip, Plate.Least, size: 24).At(Side.TopEnd, 0, -84, 264, 60);
        return speech;
    }

    /// <summary>What fills the window beside a scene. It has a canvas of its own, behind everything.</summary>
    public static Surround Surround(this SceneObject parent)
    {
        var canvas = parent.Put<Canvas>("surround");
        canvas.Order = -1000;
        canvas.Object.Add<FixedSides>();
        var surround = canvas.Object.Add<Surround>();
        surround.First = canvas.Object.Surface(Skins.Board).Object;
        surround.Last = canvas.Object.Surface(Skins.Board).Object;
        return surround;
    }

    /// <summary>A line over a scene, at the foot of the screen.</summary>
    public static Caption Caption(this SceneObject parent, string text = "")
    {
        var caption = parent.Put<Caption>("caption").At(Side.Bottom, 0, 46, 900, 68);
        caption.Object.Add<Skin>().Kind = Skins.Caption;
        caption.Text = caption.Object.Write(text, TextStyles.Caption.Centred());
        return caption;
    }

    /// <summary>A few words beside what they are about.</summary>
    public static Bubble Bubble(this SceneObject parent, string text)
    {
        var bubble = parent.Put<Bubble>("bubble").At(Side.Middle, 0, 0, 200, 60);
        bubble.Object.Add<Skin>().Kind = Skins.Cell;
        bubble.Text = bubble.Object.Write(text, TextStyles.Note.Centred());
        return bubble;
    }

    /// <summary>Says what a thing is while the pointer rests on it.</summary>
    /// <param name="text">Key of the words.</param>
    /// <param name="numbers">Fill the places in them.</param>
    public static SceneObject Tells(this SceneObject item, string text, params IEnumerable<int> numbers)
    {
        var tip = item.Add<Tip>();
        (tip.Text, tip.Numbers) = (text, [.. numbers]);
        return item;
    }

    /// <summary>A picture with a title in a wooden frame, which can be pressed. What else belongs on it goes on its face.</summary>
    public static PushButton Card(this SceneObject parent, string title, Picture? picture = null)
    {
        const float foot = 104;
        var (button, face) = parent.Pressable($"card {title}");
        var skin = face.Add<Skin>();
        (skin.Kind, skin.Variant) = (Skins.Card, parent.Children.Count % 4);
        var window = face.Put<Image>("picture");
        (window.Picture, window.IsCropped, window.TakesHits) = (picture, true, false);
        var box = window.Object.AddBox().Stretch();
        (box.SizeDelta, box.Offset) = (new(-16, -8 - foot), new(0, (foot - 8) / 2));
        window.Object.Surface(Skins.Frame);
        var text = face.Write(title, TextStyles.SmallButton.At(22).Shrinking(0.87f) with { Shadow = 0.6f, LineSpacing = 1.1f });
        var line = text.Object.AddBox();
        (line.AnchorMin, line.AnchorMax, line.SizeDelta, line.Offset) = (new(0, 0), new(1, 0), new(-40, 50), new(0, 70));
        return button.Sized(284, 276).Sounding(Sounds.Knock);
    }

    /// <summary>A level of a path; <see cref="LevelStop.Show"/> says how it stands.</summary>
    /// <param name="invitation">On the plate below the level where the player goes on.</param>
    public static LevelStop Stop(this SceneObject parent, string invitation)
    {
        var (button, face) = parent.Pressable("level");
        var stop = button.Sized(124, 124).Object.Add<LevelStop>();
        stop.Button = button.Sounding(Sounds.Knock);
        stop.Disc = face.Add<Skin>();
        stop.Disc.Kind = Skins.Stop;
        stop.Number = face.Write("", TextStyles.StopNumber.Centred());
        stop.Lock = face.Symbol(Signs.Lock, Palette.Paper300, shade: 0.4f).At(Side.Middle, 0, -22, 38, 38).Object;
        stop.Watch = face.Symbol(Signs.Watch, Palette.Paper300, shade: 0.4f).At(Side.Middle, 0, -22, 34, 34).Object;

        var stars = face.Surface(Skins.Chip).At(Side.Bottom, 0, -22, 112, 38);
        stop.Stars = stars.Object.Stars(0, radius: 14);
        var loading = face.Surface(Skins.Chip).At(Side.Bottom, 0, -20, 124, 34);
        loading.Object.Symbol(Signs.Loading, Palette.Moon, shade: 0).At(Side.Start, 8, 0, 20, 20);
        stop.Loading = loading.Object.ProgressBar(0, Palette.Moon).At(Side.End, 14, 0, 78, 12);
        var plate = face.Surface(Skins.BrassPlate).At(Side.Bottom, 0, -64, 168, 52);
        stop.Invitation = plate.Object.Write(invitation, TextStyles.SmallButton.Centred().Shrinking(0.7f), Palette.Ink).Filling(10);
        return stop;
    }
}
