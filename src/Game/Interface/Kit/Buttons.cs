using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>What a text button is made of says how much it weighs.</summary>
public enum Plate
{
    /// <summary>Wood, for the usual.</summary>
    Usual,

    /// <summary>Brass: the one main action of a page. Enter presses it.</summary>
    Main,

    /// <summary>Claret: what undoes progress.</summary>
    Danger,

    /// <summary>A thin frame, for the least.</summary>
    Least,
}

/// <summary>Makes buttons. Each call adds one to a page and returns it.</summary>
public static class Buttons
{
    /// <param name="sign">One of <see cref="Signs"/>, before the text; arrows to the next stand behind it.</param>
    /// <param name="note">A smaller line below the text.</param>
    /// <param name="size">Of the text; it shrinks where it must.</param>
    public static PushButton Button(
        this SceneObject parent, string text, string? sign = null, Plate plate = Plate.Usual, string note = "", float size = 30)
    {
        var (button, face) = parent.Pressable($"button {text}");
        button.IsMain = plate == Plate.Main;
        var skin = face.Add<Skin>();
        skin.Kind = plate switch
        {
            Plate.Main => Skins.BrassPlate, Plate.Danger => Skins.ClaretPlate, Plate.Least => Skins.QuietPlate, _ => Skins.WoodPlate,
        };
        skin.Variant = parent.Children.Count % 4;

        var layout = face.Add<ButtonFace>();
        layout.Text = face.Write(text, StyleOn(plate, size).Centred(), InkOn(plate));
        if (note != "")
            layout.Note = face.Write(note, TextStyles.Note.At(21).Centred().Shrinking(0.9f));
        if (sign is not null)
            layout.Symbol = face.Symbol(sign, InkOn(plate), shade: plate == Plate.Main ? 0 : 0.4f);
        layout.IsSymbolAtEnd = sign == Signs.Next;
        foreach (var ink in face.AllBelow<Drawable>().Where(part => part is Label or Sign).ToArray())
            ink.FadeWith(InkOn(plate), plate == Plate.Least ? Palette.Brass100 : null);
        return button.Sounding(plate == Plate.Main ? Sounds.Latch : Sounds.Knock);
    }

    /// <summary>A round button with a symbol on enamel in a brass ring.</summary>
    /// <param name="label">Stands below it.</param>
    public static PushButton RoundButton(this SceneObject parent, string sign, string label = "", Colour enamel = default)
    {
        var (button, face) = parent.Pressable($"button {sign}");
        RoundFace(face, enamel, label);
        var symbol = face.Symbol(sign, Palette.Brass100, Palette.Brass300, 0.55f);
        symbol.Object.AddBox().AnchorMin = new(0.23f);
        symbol.Object.AddBox().AnchorMax = new(0.77f);
        symbol.FadeWith(Palette.Brass100);
        return button.Sounding(Sounds.Click);
    }

    /// <summary>A round button with a coloured thing on it.</summary>
    public static PushButton RoundButton(this SceneObject parent, Picture thing, string label = "", Colour enamel = default)
    {
        var (button, face) = parent.Pressable($"button {Texts.NameOf(thing)}");
        RoundFace(face, enamel, label);
        var picture = face.Thing(thing);
        picture.Object.AddBox().AnchorMin = new(0.14f);
        picture.Object.AddBox().AnchorMax = new(0.86f);
        return button.Sounding(Sounds.Click);
    }

    /// <summary>One of many choices of equal weight, on a quiet blue field.</summary>
    public static PushButton Cell(this SceneObject parent, string text)
    {
        var (button, face) = parent.Pressable($"cell {text}");
        face.Add<Skin>().Kind = Skins.Cell;
        face.Write(text, TextStyles.Body.At(27).Centred().Shrinking(0.7f) with { Weight = 600 }).Filling(12).FadeWith(Palette.Paper100);
        return button.Sounding(Sounds.Click);
    }

    /// <summary>A hollow with a thing in it that can be chosen; the thing goes on its face.</summary>
    public static PushButton Slot(this SceneObject parent, string name)
    {
        var (button, face) = parent.Pressable(name);
        face.Add<Skin>().Kind = Skins.Slot;
        return button.Sounding(Sounds.Click);
    }

    /// <summary>A star that the player can give; its skin is lit once he has.</summary>
    public static PushButton StarButton(this SceneObject parent)
    {
        var (button, face) = parent.Pressable("star");
        face.Surface(Skins.Star).Filling(8);
        return button.Sized(58, 58).Sounding(Sounds.Click);
    }

    /// <summary>The claret button at the upper end of a panel.</summary>
    public static PushButton CloseButton(this SceneObject panel, float size = 72) =>
        panel.RoundButton(Signs.Close, enamel: Palette.Claret.Lit(-0.15f)).At(Side.TopEnd, 14 - size / 2, 14 - size / 2, size, size).GoingBack();

    /// <summary>A small number on the upper end of a button; 0 hides it.</summary>
    public static Counter Badge(this PushButton button, int count, Colour hue = default)
    {
        var face = button.Object.Require<Feel>().Face!;
        return face.Badge(count, hue).At(Side.TopEnd, -8, -8, 34, 34);
    }

    /// <summary>Another sound than its kind has: one of <see cref="Sounds"/>.</summary>
    public static T Sounding<T>(this T control, string sound) where T : Control
    {
        control.Object.GetOrAdd<ControlSound>().Name = sound;
        return control;
    }

    /// <summary>A key presses it, too.</summary>
    public static PushButton PressedBy(this PushButton button, Key key)
    {
        button.Object.Add<Shortcut>().Key = key;
        return button;
    }

    /// <summary>Escape, a right click and a click beside its window press it, too.</summary>
    public static PushButton GoingBack(this PushButton button)
    {
        button.Object.Add<Exit>();
        return button;
    }

    /// <summary>A counter of the wallet; place it by its upper corner, its width follows the number.</summary>
    /// <param name="hasPlus">Ends in a brass disc with a plus: more can be had.</param>
    public static Chip Chip(this SceneObject parent, Picture thing, int count, bool hasPlus = false)
    {
        var chip = parent.Chip(Texts.NameOf(thing), count, face => face.Thing(thing).Object);
        if (hasPlus)
            chip.Object.Require<ChipLayout>().Plus = chip.Object.Require<Feel>().Face!.Surface(Skins.Plus).Object;
        return chip;
    }

    /// <summary>The same with one of <see cref="Signs"/>.</summary>
    public static Chip Chip(this SceneObject parent, string sign, int count) =>
        parent.Chip(sign, count, face => face.Symbol(sign, Palette.Brass100, Palette.Brass500, 0.4f).Object);

    private static Chip Chip(this SceneObject parent, string name, int count, Func<SceneObject, SceneObject> picture)
    {
        var (button, face) = parent.Pressable($"chip {name}");
        var chip = button.Object.Add<Chip>();
        var row = button.Object.Add<ChipLayout>();
        face.Add<Skin>().Kind = Skins.Chip;
        row.Picture = picture(face);
        var text = face.Write("", TextStyles.Figure);
        chip.Count = text.Object.Add<Counter>();
        (chip.Count.Text, chip.Count.Value, chip.Button, row.Number) = (text, count, button, text);
        button.Sized(120, 56).Sounding(Sounds.Click);
        return chip;
    }

    /// <summary>Tabs over the pages of a panel.</summary>
    public static Tabs Tabs(this SceneObject parent, params string[] names)
    {
        var row = parent.Put<Stack>("tabs").Sized(568, 60);
        (row.Align, row.Across, row.Spacing) = (Align.Fill, Align.Fill, 6);
        var tabs = row.Object.Add<Tabs>();
        foreach (var name in names)
        {
            var button = row.Object.Put<PushButton>($"tab {name}");
            var face = button.Object.Answering();
            var skin = face.Surface(Skins.Tab);
            skin.Variant = tabs.Buttons.Count;
            face.Write(name, TextStyles.SmallButton.Centred().Shrinking(0.7f)).Filling(8).FadeWith(Palette.Paper300, Palette.Brass100);
            tabs.Buttons.Add(button.Sounding(Sounds.PageTurn));
        }
        var line = row.Object.Rule().Free();
        line.Hue = Palette.Brass500;
        var box = line.Object.AddBox();
        (box.AnchorMin, box.AnchorMax, box.SizeDelta, box.Offset) = (new(0, 0), new(1, 0), new(0, 3), default);
        return tabs;
    }

    internal static (PushButton Button, SceneObject Face) Pressable(this SceneObject parent, string name)
    {
        var button = parent.Put<PushButton>(name);
        return (button, button.Object.AddFace());
    }

    /// <summary>
    /// What rises and sinks, apart from what the pointer meets: or the edge of a button would run away from under it.
    /// </summary>
    internal static SceneObject AddFace(this SceneObject control)
    {
        control.Add<Image>().Opacity = 0;
        var face = control.AddChild("face");
        face.AddBox().Stretch();
        control.Add<Feel>().Face = face;
        return face;
    }

    /// <summary>Takes the pointer on the whole box of a control that stays where it is.</summary>
    internal static SceneObject Answering(this SceneObject control)
    {
        control.Add<Image>().Opacity = 0;
        control.Add<Feel>();
        return control;
    }

    private static void RoundFace(SceneObject face, Colour enamel, string label)
    {
        var skin = face.Add<Skin>();
        (skin.Kind, skin.Hue) = (Skins.RoundButton, enamel);
        if (label == "")
            return;
        var text = face.Write(label, TextStyles.Label.At(20).Centred().Shrinking(0.95f) with { Shadow = 0.9f, LineSpacing = 1.1f }, Palette.Paper100);
        text.TakesHits = true;      // its words belong to the button
        var box = text.Object.AddBox();
        (box.AnchorMin, box.AnchorMax, box.Pivot) = (new(-0.3f, 0), new(1.3f, 0), new(0.5f, 1));
        (box.SizeDelta, box.Offset, text.Vertical) = (new(0, 52), new(0, -12), Align.Start);
    }

    private static Colour InkOn(Plate plate) => plate switch
    {
        Plate.Main => Palette.Ink, Plate.Least => Palette.Brass300, _ => Palette.Paper100,
    };

    private static TextStyle StyleOn(Plate plate, float size) => TextStyles.Button.At(size).Shrinking(0.8f) with
    {
        LineSpacing = 1.12f, Shadow = plate == Plate.Main ? 0.7f : 0.55f, ShadowColour = plate == Plate.Main ? Palette.Brass100 : Colour.Black,
    };
}
