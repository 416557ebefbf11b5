/*
 * Runs the chest in the father's room, whose lock is a tune: on each of four bars a bird is moved
 * to one of six heights and sounds the note of that height. AtChest ties the clue, the folded
 * sheet, to the riddle, and on solving takes the front away to bare the night light and what else
 * lies inside. The tune 0, 3, 4, 5 stands in three places, in Answer, in the solved front and on
 * the sheet, and these must be changed together. BirdsFront holds the measures by which wires,
 * birds and touch areas line up.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using CloseUp = BrindleCove.Content.Kit.CloseUp;
using static BrindleCove.Content.Pell1.Level24.TowerClay;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>
    /// Null until AtChest has run.
    /// </summary>
    private Solving birds = null!;

    /// <summary>Birds on wires are how he writes music. Who moves one hears its note.</summary>
    private void AtChest()
    {
        var open = fathersRoom.Part(NoonRoom.ChestIsOpen).Hidden();
        var sheet = fathersRoom.Collectable(PaperSwallow, NoonRoom.PaperSwallow);
        var unfolded = InnerPanel(1, PaperSwallow, SheetOfBirds.Ground);

        var chest = ZoomShot(37, fathersRoom.Area("chest", NoonRoom.ChestAt), BirdsChest.Ground);
        // Kept in one hidden group so that a single Shows at the end makes the remarks reachable;
        // before that the front is in the way.
        var inside = chest.Group("what lies in the chest");
        inside.Hidden();
        // The name is the tail of the text key: Tools says Pell_L24_His_Tools. Renaming one in
        // Inside needs a text of that name.
        foreach (var (what, at) in BirdsChest.Inside)
            inside.Area(what, at).Says($"Pell_L24_His_{what}");
        var light = chest.Collectable(NightLight, BirdsChest.NightLight).Hidden();
        // Painted with the four birds at their solved heights, so they leave together with the
        // wood.
        var front = chest.Framed("front of the chest", NearFather.Whole).Part(BirdsFront.Solved);
        var wires = new BirdsOnTheirWires();
        birds = Riddle(7, chest, wires).Tips(15, 8).Recalls("Pell_L24_NoBirds");
        chest.Greets("Pell_L24_Chest", of: birds);
        wires.Board.OnCompleted.Calls(script.BG5_SolvingTwoCompleted);
        // Either is enough as the clue: taking the folded sheet or opening its panel.
        birds.Clue(sheet.Taken).Or(unfolded.Opened).KnownAs("BG 5 Solving Two Clue Viewed");
        // The light is shown first but still lies behind the front. That waits until 2.1 s, while
        // the notes sound, and then slides 900 pixels in one second, 0.1 s before the clip ends.
        StepsIn(23, chest).Automatic().Sounds(FourNotes.Clock).Plays(3.2f, clip => clip.Show(light).Shift(front, 0, 900, 2.1f, 3.1f, Ease.InOutQuad)).Hides(birds, front).Shows(inside, open);
    }
}

/// <summary>A wire for each line of a stave. A bird at height n sings the n-th note from a on, so that whoever looks for the tune can also listen for it.</summary>
public sealed class BirdsOnTheirWires : WheelsDesign
{
    /// <summary>
    /// One digit for each bar, read as the bird's height. Its length is the number of bars, and a
    /// digit has to stay below the six entries of Birds.
    /// </summary>
    private const string Answer = "0345";

    protected override void Arrange()
    {
        Put(BirdsFront.Ground).TakesHits = true;
        Lay(LevelManager_24.BirdsOnTheirWiresSolved, 124, InterfaceSounds.SmallClick, HouseSounds.LockNotch, true);
        Board.LockButton = Button(BirdsFront.Latch, BirdsFront.LatchAt);
        for (var bar = 0; bar < Answer.Length; bar++)
        {
            // The first target of the assignment below adds the NumberWheel and the second one
            // finds it again. Targets are evaluated from left to right, so they must not change
            // places.
            var way = Touchable($"bar {bar}", BirdsFront.BarAt(bar), 190, 540);
            (way.Add<NumberWheel>().Number, way.Require<NumberWheel>().Step) = (bar, BirdsFront.Step);
            var sits = way.AddChild("birds");
            sits.AddBox().Stretch();
            sits.Add<RollingWheel>().Step = BirdsFront.Step;
            var wheel = new ClickingButton();
            var heights = BirdsFront.Birds.Length;
            // The wheel counts from the height at which the birds are found, so the answer is
            // turned into steps from there. Were Found 2, height 0 would give (0 - 2 + 6) % 6 = 4,
            // and the fifth bird added is indeed (2 + 4) % 6 = 0. Adding heights first matters,
            // since % keeps a minus sign.
            wheel.thisObjects.winIndex = (Answer[bar] - '0' - BirdsOnWires.Found + heights) % heights;
            for (var i = 0; i < heights; i++)
            {
                // Index 0 is the height as found, and the rest follow upwards and wrap round.
                // winIndex counts on this order.
                var height = (BirdsOnWires.Found + i) % heights;
                // All six are put at the middle of the 190 by 540 bar; how high a bird sits is
                // painted into its cutout.
                var bird = Put($"bird at {height}", BirdsFront.Birds[height], new(95, 270), on: sits).Object;
                // The note starts when its bird is enabled, so changing to a bird is what makes it
                // heard. It is picked by height and not by index, so pitch goes with the place on
                // the wires.
                var voice = bird.Add<AudioSource>();
                (voice.Clip, voice.PlaysWhenEnabled, voice.Volume) = (Use(TowerSounds.Wires[height]), true, 0.6f);
                wheel.thisObjects.objectsToChange.Add(bird);
            }
            Board.ObjButtons.Add(wheel);
        }
    }
}

/// <summary>The front of the chest fills the view: five brass wires over pale wood, four bars on which birds go up and down.</summary>
internal sealed class BirdsFront() : SmallSet(NearFather.Light, Centimetre, above: 0, far: 260)
{
    /// <summary>From one place of a bird to the next, in pixels.</summary>
    public const int Step = 72;

    /// <summary>
    /// Centimetre is pixels to the centimetre; the other two are pixels. Four bars 228 apart stand
    /// at -342, -114, 114 and 342 from the middle, and as a bar is 190 wide, 38 stay free between
    /// neighbours.
    /// </summary>
    private const float Centimetre = 12, Lowest = 536, Between = 228;

    private static readonly BirdsFront View = new();
    public static Painting Ground { get; } = View.Background("front-of-the-chest");
    public static Painting Solved { get; } = View.Part("four-birds-sing");

    private static Sculpture Bird { get; } = new(c =>
    {
        // A scale of 0.15 at 12 pixels to the centimetre makes 1.8, the scale at which Birds draws
        // the shadow from the same outline. The tilt of 38 is shared too; change them in pairs or
        // bird and shadow part.
        using var there = c.At(0, 0, 2, 0, 0, 38, 0.15f);
        var navy = Makings.Glaze(new(52, 62, 128));
        c.Cut(navy, Engraving.SwallowOutline, 16, 2.4f);
        c.Ball(Makings.White, new(0, -2, 6), new Vector3(6.6f, 19, 7));
        c.Ball(navy, new(0, -26, 5), new Vector3(8, 10, 9));
        c.Ball(Makings.Glaze(new(206, 74, 52)), new(-1.4f, -22, 9), new Vector3(5.6f, 5, 6.4f));
        c.Rod(Makings.Dark, 2, 0.6f, 0, new(0, -34, 6), new(-1, -42, 6));
        c.Ball(Makings.Dark, new(3, -29, 12.6f), 2.2f);
        c.Ball(Makings.White, new(2.6f, -30, 14.4f), 0.8f);
        foreach (var side in AnimalParts.Sides)
            for (var feather = 0; feather < 3; feather++)
                c.Rod(navy.Lit(0.16f), 1.2f, 0.7f, 0, new(side * (14 + feather * 9), -15 + feather * 3, 8), new(side * (18 + feather * 8), -7 + feather * 3, 8));
    });

    /// <summary>One for each height.</summary>
    public static Painting[] Birds { get; } = [.. Enumerable.Range(0, 6).Select(height => Cutout.Piece($"bird-at-{height}", 190, 540, p =>
    {
        // Height 0 gives 466 and height 5 gives 106, both within the 540 of the cutout.
        var y = Lowest - 70 - height * Step;
        using (var outline = Paths.Parse(Engraving.SwallowOutline))
        using (p.At(95, y, 38, 1.8f))
            p.Shadow(outline, 9, 0.7f);
        p.PutAt(Bird.Seen(0, 0), 95, y, 12, Footing.Free);
    }, brightness: 1))];

    public static Painting Latch { get; } = Cutout.Piece("latch-of-the-chest", 330, 110, p =>
    {
        // Its middle is 165, 52, where the swallow goes, and the rivets at 52 and 278 are equally
        // far from it.
        var plate = Paths.Rect(12, 10, 306, 84);
        p.Plate(plate, Material.Brass, 26, 6);
        p.Sink(plate.Shrink(12), 2, 18);
        foreach (var x in new[] { 52f, 278 })
            p.Rivet(x, 52, 9, Material.Steel);
        p.Swallow(165, 52, 74, new(74, 46, 38), 3);
    }, brightness: 0.95f);

    /// <summary>
    /// The bars end at 340 + 270 = 610 and the latch begins at 712 - 55 = 657, so their touch areas
    /// keep apart.
    /// </summary>
    public static readonly SKPoint LatchAt = new(CloseUp.Width / 2f, 712);

    /// <summary>The middle of a bar, in pixels of the close-up.</summary>
    public static SKPoint BarAt(int bar) => new(CloseUp.Width / 2f + (bar - 1.5f) * Between, 340);

    protected override void Build(Set set)
    {
        set.Shape(Front);
        // The whole front is built once more, 0.1 nearer, because this part has to cover the plain
        // one and slide away as a single piece.
        set.Apart("four-birds-sing", new(c =>
        {
            // The heights below go from cutout to close-up to centimetres: the cutout's upper edge
            // is at 340 - 270 = 70, so a bird at height 0 is at 70 + 466 = 536 pixels; then half
            // the view is taken off and the rest divided by 12.
            Front(c);
            foreach (var (bar, height) in new[] { 0, 3, 4, 5 }.Index())
                using (c.At((bar - 1.5f) * Between / Centimetre, (BarAt(0).Y - 270 + Lowest - 70 - height * Step - CloseUp.Height / 2f) / Centimetre, 3))
                    c.Put(Bird);
        }), 0, 0, 0.1f);
    }

    private static void Front(Clay c)
    {
        Material green = new(new(92, 164, 146), Grain.Wood, 1, 0.3f);
        // Middles at -30, -10, 10 and 30, with 0.2 left open between the boards. The nails at the
        // end use the same heights, so each board gets one on either side.
        for (var i = 0; i < 4; i++)
            c.Block(green.Lit(i % 2 * 0.05f), new(0, i * 20 - 30, -5), new(112, 19.8f, 6), 1.2f);
        c.Block(Oil.Of(new(246, 204, 140)) with { Strength = 0.25f }, new(0, -8, -2), new(91, 49, 4), 2);
        for (var wire = 0; wire < 5; wire++)
        {
            // The same sum as for the birds, with wire + 1 as the height: wire 0 runs through a
            // bird at height 1, wire 4 through one at height 5, and a bird at height 0 sits below
            // them all.
            var y = (BarAt(0).Y - 270 + Lowest - 70 - (wire + 1) * Step - CloseUp.Height / 2f) / Centimetre;
            c.Rod(Makings.Brass.Lit(0.1f), 0.42f, 0.42f, 0, new(-42, y, 1), new(42, y, 1));
            foreach (var side in AnimalParts.Sides)
                c.Ball(Makings.Brass, new(side * 42, y, 1), 1.1f);
        }
        for (var bar = 0; bar < 4; bar++)
        {
            // BarAt in centimetres: 228 / 12 = 19 from one bar to the next, so the painted lines
            // run through the middle of the touch areas.
            var x = (bar - 1.5f) * Between / Centimetre;
            c.Block(Makings.Glaze(new(170, 96, 80)), new(x, -8, 0), new(1.5f, 43, 0.8f), 0.3f);
        }
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Ball(Makings.Brass, new(side * 48.6f, i * 20 - 30, -1.6f), 1.6f);
    }
}

/// <summary>Inside: a blanket, wood that was left over, and a lighthouse for somebody who fears the dark.</summary>
internal sealed class BirdsChest() : NearFather(860, 780, centimetre: 16, above: 60, far: 150)
{
    private static readonly BirdsChest View = new();
    public static Painting Ground { get; } = View.Background("chest-from-above");
    public static Painting NightLight { get; } = View.Part("night-light-in-the-chest");

    /// <summary>
    /// Pixels of the close-up, laid over the painted things; when Build moves the tools or the
    /// brush, these have to be moved as well.
    /// </summary>
    public static readonly (string What, SKRectI At)[] Inside = [("Tools", SKRectI.Create(120, 295, 405, 240)), ("Brush", SKRectI.Create(876, 193, 200, 405))];

    protected override void Build(Set set)
    {
        Material green = new(new(74, 112, 104), Grain.Wood, 1, 0.8f);
        set.Box(green, 0, 14, -4, wide: 70, deep: 38, high: 22, lining: new(new(92, 62, 62), Grain.Wood, 1, 0.6f));
        set.Shape(c =>
        {
            Material wool = new(new(92, 112, 158), Grain.Cloth, 1.2f);
            // The remainders scatter the nine lumps without chance: heights go 11, 9, 10 and round
            // again, and no two share a depth. The first has a join of 0, as there is no wool yet
            // for it to melt into.
            for (var i = 0; i < 9; i++)
                c.Ball(wool.Lit(i % 2 * 0.05f), new(i * 7 - 28, 11 - i * 5 % 3, -6 + i * 7 % 9), new Vector3(9, 4, 13), join: i == 0 ? 0 : 2.4f);
        });
        set.Put(Set.Lying(Finds.Chisel, 60), -19, 5, -2, scale: 0.66f);
        set.Put(Set.Lying(Finds.Paintbrush, -50), 20, 5, 2, scale: 0.6f);
        set.Put(Finds.Tin, 24, 8, -12, 20, scale: 0.8f);
        set.Apart("night-light-in-the-chest", FathersFinds.NightLight, 0, 7, -2, 12, nod: -14, scale: 1.15f);
    }
}

/// <summary>A sheet of music, once it is no swallow any more. Its notes have wings.</summary>
internal sealed class SheetOfBirds : ItemPanel
{
    public static Painting Ground { get; } = new SheetOfBirds().Background("sheet-of-birds");

    protected override void Table(Painter p) => p.Planks(Whole, Material.Oak.Lit(-0.16f), 215, length: 4000);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        // Puts the origin in the middle of the sheet, so the measures below run from -520 to 520
        // and from -300 to 300.
        using var turn = p.At(630, 420, -2);
        var sheet = Paths.Rect(-520, -300, 1040, 600);
        p.Shadow(sheet, 16, 0.7f);
        p.Shape(sheet, new(new(240, 228, 198), Grain.Paper, 1, 0.5f));
        foreach (var (from, to) in new[] { (new SKPoint(-520, -300), new SKPoint(0, 300)), (new(520, -300), new(0, 300)), (new(0, -300), new(0, 300)), (new(-520, 60), new(520, 60)) })
        {
            // A dark line with a light one 3 and 2 beside it reads as a crease.
            p.Line(from.X, from.Y, to.X, to.Y, new SKColor(120, 92, 84).Fade(0.3f), 4);
            p.Line(from.X + 3, from.Y + 2, to.X + 3, to.Y + 2, SKColors.White.Fade(0.4f), 3);
        }
        for (var wire = 0; wire < 5; wire++)
            p.Line(-440, 110 - wire * 60, 440, 110 - wire * 60, new(92, 70, 78), 5);
        p.Line(-440, 110, -440, -130, new(92, 70, 78), 5);
        p.Line(440, 110, 440, -130, new(92, 70, 78), 9);
        // The rule of the chest in another scale, 60 to a step instead of 72: height 0 is at 170,
        // below the lowest line at 110, height 1 is on that line and height 5 on the topmost at
        // -130. From left to right they are the bars of the lock.
        foreach (var (i, height) in new[] { 0, 3, 4, 5 }.Index())
            using (var bird = Paths.Parse(Engraving.SwallowOutline))
            using (p.At(-320 + i * 212, 170 - height * 60, 38, 1.05f))
                p.Fill(bird, new SKColor(50, 34, 48));
        p.Text("for V., to hum", 0, 264, 40, new SKColor(120, 84, 78), by: Writing.OldHand);
    });
}
