/*
 * Lays the interface's controls out on a single page, with states such as hover and pressed set
 * through Shown, so that no pointer is needed to see them. Build makes the ground first and then
 * five blocks, which share nothing but the page. Places are fixed numbers from the top start
 * corner, so a block that grows can run into its neighbour. Head titles a block, and Note labels
 * its rows and columns.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Interface;

/// <summary>Every control in all its states, to be looked at while working on the interface.</summary>
public sealed class ControlSheet : SceneDesign
{
    /// <summary>
    /// The same strings head the columns and go to Shown, so changing a heading also changes the
    /// state that is asked for.
    /// </summary>
    private static readonly string[] states = ["Normal", "Hover", "Pressed", "Disabled", "Focus"];

    public override string Name => "Interface/Controls";

    protected override void Build()
    {
        Root("camera").Add<Camera>();
        var page = Page("page");
        page.Surface(Skins.Night);
        Buttons(page);
        PanelsAndSlots(page);
        ValuesAndMarks(page);
        Counters(page);
        Levels(page);
    }

    private static void Buttons(SceneObject page)
    {
        Head(page, "Buttons", 48, 40, 1176);
        // Columns begin at 186 and stand 204 apart. The buttons below repeat these figures with a
        // width of 180, which leaves 24 between them; the last column runs from 1002 to 1182.
        for (var i = 0; i < states.Length; i++)
            Note(page, states[i], 186 + i * 204, 84, 180).Style = TextStyles.Note.At(20).Centred();
        var kinds = new[] { (Plate.Main, "Main", "Continue"), (Plate.Usual, "Usual", "Chapters"), (Plate.Danger, "Danger", "Start over"), (Plate.Least, "Least", "Skip") };
        for (var row = 0; row < kinds.Length; row++)
        {
            var (plate, name, text) = kinds[row];
            // The label begins 20 below the top of its buttons, at 146 against 126, because (72 -
            // 32) / 2 = 20 centres its 32 on their 72.
            Note(page, name, 48, 146 + row * 96, 130);
            for (var i = 0; i < states.Length; i++)
                page.Button(text, plate: plate, size: 26).At(Side.TopStart, 186 + i * 204, 126 + row * 96, 180, 72).Shown(states[i]);
        }
        Note(page, "Round", 48, 540, 130);
        // Here 236 is 186 + (180 - 80) / 2, which centres the round button of 80 in its column of
        // 180.
        for (var i = 0; i < states.Length; i++)
            page.RoundButton(Signs.Cog).At(Side.TopStart, 236 + i * 204, 516, 80, 80).Shown(states[i]);
    }

    private static void PanelsAndSlots(SceneObject page)
    {
        Head(page, "Panel", 1272, 40, 600);
        var blue = page.Panel(400, 236, "Title", closes: true).At(Side.TopStart, 1290, 138, 400, 236);
        blue.Field!.Write("Deep blue for choices and settings.", TextStyles.Note.Centred()).Filling(30);
        var paper = page.Panel(400, 196, isPaper: true).At(Side.TopStart, 1290, 408, 400, 196);
        paper.Field!.Write("Parchment for speech, letters and long reading.", TextStyles.Note.Centred(), Palette.Ink).Filling(30);
        // Four slots, one case each: empty, with a key, lit with a key, and with a bulb that bears
        // a badge of 3. They are 108 high and 124 apart, so 16 stays free between them.
        for (var i = 0; i < 4; i++)
        {
            var slot = page.Surface(Skins.Slot).At(Side.TopStart, 1750, 128 + i * 124, 108, 108);
            slot.IsLit = i == 2;
            if (i > 0)
                slot.Object.Thing(i < 3 ? Things.Key : Things.Bulb).Filling(16);
            if (i == 3)
                slot.Object.Badge(3, Palette.Night600).At(Side.BottomEnd, -2, -2, 34, 34);
        }
    }

    private static void ValuesAndMarks(SceneObject page)
    {
        Head(page, "Values", 48, 646, 560);
        Note(page, "Slider", 48, 710, 130);
        page.Slider(0.4f).At(Side.TopStart, 186, 694, 180, 64);
        page.Slider(0.7f).At(Side.TopStart, 410, 694, 180, 64).Shown("Hover");
        Note(page, "Switch", 48, 780, 130);
        page.Switch(true).At(Side.TopStart, 186, 772, 96, 48);
        page.Switch().At(Side.TopStart, 306, 772, 96, 48);
        page.Tick(true).At(Side.TopStart, 430, 774, 44, 44);
        page.Tick().At(Side.TopStart, 492, 774, 44, 44);
        Note(page, "Progress", 48, 846, 130);
        page.ProgressBar(0.46f).At(Side.TopStart, 186, 851, 180, 22);
        page.ProgressBar(1, Palette.Sage).At(Side.TopStart, 390, 851, 96, 22);
        page.ProgressBar(0.6f, Palette.Moon).At(Side.TopStart, 510, 851, 96, 22);
        Note(page, "Scroll", 48, 906, 130);
        var view = page.ScrollingRow().At(Side.TopStart, 186, 890, 196, 20);
        // The content is only there to be wider than its view, 490 against 196, so that the bars
        // have something to scroll. Its opacity of 0 leaves just the bars to be seen.
        view.Content!.Put<Image>("content").Sized(490, 10).Opacity = 0;
        page.BarFor(view).At(Side.TopStart, 186, 915, 200, 14);
        // A second bar for the same view, so both follow one scroll position while only this one
        // shows the hover state.
        page.BarFor(view).At(Side.TopStart, 410, 915, 196, 14).Shown("Hover");
        Note(page, "Choice", 48, 980, 130);
        page.Choice(["New to old", "Easy to expert", "Old to new"]).At(Side.TopStart, 186, 966, 220, 60);
        page.Field("Your name", 20).At(Side.TopStart, 430, 966, 176, 60);
    }

    private static void Counters(SceneObject page)
    {
        Head(page, "Counters and tags", 656, 646, 568);
        var chips = page.Row(16).At(Side.TopStart, 656, 698, 568, 56);
        chips.Chip(Things.Coin, 1250, hasPlus: true);
        chips.Chip(Things.Key, 4);
        chips.Chip(Things.Bulb, 8).Button!.Shown("Hover");
        chips.Badge(1);
        chips.Badge(12);
        var tags = page.Row(14).At(Side.TopStart, 656, 780, 568, 32);
        // The hues are written out here and not taken from Palette, so a change there does not
        // reach these tags.
        foreach (var (name, hue) in new[] { ("Beginner", "#4F7A46"), ("Easy", "#3F6E86"), ("Intermediate", "#9A6A26"), ("Expert", "#9A3346"), ("Soon", "#4A4668") })
            tags.Tag(name, Colour.Hex(hue));
        page.Stars(3).At(Side.TopStart, 656, 838, 156, 48);
        page.Stars(1).At(Side.TopStart, 842, 838, 156, 48);
        page.Stars(4, 5, 18).At(Side.TopStart, 1030, 844, 194, 36);
        page.Tabs("Coins", "Hints", "Keys").At(Side.TopStart, 656, 948, 568, 60);
    }

    private static void Levels(SceneObject page)
    {
        Head(page, "Levels", 1272, 646, 600);
        var stops = new[]
        {
            (11, StopState.Done, "Done"), (12, StopState.Current, "Go on here"), (13, StopState.Open, "Open, loading"), (14, StopState.Locked, "Locked"),
        };
        for (var i = 0; i < stops.Length; i++)
        {
            var (number, state, name) = stops[i];
            var stop = page.Stop("Continue").At(Side.TopStart, 1274 + i * 156, 738, 124, 124);
            // The scale makes the 124 box about 92 for the current stop and about 112 for the
            // others, well within the 156 from one stop to the next.
            stop.Object.LocalScale = new(state == StopState.Current ? 0.74f : 0.9f);
            // All four get the same stars and the same loaded part, so whatever differs between
            // them comes from the state alone.
            stop.Show(number, state, stars: 3, loaded: 0.6f);
            // The label starts at 1256 because 1274 + 62 - 80 puts the middle of its 160 below the
            // middle of the stop.
            Note(page, name, 1256 + i * 156, 930, 160).Style = TextStyles.Note.At(20).Centred();
        }
    }

    /// <summary>
    /// The given y is the top of the block, not of the text: with y 40 the text takes 36 to 70 and
    /// the rule lies at 76.
    /// </summary>
    private static void Head(SceneObject page, string text, float x, float y, float width)
    {
        page.Write(text, TextStyles.Button.At(26), Palette.Brass300).At(Side.TopStart, x, y - 4, width, 34);
        page.Rule().At(Side.TopStart, x, y + 36, width, 2).Hue = Palette.Brass700;
    }

    /// <summary>
    /// Hands the label back so that a caller can still change it, as the column heads do when they
    /// replace the style by a centred one.
    /// </summary>
    private static Label Note(SceneObject page, string text, float x, float y, float width) =>
        page.Write(text, TextStyles.Note.At(20), Palette.Moon).At(Side.TopStart, x, y, width, 32);
}
