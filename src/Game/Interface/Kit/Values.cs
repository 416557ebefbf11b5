/*
 * Builds the value controls of the interface (sliders, switches, ticks, lists, text fields) and
 * the marks that only show a value, such as bars, badges, tags and stars. Each public method puts
 * objects below a parent, hands the drawn parts to a look component or to the control itself, and
 * returns the control. Sliders and switches come alone or in a named row, and both forms end in
 * the same private helper. That helper takes the control and the place to draw in separately,
 * because in a row the control sits on the row itself while its track is drawn in a smaller group.
 */
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Makes controls that hold a value, and the marks that show one.</summary>
public static class Values
{
    private const float KnobSize = 44;

    /// <summary>A slider alone.</summary>
    public static Slider Slider(this SceneObject parent, float value = 0)
    {
        var slider = parent.Put<Slider>("slider").Sized(416, 64);
        // Answering returns the object it was called on, so here the control and the place of its
        // track are one object.
        return slider.WithTrack(slider.Object.Answering(), value);
    }

    /// <summary>A named slider with its value in per cent. It answers on the whole row.</summary>
    public static Slider SliderRow(this SceneObject parent, string sign, string name, float value = 0)
    {
        var row = parent.NamedRow(sign, name).Answering();
        var slider = row.Add<Slider>().WithTrack(row.Put<Group>("track").Sized(416, 64).Object, value);
        // WithTrack has just added the SliderLook to the row, which is the slider's own object;
        // asking for it any earlier would find none.
        slider.Object.Require<SliderLook>().Figure = row.Write("", TextStyles.Figure.AtEnd()).Sized(80, 40);
        return slider;
    }

    /// <summary>A switch alone.</summary>
    public static Toggle Switch(this SceneObject parent, bool isSet = false)
    {
        var toggle = parent.Put<Toggle>("switch").Sized(96, 48);
        return toggle.WithSwitch(toggle.Object.Answering(), isSet);
    }

    /// <summary>A named switch. It answers on the whole row.</summary>
    public static Toggle SwitchRow(this SceneObject parent, string sign, string name, bool isSet = false)
    {
        var row = parent.NamedRow(sign, name).Answering();
        return row.Add<Toggle>().WithSwitch(row.Put<Group>("switch").Sized(96, 48).Object, isSet);
    }

    /// <summary>A box for a tick.</summary>
    public static Toggle Tick(this SceneObject parent, bool isSet = false)
    {
        var toggle = parent.Put<Toggle>("tick").Sized(44, 44);
        toggle.IsSet = isSet;
        var face = toggle.Object.Answering();
        face.Surface(Skins.Tick);
        // A tick borrows the look of a switch but sets only its OnMark. Track, OffMark and Knob
        // are not set here, so a change to SwitchLook must still work without them.
        toggle.Object.Add<SwitchLook>().OnMark = face.Symbol(Signs.Tick, Palette.Brass100, Palette.Brass300).Filling(6).Object;
        return toggle.Sounding("");
    }

    /// <summary>A box for a tick with its name beside it. It answers on the whole row.</summary>
    public static Toggle TickRow(this SceneObject parent, string name, bool isSet = false)
    {
        var row = parent.Row(16, align: Align.Center).Sized(600, 56).Answering();
        var toggle = row.Add<Toggle>();
        toggle.IsSet = isSet;
        var box = row.Put<Group>("box").Sized(44, 44).Object;
        box.Surface(Skins.Tick);
        // The look goes on the row beside the toggle, though the mark it shows lies in the box.
        row.Add<SwitchLook>().OnMark = box.Symbol(Signs.Tick, Palette.Brass100, Palette.Brass300).Filling(6).Object;
        row.Write(name, TextStyles.Note).Sized(200, 56).Fitting();
        return toggle.Sounding("");
    }

    public static ProgressBar ProgressBar(this SceneObject parent, float value = 0, Colour hue = default)
    {
        var bar = parent.Put<ProgressBar>("bar").Sized(264, 22);
        bar.Object.Add<Skin>().Kind = Skins.Groove;
        bar.Fill = bar.Object.Surface(Skins.Fill, hue).Object;
        bar.Value = value;
        return bar;
    }

    /// <summary>A small number on a round field.</summary>
    public static Counter Badge(this SceneObject parent, int count, Colour hue = default)
    {
        var badge = parent.Put<Counter>("badge").Sized(34, 34);
        var skin = badge.Object.Add<Skin>();
        (skin.Kind, skin.Hue) = (Skins.Badge, hue);
        // The label starts empty, since the number comes from the counter, which gets its label
        // before its value.
        badge.Text = badge.Object.Write("", TextStyles.SmallFigure.Centred(), Colour.White);
        (badge.IsBadge, badge.Value) = (true, count);
        return badge;
    }

    /// <summary>A short word on its colour, as wide as it needs to be.</summary>
    public static Stack Tag(this SceneObject parent, string text, Colour hue)
    {
        // The width follows the word in two steps: Fitting sizes the label to its text, and
        // FitsLength sizes the tag to the label plus 14 at either end. A word 60 wide gives a tag
        // of 88.
        var tag = parent.Put<Stack>("tag").Sized(80, 32);
        (tag.FitsLength, tag.Padding) = (true, new(14, 0, 14, 0));
        var skin = tag.Object.Add<Skin>();
        (skin.Kind, skin.Hue) = (Skins.Tag, hue);
        tag.Object.Write(text, TextStyles.SmallFigure.At(19), Colour.White).Sized(50, 32).Fitting();
        return tag;
    }

    /// <summary>Stars side by side, each with this radius.</summary>
    public static StarRow Stars(this SceneObject parent, int won, int of = 3, float radius = 24)
    {
        // Each star takes its diameter and a gap of 0.15 radius. Three of radius 24 get a row of
        // 154.8 and need 151.2, as there is one gap fewer than stars; centring splits the rest.
        var row = parent.Put<Stack>("stars").Sized(of * radius * 2.15f, radius * 2);
        (row.Spacing, row.Align) = (radius * 0.15f, Align.Center);
        var stars = row.Object.Add<StarRow>();
        for (var i = 0; i < of; i++)
        {
            stars.Stars.Add(row.Object.Put<Skin>($"star {i + 1}").Sized(radius * 2, radius * 2));
            stars.Stars[i].Kind = Skins.Star;
        }
        // Set after the loop, when the row already holds its stars.
        stars.Won = won;
        return stars;
    }

    /// <summary>One text of several; pressing it opens the others below it.</summary>
    public static OptionList Choice(this SceneObject parent, IEnumerable<string> options, int selected = 0)
    {
        const float rowHeight = 56;
        var list = parent.Put<OptionList>("choice").Sized(248, 56);
        // Copies the options into a collection of the list's own, which must be filled before the
        // height below is worked out from its count.
        list.Options = [.. options];
        list.Selected = selected;
        var face = list.Object.Answering();
        face.Add<Skin>().Kind = Skins.Choice;
        var look = list.Object.Add<ChoiceLook>();
        look.Text = face.Write("", TextStyles.Label.Shrinking(0.85f));
        // Leaves 20 free before the text and 50 behind it, where the hook takes up the space from
        // 18 to 38 off the end.
        var text = look.Text.Object.AddBox().Stretch();
        (text.SizeDelta, text.Offset) = (new(-70, 0), new(-15, 0));
        face.Surface(Skins.Hook).At(Side.End, 18, 0, 20, 20);

        // The 12 is the column's padding of 6 above and below, so three options make 3 * 56 + 12 =
        // 180. The height is worked out once, here; options changed later do not alter it.
        list.List = list.Object.OptionRows(list.Options.Count * rowHeight + 12);
        list.Rows = list.List.Column(spacing: 0, new(6));
        // The template hangs on the list, not in the column of rows, so it takes no place among
        // them.
        list.RowTemplate = list.List.OptionRow(rowHeight);
        return list.Sounding(Sounds.Click);
    }

    /// <summary>
    /// Draws the track in the given place but adds the look and the sound to the slider's own
    /// object. The value goes to both bar and slider, so they agree from the start.
    /// </summary>
    private static Slider WithTrack(this Slider slider, SceneObject place, float value)
    {
        var bar = place.ProgressBar(value);
        // Replaces the bar's usual 264 by 22 with the full width of the place and a height of 18,
        // centred. The knob is 44 high and so stands out 13 above and below.
        var box = bar.Object.AddBox();
        (box.AnchorMin, box.AnchorMax, box.SizeDelta) = (new(0, 0.5f), new(1, 0.5f), new(0, 18));
        var knob = bar.Object.Put<Skin>("knob").Sized(KnobSize, KnobSize);
        (knob.Kind, knob.IsLit) = (Skins.Knob, true);
        var look = slider.Object.Add<SliderLook>();
        (look.Knob, look.Bar) = (knob.Object, bar);
        (slider.Track, slider.Value) = (bar.Object, value);
        return slider.Sounding("");
    }

    private static Toggle WithSwitch(this Toggle toggle, SceneObject place, bool isSet)
    {
        var look = toggle.Object.Add<SwitchLook>();
        look.Track = place.Surface(Skins.Switch);
        // The two marks lie at opposite ends of the track, the tick at the start and the other at
        // the end.
        look.OnMark = place.Symbol(Signs.Tick, Colour.White, shade: 0).At(Side.Start, 15, 0, 26, 26).Object;
        look.OffMark = place.Surface(Skins.OffMark).At(Side.End, 18, 0, 20, 20).Object;
        look.Knob = place.Surface(Skins.Knob).Sized(38, 38).Object;
        toggle.IsSet = isSet;
        return toggle.Sounding("");
    }

    /// <summary>
    /// The caller adds its control after the name, and makes the row answer to the pointer itself.
    /// </summary>
    private static SceneObject NamedRow(this SceneObject parent, string sign, string name)
    {
        var row = parent.Row(24).Sized(600, 64);
        row.Symbol(sign, Palette.Brass100, Palette.Brass500).Sized(42, 42);
        row.Write(name, TextStyles.Button.At(28).Shrinking(0.7f)).Sized(330, 64).Sharing();
        return row;
    }

    private static SceneObject OptionRow(this SceneObject list, float height)
    {
        var button = list.Put<PushButton>("option");
        var face = button.Object.Answering();
        face.Add<Skin>().Kind = Skins.Option;
        face.Write("", TextStyles.Label.Shrinking(0.85f)).Filling(14).FadeWith(Palette.Paper100, Palette.Brass100);
        // Hidden because it is only a pattern for rows. The column fills across, so the width of
        // 100 does not last there.
        button.Sized(100, height).Sounding(Sounds.Click).Object.Hide();
        return button.Object;
    }

    private static SceneObject OptionRows(this SceneObject list, float height)
    {
        var rows = list.Surface(Skins.OptionList);
        // Hangs from the lower edge of the control: as wide as it, with its top 8 below.
        var box = rows.Object.AddBox();
        (box.AnchorMin, box.AnchorMax, box.Pivot) = (new(0, 0), new(1, 0), new(0.5f, 1));
        (box.SizeDelta, box.Offset) = (new(0, height), new(0, -8));
        // Over everything else, and a click anywhere beside it closes it.
        rows.Object.Add(new Canvas { FillsScreen = false, Order = 100 });
        // The hit margin reaches 10,000 beyond the box on every side, which is how a click beside
        // the list lands on it.
        rows.Object.Add<ClipArea>().OptsOut = true;
        (rows.TakesHits, rows.HitMargin) = (true, 10_000);
        rows.Object.Hide();
        return rows.Object;
    }

    /// <summary>One line to write in.</summary>
    public static TextField Field(this SceneObject parent, string hint = "", int maxLength = 0)
    {
        var field = parent.Put<TextField>("field").Sized(416, 60);
        (field.Hint, field.MaxLength) = (hint, maxLength);
        var face = field.Object.Answering();
        face.Add<Skin>().Kind = Skins.Field;
        var look = field.Object.Add<FieldLook>();
        var window = face.Put<ClipArea>("window").Filling();
        // Keeps 18 free at either side, so a field 416 wide shows 380 of its text and the window
        // clips the rest.
        window.Object.AddBox().SizeDelta = new(-36, 0);
        look.Text = window.Object.Write("", TextStyles.Body);
        // With the pivot at the start, the text keeps its beginning in place as its box changes
        // width.
        look.Text.Object.AddBox().Pivot = new(0, 0.5f);
        // The caret is a child of the text, so it moves along when the text is shifted in the
        // window.
        look.Caret = look.Text.Object.Surface(Skins.Rule, Palette.Brass300).At(Side.Start, 0, 0, 3, 34).Object;
        return field;
    }
}
