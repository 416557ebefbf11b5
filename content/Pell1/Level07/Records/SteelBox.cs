/*
 * Sets up the close view of the steel box and the view of its lid with the puzzle, and paints the
 * box they show. AtSteelBox first creates the hidden things, then the step that opens the box and
 * reveals them, and last the riddle, whose events and manager it hands to the script. The SteelBox
 * set supplies the pictures: Build models the open box and its contents, and Air paints the two
 * lids.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private ZoomShot AtSteelBox(Thing lacksApril)
    {
        // The area surrounds RecordsRoom.Box with a margin of 8 to 14, and starts out hidden, so
        // the box can't be entered at first.
        var box = ZoomShot(24, records.Area("steel box", 580, 552, 206, 196).Hidden(), SteelBox.Ground);
        var open = StepsIn(24, box);
        var empty = records.Part(RecordsRoom.SteelBoxEmpty).Hidden();
        box.Area("note beside the film", 220, 280, 200, 330).Says("Pell_L7_Note");
        box.Area(SteelBox.Magnifier).Says("Pell_L7_Ladybird");
        var film = box.Collectable(Film, SteelBox.BoxFilm).Hidden().Hides(lacksApril);
        var (lid, solved) = (box.Part(SteelBox.BoxLid), box.Part(SteelBox.BoxLidSolved).Hidden());
        // The nine signs on the lid span about 277 to 983 across and 65 to 772 down, so this area
        // takes them all in.
        var square = ZoomShot(23, box.Area("nine signs", 230, 60, 800, 740), SteelBox.Ground);
        square.Refuses("Pell_L7_CardsAreRead", RowCard, ColumnCard);
        // The order keeps the box from gaping: the solved lid replaces the mixed one at once, the
        // film appears, and only then does the solved lid vanish.
        open.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(1.4f, clip => clip.Appear(solved, until: 0).Vanish(lid, until: 0).Appear(film, until: 0.1f)
                .Vanish(solved, 0.7f))
            .Hides(square).Shows(empty);
        // This must come before the lines below, which all read signsLock.
        signsLock = Riddle(7, square, new SignsBoard(), tips: 14);
        signsLock.Solved.Calls(script.BoxSolvingOpen);
        square.Opened.Calls(script.TellHowSignsMove);
        script.SolvingBg4Custom = signsLock.Manager;
        script.SolvingBG4Text = signsLock.CoveredBy(square.Area("who sits where", 180, 20, 900, 820).Says(Line(26)));
        return box;
    }
}

/// <summary>A steel box: nine signs on its lid, and the film of April in it.</summary>
internal sealed class SteelBox() : SmallSet(ClinicLight.Records, centimetre: 15, above: 66, far: 120)
{
    private static readonly SteelBox View = new();
    public static Painting Ground { get; } = View.Background("steel-box");
    public static Painting Magnifier { get; } = View.Detail("ladybird-magnifier");
    public static Painting BoxFilm { get; } = View.Part("box-film");
    public static Painting BoxLid { get; } = View.Part("box-lid");
    public static Painting BoxLidSolved { get; } = View.Part("box-lid-solved");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Oak.Of(new(150, 104, 82)));

    protected override void Build(Set set)
    {
        set.Box(ClinicLight.Enamelled(new(226, 170, 84)), 0, 10, 0, 58, 38, 14, 2.6f, Material.Velvet.Of(new(40, 82, 84)));
        set.Shape(c =>
        {
            foreach (var x in new[] { -30.4f, 30.4f })
                foreach (var z in new[] { -20f, 20 })
                    c.Ball(Material.Brass, new(x, -3.4f, z), 1.2f);
            // Felt that keeps twelve films apart. Only one of them is here.
            foreach (var x in new[] { -14f, 14 })
                c.Block(Material.Velvet.Of(new(54, 100, 100)), new(x, 4.6f, 0), new(1.6f, 9, 37), 0.6f);
            using (c.At(-21.6f, 9.4f, 3, nod: -90, roll: 8))
                c.Cut(Makings.Cloth(new(222, 206, 166)) with { Grain = Grain.Paper }, "M-5 -8L5 -8L5 8L-5 8Z", 0.5f, 0.1f);
            // Five lines of writing, 2 apart, whose ends alternate between -20 and -18.4.
            for (var i = 0; i < 5; i++)
                c.Rod(Makings.Dark, 0.18f, 0.18f, 0, new(-24.6f, 8.8f, i * 2 - 1.4f), new(-20 + i % 2 * 1.6f, 8.8f, i * 2 - 1));
        });
        set.Named("ladybird-magnifier", Finds.Magnifier, 20, 8.6f, 8, nod: -88, roll: 10, scale: 0.46f);
        // The film of April lies at 0, midway between the dividers at -14 and 14.
        set.Apart("box-film", Set.Lying(new Prop(ClinicItems.FilmTin(4)), -8), 0, 9.4f, 0, scale: 1.5f);
    }

    protected override void Air(Scenery s)
    {
        // Both lids use the same rectangle, so only the signs seem to change when one replaces the
        // other.
        s.Apart("box-lid", p => RecordsRoom.SteelBox(p, new SKRect(100, 20, 1160, 840), SignsBoard.Mixed));
        s.Apart("box-lid-solved", p => RecordsRoom.SteelBox(p, new SKRect(100, 20, 1160, 840), ClinicItems.Signs));
    }
}
