/*
 * Makes the close-up panels for things that are opened, turned over or mended, and paints what is
 * seen in them. The scene methods open a panel, add its pictures as parts, many of them hidden,
 * and tie clicks and drops to steps that swap one picture for the next and finally show what can
 * be taken. The pictures come from ThingPanel, where a property asks for a part by name and
 * Arrange paints it under that same name, so the two must agree. Pictures that replace or cover
 * each other share their place and scale, which keeps a swap from jumping.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    private void RaceCar()
    {
        var mirror = Container(0, Mirror, ThingPanel.Ground);
        mirror.Part(ThingPanel.PanelMirror);
        // A second mirror waits hidden in the yard. It is shown when the nail file has been taken,
        // so the emptied mirror stays behind there.
        var left = yard.Part(YardRoom.MirrorOnTheSkip).Says("Pell_L11_MirrorAndMoon").Hidden();
        Empties(Mirror, mirror.Collectable(NailFile, ThingPanel.NailFile)).Shows(left)
            .Taken.Says("Pell_L11_MirrorStays");

        var car = Container(1, EmptyToyCar, ThingPanel.Ground);
        // The order is needed because the same batteries are dropped twice on the same place: only
        // the order tells whether the first or the second nest is filled.
        var fill = StepsIn(5, car, inOrder: true);
        var belly = car.Part(ThingPanel.CarBelly);
        // The cells are pictures of their own over the belly, so that they can appear one at a
        // time.
        var cells = ThingPanel.Batteries.Select(cell => car.Part(cell).Hidden()).ToArray();
        var whole = Empties(EmptyToyCar, car.Collectable(ToyCar, ThingPanel.ToyCar).Hidden());
        var lid = car.Part(ThingPanel.CarLid);
        fill.Drop(NailFile, ThingPanel.CarLid.Area).Says(Remark(43)).Sounds(HouseSounds.GearTurns)
            .Plays(0.6f, clip => clip.Vanish(lid));
        fill.Drop(Batteries, ThingPanel.CarLid.Area).Says("Pell_L11_TwoBatteries").Sounds(InterfaceSounds.BrassLatch)
            .Plays(0.4f, clip => clip.Appear(cells[0]));
        // The second cell is in by 0.3, and from 0.5 the belly and the first cell fade. The second
        // cell has no fade of its own and goes with Hides, which names all the old pictures before
        // the whole car is shown in their place.
        fill.Drop(Batteries, ThingPanel.CarLid.Area).Says("Pell_L11_TwoBatteries").Sounds(InterfaceSounds.BrassLatch)
            .Plays(1, clip => clip.Appear(cells[1], until: 0.3f).Vanish(belly, 0.5f).Vanish(cells[0], 0.5f))
            .Hides([belly, .. cells]).Shows(whole).Started.Says(Remark(44));
    }

    /// <summary>What has to be turned over or unfolded before it can be read.</summary>
    private void UnfoldPapers()
    {
        var card = InnerPanel(5, NightCard, ThingPanel.Ground);
        var turn = StepsIn(18, card);
        // Both sides are parts of the panel from the start, and only the front can be seen. The
        // single click swaps them, and no step here turns the card back.
        var (back, front) = (card.Part(ThingPanel.CardBack).Hidden(), card.Part(ThingPanel.CardFront));
        turn.Click(front).Sounds(HouseSounds.Paper).Plays(0.5f, clip => clip.Vanish(front).Appear(back));

        var paper = InnerPanel(6, Drawing, ThingPanel.Ground);
        var unfold = StepsIn(19, paper);
        var (open, folded) = (paper.Part(ThingPanel.PanelFourSwallows).Hidden(), paper.Part(ThingPanel.DrawingFolded));
        unfold.Click(folded).Sounds(HouseSounds.Paper).Plays(0.6f, clip => clip.Vanish(folded).Appear(open));
    }

    private void MeltWax()
    {
        var burner = Container(2, Burner, ThingPanel.Ground);
        var melt = StepsIn(17, burner);
        burner.Part(ThingPanel.Burner);
        var spoon = Empties(Burner, burner.Collectable(SpoonOfWax, ThingPanel.SpoonOfWax).Hidden());
        // Create takes a width and a height, not a second corner, so the wax may be dropped
        // anywhere from 330 to 950 across and 200 to 760 down, on flame or spoon alike. The full
        // spoon then appears over the empty one, which belongs to the picture of the burner.
        melt.Drop(Wax, SKRectI.Create(330, 200, 620, 560)).Says(Remark(13)).Sounds(HouseSounds.Sparks).Shows(spoon);
    }

    private void MendDragonfly()
    {
        // The repair goes from the four wings to the flap in the back, the spring behind it, the
        // wax in the eye and last the lens. Each step reveals a picture prepared here as hidden,
        // and the last one trades them all for the finished dragonfly.
        var bench = Container(3, Body, ThingPanel.Ground).Refuses("Pell_L11_HowItIsBuilt");
        var mend = StepsIn(15, bench);
        var mounted = ThingPanel.Wings.Select(wing => bench.Part(wing).Hidden()).ToArray();
        var body = bench.Part(ThingPanel.PanelBody);
        var inside = bench.Part(ThingPanel.OpenBack).Hidden();
        var spring = bench.Part(ThingPanel.Mainspring).Hidden();
        var wax = bench.Part(ThingPanel.WaxInTheEye).Hidden();
        var whole = Empties(Body, bench.Collectable(Flier, ThingPanel.PanelDragonfly).Hidden());
        const string tooThick = "Pell_L11_JarTooThick";
        // Wing items have to be numbered one after another from FirstWing, in the order of the
        // pictures: the same index picks the item, the place it is dropped on and the part that
        // appears.
        for (var wing = 0; wing < Dragonfly.Wings; wing++)
        {
            // These copies are for the clip below. A for loop has one variable for all its rounds,
            // so a clip built after the loop would read wing as 4 and miss the list. The shiver
            // grows from 1.5 degrees for the first wing to 4.5 for the fourth.
            var (place, shivers) = (mounted[wing], 1.5f + wing);
            var shoulder = mend.Drop(FirstWing + wing, ThingPanel.Wings[wing].Area).Says(Remark(17)).Refuses(tooThick, JarBottom)
                .Sounds(InterfaceSounds.BrassLatch)
                .Plays(0.9f, clip => Shivers(clip.Appear(place, until: 0.3f), body, shivers));
            shoulder.Started.Calls(script.ShowWingsCountDetectotherObjects, $"Wing{wing + 1}HasCollected");
            // Gives a wing held to the wrong shoulder an answer of its own.
            for (var other = 0; other < Dragonfly.Wings; other++)
                shoulder.Refuses("Pell_L11_OtherShoulder", FirstWing + other);
        }
        // The flap is a part of this hidden group, and nothing in this method shows the group: it
        // is handed to the script, which thereby controls when the back can be opened.
        var back = bench.Group("back").Hidden();
        script.BTNopenpanel = back;
        var flap = back.Part(ThingPanel.BackFlap);
        // Two places serve four steps. The spring goes where the flap was clicked, and the lens
        // where the wax was dropped, so moving either picture moves both of its steps.
        var (heart, eye) = (ThingPanel.BackFlap.Area, ThingPanel.WaxInTheEye.Area);
        mend.Click(flap).Later().Sounds(InterfaceSounds.SmallClick)
            .Plays(0.4f, clip => clip.Appear(inside, until: 0.1f).Vanish(flap)).ThenNext();
        mend.Drop(Spring, heart).Later().Says(Remark(17)).SaysFirst("Pell_L11_HeartWaits").Refuses(tooThick, JarBottom)
            .Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => Shivers(clip.Appear(spring), body, 6)).ThenNext()
            .Started.Says("Pell_L11_HeartTicks");
        // Only melted wax fits. The solid stick is refused with its own line, which points back to
        // the burner.
        mend.Drop(SpoonOfWax, eye).Later().Says("Pell_L11_EmptyEye").SaysFirst("Pell_L11_EyeWaits").Refuses(tooThick, JarBottom)
            .Refuses("Pell_L11_WaxTooHard", Wax)
            .Sounds(MuseumSounds.Plop).Plays(0.5f, clip => clip.Appear(wax)).Started.Calls(script.GlueGunHasDropped)
            .Says("Pell_L11_SeesNothing");
        // The finished dragonfly is one picture, so each piece it is made of has to go, or it
        // would be seen twice. The flap is missing from the list because it vanished when it was
        // clicked.
        mend.Drop(Lens, eye).Later().Says(Remark(45)).SaysFirst("Pell_L11_LensSlips").Refuses(tooThick, JarBottom)
            .Sounds(MuseumSounds.Wings).Hides([body, inside, spring, wax, .. mounted]).Shows(whole);
    }

    /// <summary>With each wing a little more.</summary>
    private static void Shivers(AnimationClip clip, Thing body, float degrees)
    {
        // Six swings of 0.08 seconds each fill the time from 0.3 to 0.78. They begin when a wing
        // has finished appearing, so the body seems to answer to it.
        for (var i = 0; i < 6; i++)
            clip.Turn(body, i % 2 == 0 ? degrees : -degrees, 0.3f + i * 0.08f, 0.38f + i * 0.08f);
        // The sixth swing ends at minus the full angle, so without this last turn the body would
        // stay crooked. It ends at 0.9, the length of the clips that call this.
        clip.Turn(body, 0, 0.8f, 0.9f);
    }

    private void UnwindBobble()
    {
        var hat = Container(7, BobbleHat, ThingPanel.Ground);
        hat.Opened.Says(Remark(42));
        var unwind = StepsIn(23, hat);
        hat.Part(ThingPanel.Hat);
        var wool = hat.Part(ThingPanel.Wool).Hidden();
        var knob = Empties(BobbleHat, hat.Collectable(Knob, ThingPanel.Knob).Hidden());
        var bobble = hat.Part(ThingPanel.Bobble);
        // Two full turns backwards in 0.8 seconds. The wool starts to appear at 0.2, before the
        // bobble begins to fade at 0.4, so that one seems to run out of the other.
        unwind.Click(bobble).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Turn(bobble, -720, until: 0.8f).Vanish(bobble, 0.4f, 0.9f).Appear(wool, 0.2f)).Shows(knob);
    }

    private void OpenTipBox()
    {
        var tin = Container(4, TipBox, ThingPanel.Ground);
        var open = StepsIn(31, tin);
        var inside = tin.Part(ThingPanel.TinOpen).Hidden();
        var card = Empties(TipBox, tin.Collectable(StaffCard, ThingPanel.StaffCard).Hidden());
        var lid = tin.Part(ThingPanel.TipBox);
        // The tin has two closed pictures: this one with the wheels as they were found, and the
        // lid above with the wheels dressed right. The riddle gets this one, and opening the tin
        // removes both.
        var asFound = tin.Part(ThingPanel.TipBoxAsFound);
        open.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.6f, clip => clip.Show(inside).Vanish(lid)).Hides(asFound).Shows(card);
        // A panel within the panel: the area over the wheels, centred on 630 like the tin, opens
        // the riddle.
        var wheels = InnerPanel(8, tin.Area("four wheels", 250, 330, 760, 420), ThingPanel.Ground);
        pictures = Riddle(5, wheels, new PicturesBoard()).Tips(4, 4).AsFound(asFound);
        pictures.Solved.Calls(script.BG3ScrollSolvingHasComplted);
        pictures.Opened.Says("Pell_L11_Rule_Wheels");
        // The cover lies over the board and shows how to dress the wheels. The clue that belongs
        // to it is the opening of zoom 26.
        var cover = wheels.Area("how to dress them", 70, 50, 1120, 760).Says("Pell_L11_HowToDress");
        pictures.CoveredBy(cover);
        pictures.Clue(Zoom(26).Opened).KnownAs("BG3ScrollSolvingClueViewed");
        // The area that leads to the wheels is hidden by the script's state. The exclamation mark
        // relies on this panel having a trigger, as it is opened from an area.
        script.ScrollSolvingState.Hides(wheels.Trigger!);
    }
}

/// <summary>Things of the bar on a watchmaker's mat, with what is in them.</summary>
internal sealed class ThingPanel : ItemPanel
{
    private static readonly Material Red = new(new(198, 50, 44), Grain.None, Gloss: 0.5f),
        Silver = Material.Steel.Of(new(206, 212, 226));

    /// <summary>The dragonfly lies here, four times as large as on its cushion.</summary>
    internal const float Scale = 16.5f;

    /// <summary>
    /// Where the origin of the dragonfly's own measures falls on the panel. Its parts, the hole in
    /// its back and the spring are all placed from here.
    /// </summary>
    internal static readonly SKPoint Body = new(630, 426);

    /// <summary>
    /// Has to stand above the pictures: static initialisers run in the order they are written, and
    /// each picture below is asked of this object.
    /// </summary>
    private static readonly ThingPanel View = new();
    public static Painting Ground { get; } = View.Background("museum-table");
    public static Painting Burner { get; } = View.Part("panel-burner");
    public static Painting SpoonOfWax { get; } = View.Part("panel-spoon-of-wax");
    /// <summary>Its wheels dressed like the founder.</summary>
    public static Painting TipBox { get; } = View.Part("panel-tip-box");
    public static Painting TipBoxAsFound { get; } = View.Part("panel-tip-box-as-found");
    public static Painting TinOpen { get; } = View.Part("panel-tin-open");
    public static Painting StaffCard { get; } = View.Part("panel-staff-card");
    public static Painting CardFront { get; } = View.Part("panel-card-front");
    public static Painting CardBack { get; } = View.Part("panel-card-back");
    public static Painting DrawingFolded { get; } = View.Part("panel-drawing-folded");
    public static Painting PanelFourSwallows { get; } = View.Part("panel-four-swallows");
    public static Painting Hat { get; } = View.Part("panel-hat");
    public static Painting Bobble { get; } = View.Part("panel-bobble");
    public static Painting Wool { get; } = View.Part("panel-wool");
    public static Painting Knob { get; } = View.Part("panel-knob");
    public static Painting PanelMirror { get; } = View.Part("panel-mirror");
    public static Painting NailFile { get; } = View.Part("panel-nail-file");
    public static Painting CarBelly { get; } = View.Part("panel-car-belly");
    /// <summary>
    /// The place in the list counts from 0 and the name from 1. CarFromBelow paints them with the
    /// same offset, and the first is filled first.
    /// </summary>
    internal static IReadOnlyList<Painting> Batteries { get; } =
    [
        View.Part("panel-battery-1"),
        View.Part("panel-battery-2"),
    ];
    public static Painting CarLid { get; } = View.Part("panel-car-lid");
    public static Painting ToyCar { get; } = View.Part("panel-toy-car");
    public static Painting PanelBody { get; } = View.Part("panel-body");
    /// <summary>
    /// The index is shared by the mounted wing, its item and its picture, so this order must not be
    /// changed alone.
    /// </summary>
    internal static IReadOnlyList<Painting> Wings { get; } =
    [
        View.Part("panel-wing-1"),
        View.Part("panel-wing-2"),
        View.Part("panel-wing-3"),
        View.Part("panel-wing-4"),
    ];
    public static Painting OpenBack { get; } = View.Part("panel-open-back");
    public static Painting Mainspring { get; } = View.Part("panel-mainspring");
    public static Painting BackFlap { get; } = View.Part("panel-back-flap");
    public static Painting WaxInTheEye { get; } = View.Part("panel-wax-in-the-eye");
    public static Painting PanelDragonfly { get; } = View.Part("panel-dragonfly");

    /// <summary>A mat of blue felt on an old bench, and wheels that were left over.</summary>
    protected override void Table(Painter p)
    {
        p.Planks(Whole, Material.Oak.Lit(-0.12f), 215, length: 4000);
        var mat = Whole.Shrink(52, 40);
        p.Form(mat, new(new(74, 88, 136), Grain.Cloth, 0.5f, 0.5f), 20);
        using (var seam = Paths.Box(mat.Shrink(16), 12))
            p.Line(seam, new SKColor(196, 178, 120).Fade(0.6f), 3);
        // The odds and ends lie towards the edges, which leaves the middle free for whatever the
        // panel is about.
        p.Lay(Finds.Gear, 84, 800, 96, 12);
        p.Lay(Finds.Paintbrush, 1196, 330, 250, 8);
        p.Lay(Finds.NutAndBolt, 1168, 800, 74, 30);
    }

    protected override void Arrange(Scenery s)
    {
        Mirror(s);
        CarFromBelow(s);
        s.Apart("panel-burner", p => p.PutAt(MuseumThings.Burner, 560, 740, 27, Footing.Lying));
        // The spoon is laid exactly over the empty one of the burner. The burner is drawn at 27
        // but seen from 20 degrees above, which shortens heights to 27 * cos 20, about 25.4; so
        // the spoon goes to 740 - 14.4 * 25.4, or about 374. Change the burner's place, scale or
        // angle and this line has to follow.
        s.Apart("panel-spoon-of-wax", p => p.PutAt(MuseumThings.SpoonOfWax, 560, 740 + MuseumThings.SpoonHigh * 25.4f, 27, Footing.Free));
        MuseumDragonfly(s);
        // The same place and size as the next picture, so that only the wheels differ when one
        // gives way to the other.
        s.Apart("panel-tip-box", p => p.Put(MuseumThings.TipBoxWith(Founder.Wears), 630, 760, 620, Footing.Lying));
        s.Apart("panel-tip-box-as-found", p => p.Put(MuseumThings.TipBox, 630, 760, 620, Footing.Lying));
        s.Apart("panel-tin-open", p =>
        {
            p.PutAt(new Sculpture(c =>
        {
            // Tilts the box by 66 degrees towards the eye, so that one looks into it. The frame
            // holds for the lid and hinges as well.
            using var open = c.At(0, 0, 0, nod: 66);
            c.Block(Red.Lit(-0.1f), new(0, -6, 0), new(29, 12, 18), 1.4f);
            // The cut leaves walls and a floor of 1.5 and goes out through the top, at 14.5
            // against the box's 12. It has to follow the box, and the lid comes after it.
            c.Block(new(new(74, 38, 56), Grain.Cloth), new(0, -8, 0), new(26, 13, 15), 0.8f, cut: true);
            c.Block(Red, new(0, -17, -14), new(29, 2, 18), 0.9f);
            foreach (var x in new[] { -9f, 9 })
                c.Rod(Material.Steel, 0.8f, 0.8f, 0, new(x - 2, -12.4f, -9.4f), new(x + 2, -12.4f, -9.4f));
        }), 630, 640, 26, Footing.Lying);
            // Inside the lid, worn by grateful fingers.
            p.Engrave("game-icons:hanger", 630, 170, 190, new(120, 26, 38), 0, 1);
            foreach (var way in new[] { "M330 110L400 86", "M350 130L430 104", "M850 300L930 262", "M820 120L846 176", "M420 320L500 306" })
                p.Line(Paths.Parse(way), new SKColor(255, 196, 180).Fade(0.4f), 3);
        });
        s.Apart("panel-staff-card", p => p.Put(new Prop(MuseumThings.StaffCard) { Turn = -5 }, 630, 620, 330, Footing.Lying));
        s.Apart("panel-card-front", p => p.Put(MuseumThings.NightCard, 630, 790, 720, Footing.Lying));
        s.Apart("panel-card-back", p => NightCard(p, new SKRect(330, 50, 930, 810)));
        s.Apart("panel-drawing-folded", p => p.Put(MuseumThings.FoldedDrawing, 630, 700, 500, Footing.Lying));
        s.Apart("panel-four-swallows", p => FourSwallows(p, new SKRect(150, 50, 1110, 810)));
        s.Apart("panel-hat", p => p.PutAt(MuseumThings.Hat, 520, 800, 31, Footing.Lying));
        // Hat and bobble are modelled in shared measures, so equal place and scale are what set
        // the bobble on the hat.
        s.Apart("panel-bobble", p => p.PutAt(MuseumThings.Bobble, 520, 800, 31, Footing.Free));
        s.Apart("panel-wool", p =>
        {
            var dice = p.Dice(Whole);
            // Each strand starts in the upper left and ends in the lower right, so the tangle
            // trails from where the bobble sat towards the knob.
            for (var i = 0; i < 16; i++)
                p.Strand($"M{dice.Between(250, 700)} {dice.Between(110, 360)}C{dice.Between(200, 900)} {dice.Between(60, 420)} {dice.Between(500, 1100)} {dice.Between(160, 620)} {dice.Between(700, 1120)} {dice.Between(420, 780)}",
                    new(236, 222, 190), 11);
        });
        s.Apart("panel-knob", p => p.Put(new Prop(MuseumThings.Knob) { Turn = 24 }, 880, 640, 250, Footing.Lying));
    }

    private static void Mirror(Scenery s)
    {
        s.Apart("panel-mirror", p => p.PutAt(new Sculpture(c =>
        {
            foreach (var side in new[] { -1, 1 })
            {
                // Each half is turned on the lathe and tipped to face the eye. With centres at 9.8
                // and a radius of 9.4, 0.8 remains between them for the hinge.
                using var half = c.At(side * 9.8f, 0, 0, 0, 90);
                c.Turned(Silver, "M0 -1.4L9 -1.4L9.4 0L9 1L0 1Z", 0.6f);
                // The material of a cut lines the hollow it leaves: cloth in the left half, where
                // the nail file lies, and mirror glass in the right.
                c.Turned(side < 0 ? Makings.Cloth(new(132, 52, 76)) : Makings.Glass(new(150, 176, 218)), "M0 -3L7.6 -3L7.6 -0.6L0 -0.6Z", 0.2f, cut: true);
                // Beads every 15 degrees, 24 to the circle, sit at 8.4 on the rim that is left
                // between the hollow of 7.6 and the edge of 9.4.
                for (var i = 0; i < 24; i++)
                    using (c.At(0, -1.4f, 0, i * 15))
                        c.Ball(Silver.Lit(0.12f), new(0, 0, 8.4f), 0.34f);
            }
            foreach (var y in new[] { -3f, 0, 3 })
                c.Rod(Silver.Lit(-0.1f), 1, 1, 0, new(0, y - 1, 0.4f), new(0, y + 1, 0.4f));
        }), 630, 430, 26, Footing.Lying));
        s.Apart("panel-nail-file", p => p.Put(new Prop(MuseumThings.NailFile) { Turn = -38 }, 390, 454, 50, Footing.Lying));
    }

    /// <summary>The same car on its back, with two empty nests.</summary>
    private static Sculpture FromBelow { get; } = new(c =>
    {
        // The car is tipped back by a quarter turn, which brings its underside to the front. The
        // nests are added outside that frame, in the measures of the finished view.
        using (c.At(0, 0, 0, nod: -90))
            c.Put(MuseumThings.ToyCar);
        c.Block(Red.Lit(-0.06f), new(0, 0, -2), new(12, 9, 2.4f), 0.9f);
        foreach (var x in new[] { -2.36f, 2.36f })
        {
            c.Block(Makings.Dark, new(x, 0, -0.9f), new(4.2f, 7.4f, 0.4f), 0.2f);
            c.Rod(Material.Copper, 0.3f, 0.3f, 0, new(x - 1, -3.2f, -0.5f), new(x + 1, -3.2f, -0.5f));
        }
    });

    private static void CarFromBelow(Scenery s)
    {
        const float centimetre = 40;
        s.Apart("panel-car-belly", p => p.PutAt(FromBelow, 630, 430, centimetre, Footing.Lying));
        // The nests lie 2.36 units either side of the middle. At 40 a unit that is about 94, which
        // gives 536 and 724. Another scale needs these numbers worked out again.
        foreach (var i in new[] { 0, 1 })
            s.Apart($"panel-battery-{i + 1}", p => p.PutAt(MuseumThings.Battery, 536 + i * 188, 556, centimetre * 0.6f, Footing.Free));
        s.Apart("panel-car-lid", p => p.PutAt(new Sculpture(c =>
        {
            // At 11 by 8.4 the lid covers both nests, which reach 4.5 to the sides and 3.7 up and
            // down, and hides them until it is taken off.
            c.Block(Red.Lit(0.1f), default, new(11, 8.4f, 1), 0.7f);
            for (var i = 0; i < 4; i++)
                c.Rod(Red.Lit(-0.4f), 0.22f, 0.22f, 0, new(-3.6f, i * 1.1f - 2.8f, 0.5f), new(3.6f, i * 1.1f - 2.8f, 0.5f));
            // A screw with a slot, which is why the lid asks for something thin and flat.
            c.Ball(Material.Steel, new(0, 2.8f, 0.5f), new Vector3(0.8f, 0.8f, 0.4f));
            c.Rod(Makings.Dark, 0.14f, 0.14f, 0, new(-0.5f, 2.6f, 0.9f), new(0.5f, 3, 0.9f));
        }), 630, 430, centimetre, Footing.Free));
        s.Apart("panel-toy-car", p => p.Put(MuseumThings.ToyCar, 630, 700, 480, Footing.Lying));
    }

    private static void MuseumDragonfly(Scenery s)
    {
        s.Apart("panel-body", p => Dragonflies(p, Dragonfly.Body));
        // A foreach gives each round its own i, so a painter that runs later still draws its own
        // wing.
        foreach (var i in Enumerable.Range(0, Dragonfly.Wings))
            s.Apart($"panel-wing-{i + 1}", p => Dragonflies(p, Dragonfly.MountedWing(i)));
        var (back, eye) = (Dragonfly.Back, Dragonfly.Eye);
        s.Apart("panel-open-back", p =>
        {
            // The hole is 5 by 6 units, about 82 by 99 on the panel. The flap has radii of 2.7 and
            // 3.2 against 2.5 and 3, so it covers the edge, and the spring with 2.1 fits inside.
            using var hole = Paths.Oval(SKRect.Create(Body.X - 2.5f * Scale, Body.Y + (back.Y - 3) * Scale, 5 * Scale, 6 * Scale));
            p.Fill(hole, new(48, 32, 40));
            p.Hollow(hole, 16);
        });
        s.Apart("panel-mainspring",
            p => MuseumThings.Coil(p, Body.X + back.X * Scale, Body.Y + back.Y * Scale, 2.1f * Scale, 3));
        s.Apart("panel-back-flap", p => Dragonflies(p, new(c =>
        {
            c.Ball(Material.Brass.Lit(0.12f), new(back.X, back.Y, 2), new Vector3(2.7f, 3.2f, 0.9f));
            c.Ball(Material.Steel, new(back.X, back.Y, 2.8f), new Vector3(0.8f, 0.8f, 0.4f));
            c.Rod(Makings.Dark, 0.14f, 0.14f, 0, new(back.X - 0.5f, back.Y - 0.3f, 3.2f), new(back.X + 0.5f, back.Y + 0.3f, 3.2f));
        })));
        s.Apart("panel-wax-in-the-eye", p => Dragonflies(p, new(c =>
        {
            var wax = Red.Of(new(206, 40, 40));
            c.Ball(wax, new(eye.X, eye.Y, 0.4f), new Vector3(2.7f, 2.7f, 1.2f));
            c.Ball(wax.Lit(-0.4f), new(eye.X, eye.Y, 2.2f), 1.9f, cut: true);        // a bed for the lens, no eye yet
        })));
        s.Apart("panel-dragonfly", p => Dragonflies(p, Dragonfly.Whole));
    }

    /// <summary>
    /// Everything is seen straight from the front, so a point of the model lands at Body plus 16.5
    /// times its x and y. The hole and the spring are painted by that sum without a model and would
    /// slip out of place if the view were tilted.
    /// </summary>
    private static void Dragonflies(Painter p, Sculpture part) =>
        p.PutAt(part.Seen(above: 0), Body.X, Body.Y, Scale, Footing.Free);

    /// <summary>Who is up at which hour, as they are seen in a lit window.</summary>
    internal static void NightCard(Painter p, SKRect r)
    {
        // All measures are for a card 760 high and shrink or grow with the height given, so the
        // card can be drawn at any size of the same proportions.
        var u = r.Height / 760;
        p.Form(r, new(new(240, 230, 206), Grain.Paper, 1, 0.5f), 30 * u);
        for (var i = 0; i < Night.Length; i++)
        {
            // Rows stand at 110, 290, 470 and 650, which leaves 110 above and below. A fifth would
            // fall at 830, off the card.
            var y = r.Top + (110 + i * 180) * u;
            p.ClockFace(r.Left + 150 * u, y, 72 * u, Night[i].Hour);
            Window(p, Paths.Rect(r.Left + 320 * u, y - 76 * u, 210 * u, 152 * u), Night[i].Sign);
        }
    }

    internal static readonly (int Hour, string Sign)[] Night = [(9, "owl"), (10, "cat"), (11, "bat"), (12, "seated-mouse")];

    /// <summary>Somebody is up.</summary>
    internal static void Window(Painter p, SKRect r, string sign)
    {
        p.Form(r, new(new(62, 66, 104), Grain.None), 10);
        using var light = Paths.Box(r.Shrink(r.Height * 0.07f), 6);
        p.Blend(light, new(0, r.Top), new(0, r.Bottom), new(255, 226, 140), new(246, 186, 88));
        p.Shining(light, 0.4f);
        // Clips the head to the lit pane, so that ears or shoulders cannot spill over the frame.
        using (p.Inside(light))
        {
            var head = MuseumClay.Head(sign);
            // The smaller scale wins, so a broad head still fits. In a pane 210 by 152 the height
            // allows 7.3; a head 30 wide allows only 176.4 / 30, about 5.9, and gets that.
            p.PutAt(head, r.MidX, r.Bottom - r.Height * 0.12f, MathF.Min(r.Height * 0.048f, r.Width * 0.84f / head.Bounds.Width), Footing.Free);
        }
    }

    /// <summary>Where each flies: eighths of a turn from straight up, and its colour. One dot, two dots, three, four.</summary>
    internal static readonly (int Eighths, SKColor Colour)[] Flights =
        [(5, new(206, 52, 48)), (2, new(64, 150, 84)), (6, new(62, 106, 200)), (4, new(236, 180, 60))];

    /// <summary>Father's drawing: four swallows fly home, each her own way.</summary>
    internal static void FourSwallows(Painter p, SKRect r)
    {
        var u = r.Width / 960;
        p.Shadow(r, 16 * u);
        p.Shape(r, Material.Parchment.Of(new(242, 220, 168)), 10 * u, depth: 0.4f);
        p.Line(r.Left, r.MidY, r.Right, r.MidY, new SKColor(160, 120, 74).Fade(0.5f), 4 * u);
        p.Line(r.MidX, r.Top, r.MidX, r.Bottom, new SKColor(160, 120, 74).Fade(0.5f), 4 * u);
        for (var i = 0; i < Flights.Length; i++)
        {
            // Even numbers stand left and odd ones right, the first two above and the others
            // below, so each swallow has a quarter of the folded sheet to herself.
            var (x, y) = (r.Left + (i % 2 == 0 ? 250 : 710) * u, r.Top + (i < 2 ? 200 : 570) * u);
            // Turns and scales the drawing for one swallow, and is undone at the end of each
            // round. Five eighths, for example, become 225 degrees, so she flies down to the left.
            using var place = p.At(x, y, Flights[i].Eighths * 45, u);
            // In her own frame she flies up, so the four dashes from 118 to 195 below the middle
            // lie behind her whichever way she is turned.
            for (var k = 1; k < 5; k++)
                p.Line(0, 96 + k * 22, 0, 107 + k * 22, Flights[i].Colour.Fade(0.7f), 9);      // where it came from
            Dotted(p, i, 250);
        }
    }

    /// <summary>A swallow that flies up, with as many dots as its number.</summary>
    internal static void Dotted(Painter p, int number, float size)
    {
        // The swallow's outline leans, and the turn by -38 sets it upright. The block ends before
        // the dots, which must not be turned with it.
        using (p.At(0, 0, -38))
            p.Swallow(0, 0, size, Flights[number].Colour, 0);
        // The number counts from 0 and indexes Flights, so number 3 gets four dots. They are
        // spread evenly about the middle, at -1.5, -0.5, 0.5 and 1.5 steps of 0.17 of the size,
        // and the outer ones sit a little lower, in an arc.
        for (var i = 0; i <= number; i++)
            p.Ball((i - number / 2f) * size * 0.17f, -size * 0.08f + MathF.Abs(i - number / 2f) * size * 0.05f, size * 0.055f,
                new(new(255, 248, 230), Grain.None));
    }
}
